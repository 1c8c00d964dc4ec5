/*
 * Gathers the conversation's workers into one saga, which the slice loads on demand.
 */
import { startAll } from '@/state/workers';
import { buttonsWorker } from './workers/buttons';
import { historyWorker } from './workers/history';
import { gameWorker } from './workers/lastMessage';
import { ratingsWorker } from './workers/ratings';
import { replyQueueWorker } from './workers/replyQueue';
import { sendingWorker } from './workers/sending';
import { themesWorker } from './workers/themes';

/**
 * `yield*` runs `startAll` inside this saga, so its effects reach the middleware as this saga's
 * own.
 */
export function* rootSaga() {
  yield* startAll([
    replyQueueWorker,
    sendingWorker,
    historyWorker,
    buttonsWorker,
    themesWorker,
    gameWorker,
    ratingsWorker,
  ]);
}
