import type { SliceModule } from '@/navigation/feature';
import { startAll } from '@/state/workers';
import * as actions from './state/actions';
import { type ChatState, initialState } from './state/chatState';
import { reducer } from './state/reducer';
import { storedChat } from './state/storedChat';
import { buttonsWorker } from './workers/buttons';
import { historyWorker } from './workers/history';
import { ratingsWorker } from './workers/ratings';
import { replyQueueWorker } from './workers/replyQueue';
import { sendingWorker } from './workers/sending';
import { themesWorker } from './workers/themes';

export const chatSlice = {
  actions,
  reducer,
  *sagas() {
    yield* startAll([
      replyQueueWorker,
      sendingWorker,
      historyWorker,
      buttonsWorker,
      themesWorker,
      ratingsWorker,
    ]);
  },
  initialState,
  persist: storedChat,
} satisfies SliceModule<ChatState>;
