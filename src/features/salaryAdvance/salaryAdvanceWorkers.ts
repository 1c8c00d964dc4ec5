/*
 * Loads what the salary advance feature shows. `rootSaga` ties request actions to API calls, most
 * of them through `settle` or `fetching`. The details have a worker of their own, since their
 * answer decides what is loaded next: the repayment status if it matters, then the history.
 */
import { call, put } from 'typed-redux-saga';
import { fetching, settle } from '@/api/settle';
import { onEach, select } from '@/state/workers';
import * as actions from './salaryAdvanceActions';
import { salaryAdvanceApi } from './salaryAdvanceApi';
import { RepaymentStatus, SalaryAdvanceState } from './salaryAdvanceEnums';
import { selectRepaymentStatus } from './salaryAdvanceSlice';

function* getSalaryAdvanceDetails() {
  const { success, data, errors } = yield* call(salaryAdvanceApi.getDetails);
  if (!success) {
    yield* put(actions.getSalaryAdvanceData.failure(errors));
    // Ends here, so a failure asks for neither the repayment status nor the history.
    return;
  }
  yield* put(actions.getSalaryAdvanceData.success(data));
  // Once an advance is repaid, what was said of its repayment must go, too.
  const { status } = yield* select(selectRepaymentStatus);
  // After repayment the state is no longer an active loan, but the stored status still is
  // something else than `NO_ACTIVE_LOAN`, so it is fetched once more. Once it says
  // `NO_ACTIVE_LOAN`, the request is skipped.
  if (data.state === SalaryAdvanceState.ACTIVE_LOAN || status !== RepaymentStatus.NO_ACTIVE_LOAN) {
    yield* put(actions.getRepaymentStatus.request());
  }
  yield* put(actions.getSalaryAdvanceHistory.request());
}

export function* rootSaga() {
  const api = salaryAdvanceApi;
  yield* onEach(actions.getSalaryAdvanceData.request, getSalaryAdvanceDetails);
  yield* onEach(actions.getRepaymentStatus.request, settle(actions.getRepaymentStatus, api.repaymentStatus));
  yield* onEach(
    actions.getSalaryAdvanceHistory.request,
    settle(actions.getSalaryAdvanceHistory, api.history),
  );
  yield* onEach(
    actions.getPayoutOptions.request,
    fetching(api.repaymentOptions, actions.getPayoutOptions.success),
  );
  yield* onEach(actions.getOdcRanges.request, settle(actions.getOdcRanges, api.getOdcRanges));
  yield* onEach(
    actions.getQuickCoverSettings.request,
    settle(actions.getQuickCoverSettings, api.getQuickCoverSettings),
  );
}
