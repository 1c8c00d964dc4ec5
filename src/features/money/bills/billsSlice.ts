/*
 * Keeps the user's bills, the candidates found for them and the payments that may have been
 * missed. A request action is picked up by the workers, which put its success or failure; the
 * reducer stores what a success brings, and `withLoading` around it tracks which requests are
 * running. Selectors sort by date on reading, so the stored lists are in no promised order.
 */
import type { PostedTransaction } from '@/features/money/transactions/transactionRecords';
import type { SliceModule } from '@/navigation/feature';
import { action, asyncAction } from '@/state/actions';
import { type Loading, withLoading } from '@/state/loading';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { createDeepEqualSelector } from '@/state/selectors';
import { getCurrentDate } from '@/utils/clock';
import { formatISODate, sortByDate } from '@/utils/dates';
import type { BillCandidate } from './billCandidates';
import type { Bill } from './billRecord';
import type { BillChange, MissedBill } from './billsApi';

type BillsState = {
  billCandidates: BillCandidate[];
  /** Payments that may be bills which the detector has missed. Absent until they have been fetched. */
  billCandidateTransactions?: PostedTransaction[];
  bills: Bill[];
  /**
   * What is still being waited for; empty when nothing is.
   */
  loading: Loading;
};

declare module '@/state/rootState' {
  interface RootState {
    bills: BillsState;
  }
}

export const getBillCandidates = asyncAction<undefined, BillCandidate[]>()(
  'GET_BILL_CANDIDATES_REQUEST',
  'GET_BILL_CANDIDATES_SUCCESS',
  'GET_BILL_CANDIDATES_FAILED',
);
/** Those that the user took off the list come along, marked as rejected. */
export const confirmBillCandidates = asyncAction<readonly BillCandidate[], BillCandidate[]>()(
  'CONFIRM_BILL_CANDIDATES_REQUEST',
  'CONFIRM_BILL_CANDIDATES_SUCCESS',
  'CONFIRM_BILL_CANDIDATES_FAILED',
);
/** Opens the page on which missed bills are added. */
export const getBillCandidateTransactions = asyncAction<undefined, PostedTransaction[]>()(
  'GET_BILL_CANDIDATE_TRANSACTIONS_REQUEST',
  'GET_BILL_CANDIDATE_TRANSACTIONS_SUCCESS',
  'GET_BILL_CANDIDATE_TRANSACTIONS_FAILED',
);
/** Opens the page on which the candidates are confirmed. */
export const getUpdatedBillCandidates = asyncAction<undefined, BillCandidate[]>()(
  'GET_UPDATED_BILL_CANDIDATES_REQUEST',
  'GET_UPDATED_BILL_CANDIDATES_SUCCESS',
  'GET_UPDATED_BILL_CANDIDATES_FAILED',
);
/**
 * Success brings only the id, which is enough to take the payment off the list. The bill itself
 * arrives when the bills are fetched again.
 */
export const confirmMissedBillCandidate = asyncAction<MissedBill, Pick<MissedBill, 'id'>>()(
  'CONFIRM_MISSED_BILL_CANDIDATE_REQUEST',
  'CONFIRM_MISSED_BILL_CANDIDATE_SUCCESS',
  'CONFIRM_MISSED_BILL_CANDIDATE_FAILED',
);
/**
 * Success carries no bill: the store keeps the old one until the bills have been fetched again.
 */
export const updateBill = asyncAction<BillChange>()(
  'UPDATE_BILL_REQUEST',
  'UPDATE_BILL_SUCCESS',
  'UPDATE_BILL_FAILED',
);
/** By its id. */
export const deleteBill = asyncAction<string>()(
  'DELETE_BILL_REQUEST_NEW',
  'DELETE_BILL_SUCCESS_NEW',
  'DELETE_BILL_FAILED_NEW',
);
/** Begins the set-up: with the candidates, or where there are none with the payments that may be bills. */
export const openBills = action()('OPEN_BILLS');
/**
 * The worker answers this with the success or failure of `getBillCandidateTransactions` and not
 * with its own, which is why it is absent from `requests`: nothing would end its loading.
 */
export const addMoreBills = asyncAction()(
  'ADD_MORE_BILLS_REQUEST',
  'ADD_MORE_BILLS_SUCCESS',
  'ADD_MORE_BILLS_FAILED',
);
export const getBills = asyncAction<undefined, Bill[]>()(
  'GET_BILLS_REQUEST',
  'GET_BILLS_SUCCESS',
  'GET_BILLS_FAILED',
);
export const createBill = asyncAction<readonly { id: string }[], Bill>()(
  'CREATE_BILL_REQUEST',
  'CREATE_BILL_SUCCESS',
  'CREATE_BILL_FAILED',
);

const initialState: BillsState = {
  billCandidates: [],
  billCandidateTransactions: undefined,
  bills: [],
  loading: [],
};

const reducer = createReducer(initialState, on => {
  // Both fetch the same list and differ only in what the workers do next: the second also opens a
  // page.
  for (const { success } of [getBillCandidates, getUpdatedBillCandidates]) {
    on.set(success, 'billCandidates');
  }
  on.set(getBillCandidateTransactions.success, 'billCandidateTransactions');
  // Other payments may be missing now.
  on.addCase(confirmBillCandidates.success, state => ({ ...state, billCandidateTransactions: undefined }));
  // An absent list stays absent. Turning it into an empty one would claim that the payments had
  // been fetched and none was left.
  on.addCase(confirmMissedBillCandidate.success, (state, { payload }) => ({
    ...state,
    billCandidateTransactions: state.billCandidateTransactions?.filter(({ id }) => id !== payload.id),
  }));
  on.set(getBills.success, 'bills');
  // The answer holds the finished bill, so it can be added without fetching the whole list.
  on.addCase(createBill.success, (state, { payload }) => ({ ...state, bills: [...state.bills, payload] }));
});

/**
 * The requests that count as loading until their success or failure comes. `openBills` is a plain
 * action without an outcome of its own, so it borrows that of `getUpdatedBillCandidates`, which
 * its worker puts.
 */
const requests = [
  getBillCandidates,
  confirmBillCandidates,
  getBillCandidateTransactions,
  getUpdatedBillCandidates,
  { ...getUpdatedBillCandidates, request: openBills },
  confirmMissedBillCandidate,
  getBills,
  updateBill,
  deleteBill,
  createBill,
];

export const selectBillCandidates = (state: RootState) => state.bills.billCandidates;
export const selectBillCandidateTransactions = (state: RootState) => state.bills.billCandidateTransactions;
export const selectScheduledBills = (state: RootState) => state.bills.bills;
/**
 * True while any of the listed requests runs, also one that no page asked for, such as the fetch
 * after a change.
 */
export const selectIsLoading = (state: RootState) => state.bills.loading.length > 0;
export const selectHasBillCandidates = (state: RootState) => selectBillCandidates(state).length > 0;
export const selectHasBills = (state: RootState) => selectScheduledBills(state).length > 0;
/**
 * Bills without a merchant are passed over before the ids are compared; reading the id of an
 * absent merchant would throw.
 */
export const selectFirstBillWithMerchant = (state: RootState, merchantId?: string) =>
  selectScheduledBills(state).find(({ merchant }) => merchant && merchant.id === merchantId);

/** The earliest first. */
const byNextPayment = <T extends { nextPaymentExpected?: string }>(list: readonly T[]) =>
  sortByDate([...list], 'nextPaymentExpected');

/**
 * Fetching again often brings equal data in new objects. Comparing by content keeps the sorted
 * array the same then, which spares the pages a render.
 */
export const selectBillCandidatesByNextPaymentExpected = createDeepEqualSelector(
  [selectBillCandidates],
  byNextPayment,
);
export const selectBillsByNextExpectedAt = createDeepEqualSelector([selectScheduledBills], byNextPayment);
/**
 * The day is an input of its own, so the list is worked out anew when the date changes and the
 * bills do not. ISO dates sort as text: on '2027-03-14' a bill due that day passes, and on
 * '2027-03-15' it no longer does.
 */
const billsFrom = createDeepEqualSelector(
  [selectBillsByNextExpectedAt, (_: RootState, day: string) => day],
  (bills, day) => bills.filter(({ nextPaymentExpected = '' }) => formatISODate(nextPaymentExpected) >= day),
);
/** From today on. */
export const selectFutureBillsByNextExpectedAt = (state: RootState) =>
  billsFrom(state, formatISODate(getCurrentDate()));

/**
 * Only candidates and bills outlive a restart. The payments are fetched again when needed, and a
 * stored `loading` would name requests that no longer run.
 */
export const billsSlice = {
  reducer: withLoading(reducer, requests),
  initialState,
  persist: { whitelist: ['billCandidates', 'bills'] },
} satisfies SliceModule<BillsState>;
