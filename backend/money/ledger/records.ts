import type { Category } from './categories';
import type { Movement } from './history';
import type { AccountPlan, Bank } from './lives';
import type { Merchant, MerchantKey } from './merchants';
import type { Schedule } from './schedule';

/** What the user has said about a bill or pay. What they left open goes by what the bank has seen. */
export type Expectation = {
  cents?: number;
  schedule?: Schedule;
  nextDay?: string;
  /** The last payment that had been made when they named the day. */
  paidUntil?: string;
};

/** What holds from a later payment on; `from` lies shortly before its day by the old rhythm, which may shift. */
export type LaterExpectation = Expectation & { from: string; nextDay: string };

export type Account = AccountPlan & {
  id: string;
  cents: number;
  /** Its balance is in no total, and no list has it. What was paid from it has been spent all the same. */
  hidden: boolean;
  main: boolean;
  count: number;
};
export type Login = Omit<Bank, 'status'> & {
  id: string;
  status: Bank['status'] | 'importing';
  accounts: Account[];
};

export type Place = Merchant & { id: string; key: MerchantKey };

export type Transaction = Omit<Movement, 'category' | 'account' | 'merchant'> & {
  accountId: string;
  category: Category;
  merchant?: Place;
  billId?: string;
  incomeId?: string;
  /** The last day on which anything about it changed. */
  updatedOn: string;
};

/** A bill or an income, with the payments made so far, newest first. */
export type Regular = {
  id: string;
  key: string;
  name: string;
  cents: number;
  schedule: Schedule;
  nextDay: string;
  /** The day that the user had given for a payment which has not come. */
  missedDay?: string;
  /** It was to be paid once, and has been. */
  isOver: boolean;
  /** What the user expects of a payment after the next one. */
  later?: LaterExpectation;
  /** All that the user has said, as it holds by now. */
  said: Said;
  merchant: Place;
  payments: Transaction[];
  state: 'confirmed' | 'candidate' | 'rejected';
};

export type Said = Expectation & Partial<Pick<Regular, 'later' | 'state'>> & { rating?: string };

export type Cycle = 'paycheck' | 'monthly';

/** What may go out in a period, in cents. It holds from a day on, until another one takes its place. */
export type Limit = {
  cycle: Cycle;
  since: string;
  /** 0 takes it off. */
  cents: number;
  isByCategory: boolean;
  categories: Record<string, number>;
};

/** What someone has said about their budget. */
export type BudgetChoices = {
  cycle?: Cycle;
  /** The oldest first. */
  limits: Limit[];
  /** There is no pay to follow, or too many. */
  hasNoIncome?: boolean;
  hasCheckedBills?: boolean;
  isRemoved?: boolean;
  drawerClosedAt?: number;
  /** References of banners that were cleared. */
  clearedBanners: string[];
  /** In cents, by category. */
  weekendTargets?: Record<string, number>;
  hasGivenUpSmartBudget?: boolean;
};
