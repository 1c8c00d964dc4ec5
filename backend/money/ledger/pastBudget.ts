import { eachDayOfInterval, format, parseISO } from 'date-fns';
import { groupBy, sum } from './amounts';
import { budgetOf, type Period } from './budget';
import { categories } from './categories';
import { isExcluded, type Money } from './money';
import type { Transaction } from './records';
import { toDay } from './schedule';

/** What went out on a day, or on average on a day of the week. */
export type DaySpend = { name: string; cents: number };

export type PastBudget = {
  period: Period;
  /** All that left the accounts, and what it is measured by: a limit, or else all that came in. */
  outCents: number;
  limitCents: number;
  isOver: boolean;
  /** In the order of the calendar, with those on which nothing was spent. */
  days: (DaySpend & { day: string })[];
  weekdays: DaySpend[];
  /** What was bought, newest first, and which bills were paid. */
  buys: Transaction[];
  bills: Transaction[];
};

/** Is this money gone? What was put aside isn't, and what is excluded counts nowhere. */
export const isSpent = (each: Transaction) =>
  each.cents < 0 && !isExcluded(each) && each.category.id !== categories.savings.id;

/** The budget that has ended last, as soon as there is one in which something happened. */
export function pastBudgetOf(money: Money): PastBudget | undefined {
  const period = budgetOf(money).findLast(({ kind }) => kind === 'previous');
  if (!period) return undefined;
  const { start, end, limit, leftCents, spentCents, savedCents, pay, otherIncome } = period;
  const limitCents = limit?.cents ?? pay + otherIncome;
  if (!limitCents || !spentCents) return undefined;

  const spends = money.transactions.filter(each => isSpent(each) && each.day >= start && each.day <= end);
  const bills = spends.filter(({ billId }) => billId);
  const buys = spends.filter(({ billId }) => !billId);
  const days = eachDayOfInterval({ start: parseISO(start), end: parseISO(end) }).map(date => {
    const day = toDay(date);
    return { day, name: format(date, 'EEEE'), cents: -sum(buys.filter(each => each.day === day)) };
  });
  return {
    period,
    outCents: spentCents + savedCents,
    limitCents,
    isOver: leftCents < 0,
    days,
    weekdays: groupBy(days, ({ name }) => name).map(same => ({
      name: same[0]!.name,
      cents: Math.round(sum(same) / same.length),
    })),
    buys,
    bills,
  };
}
