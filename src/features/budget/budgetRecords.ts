/*
 * Turns the backend's budget documents into the records that the app works with: budgets with
 * their bills, categories and spending groups, the summary around them, and the proposal for a
 * limit. transformRawBudgets takes a whole answer and hands each record to transformRawBudget,
 * which strips nulls, copies field by field through toBudget and refuses a budget without days.
 * Lists missing from a budget become empty ones, so that readers can go through them unchecked.
 */
import {
  type Document,
  deserializeJsonList,
  hyphenatedObjectPropsToCamelCase,
  readEach,
  UnfitAnswer,
  withoutNulls,
} from '@/api/records';
import { type RawBill, toUnmatchedPostback, type UnmatchedPostback } from '@/features/bills/billRecord';
import type { BudgetCycleType } from '@/features/income/incomeEnums';
import { randomness } from '@/platform/randomness';
import type { BannerStatus, BudgetKind, BudgetSections, BudgetStatus, ChecklistSteps } from './budgetEnums';

/** A bill as the budget sees it. */
export type BudgetUpcomingBill = {
  id: string;
  amount: number;
  lastPaidAt?: string;
  accountName?: string;
  description: string;
  displayAmount?: string;
  /** "YYYY-MM-DD" */
  nextPaymentExpected?: string;
  icon?: string;
  schedule?: string;
  merchant?: RawBill['merchant'];
  unmatched?: boolean;
  unmatchedPostback?: UnmatchedPostback;
  isEditingDisabled?: boolean;
};

type RawUpcomingBill = RawBill & { lastPaidAt?: string; accountName?: string };

/**
 * String() makes the id text even where a number is sent: 42 becomes "42", and comparisons with
 * === hold. Unlike transformRawBill, this reads the display amount in camel case only, so the
 * names have to be converted beforehand.
 */
export const transformRawUpcomingBills = (bills: readonly RawUpcomingBill[]): BudgetUpcomingBill[] =>
  readEach(bills, bill => ({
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
    unmatchedPostback: toUnmatchedPostback(bill.unmatchedPostback),
    isEditingDisabled: bill.editDisabled,
  }));

/** A spending category, with its limit. */
export type BudgetCategory = {
  id: string;
  amount: number;
  name: string;
  emoji?: string;
  icon?: string;
  color?: string;
  target?: number;
};

/**
 * Both the id and the amount may come as text or as a number; transformRawCategoryList settles on
 * one form for each.
 */
type RawBudgetCategory = Omit<BudgetCategory, 'id' | 'amount'> & {
  id: string | number;
  amount?: string | number | null;
};

/**
 * An amount of "20.50" becomes 20.5, and one that is null, absent or unreadable parses to NaN and
 * ends as 0. The target is passed on as it came, so a missing one stays distinct from 0.
 */
export const transformRawCategoryList = (categories: readonly RawBudgetCategory[]): BudgetCategory[] =>
  readEach(categories, ({ id, amount, name, emoji, icon, color, target }) => ({
    id: String(id),
    amount: Number.parseFloat(String(amount)) || 0,
    name,
    emoji,
    icon,
    color,
    target,
  }));

export type BudgetSectionAmount = { type: BudgetSections; amount: number };

export type SpendingBreakdownGroup = {
  title: string;
  subtitle: string;
  total: number;
  categoryList: BudgetCategory[];
};

/** One period. Days are written "YYYY-MM-DD", amounts are in the user's currency. */
export type Budget = {
  id: string;
  /** A new one each time the record is read. */
  uuid: string;
  startDate: string;
  endDate: string;
  /** Today's, counting from 1. */
  dayNumber: number;
  daysLeft: number;
  bannerStatus?: BannerStatus;
  moneyIn: BudgetSectionAmount[];
  moneyInTotal: number;
  moneyOut: BudgetSectionAmount[];
  moneyOutTotal: number;
  leftAfterBills: number;
  leftPerDay: number;
  leftPerWeek: number;
  upcomingBills: BudgetUpcomingBill[];
  spendingBreakdown: SpendingBreakdownGroup[];
  kind: BudgetKind;
  /** The spending limit, if one is set. */
  targetAmount?: number;
  cycleType: BudgetCycleType;
  hasCategoryLimits: boolean;
};

/**
 * The names that differ from Budget: bannerCode becomes bannerStatus, budgetType becomes
 * cycleType, and categoryTargetLimits is reduced to the flag hasCategoryLimits.
 */
type RawBudget = Omit<Budget, 'upcomingBills' | 'spendingBreakdown' | 'bannerStatus' | 'cycleType'> & {
  bannerCode?: BannerStatus;
  budgetType: BudgetCycleType;
  categoryTargetLimits?: unknown;
  upcomingBills: RawUpcomingBill[];
  spendingBreakdown: (Omit<SpendingBreakdownGroup, 'categoryList'> & { categoryList: RawBudgetCategory[] })[];
};

/**
 * Copies the two known fields, so anything else sent with a section stays out of the record.
 */
const toSectionAmount = ({ type, amount }: BudgetSectionAmount) => ({ type, amount });

/**
 * The uuid is drawn anew here, so two reads of the same budget share their id but not their uuid.
 * Compare ids to learn whether it is the same budget, and uuids to learn whether it was read
 * again. Totals and days are copied as sent; nothing is added up here.
 */
const toBudget = (budget: RawBudget): Budget => ({
  id: budget.id,
  uuid: randomness.uuid(),
  startDate: budget.startDate,
  endDate: budget.endDate,
  dayNumber: budget.dayNumber,
  daysLeft: budget.daysLeft,
  bannerStatus: budget.bannerCode,
  moneyIn: (budget.moneyIn ?? []).map(toSectionAmount),
  moneyInTotal: budget.moneyInTotal,
  moneyOut: (budget.moneyOut ?? []).map(toSectionAmount),
  moneyOutTotal: budget.moneyOutTotal,
  leftAfterBills: budget.leftAfterBills,
  leftPerDay: budget.leftPerDay,
  leftPerWeek: budget.leftPerWeek,
  upcomingBills: transformRawUpcomingBills(budget.upcomingBills ?? []),
  spendingBreakdown: readEach(budget.spendingBreakdown ?? [], ({ title, subtitle, total, categoryList }) => ({
    title,
    subtitle,
    total,
    categoryList: transformRawCategoryList(categoryList ?? []),
  })),
  kind: budget.kind,
  targetAmount: budget.targetAmount,
  cycleType: budget.budgetType,
  hasCategoryLimits: Boolean(budget.categoryTargetLimits),
});
/** A part that is missing costs the budget no other one. */
export function transformRawBudget(raw: RawBudget): Budget {
  // Nulls go first, so that optional fields are undefined, as their types say, and the defaults in
  // toBudget apply.
  const budget = toBudget(withoutNulls(raw));
  // Both days are required in Budget, so a record without them is refused here instead of reaching
  // code that reckons with dates. The error goes to whoever reads the record: readEach for a list,
  // the chat's payload reader for a single budget.
  if (!budget.startDate || !budget.endDate) throw new UnfitAnswer(`The budget ${budget.id} has no days`);
  return budget;
}

/** Which steps of the set-up are done. They come in the order in which the user is led through them. */
export type BudgetChecklist = Record<ChecklistSteps, boolean>;

/** What the backend says about the budget, and where a press on it leads. */
export type BudgetBanner = {
  copy?: string;
  iconUrl?: string;
  color?: string;
  url?: string;
  appRoute?: string;
  botRequestBody?: string;
  postback?: string;
  /** Asks about pay that did not come, on a page of its own. */
  inlineChat?: boolean;
  dismissable?: boolean;
  closeBannerReference?: string;
};

export type BudgetsPayload = {
  budgets: Budget[];
  status?: BudgetStatus;
  banner?: BudgetBanner | null;
  checklist?: BudgetChecklist;
  minDrawerRequestIntervalInMs?: number;
};

export function transformRawBudgets(document: Document): BudgetsPayload {
  // The status, banner and checklist are all read from meta, so an answer without it is refused as
  // a whole.
  if (!document.meta) throw new Error('The budgets come without their summary');
  const { status, banner, checklist, minDrawerRequestIntervalInMs }: Omit<BudgetsPayload, 'budgets'> =
    hyphenatedObjectPropsToCamelCase(document.meta);
  // Without data the checklist is given with its steps undone, and a banner or checklist from meta
  // is not passed on. An empty list is another case: it is truthy, goes on below, and gives no
  // budgets but keeps the banner and checklist that came.
  if (!document.data) {
    return { status, budgets: [], checklist: { bills: false, limit: false, income: false } };
  }
  const budgets = readEach(deserializeJsonList<RawBudget>(document, true), transformRawBudget);
  return { budgets, status, banner, checklist, minDrawerRequestIntervalInMs };
}

/**
 * In a new proposal the limit is the category's suggestedTarget.
 */
export type CategoryLimit = { categoryId: string; limit: number };

/** A proposal for a spending limit. */
export type LimitSetup = {
  /** What is being set. It starts with what is suggested. */
  limit: number;
  /**
   * Kept beside limit, so the proposal is still known after the limit has been changed: with a
   * suggestion of 800 both start at 800, and only limit moves to 650.
   */
  suggestedTarget: number;
  startDate: string;
  endDate: string;
  leftoverAmount: number;
  paycheckAmount: number;
  upcomingBillsTotal: number;
  categoryLimits: CategoryLimit[];
  previousMonthlySpends?: { startDate: string; amount: number }[];
  /** The cycle that was asked for. */
  frequency?: BudgetCycleType;
};

/**
 * Two lists are renamed on the way: categories becomes categoryLimits, empty if absent, and
 * historicalMonthlySpending becomes previousMonthlySpends, which stays undefined if absent.
 */
type RawLimitSetup = Omit<LimitSetup, 'limit' | 'categoryLimits' | 'previousMonthlySpends'> & {
  categories: { transactionCategoryId: string; suggestedTarget: number }[];
  historicalMonthlySpending?: { startDate: string; amount: number }[];
};

/** Takes the names as they are sent. */
export function transformLimitSetup(data: object, frequency?: BudgetCycleType): LimitSetup {
  // Has to come first, since everything below reads camel-case names.
  const setup: RawLimitSetup = hyphenatedObjectPropsToCamelCase(data);
  return {
    limit: setup.suggestedTarget,
    startDate: setup.startDate,
    endDate: setup.endDate,
    leftoverAmount: setup.leftoverAmount,
    paycheckAmount: setup.paycheckAmount,
    upcomingBillsTotal: setup.upcomingBillsTotal,
    suggestedTarget: setup.suggestedTarget,
    categoryLimits: (setup.categories ?? []).map(({ transactionCategoryId, suggestedTarget }) => ({
      categoryId: transactionCategoryId,
      limit: suggestedTarget,
    })),
    previousMonthlySpends: setup.historicalMonthlySpending?.map(({ startDate, amount }) => ({
      startDate,
      amount,
    })),
    ...(frequency && { frequency }),
  };
}
