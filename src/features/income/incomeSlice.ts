/*
 * Holds the incomes, the credits to pick a paycheck from, the recurring candidate, the last 30
 * days' income and the choice of a billing cycle. The request, success and failure of the actions
 * in `incomeActions` drive every change. Fetching and changing incomes share one `loading` flag,
 * while selecting and saving a billing cycle have flags of their own, nested in
 * `billingCycleState`. Of all this, only `incomes` and `income` are listed to be persisted.
 */
import type { PostedTransaction } from '@/features/transactions/transactionRecords';
import type { SliceModule } from '@/navigation/feature';
import type { AsyncAction } from '@/state/actions';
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
  /**
   * One flag and not a count: with two requests under way, the first answer already turns it off.
   */
  loading: boolean;
  error: boolean;
  billingCycleState: Partial<BillingCyclePredictions> & {
    selectedBillingCycle?: BillingCycle;
    selectingBillingCycle?: boolean;
    savingBillingCycle?: boolean;
  };
  last30DaysIncomeByAccount: Last30DaysIncome;
};

/**
 * Adds this slice to the app-wide state type by declaration merging, so that `state.income` is
 * typed wherever `RootState` is used.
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
  loading: false,
  error: false,
  billingCycleState: {},
  last30DaysIncomeByAccount: { incomeDetected: false, last30DaysFormatted: null, incomeByAccounts: null },
};

const reducer = createReducer(initialState, on => {
  const isWaitedFor: AsyncAction[] = [
    getIncomes,
    getSimilarCreditTransactions,
    getCandidate,
    createIncome,
    updateIncome,
    deleteIncome,
    getIncome,
    deleteExistingIncome,
    getRecurringIncomeCandidate,
  ];
  // A request turns `loading` on but leaves an earlier `error` standing. A failure keeps the data
  // that was there before.
  for (const { request, failure } of isWaitedFor) {
    on.addCase(request, state => ({ ...state, loading: true }));
    on.addCase(failure, state => ({ ...state, loading: false, error: true }));
  }
  // These successes end the waiting and store nothing. A created or updated income therefore
  // reaches the `income` list only with the next `getIncome.success`. The other actions in
  // `isWaitedFor` are left out here because their successes also change data, and have cases of
  // their own below.
  const isOnlyAnswered: AsyncAction[] = [
    getSimilarCreditTransactions,
    getCandidate,
    createIncome,
    updateIncome,
  ];
  for (const { success } of isOnlyAnswered) {
    on.addCase(success, state => ({ ...state, loading: false, error: false }));
  }
  on.addCase(getIncomes.success, (state, { payload }) => ({
    ...state,
    incomes: payload,
    loading: false,
    error: false,
  }));
  on.addCase(getRecurringIncomeCandidate.success, (state, { payload }) => ({
    ...state,
    recurringIncomeCandidate: payload,
    loading: false,
    error: false,
  }));
  on.addCase(getIncome.success, (state, { payload }) => ({ ...state, income: payload, loading: false }));
  // The success payload must carry the id of the deleted income. From incomes with the ids a, b
  // and c, a payload with b leaves a and c; an id that isn't in the list removes nothing.
  for (const { success } of [deleteIncome, deleteExistingIncome]) {
    on.addCase(success, (state, { payload }) => ({
      ...state,
      income: state.income.filter(({ id }) => id !== payload.id),
      loading: false,
      error: false,
    }));
  }

  // Handled apart from `isWaitedFor` because a failure here doesn't set `error`: it only ends the
  // waiting, and the earlier figures stay.
  on.addCase(getLast30DaysIncomeByAccount.request, state => ({ ...state, loading: true }));
  on.addCase(getLast30DaysIncomeByAccount.success, (state, { payload }) => ({
    ...state,
    last30DaysIncomeByAccount: payload,
    loading: false,
  }));
  on.addCase(getLast30DaysIncomeByAccount.failure, state => ({ ...state, loading: false }));

  // Merges into the nested object, so the keys that a change doesn't name survive: turning
  // `savingBillingCycle` on keeps the predictions and the selected cycle. Spreading a change into
  // the top level instead would miss `billingCycleState` altogether.
  const changeCycle = (state: IncomeState, change: IncomeState['billingCycleState']): IncomeState => ({
    ...state,
    billingCycleState: { ...state.billingCycleState, ...change },
  });
  const predictions = getBillingCyclePredictionsAndSubscription;
  on.addCase(predictions.request, state => ({ ...state, loading: true }));
  // A failure carries the same fields as a success, so both are stored alike, and both must bring
  // a list of predictions. The first prediction becomes the selected cycle, replacing an earlier
  // choice; an empty list leaves none selected.
  for (const answered of [predictions.success, predictions.failure]) {
    on.addCase(answered, (state, { payload: { predictedBillingCycles, availableDates } }) =>
      changeCycle(
        { ...state, loading: false },
        { predictedBillingCycles, availableDates, selectedBillingCycle: predictedBillingCycles[0] },
      ),
    );
  }
  on.addCase(selectBillingCycle.request, state => changeCycle(state, { selectingBillingCycle: true }));
  on.addCase(selectBillingCycle.success, (state, { payload }) =>
    changeCycle(state, { selectedBillingCycle: payload, selectingBillingCycle: false }),
  );
  // Only the flag changes, so the cycle selected before the failed attempt stays selected.
  on.addCase(selectBillingCycle.failure, state => changeCycle(state, { selectingBillingCycle: false }));
  on.addCase(saveBillingCycle.request, state => changeCycle(state, { savingBillingCycle: true }));
  on.addCase(saveBillingCycle.success, state => changeCycle(state, { savingBillingCycle: false }));
  on.addCase(saveBillingCycle.failure, state => changeCycle(state, { savingBillingCycle: false }));
});

export const incomeSlice = {
  reducer,
  initialState,
  persist: { whitelist: ['incomes', 'income'] },
} satisfies SliceModule<IncomeState>;
