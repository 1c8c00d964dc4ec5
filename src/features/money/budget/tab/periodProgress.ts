/*
 * Turns a budget's dates and day counts into the text about its remaining days and the share of it
 * that is gone. Both functions look at the kind of budget first.
 */
import { differenceInCalendarDays } from 'date-fns';
import { readDate } from '@/utils/dates';
import { calculatePercentage } from '@/utils/money';
import { budgetCopy } from '../budgetCopy';
import { BudgetKind, BudgetStage } from '../budgetEnums';
import type { Budget } from '../budgetRecords';

const copy = budgetCopy[BudgetStage.BREAKDOWN];

type Progress = Pick<Budget, 'kind' | 'startDate' | 'endDate' | 'dayNumber' | 'daysLeft'>;

export function daysLeftText({ kind, startDate, daysLeft }: Progress): string {
  if (kind === BudgetKind.PREVIOUS) return copy.DAYS_LEFT_PAST_BUDGET;
  return kind === BudgetKind.FUTURE ? copy.DAYS_LEFT_AFTER_BUDGET(startDate) : copy.DAYS_LEFT(daysLeft);
}

/** How much of the period is over. Today isn't. */
export function percentageGone({ kind, startDate, endDate, dayNumber }: Progress): number {
  if (kind === BudgetKind.FUTURE) return 0;
  // The first day has number 1: day 6 of 1 to 11 March gives 5 of 10, so 50.
  return calculatePercentage(
    dayNumber - 1,
    differenceInCalendarDays(readDate(endDate), readDate(startDate)),
    100,
  );
}
