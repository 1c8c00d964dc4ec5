import { addDays, differenceInCalendarDays, format, parseISO, subDays } from 'date-fns';
import { sum } from '../money/amounts';
import { currentBudget } from '../money/budget';
import { dueUntil } from '../money/dues';
import type { Money, Transaction } from '../money/money';
import { toDay } from '../money/schedule';
import type { Talk } from './replies';

/** The account that everyday life is paid from. */
export const mainAccount = ({ accounts }: Money) =>
  accounts.find(({ main, hidden }) => main && !hidden) ?? accounts.find(({ hidden }) => !hidden);

export const nextPay = ({ incomes }: Money) => incomes.find(({ state }) => state !== 'rejected');

export const knownBills = ({ bills }: Money) =>
  bills.filter(({ state, payments }) => state !== 'rejected' && payments.length > 0);

export const daysUntil = (day: string, now: Date) => differenceInCalendarDays(parseISO(day), now);

/** "tomorrow", "on Friday", "on Wed 1 Jul" */
export function when(date: string, { now, day }: Talk): string {
  const days = daysUntil(date, now);
  return days === 1 ? 'tomorrow' : days < 7 ? `on ${format(parseISO(date), 'EEEE')}` : `on ${day(date)}`;
}

/** What has left an account already, though the bank hasn't posted it yet. */
export const onItsWay = (pending: Transaction[], accountId?: string) =>
  -sum(pending.filter(each => each.cents < 0 && each.accountId === accountId));

/**
 * What may still be spent, and until when: what the budget says, where there is one. Otherwise what the main account has
 * to give before the next pay, once what is pending and the bills are paid.
 */
export function untilPayday(talk: Talk) {
  const { money, now } = talk;
  const budget = currentBudget(money);
  if (budget) {
    const { bills: due, daysLeft: days, leftCents: cents, cycle, end } = budget;
    const isMonthly = cycle === 'monthly';
    const after = toDay(addDays(parseISO(end), 1));
    return {
      due,
      pending: 0,
      days,
      cents,
      end: isMonthly ? 'the end of the month' : 'payday',
      deadline: isMonthly ? `A new month starts ${when(after, talk)}` : `Payday’s ${when(after, talk)}`,
    };
  }
  const main = mainAccount(money);
  const pay = nextPay(money);
  if (!main || !pay) return undefined;
  const due = dueUntil(toDay(subDays(parseISO(pay.nextDay), 1)), knownBills(money));
  const pending = onItsWay(money.pending, main.id);
  return {
    due,
    pending,
    days: daysUntil(pay.nextDay, now),
    cents: main.cents - pending - sum(due),
    end: 'payday',
    deadline: `Payday’s ${when(pay.nextDay, talk)}`,
  };
}
