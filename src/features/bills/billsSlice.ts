/*
 * Keeps the confirmed bills and one loading flag in the store, and declares the actions that
 * fetch, create, change and delete them. The requests are carried out in billsWorkers, whose
 * success and failure actions come back to this reducer.
 */
import type { SliceModule } from '@/navigation/feature';
import { type AsyncAction, asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import type { Bill } from './billRecord';
import type { BillChange } from './billsApi';

type BillsState = { bills: Bill[]; loading: boolean };

/**
 * Merges this slice's key into the shared RootState, so that the selectors below can read
 * state.bills with its type.
 */
declare module '@/state/rootState' {
  interface RootState {
    bills: BillsState;
  }
}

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

const initialState: BillsState = { bills: [], loading: false };

const reducer = createReducer(initialState, on => {
  // updateBill is not in this list: an edit leaves the flag alone, and the fetch that follows its
  // success raises it.
  const loading: AsyncAction[] = [getBills, createBill, deleteBill];
  for (const { request, failure } of loading) {
    on.addCase(request, state => ({ ...state, loading: true }));
    on.addCase(failure, state => ({ ...state, loading: false }));
  }
  on.addCase(getBills.success, (_, { payload }) => ({ bills: payload, loading: false }));
  on.addCase(createBill.success, ({ bills }, { payload }) => ({
    bills: [...bills, payload],
    loading: false,
  }));
  // The deleted bill stays in the list until the fetch that billsWorkers starts after the success
  // brings a new one.
  on.addCase(deleteBill.success, state => ({ ...state, loading: false }));
});

export const selectIsLoading = (state: RootState) => state.bills.loading;
/**
 * The check on merchant matters when merchantId is undefined: without it, a bill that has no
 * merchant could pass for a match.
 */
export const selectFirstBillWithMerchant = (state: RootState, merchantId?: string) =>
  state.bills.bills.find(({ merchant }) => merchant && merchant.id === merchantId);

/**
 * Loading is not persisted, so a request cut short by a restart cannot leave the flag raised.
 */
export const billsSlice = {
  actions: { getBills, createBill, updateBill, deleteBill },
  reducer,
  initialState,
  persist: { whitelist: ['bills'] },
} satisfies SliceModule<BillsState>;
