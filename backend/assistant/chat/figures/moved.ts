import { parseISO, startOfWeek, subDays } from 'date-fns';
import { sum } from '../../../money/ledger/amounts';
import { isExcluded } from '../../../money/ledger/money';
import { isSpent } from '../../../money/ledger/pastBudget';
import type { Transaction } from '../../../money/ledger/records';
import type { Per } from '../reading/asking';
import { ALWAYS, days, lastDays, type Period, rolling, thisMonth, whole } from '../reading/periods';
import type { Subject } from '../reading/subjects';
import type { Talk } from '../replies';

/** What the user excluded counts nowhere. */
const movedIn = (list: Transaction[], { from, to }: Period, subject?: Subject) =>
  list.filter(
    each => each.day >= from && each.day <= to && !isExcluded(each) && (!subject || subject.includes(each)),
  );

/** What went out in a period, newest first. What was put aside isn't gone, and counts only where it is asked about. */
export const spent = ({ money }: Talk, period: Period, subject?: Subject, list = money.transactions) =>
  movedIn(list, period, subject).filter(each =>
    subject?.filter || subject?.parts ? each.cents < 0 : isSpent(each),
  );

export const received = ({ money }: Talk, period: Period, payer?: Subject) =>
  movedIn(money.transactions, period, payer).filter(({ cents }) => cents > 0);

/** Where no time is named it's this month, or, if nothing has happened in it, the time in which something has. */
export function recently(talk: Talk, subject?: Subject): Period {
  const { now, money } = talk;
  const month = now.getDate() < 3 ? lastDays(30, now) : thisMonth(now);
  const all = [...money.pending, ...money.transactions];
  const isLived = (period: Period) => spent(talk, period, subject, all).length > 0;
  const year = rolling('year', -1, now);
  return [month, rolling('month', -3, now)].find(isLived) ?? year;
}

/** Of the days before the bank's history begins nothing is known, which isn't the same as nothing spent. */
export function unknownDays({ money, day }: Talk, { from, to }: Period): string | undefined {
  const since = money.person.bank?.since;
  if (!since || from >= since) return undefined;
  return to < since
    ? `That’s before my time: I know your payments since ${day(since)}, ${since.slice(0, 4)}.`
    : ` (I only know your payments since ${day(since)}, ${since.slice(0, 4)}.)`;
}

/** Everything that is known. */
export const always = ({ money, now }: Talk): Period => days(ALWAYS, parseISO(money.person.bank!.since), now);

/** The last three whole months: long enough to tell what is usual. */
export const lastMonths = (now: Date): Period => ({
  name: 'in the last three months',
  from: whole('month', -3, now, '').from,
  to: whole('month', -1, now, '').to,
});

/** What goes out on average, over those months or the last twelve whole weeks. */
export function usually(talk: Talk, unit: Per, subject?: Subject): number {
  if (unit === 'year') return 12 * usually(talk, 'month', subject);
  const sunday = startOfWeek(talk.now);
  const [period, count] =
    unit === 'month'
      ? [lastMonths(talk.now), 3]
      : [days('', subDays(sunday, 84), subDays(sunday, 1)), unit === 'week' ? 12 : 84];
  return Math.round(-sum(spent(talk, period, subject)) / count);
}

/** What has stayed with them in a month, on average. */
export function leftOver(talk: Talk): number {
  const months = lastMonths(talk.now);
  return Math.round((sum(received(talk, months)) + sum(spent(talk, months))) / 3);
}

/** Wherever money is put aside, with us or at a bank. */
export function potsOf({ accounts, wallet }: Talk['money']) {
  const atBanks = accounts.filter(({ nature, hidden }) => nature === 'savings' && !hidden);
  const ours = { id: 'wallet', name: 'your Fenu wallet', cents: wallet.cents };
  return wallet.isOpen ? [...atBanks, ours] : atBanks;
}

/** What went into savings, and out of them. */
export function savingsMoved({ money }: Talk, { from, to }: Period, pots = potsOf(money)) {
  const keys = pots.map(({ id }) => id);
  const isOurs = ({ description }: Transaction) =>
    keys.includes('wallet') && description.startsWith('Fenu savings');
  const moved = money.transactions
    .filter(({ day }) => day >= from && day <= to)
    .flatMap(each => (keys.includes(each.accountId) ? each.cents : isOurs(each) ? -each.cents : []))
    .map(cents => ({ cents }));
  return {
    put: sum(moved.filter(({ cents }) => cents > 0)),
    taken: -sum(moved.filter(({ cents }) => cents < 0)),
  };
}
