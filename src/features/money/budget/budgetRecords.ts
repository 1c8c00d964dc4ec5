/*
 * Turns what the backend sends about budgets into the records that the rest of the budget code
 * works with. Each value goes through a reader, and most missing ones get a neutral default such
 * as 0, an empty text or an empty list, while optional fields stay undefined. transformRawBudgets
 * reads the whole answer and hands each period to transformRawBudget, which in turn reads the
 * nested bills, sections and categories. Proposals for a limit take a path of their own through
 * transformLimitSetup.
 */
import { dateOf, fieldsOf, flagOf, listOf, numberOf, recordOf, textOf } from '@/api/fields';
import { type Document, type Raw, readList, toRecord, UnfitAnswer } from '@/api/records';
import { type Bill, transformRawBill } from '@/features/money/bills/billRecord';
import { BudgetCycleType } from '@/features/money/income/incomeEnums';
import { randomness } from '@/platform/randomness';
import {
  type BannerStatus,
  BudgetKind,
  type BudgetSections,
  type BudgetStatus,
  type ChecklistSteps,
} from './budgetEnums';

/** A bill as the budget sees it. */
export type BudgetUpcomingBill = Omit<Bill, 'transactions'> & { lastPaidAt?: string; accountName?: string };

export const transformRawUpcomingBills = (bills: unknown): BudgetUpcomingBill[] =>
  listOf(bills, raw => {
    // The transactions are taken out because BudgetUpcomingBill doesn't have them. The two extra
    // fields are read from the raw bill, as the Bill type doesn't carry them.
    const { transactions, ...bill } = transformRawBill(raw);
    return { ...bill, lastPaidAt: dateOf(raw.lastPaidAt), accountName: textOf(raw.accountName) };
  }) ?? [];

/** A spending category, with its limit. */
export type BudgetCategory = {
  id: string;
  amount: number;
  name: string;
  emoji?: string;
  icon?: string;
  color?: string;
  /**
   * The limit of this category. Undefined means that none came, which is not the same as a limit
   * of 0, so it gets no default, unlike amount.
   */
  target?: number;
};

export const transformRawCategoryList = (categories: unknown): BudgetCategory[] =>
  listOf(categories, ({ id, amount, name, emoji, icon, color, target }) => ({
    id: textOf(id) ?? '',
    amount: numberOf(amount) ?? 0,
    name: textOf(name) ?? '',
    emoji: textOf(emoji),
    icon: textOf(icon),
    color: textOf(color),
    target: numberOf(target),
  })) ?? [];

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
  /**
   * Sent as bannerCode. Without it, getThemeName falls back to the kind of the period.
   */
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
  /**
   * A record that comes without a kind counts as current, so selectCurrentBudget can find it.
   */
  kind: BudgetKind;
  /** The spending limit, if one is set. */
  targetAmount?: number;
  /**
   * Sent as budgetType, and monthly when that is missing. The defaultBudget of the selectors
   * follows the paycheck instead.
   */
  cycleType: BudgetCycleType;
  hasCategoryLimits: boolean;
};

/**
 * The type is passed on as it was sent, with a cast and no check against the enum. A missing
 * amount becomes 0, which getAttributes leaves out of the graph.
 */
const toSectionAmounts = (sections: unknown): BudgetSectionAmount[] =>
  listOf(sections, ({ type, amount }) => ({ type: type as BudgetSections, amount: numberOf(amount) ?? 0 })) ??
  [];

/** A part that is missing costs the budget no other one. */
export function transformRawBudget(budget: Raw): Budget {
  const startDate = dateOf(budget.startDate);
  const endDate = dateOf(budget.endDate);
  // The two days are the exception to the rule above: a period can't be placed without them, so
  // the record is refused instead of getting a default.
  if (!startDate || !endDate) throw new UnfitAnswer(`The budget ${budget.id} has no days`);
  // Works just for fields that have the same name in the raw record and in Budget. Those that are
  // sent under another name, such as bannerCode, are read one by one below.
  const amount = (name: keyof Budget) => numberOf(budget[name]) ?? 0;
  return {
    id: textOf(budget.id) ?? '',
    uuid: randomness.uuid(),
    startDate,
    endDate,
    dayNumber: amount('dayNumber'),
    daysLeft: amount('daysLeft'),
    bannerStatus: textOf<BannerStatus>(budget.bannerCode),
    moneyIn: toSectionAmounts(budget.moneyIn),
    moneyInTotal: amount('moneyInTotal'),
    moneyOut: toSectionAmounts(budget.moneyOut),
    moneyOutTotal: amount('moneyOutTotal'),
    leftAfterBills: amount('leftAfterBills'),
    leftPerDay: amount('leftPerDay'),
    leftPerWeek: amount('leftPerWeek'),
    upcomingBills: transformRawUpcomingBills(budget.upcomingBills),
    spendingBreakdown:
      listOf(budget.spendingBreakdown, ({ title, subtitle, total, categoryList }) => ({
        title: textOf(title) ?? '',
        subtitle: textOf(subtitle) ?? '',
        total: numberOf(total) ?? 0,
        categoryList: transformRawCategoryList(categoryList),
      })) ?? [],
    kind: textOf<BudgetKind>(budget.kind) ?? BudgetKind.CURRENT,
    targetAmount: numberOf(budget.targetAmount),
    cycleType: textOf<BudgetCycleType>(budget.budgetType) ?? BudgetCycleType.MONTHLY,
    hasCategoryLimits: Boolean(budget.categoryTargetLimits),
  };
}

/** Which steps of the set-up are done. They come in the order in which the user is led through them. */
export type BudgetChecklist = Record<ChecklistSteps, boolean>;

/** What the backend says about the budget, and where a press on it leads. */
const toBanner = fieldsOf({
  copy: textOf,
  iconUrl: textOf,
  color: textOf,
  url: textOf,
  appRoute: textOf,
  botRequestBody: textOf,
  postback: textOf,
  /** Asks about pay that did not come, on a page of its own. */
  inlineChat: flagOf,
  dismissable: flagOf,
  closeBannerReference: textOf,
});
export type BudgetBanner = Partial<ReturnType<typeof toBanner>>;

export type BudgetsPayload = {
  budgets: Budget[];
  status?: BudgetStatus;
  banner?: BudgetBanner | null;
  checklist?: BudgetChecklist;
  minDrawerRequestIntervalInMs?: number;
};

/**
 * The order of these keys matters: selectNextChecklistItem goes through the keys of the checklist
 * and offers the first step that isn't done.
 */
const toChecklist = fieldsOf({ bills: Boolean, limit: Boolean, income: Boolean });

export function transformRawBudgets(document: Document): BudgetsPayload {
  // The summary is required, as status, banner and checklist all come from it. The list of budgets
  // isn't.
  if (!document.meta) throw new Error('The budgets come without their summary');
  const meta = toRecord(document.meta);
  const status = textOf<BudgetStatus>(meta.status);
  // Without data there is a status but no period. The checklist is then read from an empty record,
  // so there is still one to show, and any checklist in the summary is not used. Banner and drawer
  // interval are left out.
  if (!document.data) return { status, budgets: [], checklist: toChecklist({}) };
  const banner = recordOf(meta.banner);
  const checklist = recordOf(meta.checklist);
  // Banner and checklist are read just when the summary has them. Otherwise the empty value is
  // passed on, so that an absent checklist isn't mistaken for one with nothing done.
  return {
    budgets: readList(document, transformRawBudget),
    status,
    banner: banner && toBanner(banner),
    checklist: checklist && toChecklist(checklist),
    minDrawerRequestIntervalInMs: numberOf(meta.minDrawerRequestIntervalInMs),
  };
}

export type CategoryLimit = { categoryId: string; limit: number };

/** A proposal for a spending limit. */
export type LimitSetup = {
  /** What is being set. It starts with what is suggested. */
  limit: number;
  /**
   * Read from the same field as limit, so the two are equal until limit is changed.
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
 * An entry with a missing day or amount stays in the list, with an empty text or 0 in its place.
 */
const toSpend = ({ startDate, amount }: Raw) => ({
  startDate: dateOf(startDate) ?? '',
  amount: numberOf(amount) ?? 0,
});

/** Takes the names as they are sent. */
export function transformLimitSetup(data: unknown, frequency?: BudgetCycleType): LimitSetup {
  const setup = toRecord(data);
  // A missing amount becomes 0. Missing days become empty texts further down, so a proposal is not
  // refused for them as a budget is.
  const amount = (name: keyof LimitSetup) => numberOf(setup[name]) ?? 0;
  // The key frequency is set just when a cycle was asked for. selectOwnLimitSetup accepts a
  // proposal without one for whatever cycle the budget follows.
  return {
    limit: amount('suggestedTarget'),
    startDate: dateOf(setup.startDate) ?? '',
    endDate: dateOf(setup.endDate) ?? '',
    leftoverAmount: amount('leftoverAmount'),
    paycheckAmount: amount('paycheckAmount'),
    upcomingBillsTotal: amount('upcomingBillsTotal'),
    suggestedTarget: amount('suggestedTarget'),
    categoryLimits:
      listOf(setup.categories, ({ transactionCategoryId, suggestedTarget }) => ({
        categoryId: textOf(transactionCategoryId) ?? '',
        limit: numberOf(suggestedTarget) ?? 0,
      })) ?? [],
    previousMonthlySpends: listOf(setup.historicalMonthlySpending, toSpend),
    ...(frequency && { frequency }),
  };
}
