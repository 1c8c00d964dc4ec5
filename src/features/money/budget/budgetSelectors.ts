/*
 * Reads the budget part of the app's state for the pages that show it. Most values about a period
 * go through selectCurrentBudgetWithDefault, so they have a usable value even before a budget has
 * come. Selectors that build or pass on objects compare them by content, so that an equal result
 * doesn't count as a change. The last ones decide which set-up step comes next, with the order
 * taken from billOrder.
 */
import { BudgetCycleType } from '@/features/money/income/incomeEnums';
import { sumList } from '@/features/money/transactions/transactionLists';
import type { RootState } from '@/state/rootState';
import { createDeepEqualSelector } from '@/state/selectors';
import { formatDate, readDate } from '@/utils/dates';
import { getKeys } from '@/utils/lists';
import { BannerStatus, BudgetKind, BudgetSections, BudgetStatus, type ChecklistSteps } from './budgetEnums';
import { billOrder, shouldDisplayChecklist } from './budgetHelpers';
import type { Budget } from './budgetRecords';

/** Stands in where a current budget is needed and there is none. */
export const defaultBudget: Budget = {
  id: '',
  uuid: '',
  startDate: '',
  endDate: '',
  dayNumber: 0,
  daysLeft: 0,
  bannerStatus: BannerStatus.NO_SPENDING,
  moneyIn: [],
  moneyInTotal: 0,
  moneyOut: [],
  moneyOutTotal: 0,
  leftAfterBills: 0,
  leftPerDay: 0,
  leftPerWeek: 0,
  upcomingBills: [],
  spendingBreakdown: [],
  targetAmount: 0,
  kind: BudgetKind.CURRENT,
  cycleType: BudgetCycleType.PAYCHECK,
  hasCategoryLimits: false,
};

export const selectBudgets = (state: RootState) => state.budget.budgets;
/**
 * The first current period in the list, or undefined. Callers that must tell "no budget" from an
 * empty one need this one or selectHasCurrentBudget, not the variant with a default.
 */
export const selectCurrentBudget = (state: RootState) =>
  selectBudgets(state).find(({ kind }) => kind === BudgetKind.CURRENT);
/**
 * The fallback is one shared object, so repeated calls return the same reference, also for its
 * empty lists. A new object built here would look like a change at each call. Nobody may write to
 * it.
 */
export const selectCurrentBudgetWithDefault = (state: RootState) =>
  selectCurrentBudget(state) ?? defaultBudget;
export const selectHasCurrentBudget = (state: RootState) => Boolean(selectCurrentBudget(state));

/**
 * An empty text when there is no current budget, and the same goes for the end date.
 */
export const selectStartDate = (state: RootState) => selectCurrentBudgetWithDefault(state).startDate;
export const selectEndDate = (state: RootState) => selectCurrentBudgetWithDefault(state).endDate;
export const selectUpcomingBills = (state: RootState) => selectCurrentBudgetWithDefault(state).upcomingBills;
export const selectMoniesOut = (state: RootState) => selectCurrentBudgetWithDefault(state).moneyOut;
/**
 * Gives 0 without a current budget but undefined for a current one that has no limit, so test for
 * a truthy value rather than for undefined.
 */
export const selectTargetAmount = (state: RootState) => selectCurrentBudgetWithDefault(state).targetAmount;
export const selectHasCategoryLimits = (state: RootState) =>
  selectCurrentBudgetWithDefault(state).hasCategoryLimits;
export const selectDateRangeString = (state: RootState) =>
  `${formatDate(selectStartDate(state))} - ${formatDate(selectEndDate(state))}`;
/** Whole days; invalid dates without a current budget. */
export const selectDateRange = createDeepEqualSelector([selectStartDate, selectEndDate], (start, end) => ({
  from: readDate(start),
  to: readDate(end),
}));
export const selectUpcomingBillsTotalAmount = (state: RootState) => sumList(selectUpcomingBills(state));
/**
 * Undefined when the period has no such section, which differs from a section with an amount of 0.
 */
export const selectMoneyOutDue = (state: RootState) =>
  selectMoniesOut(state).find(({ type }) => type === BudgetSections.DUE)?.amount;
/**
 * Puts the categories of all groups into one list, in the order of the groups. flatMap makes a new
 * array at each run, which is why the comparison is by content.
 */
export const selectCategoryBudgets = createDeepEqualSelector(
  [(state: RootState) => selectCurrentBudgetWithDefault(state).spendingBreakdown],
  groups => groups.flatMap(({ categoryList }) => categoryList),
);

// A refresh brings them anew: pages that follow them act only when they say something else.
export const selectBudgetBanner = createDeepEqualSelector(
  [(state: RootState) => state.budget.banner],
  banner => banner,
);
export const selectLimitSetup = createDeepEqualSelector(
  [(state: RootState) => state.budget.limitSetup],
  setup => setup,
);

/** The device remembers that there is a budget, but not the budget: its cycle is known once it has come. */
const isCycleAwaited = ({ budget: { status, budgets } }: RootState) =>
  (status === undefined || status === BudgetStatus.SUCCESS) && !budgets.length;

/** The latest proposal, if it is one for the cycle that the user's budget follows. */
export const selectOwnLimitSetup = (state: RootState) => {
  // Without the cycle a proposal can't be checked, so none is given for now. A status such as
  // NO_INCOME doesn't wait: no budget is expected then, and the proposal goes through.
  if (isCycleAwaited(state)) return undefined;
  const cycle = selectCurrentBudget(state)?.cycleType;
  const setup = selectLimitSetup(state);
  // Refused just when both cycles are known and differ: a monthly proposal is dropped for a budget
  // that follows the paycheck. If either is missing, the proposal is given as it is.
  return cycle && setup?.frequency && setup.frequency !== cycle ? undefined : setup;
};

export const selectIsLoading = (state: RootState) => state.budget.loading;
/**
 * True doesn't mean that a budget is loaded, as the status may be known before the list has come.
 * selectHasCurrentBudget tells that.
 */
export const selectIsBudgetSetup = (state: RootState) => state.budget.status === BudgetStatus.SUCCESS;
/** Until the backend has said so once, nobody can tell what is left to set up. */
export const selectHasAnswer = (state: RootState) => state.budget.status !== undefined;
export const selectIsNoIncomeSetup = (state: RootState) => state.budget.status === BudgetStatus.NO_INCOME;
export const selectLastRequestedBudget = (state: RootState) => state.budget.lastRequestedBudget;
export const selectIsGraphVisible = (state: RootState) => state.budget.isGraphVisible;
export const selectHasClosedUnmatchedIncome = (state: RootState) => state.budget.hasClosedUnmatchedIncome;
export const selectWeekendSpendingCategoryMessageStates = (state: RootState) =>
  state.budget.weekendSpendingCategorySetupMessageStates;

export const selectUpsellDrawer = (state: RootState) => state.budget.upsellDrawer;
export const selectUpsellDrawerLastRequestedAt = (state: RootState) =>
  state.budget.upsellDrawerLastRequestedAt;
export const selectMinDrawerRequestIntervalInMs = (state: RootState) =>
  state.budget.minDrawerRequestIntervalInMs;

export const selectChecklist = (state: RootState) => state.budget.checklist;
/**
 * Undefined without a checklist, false when the step is still to do. The same holds for bills and
 * limit.
 */
export const selectChecklistHasIncome = (state: RootState) => selectChecklist(state)?.income;
export const selectChecklistHasBills = (state: RootState) => selectChecklist(state)?.bills;
export const selectChecklistHasLimit = (state: RootState) => selectChecklist(state)?.limit;
export const selectLastCompletedChecklistItem = (state: RootState) => state.budget.lastCompletedChecklistItem;
/**
 * Undefined, not false, as long as there is no checklist.
 */
export const selectShouldDisplayChecklist = (state: RootState) =>
  shouldDisplayChecklist(selectChecklist(state));

/** The first step that is left to do, but for the one that the user has just done: the app may not know yet. */
export const selectNextChecklistItem = (
  state: RootState,
  position: { checklistStep?: ChecklistSteps; isDifferentOnboardingOrder?: boolean },
): ChecklistSteps | undefined => {
  const checklist = selectChecklist(state);
  // Undefined here means that nothing is known yet, but the last line gives undefined too when no
  // step is left. Callers that need the difference have to look at the checklist.
  if (!checklist) return undefined;
  // With the keys in the order bills, limit, income and nothing done, the next step is bills. If
  // the bills are moved last it is limit, and if limit is also the step just done, it is income.
  const steps = billOrder(getKeys(checklist), position.isDifferentOnboardingOrder);
  return steps.find(step => step !== position.checklistStep && !checklist[step]);
};
