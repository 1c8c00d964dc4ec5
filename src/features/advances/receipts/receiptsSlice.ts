/*
 * Keeps fetched receipts in the store, grouped by loan, with a flag that tells whether a fetch is
 * under way. A request action raises the flag; success stores the receipt and lowers it, and
 * failure lowers it while leaving stored receipts alone. The fetching itself is done elsewhere, by
 * whoever listens for the request actions. Pages read the result through the selectors.
 */
import type { SliceModule } from '@/navigation/feature';
import { asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import type { DisbursementReceipt, RepaymentReceipt } from './receiptRecords';
import type { ReceiptResource } from './receiptsApi';

/**
 * Both are optional because the two receipts of a loan are fetched separately and may arrive in
 * either order, or not at all.
 */
type Receipts = { disbursement?: DisbursementReceipt; repayment?: RepaymentReceipt };
type ReceiptsState = {
  /** By the loan's id. */
  data?: Record<string, Receipts>;
  /**
   * One flag for both kinds of receipt and for all loans: it does not tell which one is awaited.
   */
  isLoading: boolean;
};

/**
 * Adds this slice's key to the shared RootState type, which the selectors below depend on.
 */
declare module '@/state/rootState' {
  interface RootState {
    receipts: ReceiptsState;
  }
}

type Request = { loanId: string };

export const getDisbursementReceipt = asyncAction<Request, ReceiptResource<DisbursementReceipt>, unknown>()(
  'GET_DISBURSEMENT_RECEIPT_REQUEST',
  'GET_DISBURSEMENT_RECEIPT_SUCCESS',
  'GET_DISBURSEMENT_RECEIPT_FAILURE',
);
export const getRepaymentReceipt = asyncAction<Request, ReceiptResource<RepaymentReceipt>, unknown>()(
  'GET_REPAYMENT_RECEIPT_REQUEST',
  'GET_REPAYMENT_RECEIPT_SUCCESS',
  'GET_REPAYMENT_RECEIPT_FAILURE',
);

const initialState: ReceiptsState = { isLoading: false };

/**
 * Merges on two levels, so a new receipt displaces neither other loans nor the loan's other
 * receipt. If loan 7 holds a disbursement and a repayment arrives, entry 7 ends up with both.
 * Spreading undefined adds nothing, so the first receipt needs no special case.
 */
const withReceipt = (state: ReceiptsState, id: string, receipt: Receipts): ReceiptsState => ({
  isLoading: false,
  data: { ...state.data, [id]: { ...state.data?.[id], ...receipt } },
});

const reducer = createReducer(initialState, on => {
  // Request and failure are handled alike for both kinds; success differs in the field it fills
  // and is therefore written out below.
  for (const { request, failure } of [getDisbursementReceipt, getRepaymentReceipt]) {
    on.addCase<unknown>(request, state => ({ ...state, isLoading: true }));
    on.addCase<unknown>(failure, state => ({ ...state, isLoading: false }));
  }
  // The key is the id in the answer, not the loanId of the request, so the two must agree for a
  // page to find its receipt.
  on.addCase(getDisbursementReceipt.success, (state, { payload: { id, attributes } }) =>
    withReceipt(state, id, { disbursement: attributes }),
  );
  on.addCase(getRepaymentReceipt.success, (state, { payload: { id, attributes } }) =>
    withReceipt(state, id, { repayment: attributes }),
  );
});

export const receiptsSlice = { reducer, initialState } satisfies SliceModule<ReceiptsState>;

/**
 * One shared object, so that selectReceipts returns the same reference while nothing is loaded; a
 * fresh {} on each call would look like a change to its subscribers.
 */
const none: Record<string, Receipts> = {};
export const selectIsReceiptsLoading = (state: RootState) => state.receipts.isLoading;
export const selectReceipts = (state: RootState) => state.receipts.data ?? none;
export const selectReceiptsData = (state: RootState, loanId = ''): Receipts | undefined =>
  selectReceipts(state)[loanId];
export const selectRepaymentReceiptsData = (state: RootState, loanId?: string) =>
  selectReceiptsData(state, loanId)?.repayment;
export const selectDisbursementsReceiptsData = (state: RootState, loanId?: string) =>
  selectReceiptsData(state, loanId)?.disbursement;
