/*
 * Works out which regular payments count as bills and tells when they fall due and what they cost.
 * Bills without payments or with a rejected state are dropped first; a subject then narrows the
 * rest. One match gets an answer of its own, while several matches, or none, lead to a list of
 * dues within a period. The date wording and the bill filter also serve the payday answers.
 */
import { addDays, differenceInCalendarDays, format, parseISO, subYears } from 'date-fns';
import { sum } from '../money/amounts';
import { categories } from '../money/categories';
import { dueUntil } from '../money/dues';
import type { Regular } from '../money/money';
import { toDay } from '../money/schedule';
import { noAccounts } from './balances';
import type { Period } from './periods';
import { ask, goTo, type Reply, say, type Talk } from './replies';
import type { Subject } from './subjects';

export const daysUntil = (day: string, now: Date) => differenceInCalendarDays(parseISO(day), now);

/** "tomorrow", "on Friday", "on Wed 1 Jul" */
export function when(date: string, { now, day }: Talk): string {
  // Weekday names stop at six days ahead, since the seventh has the same name as today: on a
  // Monday, six days on is "on Sunday", and seven gets the full date.
  const days = daysUntil(date, now);
  return days === 1 ? 'tomorrow' : days < 7 ? `on ${format(parseISO(date), 'EEEE')}` : `on ${day(date)}`;
}

export const knownBills = ({ money }: Talk) =>
  money.bills.filter(({ state, payments }) => state !== 'rejected' && payments.length > 0);

/**
 * One matching payment is enough for a bill to belong to the subject.
 */
const billsOf = (talk: Talk, subject: Subject) =>
  knownBills(talk).filter(({ payments }) => payments.some(subject.includes));

/** "Rent?" asks when it is due, "coffee?" what it has cost. */
export function isBill(talk: Talk, subject: Subject): boolean {
  const keys = billsOf(talk, subject).map(({ key }) => key);
  // The bills category as a whole is no single bill, so isBill turns it down.
  const isEvery = subject.filter?.categoryId === categories.bills.id;
  // A single transaction outside the matching bills makes this false: a shop with a monthly
  // membership and one loose purchase is treated as spending.
  return (
    keys.length > 0 &&
    !isEvery &&
    talk.money.transactions.filter(subject.includes).every(({ recurring = '' }) => keys.includes(recurring))
  );
}

/** The bills of the next month, or of the coming days that were asked for. */
export function bills(talk: Talk, subject?: Subject, ahead?: Period): Reply[] {
  const { cash, now, day } = talk;
  const known = knownBills(talk);
  if (known.length === 0) return noAccounts(talk);
  const isAny = !subject || subject.filter?.categoryId === categories.bills.id;
  const asked = isAny ? [] : billsOf(talk, subject);
  if (asked.length === 1) return oneBill(talk, asked[0]!);

  const { name, from, to } = ahead ?? { name: 'in the next month', from: '', to: toDay(addDays(now, 31)) };
  // dueUntil sets only the far end, so the filter trims the near one. A subject that matches no
  // bill falls back to all known bills.
  const dues = dueUntil(to, asked.length > 0 ? asked : known).filter(due => due.day >= from);
  // The text calls this due the first, which relies on dueUntil returning them in date order.
  const [first] = dues;
  const quick_replies = [
    ask('What’s left after that?', 'left until payday'),
    ask('When’s payday?', 'when is payday'),
    say('Swipe my bills', 'PLAY_BILLS'),
  ];
  if (!first) {
    // Looks 366 days ahead, far enough for a yearly bill even across a leap day, and among all
    // known bills, not just those asked for.
    const [next] = dueUntil(toDay(addDays(now, 366)), known);
    const later = next ? ` ${next.bill.name} is next, ${when(next.day, talk)}.` : '';
    return [{ text: `Nothing due ${name}. Enjoy the silence.${later}`, quick_replies }];
  }
  const total = `${cash(sum(dues))} of bills ${name}.`;
  // Eleven dues become eight lines and "And 3 more" with the sum of those three, so the lines
  // still add up to the total.
  const lines = dues.slice(0, MOST).map(due => `${day(due.day)}: ${due.bill.name}, ${cash(due.cents)}`);
  const others = dues.slice(MOST);
  if (others.length > 0) lines.push(`And ${others.length} more, ${cash(sum(others))}`);
  return [
    { text: dues.length > 1 ? `${total} ${first.bill.name} is first, ${when(first.day, talk)}.` : total },
    { text: lines.join('\n'), buttons: [goTo('All my bills', 'BudgetBillsOverviewScreen')], quick_replies },
  ];
}

/** Lines that still read well in one bubble. */
const MOST = 8;

function oneBill(talk: Talk, { name, cents, nextDay, payments }: Regular): Reply[] {
  const { cash, now, pick } = talk;
  // Payments are negative, hence the minus sign. The day exactly one year ago is left out, so a
  // monthly bill paid today counts twelve times, not thirteen.
  const yearly = -sum(payments.filter(({ day }) => day > toDay(subYears(now, 1))));
  return [
    {
      text: `${name} takes ${cash(cents)} ${when(nextDay, talk)}. ${pick([
        `You’ve paid them ${cash(yearly)} in a year, so they’d better be nice to you.`,
        `That’s ${cash(yearly)} over the last year, in case you like big numbers.`,
      ])}`,
      quick_replies: [ask('All bills', 'bills'), ask('What’s left?', 'left until payday')],
    },
  ];
}
