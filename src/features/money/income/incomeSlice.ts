/*
 * Holds the paycheck candidates, the recurring incomes and the state of choosing a billing cycle.
 * Answers to most fetches replace a whole field, deletions filter the income list, and the billing
 * cycle is changed piece by piece through one merging helper. The reducer is then wrapped with the
 * list of requests that count as loading, which is what the general loading selector reads.
 */
import type { PostedTransaction } from '@/features/money/transactions/transactionRecords';
import type { SliceModule } from '@/navigation/feature';
import { type Loading, withLoading } from '@/state/loading';
import { createReducer } from '@/state/reducer';
import {
  createIncome,
  deleteExistingIncome,
  deleteIncome,
  getBillingCyclePredictionsAndSubscription,
  getCandidate,
  getIncome,
  getIncomes,
  getLast30DaysIncomeByAccount,
  getRecurringIncomeCandidate,
  getSimilarCreditTransactions,
  saveBillingCycle,
  selectBillingCycle,
  updateIncome,
} from './incomeActions';
import type {
  BillingCycle,
  BillingCyclePredictions,
  Income,
  Last30DaysIncome,
  MainIncomeCandidate,
} from './incomeRecords';

type IncomeState = {
  /** Credits from which the user can pick a paycheck. */
  incomes: PostedTransaction[];
  /** The recurring incomes. */
  income: Income[];
  recurringIncomeCandidate?: MainIncomeCandidate;
  loading: Loading;
  /**
   * Partial, because the state begins as an empty object and the predictions come only with their
   * first answer.
   */
  billingCycleState: Partial<BillingCyclePredictions> & {
    selectedBillingCycle?: BillingCycle;
    selectingBillingCycle?: boolean;
    savingBillingCycle?: boolean;
  };
  last30DaysIncomeByAccount: Last30DaysIncome;
};

/**
 * Merges the slice into the shared RootState type, so that selectors can read state.income with
 * its types. It has no effect at run time.
 */
declare module '@/state/rootState' {
  interface RootState {
    income: IncomeState;
  }
}

const initialState: IncomeState = {
  incomes: [],
  income: [],
  recurringIncomeCandidate: undefined,
  loading: [],
  billingCycleState: {},
  last30DaysIncomeByAccount: { incomeDetected: false },
};

const reducer = createReducer(initialState, on => {
  on.set(getIncomes.success, 'incomes');
  on.set(getRecurringIncomeCandidate.success, 'recurringIncomeCandidate');
  on.set(getIncome.success, 'income');
  on.set(getLast30DaysIncomeByAccount.success, 'last30DaysIncomeByAccount');
  // Both deletions carry the id of the income that has gone. An id that is not in the list changes
  // nothing in it.
  for (const { success } of [deleteIncome, deleteExistingIncome]) {
    on.addCase(success, (state, { payload }) => ({
      ...state,
      income: state.income.filter(({ id }) => id !== payload.id),
    }));
  }

  // The merge is shallow and keeps the keys that a change leaves out. A key given as undefined
  // still overwrites, which is how a selection is cleared.
  const changeCycle = (state: IncomeState, change: IncomeState['billingCycleState']): IncomeState => ({
    ...state,
    billingCycleState: { ...state.billingCycleState, ...change },
  });
  const predictions = getBillingCyclePredictionsAndSubscription;
  // Clearing here lets the success case tell a day chosen during this request from one left over
  // from before. If days A and B are predicted, A is proposed; if the user picked B while waiting,
  // B stays.
  on.addCase(predictions.request, state => changeCycle(state, { selectedBillingCycle: undefined }));
  // The first is proposed, unless the user has chosen a day before a late answer came.
  on.addCase(predictions.success, (state, { payload: { predictedBillingCycles, availableDates } }) =>
    changeCycle(state, {
      predictedBillingCycles,
      availableDates,
      selectedBillingCycle: state.billingCycleState.selectedBillingCycle ?? predictedBillingCycles[0],
    }),
  );
  on.addCase(selectBillingCycle.request, state => changeCycle(state, { selectingBillingCycle: true }));
  // The chosen day is stored only once the request succeeds. A failure lowers the flag and keeps
  // the earlier selection.
  on.addCase(selectBillingCycle.success, (state, { payload }) =>
    changeCycle(state, { selectedBillingCycle: payload, selectingBillingCycle: false }),
  );
  on.addCase(selectBillingCycle.failure, state => changeCycle(state, { selectingBillingCycle: false }));
  on.addCase(saveBillingCycle.request, state => changeCycle(state, { savingBillingCycle: true }));
  on.addCase(saveBillingCycle.success, state => changeCycle(state, { savingBillingCycle: false }));
  on.addCase(saveBillingCycle.failure, state => changeCycle(state, { savingBillingCycle: false }));
});

/**
 * Selecting and saving a billing cycle are absent here because they have flags of their own in
 * billingCycleState.
 */
const requests = [
  getIncomes,
  getSimilarCreditTransactions,
  getCandidate,
  createIncome,
  updateIncome,
  deleteIncome,
  getIncome,
  deleteExistingIncome,
  getRecurringIncomeCandidate,
  getBillingCyclePredictionsAndSubscription,
  getLast30DaysIncomeByAccount,
];

/**
 * Only the two lists are persisted. Loading and the busy flags are left out, so a request cut off
 * by closing the app cannot leave a button busy at the next start.
 */
export const incomeSlice = {
  reducer: withLoading(reducer, requests),
  initialState,
  persist: { whitelist: ['incomes', 'income'] },
} satisfies SliceModule<IncomeState>;
