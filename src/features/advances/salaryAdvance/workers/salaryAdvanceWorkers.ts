import { call, delay, put } from 'typed-redux-saga';
import { fetching, settle } from '@/api/settle';
import { untilFetched } from '@/state/fetches';
import { onEach, select } from '@/state/workers';
import * as actions from '../salaryAdvanceActions';
import { salaryAdvanceApi } from '../salaryAdvanceApi';
import { RepaymentStatus, SalaryAdvanceState } from '../salaryAdvanceEnums';
import { isCheckingEligibility, selectEligible, selectPayoutOptions } from '../salaryAdvanceSelectors';
import { selectHasActiveLoan, selectRepaymentStatus } from '../salaryAdvanceSlice';
import { eligibilityWorker } from './eligibilityWorker';
import { loanWorker } from './loanWorker';
import { quickCoverWorker } from './quickCoverWorker';
import { userDetailsWorker } from './userDetailsWorker';

function* getSalaryAdvanceDetails() {
  const { success, data, errors } = yield* call(salaryAdvanceApi.getDetails);
  if (!success) {
    yield* put(actions.getSalaryAdvanceData.failure(errors));
    return;
  }
  yield* put(actions.getSalaryAdvanceData.success(data));
  // Once an advance is repaid, what was said of its repayment must go, too.
  const { status } = yield* select(selectRepaymentStatus);
  if (data.state === SalaryAdvanceState.ACTIVE_LOAN || status !== RepaymentStatus.NO_ACTIVE_LOAN) {
    yield* put(actions.getRepaymentStatus.request());
  }
  yield* put(actions.getSalaryAdvanceHistory.request());
  // The days on which an advance can be repaid move on.
  if (yield* select(selectPayoutOptions)) yield* put(actions.getPayoutOptions.request());
  // What was found while one was open, or in the pause after it, says nothing of the next one.
  const isOutdated = data.state === SalaryAdvanceState.STICKY_ELIGIBILITY && !(yield* select(selectEligible));
  if (isOutdated && !(yield* select(isCheckingEligibility))) {
    const inBackground = { getDetails: false, doEligibilityCheckInBackground: true };
    yield* put(actions.checkSalaryAdvanceEligibility.request(inBackground));
  }
}

const MOST_TRIES = 5;
const PAUSE = 3000;

/** Somebody who owes money can repay it only once the status is known: it is asked for more than once. */
function* getRepaymentStatus() {
  for (let tries = 1; ; tries++) {
    const { success, data, errors } = yield* call(salaryAdvanceApi.repaymentStatus);
    if (success) {
      yield* put(actions.getRepaymentStatus.success(data));
      return;
    }
    yield* put(actions.getRepaymentStatus.failure(errors));
    if (tries === MOST_TRIES || !(yield* select(selectHasActiveLoan))) return;
    yield* delay(PAUSE);
  }
}

export function* rootSaga() {
  const api = salaryAdvanceApi;
  yield* onEach(actions.getSalaryAdvanceData.request, getSalaryAdvanceDetails);
  yield* onEach(actions.getRepaymentStatus.request, getRepaymentStatus);
  yield* onEach(
    actions.getSalaryAdvanceHistory.request,
    untilFetched(settle(actions.getSalaryAdvanceHistory, api.history)),
  );
  yield* onEach(
    actions.getPayoutOptions.request,
    untilFetched(fetching(api.repaymentOptions, actions.getPayoutOptions.success)),
  );
  yield* onEach(actions.getOdcRanges.request, untilFetched(settle(actions.getOdcRanges, api.getOdcRanges)));
  yield* loanWorker();
  yield* eligibilityWorker();
  yield* quickCoverWorker();
  yield* userDetailsWorker();
}
