import { parseISO, subDays } from 'date-fns';
import { sum } from './amounts';
import { isExcluded, type Money } from './money';
import { toDay } from './schedule';

const DAYS = 90;
const MONTHS = 3;

/** What each part counts, and how much of it is enough for all of that. */
const parts = {
  /** Months that could be lived without pay. */
  cushion: { weight: 40, enough: 12 },
  /** The share of pay that wasn't spent. */
  kept: { weight: 35, enough: 0.4 },
  /** The share of days that ended above zero. */
  afloat: { weight: 25, enough: 1 },
};

/** How strong somebody's finances are, from 0 to 100, and what that is made of, going by the last three months. */
export function strengthOf({ transactions, totalCents, wallet, balances, today }: Money) {
  const from = toDay(subDays(parseISO(today), DAYS));
  const list = transactions.filter(each => each.day > from && !isExcluded(each));
  const spent = -sum(list.filter(({ cents }) => cents < 0));
  const earned = sum(list.filter(({ cents }) => cents > 0));
  const evenings = Object.values(balances(from, today));
  const sunk = evenings.filter(cents => cents < 0).length;

  const measured = {
    cushion: spent > 0 ? Math.max(totalCents + wallet.cents, 0) / (spent / MONTHS) : 0,
    kept: earned > 0 ? (earned - spent) / earned : 0,
    afloat: evenings.length > 0 ? 1 - sunk / evenings.length : 0,
  };
  const score = Object.entries(parts).reduce((total, [name, { weight, enough }]) => {
    const share = measured[name as keyof typeof parts] / enough;
    return total + weight * Math.min(Math.max(share, 0), 1);
  }, 0);
  return { ...measured, sunk, score: Math.round(score) };
}
