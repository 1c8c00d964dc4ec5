import { groupBy, sum } from './amounts';
import { cycleOf, limitOn, spansOf, spendingIn } from './budget';
import { categories } from './categories';
import { confirmed, dueUntil } from './dues';
import { isExcluded, type Money } from './money';
import type { Limit } from './records';

type Cycle = Limit['cycle'];

/** Periods that an average is taken of. */
const LOOKING_BACK = 3;
/** Where to start when nothing is known of someone's spending. */
const ROUND_SUM = 100_000;

/** Amounts that people set are whole. */
const toWhole = (cents: number) => Math.round(cents / 100) * 100;

/** The bills of a period, those that have been paid included. */
function billsIn({ transactions, bills }: Money, span: { start: string; end: string }) {
  const paid = spendingIn(
    transactions.filter(({ billId }) => billId),
    span,
  );
  const due = dueUntil(span.end, confirmed(bills)).map(({ bill, cents }) => ({
    category: bill.payments[0]?.category ?? categories.bills,
    cents,
  }));
  return [...paid, ...due];
}

/** Pay only, received or still to come: money that just came in, such as a refund, won't come again. */
function payIn({ incomes }: Money, { start, end }: { start: string; end: string }) {
  const known = confirmed(incomes);
  // What only looks like pay counts while the user has called nothing theirs.
  const meant = known.length > 0 ? known : incomes.filter(({ state }) => state === 'candidate');
  const came = meant
    .flatMap(({ payments }) => payments)
    .filter(each => each.day >= start && !isExcluded(each));
  return sum(came) + sum(dueUntil(end, meant));
}

/** Which limit would fit: the one that is set, or else this period's bills and what else goes out on average. */
export function proposeLimit(money: Money, asked?: Cycle) {
  const cycle: Cycle =
    asked === 'paycheck' && !money.mainIncome ? 'monthly' : (asked ?? cycleOf(money) ?? 'monthly');
  const { today, transactions } = money;
  const spans = spansOf(money, cycle);
  const now = spans.find(({ start, end }) => start <= today && end >= today)!;
  const past = spans.filter(({ end }) => end < today).slice(-LOOKING_BACK);
  const bills = billsIn(money, now);
  const buys = transactions.filter(({ billId }) => !billId);
  const usual = past.flatMap(span => spendingIn(buys, span));

  const set = limitOn(money, cycle, today);
  const expected = [...bills, ...usual.map(each => ({ ...each, cents: each.cents / past.length }))];
  const byNature = groupBy(expected, ({ category }) => category.id)
    .filter(([first]) => first!.category.id !== categories.savings.id)
    .map(group => ({ categoryId: group[0]!.category.id, cents: toWhole(sum(group)) }))
    .filter(({ cents }) => cents > 0);
  const byCategory = byNature.map(({ categoryId, cents }) => ({
    categoryId,
    cents: set?.categories[categoryId] ?? cents,
  }));

  const pay = payIn(money, now);
  return {
    ...now,
    cents: set?.cents ?? (usual.length > 0 ? sum(byNature) : ROUND_SUM + toWhole(sum(bills))),
    payCents: pay,
    billsCents: sum(bills),
    leftoverCents: pay - sum(bills),
    byCategory,
    /** The latest first. */
    history: past.map(span => ({ start: span.start, cents: sum(spendingIn(transactions, span)) })).reverse(),
    cycle,
  };
}
