/*
 * Carries out the bill actions: asks the backend, puts the success or failure, and moves between
 * the set-up pages. Workers that navigate note the page in front before they ask, since the user
 * may go elsewhere while the answer is under way, and move on from that page only. A change to the
 * bills is followed by fetching what depends on them. The root saga ties actions to workers and
 * failures to the messages shown.
 */
import { call, put } from 'typed-redux-saga';
import type { ApiResponse } from '@/api/endpoint';
import { insisting, settle } from '@/api/settle';
import { getBudgets } from '@/features/money/budget/budgetActions';
import { forgetAccounts } from '@/features/money/transactions/state/actions';
import { moveOnFrom, navigateFrom, navigatorRemove, pageInFront } from '@/navigation/navigationService';
import { Routes, sideways } from '@/navigation/routes';
import { sayThatItFailed, sayThatNothingCame } from '@/notices/toasts';
import type { ActionCreator } from '@/state/actions';
import { untilFetched } from '@/state/fetches';
import type { AnyAction } from '@/state/reducer';
import { on, onEach } from '@/state/workers';
import { billsApi } from './billsApi';
import {
  addMoreBills,
  confirmBillCandidates,
  confirmMissedBillCandidate,
  createBill,
  deleteBill,
  getBillCandidates,
  getBillCandidateTransactions,
  getBills,
  getUpdatedBillCandidates,
  openBills,
  updateBill,
} from './billsSlice';

/**
 * The budgets hold upcoming bills of their own, so fetching the bills alone would leave them out
 * of date.
 */
function* askForWhatDependsOnBills() {
  yield* put(getBills.request());
  yield* put(getBudgets.request());
}

/** An edit closes the page on which it was made, and no other: the user may have closed it already. */
const editing = <Request>(
  { success, failure }: { success: () => AnyAction; failure: () => AnyAction },
  ask: (payload: Request) => Promise<ApiResponse<unknown>>,
) =>
  function* ({ payload }: { payload: Request }) {
    // Has to be read before the call; afterwards another page may be in front, and that one would
    // be closed.
    const page = pageInFront();
    const answer = yield* call(ask, payload);
    if (!answer.success) {
      yield* put(failure());
      return;
    }
    // The order counts: the change is reported and the fresh data asked for first, and the page
    // closes last. On failure the worker has returned by now, so the form stays open with what was
    // typed.
    yield* put(success());
    yield* askForWhatDependsOnBills();
    navigatorRemove(page);
  };

function* onCreateBill(action: ReturnType<typeof createBill.request>) {
  // `settle` puts the outcome itself, and the reducer adds the new bill from it, so the bills need
  // no new fetch here. The budgets are asked for whatever the outcome.
  yield* settle(createBill, insisting(billsApi.createBill))(action);
  yield* put(getBudgets.request());
}

function* onConfirmCandidates({ payload }: ReturnType<typeof confirmBillCandidates.request>) {
  const page = pageInFront();
  // The whole list goes out, rejected candidates included. The answer is a flag that says whether
  // the bills are complete, and it decides which page comes next.
  const { success, data: isCompleted } = yield* call(insisting(billsApi.confirmBillCandidates), payload);
  if (!success) {
    yield* put(confirmBillCandidates.failure());
    return;
  }
  // Only the confirmed ones are reported; this success also makes the store forget the missed
  // payments, which may differ now.
  yield* put(confirmBillCandidates.success(payload.filter(({ isRejected }) => !isRejected)));
  yield* askForWhatDependsOnBills();
  // Those that were taken off the list are no candidates any more, either.
  yield* put(getBillCandidates.request());
  // Nobody goes back to a list that has been dealt with, to send it again.
  moveOnFrom(page, isCompleted ? Routes.BillsSuccessfulScreen : Routes.BillsAddRemainingScreen, sideways);
}

/** Opens the payments that may be bills, for whoever still waits for them. */
const openMissedBills = (arrival?: typeof sideways) =>
  function* () {
    const page = pageInFront();
    const { data: transactions } = yield* call(billsApi.getBillCandidateTransactions);
    // An empty list is still an answer and opens the page, where the user is told that there is
    // nothing. Only missing data counts as a failure.
    if (!transactions) {
      yield* put(getBillCandidateTransactions.failure());
      return;
    }
    yield* put(getBillCandidateTransactions.success(transactions));
    navigateFrom(page, Routes.BillsAddRemainingScreen, arrival);
  };

/** Opens what was found, or where that is nothing what may have been missed. */
const openCandidates = ({ evenIfNone }: { evenIfNone: boolean }) =>
  function* () {
    const page = pageInFront();
    const { data: candidates } = yield* call(billsApi.getBillCandidates);
    if (!candidates) {
      yield* put(getUpdatedBillCandidates.failure());
      return;
    }
    yield* put(getUpdatedBillCandidates.success(candidates));
    // With no candidates, `openBills` does not show an empty list but asks for the payments that
    // may be bills, provided that the user is still on the same page. `getUpdatedBillCandidates`
    // opens the list even when it is empty.
    if (candidates.length > 0 || evenIfNone) navigateFrom(page, Routes.BillCandidatesScreen, sideways);
    else if (pageInFront() === page) yield* put(getBillCandidateTransactions.request());
  };

function* onConfirmMissedBill({ payload }: ReturnType<typeof confirmMissedBillCandidate.request>) {
  const page = pageInFront();
  const { success } = yield* call(insisting(billsApi.confirmMissedBillCandidate), payload);
  if (!success) {
    yield* put(confirmMissedBillCandidate.failure());
    return;
  }
  yield* put(confirmMissedBillCandidate.success({ id: payload.id }));
  yield* askForWhatDependsOnBills();
  // Read before moving on, because that changes which page is in front. The payments are fetched
  // again only for a user who has stayed.
  const isStillThere = pageInFront() === page;
  moveOnFrom(page, Routes.BillsAddRemainingScreen, sideways);
  if (isStillThere) yield* put(getBillCandidateTransactions.request());
}

/**
 * Failed fetches that the user was waiting for. Failures of `getBills` and `getBillCandidates`
 * stand in neither list, so no message is tied to them here.
 */
const missing: [ActionCreator, string][] = [
  [getBillCandidateTransactions.failure, 'Problem retrieving bill transactions. Please try again.'],
  [getUpdatedBillCandidates.failure, 'Problem retrieving updated bill transactions. Please try again.'],
];

const NOT_CONFIRMED = 'Problem confirming bills. Please try again.';
/**
 * Failed changes. Those without a text of their own fall back on a general message.
 */
const undone: [ActionCreator, string?][] = [
  [confirmBillCandidates.failure, NOT_CONFIRMED],
  [confirmMissedBillCandidate.failure, NOT_CONFIRMED],
  [createBill.failure],
  [updateBill.failure],
  [deleteBill.failure],
];

/**
 * `addMoreBills` and `getBillCandidateTransactions` share a worker and differ only in how the page
 * arrives; likewise `openBills` and `getUpdatedBillCandidates` differ in what an empty list leads
 * to. Forgetting the accounts also fetches bills and budgets anew.
 */
export function* rootSaga() {
  yield* on(getBillCandidates.request, untilFetched(settle(getBillCandidates, billsApi.getBillCandidates)));
  yield* onEach(confirmBillCandidates.request, onConfirmCandidates);
  yield* onEach(getBillCandidateTransactions.request, openMissedBills(sideways));
  yield* onEach(getUpdatedBillCandidates.request, openCandidates({ evenIfNone: true }));
  yield* onEach(confirmMissedBillCandidate.request, onConfirmMissedBill);
  yield* onEach(openBills, openCandidates({ evenIfNone: false }));
  yield* onEach(addMoreBills.request, openMissedBills());
  yield* on(getBills.request, untilFetched(settle(getBills, billsApi.getBills)));
  yield* on(forgetAccounts, askForWhatDependsOnBills);
  yield* onEach(createBill.request, onCreateBill);
  yield* onEach(updateBill.request, editing(updateBill, insisting(billsApi.updateBill)));
  yield* onEach(deleteBill.request, editing(deleteBill, insisting(billsApi.deleteBill)));
  for (const [failure, text] of missing) yield* onEach(failure, () => sayThatNothingCame(text));
  for (const [failure, text] of undone) yield* onEach(failure, () => sayThatItFailed(text));
}
