import { call, put } from 'typed-redux-saga';
import { settle } from '@/api/settle';
import { untilFetched } from '@/state/fetches';
import { on } from '@/state/workers';
import { creditScoreApi } from './creditScoreApi';
import { getCreditScoreHistory, getCurrentCreditScore } from './creditScoreSlice';

/** The score that is held stays when there is none to be had: the backend may only be late with the new one. */
function* onGetCurrentScore() {
  const { success, data, errors } = yield* call(creditScoreApi.getCurrentCreditScore);
  if (data) yield* put(getCurrentCreditScore.success(data));
  else yield* put(getCurrentCreditScore.failure(errors));
  return success;
}

export function* rootSaga() {
  yield* on(getCurrentCreditScore.request, untilFetched(onGetCurrentScore));
  yield* on(
    getCreditScoreHistory.request,
    untilFetched(settle(getCreditScoreHistory, creditScoreApi.getCreditScoreHistory)),
  );
}
