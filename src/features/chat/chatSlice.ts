import type { SliceModule } from '@/navigation/feature';
import { type ChatState, initialState } from './state/chatState';
import { reducer } from './state/reducer';
import { storedChat } from './state/storedChat';

export const chatSlice = {
  reducer,
  lateSagas: () => import('./chatWorkers').then(({ rootSaga }) => rootSaga),
  initialState,
  persist: storedChat,
} satisfies SliceModule<ChatState>;
