import type { PostedTransaction } from '@/features/money/transactions/transactionRecords';
import type { RouteName } from '@/navigation/routes';
import { action, asyncAction } from '@/state/actions';
import type { IncomeCreationSource } from './incomeEnums';
import type {
  BillingCycle,
  BillingCyclePredictions,
  Income,
  IncomeCandidate,
  Last30DaysIncome,
  MainIncomeCandidate,
  SelectedBillingCycle,
} from './incomeRecords';

type Id = { id: string };

export type NewIncome = {
  /** An amount that the user has typed is a text. */
  incomeCandidate: Omit<IncomeCandidate | MainIncomeCandidate, 'amountMax'> & { amountMax?: number | string };
  transactionIds?: readonly string[];
  source: IncomeCreationSource;
  /** From the budget's drawer: in a test of what follows. */
  isTestSide?: boolean | null;
};

/** The credits from which the user can pick a paycheck. */
export const getIncomes = asyncAction<undefined, PostedTransaction[]>()(
  'GET_INCOMES_REQUEST',
  'GET_INCOMES_SUCCESS',
  'GET_INCOMES_FAILED',
);
/** By the id of the one that was picked. */
export const getSimilarCreditTransactions = asyncAction<
  string,
  { data: PostedTransaction[]; selectedId: string }
>()(
  'GET_SIMILAR_CREDIT_TRANSACTIONS_REQUEST',
  'GET_SIMILAR_CREDIT_TRANSACTIONS_SUCCESS',
  'GET_SIMILAR_CREDIT_TRANSACTIONS_FAILED',
);
/** With the transactions that are paychecks. */
export const getCandidate = asyncAction<
  readonly Id[],
  { incomeCandidate: IncomeCandidate; transactionIds: string[] }
>()('GET_CANDIDATE_REQUEST', 'GET_CANDIDATE_SUCCESS', 'GET_CANDIDATE_FAILED');
export const createIncome = asyncAction<NewIncome, Pick<NewIncome, 'source' | 'isTestSide'>>()(
  'CREATE_INCOME_REQUEST',
  'CREATE_INCOME_SUCCESS',
  'CREATE_INCOME_FAILED',
);
/** `origin` is the route that opened the editor. */
export const updateIncome = asyncAction<{ income: Income; origin?: RouteName }>()(
  'UPDATE_INCOME_REQUEST',
  'UPDATE_INCOME_SUCCESS',
  'UPDATE_INCOME_FAILED',
);
/** With `redirect` the user is led on to another income. */
export const deleteIncome = asyncAction<Id & { redirect?: boolean }, Id>()(
  'DELETE_INCOME_REQUEST',
  'DELETE_INCOME_SUCCESS',
  'DELETE_INCOME_FAILED',
);
/** Begins the set-up where the user stands in it. */
export const openIncome = action()('OPEN_INCOME');
/** Leads from the budget's drawer to the latest credits. */
export const openRecentIncomes = action()('OPEN_RECENT_INCOMES');
/** The recurring incomes. */
export const getIncome = asyncAction<undefined, Income[]>()(
  'GET_INCOME_REQUEST',
  'GET_INCOME_SUCCESS',
  'GET_INCOME_FAILED',
);
/** The linked paycheck is not the main one. */
export const deleteExistingIncome = asyncAction<Id, Id>()(
  'DELETE_EXISTING_INCOME_REQUEST',
  'DELETE_EXISTING_INCOME_SUCCESS',
  'DELETE_EXISTING_INCOME_FAILED',
);
export const getRecurringIncomeCandidate = asyncAction<undefined, MainIncomeCandidate>()(
  'GET_RECURRING_INCOME_CANDIDATE_REQUEST',
  'GET_RECURRING_INCOME_CANDIDATE_SUCCESS',
  'GET_RECURRING_INCOME_CANDIDATE_FAILED',
);
export const getBillingCyclePredictionsAndSubscription = asyncAction<undefined, BillingCyclePredictions>()(
  'GET_BILLING_CYCLE_PREDICTIONS_AND_SUBSCRIPTION_REQUEST',
  'GET_BILLING_CYCLE_PREDICTIONS_AND_SUBSCRIPTION_SUCCESS',
  'GET_BILLING_CYCLE_PREDICTIONS_AND_SUBSCRIPTION_FAILED',
);
/** By a day, "YYYY-MM-DD". */
export const selectBillingCycle = asyncAction<string, BillingCycle>()(
  'SELECT_BILLING_CYCLE_REQUEST',
  'SELECT_BILLING_CYCLE_SUCCESS',
  'SELECT_BILLING_CYCLE_FAILED',
);
export const saveBillingCycle = asyncAction<
  { dateSequenceId: string; exitRoute?: RouteName },
  SelectedBillingCycle
>()('SAVE_BILLING_CYCLE_REQUEST', 'SAVE_BILLING_CYCLE_SUCCESS', 'SAVE_BILLING_CYCLE_FAILED');
export const getLast30DaysIncomeByAccount = asyncAction<undefined, Last30DaysIncome>()(
  'GET_LAST_30_DAYS_INCOME_BY_ACCOUNT_REQUEST',
  'GET_LAST_30_DAYS_INCOME_BY_ACCOUNT_SUCCESS',
  'GET_LAST_30_DAYS_INCOME_BY_ACCOUNT_FAILED',
);
