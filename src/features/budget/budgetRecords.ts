import { randomness } from '@/platform/randomness';

type Raw = Record<string, any>;

/** A bill as the budget sees it. */
export type BudgetUpcomingBill = {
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

export const transformRawUpcomingBills = (bills: Raw[]): BudgetUpcomingBill[] =>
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

/** A spending category, with its limit. */
type BudgetCategory = {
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
    amount: Number.parseFloat(amount) || 0,
    name,
    emoji,
    icon,
    color,
    target,
  }));

const toSectionAmount = ({ type, amount }: Raw) => ({ type: type as string, amount: amount as number });

/** One budget period. Each time it is read it gets a new `uuid`. */
export const transformRawBudget = (budget: Raw) => ({
  id: budget.id as string,
  uuid: randomness.uuid(),
  startDate: budget.startDate as string,
  endDate: budget.endDate as string,
  dayNumber: budget.dayNumber as number,
  daysLeft: budget.daysLeft as number,
  bannerStatus: budget.bannerCode as string | undefined,
  moneyIn: (budget.moneyIn as Raw[]).map(toSectionAmount),
  moneyInTotal: budget.moneyInTotal as number,
  moneyOut: (budget.moneyOut as Raw[]).map(toSectionAmount),
  moneyOutTotal: budget.moneyOutTotal as number,
  leftAfterBills: budget.leftAfterBills as number,
  leftPerDay: budget.leftPerDay as number,
  leftPerWeek: budget.leftPerWeek as number,
  upcomingBills: transformRawUpcomingBills(budget.upcomingBills),
  spendingBreakdown: (budget.spendingBreakdown as Raw[]).map(({ title, subtitle, total, categoryList }) => ({
    title: title as string,
    subtitle: subtitle as string,
    total: total as number,
    categoryList: transformRawCategoryList(categoryList),
  })),
  kind: budget.kind as 'current' | 'previous' | 'future',
  targetAmount: budget.targetAmount as number,
  cycleType: budget.budgetType as string,
  hasCategoryLimits: Boolean(budget.categoryTargetLimits),
});
export type Budget = ReturnType<typeof transformRawBudget>;
