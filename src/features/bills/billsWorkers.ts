/*
 * Carries out the bill requests by calling billsApi and putting the outcome for the slice.
 * Fetching and creating go through settle; changing and deleting go through editing, because other
 * data and the open page depend on them.
 */
import { call, put } from 'typed-redux-saga';
import type { ApiResponse } from '@/api/endpoint';
import { settle } from '@/api/settle';
import { navigatorPop } from '@/navigation/navigationService';
import type { AnyAction } from '@/state/reducer';
import { takeEvery } from '@/state/workers';
import { forOneUser } from '../chat/workers/forOneUser';
import { billsApi } from './billsApi';
import { createBill, deleteBill, getBills, updateBill } from './billsSlice';

/** An edit closes the page on which it was made, once everything that depends on bills is asked for again. */
const editing = <Request>(
  { success, failure }: { success: () => AnyAction; failure: () => AnyAction },
  ask: (payload: Request) => Promise<ApiResponse<unknown>>,
) =>
  function* ({ payload }: { payload: Request }) {
    const answer = yield* call(ask, payload);
    // On failure nothing is fetched again and the page stays open.
    if (!answer.success) {
      yield* put(failure());
      return;
    }
    // Success goes first: for a delete it lowers the loading flag, which the fetch then raises.
    // The other way round, the flag would be down while the fetch still runs.
    yield* put(success());
    yield* put(getBills.request());
    // Named by its type, without an import from the budget feature, so the compiler will not
    // notice if the name changes there.
    yield* put({ type: 'GET_BUDGETS_REQUEST' });
    navigatorPop();
  };

export function* rootSaga() {
  yield* takeEvery(getBills.request, forOneUser(settle(getBills, billsApi.getBills)));
  yield* takeEvery(createBill.request, forOneUser(settle(createBill, billsApi.createBill)));
  yield* takeEvery(updateBill.request, forOneUser(editing(updateBill, billsApi.updateBill)));
  yield* takeEvery(deleteBill.request, forOneUser(editing(deleteBill, billsApi.deleteBill)));
}
