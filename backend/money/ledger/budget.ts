import {
  addDays,
  addMonths,
  differenceInCalendarDays,
  endOfMonth,
  parseISO,
  startOfMonth,
  subDays,
  subYears,
} from 'date-fns';
import { groupBy, sum } from './amounts';
import { type Category, categories } from './categories';
import { confirmed, type Due, dueUntil } from './dues';
import { lives } from './lives';
import { isExcluded, type Money } from './money';
import type { BudgetChoices, Cycle, Limit, Transaction } from './records';
import { dueAfter, toDay } from './schedule';

export function choicesOf({ changes, person: { bank } }: Money): BudgetChoices {
  const cents = bank && !bank.isNew && lives[bank.life].limitCents;
  changes.budget ??= {
    limits: cents
      ? [{ cycle: 'paycheck', since: bank.since, cents, isByCategory: false, categories: {} }]
      : [],
    clearedBanners: [],
  };
  return changes.budget;
}

/** From the first day to the last, both included. */
type Span = { start: string; end: string };
type Spending = { category: Category; cents: number };

export type Period = Span & {
  kind: 'previous' | 'current' | 'future';
  cycle: Cycle;
  dayNumber: number;
  daysLeft: number;
  /** Main pay, and whatever else came in. */
  pay: number;
  otherIncome: number;
  /** Still to be paid. */
  bills: Due[];
  /** What is to be paid back of a cash advance. */
  advance?: { cents: number; day: string };
  essential: Spending[];
  other: Spending[];
  saved: Spending[];
  spentCents: number;
  savedCents: number;
  dueCents: number;
  limit?: Limit;
  leftCents: number;
};

const dayBefore = (day: string) => toDay(subDays(parseISO(day), 1));

/** From one payday to the next. Past ones are those on which pay came. */
function paycheckSpans({ mainIncome, today }: Money): Span[] {
  const { payments, nextDay, schedule } = mainIncome!;
  const yearAgo = toDay(subYears(parseISO(today), 1));
  const paid = [...new Set(payments.map(({ day }) => day))].filter(day => day > yearAgo).sort();
  const starts = [
    ...(paid.length > 0 ? paid : [today]),
    nextDay > today ? nextDay : toDay(addDays(parseISO(today), 1)),
  ];
  const following = dueAfter(schedule, starts.at(-1)!, starts.at(-1)!);
  return starts.map((start, i) => ({ start, end: dayBefore(starts[i + 1] ?? following) }));
}

/** The months that are known as a whole, this one and the next. */
function monthlySpans({ person, today }: Money): Span[] {
  const now = parseISO(today);
  const since = person.bank?.since ?? today;
  return Array.from({ length: 14 }, (_, i) => startOfMonth(addMonths(now, i - 12)))
    .map(start => ({ start: toDay(start), end: toDay(endOfMonth(start)) }))
    .filter(({ start, end }) => start >= since || end >= today);
}

/** The limit of a cycle, as it stood on a day. */
export function limitOn(money: Money, cycle: Cycle, day: string): Limit | undefined {
  const limit = choicesOf(money).limits.findLast(each => each.cycle === cycle && each.since <= day);
  return limit?.cents ? limit : undefined;
}

/** What the periods follow, if there is a budget at all. */
export function cycleOf(money: Money): Cycle | undefined {
  const { cycle, isRemoved } = choicesOf(money);
  if (isRemoved) return undefined;
  const hasMonthlyLimit = Boolean(limitOn(money, 'monthly', money.today));
  if (money.mainIncome && !(cycle === 'monthly' && hasMonthlyLimit)) return 'paycheck';
  return hasMonthlyLimit ? 'monthly' : undefined;
}

/** Whoever has told what their pay is wants a budget that goes from payday to payday. */
export const followPay = (money: Money) =>
  Object.assign(choicesOf(money), { cycle: 'paycheck', isRemoved: false } satisfies Partial<BudgetChoices>);

/** Every period of someone's budget, the oldest first. */
export function budgetOf(money: Money): Period[] {
  const cycle = cycleOf(money);
  return cycle ? spansOf(money, cycle).map(span => toPeriod(money, cycle, span)) : [];
}

export const spansOf = (money: Money, cycle: Cycle) =>
  cycle === 'paycheck' && money.mainIncome ? paycheckSpans(money) : monthlySpans(money);

export const currentBudget = (money: Money) => budgetOf(money).find(({ kind }) => kind === 'current');

export type Checklist = Record<'income' | 'bills' | 'limit', boolean>;

/** Which steps of the set-up are done, in the order in which the user is led through them. */
export function checklistOf(money: Money, current?: Period): Checklist {
  const { hasNoIncome, hasCheckedBills } = choicesOf(money);
  return {
    income: Boolean(money.mainIncome || hasNoIncome),
    // Without the account that paid them there are none to keep an eye on, whatever was said before.
    bills: money.bills.some(({ state }) => hasCheckedBills || state === 'confirmed'),
    limit: Boolean(current?.limit),
  };
}

const isIn = ({ start, end }: Span, day: string) => day >= start && day <= end;

/** What went out, by category, the largest first. What the user excluded counts nowhere. */
export function spendingIn(transactions: Transaction[], span: Span): Spending[] {
  const out = transactions.filter(each => each.cents < 0 && isIn(span, each.day) && !isExcluded(each));
  return groupBy(out, ({ category }) => category.id)
    .map(group => ({ category: group[0]!.category, cents: -sum(group) }))
    .sort((a, b) => b.cents - a.cents);
}

function toPeriod(money: Money, cycle: Cycle, span: Span): Period {
  const { today, transactions, mainIncome, incomes, changes } = money;
  const kind = span.end < today ? 'previous' : span.start > today ? 'future' : 'current';
  const length = differenceInCalendarDays(parseISO(span.end), parseISO(span.start)) + 1;
  const dayNumber = differenceInCalendarDays(parseISO(today), parseISO(span.start)) + 1;

  const came = transactions.filter(each => each.cents > 0 && isIn(span, each.day) && !isExcluded(each));
  const paid = came.filter(({ incomeId }) => incomeId !== undefined && incomeId === mainIncome?.id);
  const expected =
    kind === 'future' ? dueUntil(span.end, confirmed(incomes)).filter(({ day }) => isIn(span, day)) : [];
  const expectedPay = expected.filter(({ bill }) => bill.id === mainIncome?.id);

  const bills = kind === 'previous' ? [] : billsDue(money, span);
  const spending = spendingIn(transactions, span);
  const limit = limitOn(money, cycle, span.end);
  if (limit?.isByCategory) addLimited(spending, money, limit.categories);
  const saved = spending.filter(({ category }) => category.id === categories.savings.id);
  const spent = spending.filter(each => !saved.includes(each));
  const isEssential = ({ category }: Spending) => changes.essentialCategories.includes(category.id);

  const pay = sum(paid) + sum(expectedPay);
  const otherIncome = sum(came) - sum(paid) + sum(expected) - sum(expectedPay);
  const advance = kind === 'previous' ? undefined : advanceDue(money, span);
  const [spentCents, savedCents, dueCents] = [sum(spent), sum(saved), sum(bills) + (advance?.cents ?? 0)];
  return {
    ...span,
    kind,
    cycle,
    dayNumber: kind === 'previous' ? length : Math.max(0, dayNumber),
    daysLeft: kind === 'previous' ? 0 : Math.min(length, length - dayNumber + 1),
    pay,
    otherIncome,
    bills,
    advance,
    essential: spent.filter(isEssential),
    other: spent.filter(each => !isEssential(each)),
    saved,
    spentCents,
    savedCents,
    dueCents,
    limit,
    leftCents: (limit?.cents ?? pay + otherIncome) - spentCents - savedCents - dueCents,
  };
}

const billsDue = ({ bills }: Money, span: Span) =>
  dueUntil(span.end, confirmed(bills)).filter(({ day }) => day >= span.start);

/**
 * It is taken in the evening of its day. One that is overdue is taken from the next pay, whether that is confirmed or
 * not.
 */
function advanceDue({ advance, incomes, today }: Money, span: Span) {
  if (!advance) return undefined;
  const hasPayCome = incomes.some(({ payments }) => payments[0]?.day === today);
  const nextPay = incomes.find(({ state }) => state !== 'rejected')?.nextDay;
  const takenOn = (day: string) => {
    if (day > today) return day;
    return !advance.hasFailedToday && (day === today || hasPayCome) ? today : nextPay;
  };
  const dues = advance.dues
    .map(({ cents, day }) => ({ cents, day: takenOn(day) }))
    .filter((due): due is { cents: number; day: string } => Boolean(due.day && isIn(span, due.day)));
  return dues[0] && { cents: sum(dues), day: dues[0].day };
}

/** A category with a limit is there also when nothing was spent on it. */
function addLimited(spending: Spending[], { categories: all }: Money, limits: Record<string, number>) {
  for (const category of all) {
    const isListed = spending.some(each => each.category.id === category.id);
    if (category.id in limits && !isListed) spending.push({ category, cents: 0 });
  }
}
