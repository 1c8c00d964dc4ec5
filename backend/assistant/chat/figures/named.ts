/*
 * Turns a short phrase into one of the user's own amounts, in cents, with the words that say what
 * it is. A bare price comes first, then a named account, then the table of fixed phrases, and last
 * a bill or a thing that money is spent on. The first of these that fits wins, and a phrase with
 * words left over gives undefined instead of a guess. All of it is read from the talk and nothing
 * is stored.
 */
import { addDays } from 'date-fns';
import { sum } from '../../../money/ledger/amounts';
import { dueUntil } from '../../../money/ledger/dues';
import { toDay } from '../../../money/ledger/schedule';
import { findSubject } from '../reading/mentions';
import type { Period } from '../reading/periods';
import type { Talk } from '../replies';
import { potsOf, received, spent, usually } from './moved';
import { allCost, billsOf, costOf, isAnyBill, knownBills, mainAccount, namesOf, nextPay } from './outlook';

/** One of somebody's own figures, as in "$45 for Pebble Mobile". */
export type Figure = {
  /** What there is, or what it will be the next time. */
  cents: number;
  /**
   * Goes after the amount, and stays empty for a bare price.
   */
  is: string;
  /** For what comes and goes. */
  monthly?: { cents: number; is: string };
  /**
   * Both earnings and spending come out as positive cents: sums of spending are negative and get
   * negated.
   */
  during?(period: Period): number;
  /** How all of it is called once it has moved: "that came in". */
  moved?: string;
  isBill?: boolean;
  isAllBills?: boolean;
};

/** They change nothing about which figure is meant. */
export const filler =
  /\b(?:my|our|the|all|of|an?|next|last|current|total|monthly|what|i|im|ive|have|got|get|is|in|on|there|now|payment|costs?|usually|it|whole|own)\b/g;

/**
 * Each pattern must match all that is left once the filler is gone, so "savings for rent" fits
 * none of them.
 */
const kinds: [RegExp, (talk: Talk) => Figure | undefined][] = [
  [
    /^(?:savings|saved|pot|savings (?:pot|account))$/,
    ({ money }) => ({ cents: sum(potsOf(money)), is: 'in savings' }),
  ],
  [
    /^(?:wages|income|pay|payday|earn|make|paid)$/,
    talk => {
      // Without a known pay the result is undefined, not a figure of zero.
      const pay = nextPay(talk.money);
      return (
        pay && {
          cents: pay.cents,
          is: `from ${pay.name}`,
          monthly: { cents: costOf(pay, 'month'), is: `a month from ${pay.name}` },
          during: period => sum(received(talk, period)),
          moved: ' that came in',
        }
      );
    },
  ],
  [
    /^(?:money )?(?:spending|spend|spent)$/,
    talk => ({
      cents: usually(talk, 'month'),
      is: 'spent in a usual month',
      during: period => -sum(spent(talk, period)),
      moved: ' that you spent',
    }),
  ],
  [
    /^(?:balance|money|account|bank|(?:account|bank) balance|money (?:account|bank))$/,
    ({ money }) => {
      const main = mainAccount(money);
      return main && { cents: main.cents, is: `in ${main.name}` };
    },
  ],
];

/** "My rent", "groceries", "what I earn": only if nothing else is said. */
export function figureIn(text: string, talk: Talk): Figure | undefined {
  // "$45" becomes 4500 cents. Rounding matters because 100 * 19.99 is slightly less than 1999 in
  // floating point.
  const { money, now } = talk;
  const price = /^\$?(\d[\d.]*)$/.exec(text)?.[1];
  if (price) return { cents: Math.round(100 * Number(price)), is: '' };
  const { subject, rest } = findSubject(text, money);
  if (subject?.account) return { cents: subject.account.cents, is: `in ${subject.account.name}` };
  const words = rest.replace(filler, '').replace(/\s+/g, ' ').trim();
  // "How much have I got minus the rent?"
  const isAll = words === '' && /\b(?:have|got)\b/.test(rest);
  const kind = kinds.find(([pattern]) => pattern.test(isAll ? 'balance' : words));
  if (kind) return kind[1](talk);
  if (!subject || subject.parts || !/^(?:_bill|_thing|bills?|loans?|fun)$/.test(words)) return undefined;

  const during = (period: Period) => -sum(spent(talk, period, subject));
  // This has to come before billsOf, which returns an empty list for bills in general and would
  // let them pass for a habit.
  if (isAnyBill(subject)) {
    const dues = dueUntil(toDay(addDays(now, 31)), knownBills(money));
    const bills = { cents: sum(dues), is: 'of bills in the next month' };
    return { ...bills, monthly: bills, during, isAllBills: true };
  }
  const bills = billsOf(money, subject);
  const is = `for ${namesOf(bills)}`;
  if (bills.length > 0)
    return {
      cents: sum(bills),
      is,
      monthly: { cents: allCost(bills, 'month'), is: `a month ${is}` },
      during,
      isBill: true,
    };
  // No bill matched, so the usual month stands in; it is a monthly amount already and serves as
  // both figures.
  const habit = { cents: usually(talk, 'month', subject), is: `a month on ${subject.name}` };
  return { ...habit, monthly: habit, during };
}
