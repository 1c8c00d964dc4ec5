import { addDays, differenceInCalendarDays, format, parseISO, subDays } from 'date-fns';
import { sum } from '../../../money/ledger/amounts';
import { currentBudget } from '../../../money/ledger/budget';
import { categories } from '../../../money/ledger/categories';
import { dueUntil } from '../../../money/ledger/dues';
import { isExcluded, type Money } from '../../../money/ledger/money';
import type { Regular, Transaction } from '../../../money/ledger/records';
import { type Schedule, toDay } from '../../../money/ledger/schedule';
import type { Subject } from '../reading/subjects';
import type { Talk } from '../replies';

/** The account itself runs dry; otherwise it is only a limit, or the pay of the period, that has been used up. */
export const SHORT = 'short';

/** The account that everyday life is paid from. */
export const mainAccount = ({ accounts }: Money) =>
  accounts.find(({ main, hidden }) => main && !hidden) ?? accounts.find(({ hidden }) => !hidden);

export const knownIncomes = ({ incomes }: Money) => incomes.filter(({ state }) => state !== 'rejected');

/** The one that the budget follows, or else whichever comes first. */
export const nextPay = (money: Money) => money.mainIncome ?? knownIncomes(money)[0];

export const knownBills = ({ bills }: Money) =>
  bills.filter(({ state, payments }) => state !== 'rejected' && payments.length > 0);

/** Whether a question is about all bills, rather than some of them. */
export const isAnyBill = (subject?: Subject) =>
  !subject || subject.filter?.categoryId === categories.bills.id;

export const billsOf = (money: Money, subject?: Subject) =>
  isAnyBill(subject) ? [] : knownBills(money).filter(({ payments }) => payments.some(subject!.includes));

/** Those that a question names, or all of them. */
export const billsMeant = (money: Money, subject?: Subject) =>
  isAnyBill(subject) ? knownBills(money) : billsOf(money, subject);

export const namesOf = (bills: Regular[]) => bills.map(({ name }) => name).join(' and ');

/** "Rent?" asks when it is due, "coffee?" what it has cost. */
export function isBill({ money }: Pick<Talk, 'money'>, subject: Subject): boolean {
  const keys = billsOf(money, subject).map(({ key }) => key);
  return (
    keys.length > 0 &&
    money.transactions.filter(subject.includes).every(({ recurring = '' }) => keys.includes(recurring))
  );
}

const timesAYear: Record<Schedule, number> = {
  one_off: 1,
  weekly: 52,
  fortnightly: 26,
  four_weekly: 13,
  semi_monthly: 24,
  last_working_day_of_month: 12,
  monthly: 12,
  quarterly: 4,
  yearly: 1,
};

/** What a bill or pay comes to in a week, a month or a year, whatever its own rhythm. */
export const costOf = ({ cents, schedule }: Regular, unit: 'day' | 'week' | 'month' | 'year') =>
  Math.round((cents * timesAYear[schedule]) / { day: 365, week: 52, month: 12, year: 1 }[unit]);

/** What several of them come to. */
export const allCost = (list: Regular[], unit: 'day' | 'week' | 'month' | 'year') =>
  list.reduce((total, each) => total + costOf(each, unit), 0);

export const daysUntil = (day: string, now: Date) => differenceInCalendarDays(parseISO(day), now);

/** "today", "tomorrow", "on Friday", "on Wed 1 Jul" */
export function when(date: string, { now, day }: Talk): string {
  const days = daysUntil(date, now);
  if (days === 0) return 'today';
  return days === 1 ? 'tomorrow' : days < 7 ? `on ${format(parseISO(date), 'EEEE')}` : `on ${day(date)}`;
}

/** What has left an account already, or any, though the bank hasn't posted it yet. */
export const onItsWay = (pending: Transaction[], accountId?: string) =>
  -sum(
    pending.filter(
      each => each.cents < 0 && !isExcluded(each) && (!accountId || each.accountId === accountId),
    ),
  );

/**
 * What may still be spent, and until when, once what is pending and the bills are paid: what the budget says, where there
 * is one, but never more than the main account holds.
 */
export function untilPayday(talk: Talk) {
  const { money, now } = talk;
  const main = mainAccount(money);
  const pay = nextPay(money);
  const budget = currentBudget(money);
  if (!main || !(budget || pay)) return undefined;

  const isMonthly = budget?.cycle === 'monthly';
  const next = budget ? toDay(addDays(parseISO(budget.end), 1)) : pay!.nextDay;
  const due = budget?.bills ?? dueUntil(toDay(subDays(parseISO(next), 1)), knownBills(money));
  const inAccount = main.cents - onItsWay(money.pending, main.id) - sum(due);
  const inBudget = budget ? budget.leftCents - onItsWay(money.pending) : inAccount;
  return {
    due,
    pending: onItsWay(money.pending, inBudget < inAccount ? undefined : main.id),
    days: daysUntil(next, now),
    cents: Math.min(inAccount, inBudget),
    /** What the budget's own page says. */
    budgetCents: budget?.leftCents,
    /** What it means when that is less than nothing. */
    lack: inAccount <= inBudget ? SHORT : budget?.limit ? 'over your budget' : 'over what came in',
    end: isMonthly ? 'the end of the month' : 'payday',
    deadline: `${isMonthly ? 'A new month starts' : 'Payday’s'} ${when(next, talk)}`,
  };
}
