import { groupBy, sum } from './amounts';
import { cycleOf, type Limit, limitOn, spansOf, spendingIn } from './budget';
import { categories } from './categories';
import { dueUntil } from './dues';
import { isExcluded, type Money } from './money';

type Cycle = Limit['cycle'];

/** Periods that an average is taken of. */
const LOOKING_BACK = 3;
/** Where to start when nothing is known of someone's spending. */
const ROUND_SUM = 100_000;

/** Amounts that people set are whole. */
const toWhole = (cents: number) => Math.round(cents / 100) * 100;

/** Which limit would fit: the one that is set, or else what went out on average. */
export function proposeLimit(money: Money, asked?: Cycle) {
  const cycle: Cycle =
    asked === 'paycheck' && !money.mainIncome ? 'monthly' : (asked ?? cycleOf(money) ?? 'monthly');
  const { today, transactions } = money;
  const spans = spansOf(money, cycle);
  const now = spans.find(({ start, end }) => start <= today && end >= today)!;
  const past = spans.filter(({ end }) => end < today).slice(-LOOKING_BACK);
  const spendings = past.map(span => spendingIn(transactions, span));

  const set = limitOn(money, cycle, today);
  const averages = groupBy(spendings.flat(), ({ category }) => category.id)
    .filter(([first]) => first!.category.id !== categories.savings.id)
    .map(group => ({ categoryId: group[0]!.category.id, cents: toWhole(sum(group) / past.length) }))
    .filter(({ cents }) => cents > 0);
  const byCategory = averages.map(({ categoryId, cents }) => ({
    categoryId,
    cents: set?.categories[categoryId] ?? cents,
  }));

  const came = transactions.filter(each => each.cents > 0 && each.day >= now.start && !isExcluded(each));
  const confirmed = (list: Money['bills']) => list.filter(({ state }) => state === 'confirmed');
  const stillToCome = dueUntil(now.end, confirmed(money.incomes));
  const bills = sum(dueUntil(now.end, confirmed(money.bills)));
  const pay = sum(came) + sum(stillToCome);
  return {
    ...now,
    cents: set?.cents ?? (sum(averages) || ROUND_SUM),
    payCents: pay,
    billsCents: bills,
    leftoverCents: pay - bills,
    byCategory,
    /** The latest first. */
    history: past.map(({ start }, i) => ({ start, cents: sum(spendings[i]!) })).reverse(),
    cycle,
  };
}
