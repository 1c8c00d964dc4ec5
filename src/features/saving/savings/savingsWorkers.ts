/*
 * Ties the savings requests to the workers that answer them. Reads join a slice action to an API
 * call through settle, most of them inside untilFetched as well. The toggle has a worker of its
 * own, which looks in the store before it picks a call. The stashtip and goal sagas are started
 * last.
 */
import { call, put } from 'typed-redux-saga';
import { settle } from '@/api/settle';
import { untilFetched } from '@/state/fetches';
import { on, onEach, onFirst, select, startAll } from '@/state/workers';
import { goalSaga } from './goalWorkers';
import { savingsApi } from './savingsApi';
import {
  getAutoSaveRules,
  getImages,
  getPendingAutoSaves,
  getRoastLockEnabled,
  getSavingsGoals,
  getSavingsGoalTemplates,
  selectRoastLockEnabled,
  toggleRoastLock,
  trackImageDownload,
} from './savingsSlice';
import { stashtipSaga } from './stashtipWorkers';

function* onToggleRoastLock() {
  // The worker takes no wanted value from the action: what the store holds decides. A lock that is
  // on leads to disableRoastLock, one that is off to enableRoastLock.
  const isEnabled = yield* select(selectRoastLockEnabled);
  const { success } = yield* call(isEnabled ? savingsApi.disableRoastLock : savingsApi.enableRoastLock);
  yield* put(success ? toggleRoastLock.success() : toggleRoastLock.failure());
}

export function* rootSaga() {
  yield* on(getAutoSaveRules.request, untilFetched(settle(getAutoSaveRules, savingsApi.getAutoSaveRules)));
  yield* on(
    getPendingAutoSaves.request,
    untilFetched(settle(getPendingAutoSaves, savingsApi.getPendingAutoSaves)),
  );
  yield* on(
    getSavingsGoalTemplates.request,
    untilFetched(settle(getSavingsGoalTemplates, savingsApi.getGoalTemplates)),
  );
  yield* on(getSavingsGoals.request, untilFetched(settle(getSavingsGoals, savingsApi.getGoals)));
  yield* on(getRoastLockEnabled.request, settle(getRoastLockEnabled, savingsApi.getRoastLockEnabled));
  yield* on(getImages.request, untilFetched(settle(getImages, savingsApi.getImages)));
  // This worker passes the payload on and puts no success or failure of its own.
  yield* onEach(trackImageDownload, ({ payload }) => savingsApi.trackImageDownload(payload));

  yield* onFirst(toggleRoastLock.request, onToggleRoastLock);
  yield* startAll([stashtipSaga, goalSaga]);
}
