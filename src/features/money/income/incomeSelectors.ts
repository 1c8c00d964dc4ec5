/*
 * Reads the income slice for pages and workers, mostly as plain lookups on state.income. Lists
 * derived by filtering go through createDeepEqualSelector, while the billing cycle selectors share
 * one small accessor. The next pay day also depends on the clock, so the current day enters it as
 * an argument.
 */
import type { RootState } from '@/state/rootState';
import { createDeepEqualSelector } from '@/state/selectors';
import { getCurrentDate } from '@/utils/clock';
import { formatISODate, readDate } from '@/utils/dates';

export const selectIncomes = (state: RootState) => state.income.incomes;
export const selectHasIncomes = (state: RootState) => selectIncomes(state).length > 0;
export const selectScheduledIncome = (state: RootState) => state.income.income;
export const selectRecurringIncomeCandidate = (state: RootState) => state.income.recurringIncomeCandidate;
/**
 * Gives undefined, not false, when no answer is stored.
 */
export const selectHasLast30DaysIncomeDetected = (state: RootState) =>
  state.income.last30DaysIncomeByAccount?.incomeDetected;
export const selectIsLoading = (state: RootState) => state.income.loading.length > 0;

/**
 * ISO days sort as text in calendar order, so comparing and sorting strings is enough. With pay
 * expected on days 05, 28 and 15 of one month and today the 10th, 05 is dropped and 15 comes
 * first. Today's own day passes the filter.
 */
const payDayFrom = createDeepEqualSelector(
  [selectScheduledIncome, (_: RootState, today: string) => today],
  (incomes, today) => {
    const [next] = incomes
      .map(({ nextPaymentExpected }) => formatISODate(nextPaymentExpected))
      .filter(day => day >= today)
      .sort();
    // No income, or only past days, leaves nothing to take and gives undefined.
    return next ? readDate(next) : undefined;
  },
);
/** The next pay day, which may be today. */
export const selectNextScheduledIncome = (state: RootState) =>
  payDayFrom(state, formatISODate(getCurrentDate()));

export const selectScheduledIncomeMain = (state: RootState) =>
  selectScheduledIncome(state).find(({ main }) => main);
export const selectHasScheduledIncomeMain = (state: RootState) => Boolean(selectScheduledIncomeMain(state));
export const selectScheduledMainIncomeIds = createDeepEqualSelector([selectScheduledIncome], incomes =>
  incomes.filter(({ main }) => main).map(({ id }) => id),
);

const cycle = (state: RootState) => state.income.billingCycleState;
export const selectPredictedBillingCycles = (state: RootState) => cycle(state).predictedBillingCycles;
export const selectSelectedBillingCycle = (state: RootState) => cycle(state).selectedBillingCycle;
export const selectAvailableBillingDates = (state: RootState) => cycle(state).availableDates;
export const selectIsSelectingBillingCycle = (state: RootState) => cycle(state).selectingBillingCycle;
export const selectIsSavingBillingCycle = (state: RootState) => cycle(state).savingBillingCycle;
