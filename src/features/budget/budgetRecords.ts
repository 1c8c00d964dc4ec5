import { randomness } from '@/platform/randomness';

type Raw = Record<string, any>;

export type UpcomingBill = {
  id: string;
  amount: number;
  lastPaidAt?: string;
  accountName?: string;
  description: string;
  displayAmount?: string;
  nextPaymentExpected?: string;
  icon?: string;
  schedule?: string;
  merchant?: Raw;
  unmatched?: boolean;
  unmatchedPostback?: string;
  isEditingDisabled?: boolean;
};

export const transformRawUpcomingBills = (bills: Raw[]): UpcomingBill[] =>
  bills.map(bill => ({
    id: String(bill.id),
    amount: bill.amount,
    lastPaidAt: bill.lastPaidAt,
    accountName: bill.accountName,
    description: bill.description,
    displayAmount: bill.displayAmount,
    nextPaymentExpected: bill.nextPaymentExpected,
    icon: bill.icon,
    schedule: bill.schedule,
    merchant: bill.merchant,
    unmatched: bill.unmatched,
    unmatchedPostback: bill.unmatchedPostback,
    isEditingDisabled: bill.editDisabled,
  }));

/** A category of the budget, with what may be spent on it. */
export type BudgetCategory = {
  id: string;
  amount: number;
  name: string;
  emoji?: string;
  icon?: string;
  color?: string;
  target?: number;
};

export const transformRawCategoryList = (categories: Raw[]): BudgetCategory[] =>
  categories.map(({ id, amount, name, emoji, icon, color, target }) => ({
    id: String(id),
    amount: Number(amount ?? 0),
    name,
    emoji,
    icon,
    color,
    target,
  }));

/** One period of the budget. */
export const transformRawBudget = (budget: Raw) => ({
  id: budget.id as string,
  uuid: randomness.uuid(),
  startDate: budget.startDate as string,
  endDate: budget.endDate as string,
  dayNumber: budget.dayNumber as number,
  daysLeft: budget.daysLeft as number,
  bannerStatus: budget.bannerStatus as string | undefined,
  moneyIn: budget.moneyIn,
  moneyOut: budget.moneyOut,
  leftAfterBills: budget.leftAfterBills as number,
  leftPerDay: budget.leftPerDay as number,
  leftPerWeek: budget.leftPerWeek as number,
  upcomingBills: budget.upcomingBills,
  spendingBreakdown: budget.spendingBreakdown,
  kind: budget.kind as string | undefined,
  targetAmount: budget.targetAmount as number,
  cycleType: budget.cycleType as string | undefined,
  hasCategoryLimits: budget.hasCategoryLimits as boolean | undefined,
});
export type Budget = ReturnType<typeof transformRawBudget>;
