/*
 * Lets people set limits for their weekends and tells how the last one went against them. Both
 * answers turn on `weekendTargets`, cents by category id: without it `setWeekend` suggests
 * categories from `habits`, and `weekendResult` has nothing to compare and hands over to
 * `setWeekend`.
 */
import { isWeekend, parseISO } from 'date-fns';
import { decimal, groupBy, sum } from '../../money/amounts';
import { choicesOf } from '../../money/budget';
import { categories } from '../../money/categories';
import { isExcluded } from '../../money/money';
import type { Transaction } from '../../money/records';
import { spent } from '../figures/moved';
import { lastDays } from '../reading/periods';
import { ask, type Tale, type Talk } from '../replies';
import type { Topic } from './topic';

/**
 * Both the length of the time that `habits` looks at and what its sum is divided by, so one number
 * has to serve for both.
 */
const WEEKS = 4;
const MOST = 5;

const atWeekends = (list: Transaction[]) => list.filter(({ day }) => isWeekend(parseISO(day)));
/**
 * Spending is negative, so the smallest sum comes first: -9000 stands before -2000, and the
 * costliest category leads.
 */
const byCategory = (list: Transaction[]) =>
  groupBy(list, ({ category }) => category.id).sort((a, b) => sum(a) - sum(b));

/** What goes out at weekends anyway. Bills don't care what day it is, and savings aren't gone. */
const habits = (talk: Talk) =>
  byCategory(
    atWeekends(spent(talk, lastDays(7 * WEEKS, talk.now))).filter(
      ({ billId, category }) => !billId && category.id !== categories.savings.id,
    ),
  );

function setWeekend(talk: Talk): Tale {
  const { weekendTargets } = choicesOf(talk.money);
  const all = habits(talk);
  const usual = all.slice(0, MOST);
  // The same order as when they were set.
  const rank = (id: string) => all.findIndex(([first]) => first!.category.id === id) + 1 || Infinity;
  // Ranks come from `all` and not from `usual`, so a target outside the top five keeps its place.
  // A category without recent spending isn't found: -1 + 1 is 0, which becomes Infinity and puts
  // it last.
  const named = weekendTargets
    ? talk.money.categories.filter(({ id }) => id in weekendTargets).sort((a, b) => rank(a.id) - rank(b.id))
    : usual.map(group => group[0]!.category);
  if (named.length === 0) return 'Your weekends cost nothing so far. Keep doing whatever that is.';

  // The usual cost covers the suggested categories only: 24000 cents in four weeks is 6000 a
  // weekend.
  return [
    weekendTargets
      ? 'These are the limits you gave yourself. Having second thoughts?'
      : `A usual weekend costs you ${talk.cash(Math.round(-sum(usual.flat()) / WEEKS))}. Your move.`,
    {
      text: 'How much may the weekend cost?',
      json_payload: {
        class: 'FenuBot::Messages::ChatMessages::WeekendSpending::WeekendSpendingCategorySetup',
        mode: weekendTargets ? 'edit' : 'new',
        category_list: named.map(({ id, name }) => ({
          id,
          name,
          amount: decimal(weekendTargets?.[id] ?? 0),
        })),
      },
      quick_replies: [ask('How was my last weekend?', 'weekend budget result')],
    },
  ];
}

/** Saturday and Sunday, the last ones with both days over or under way. */
function weekendResult(talk: Talk): Tale {
  const { money, cash } = talk;
  const { weekendTargets } = choicesOf(money);
  if (!weekendTargets) {
    return ['You have no weekend budget to keep to yet. Shall we?', setWeekend(talk)];
  }
  // Only categories with a target count, so that what was spent and the limit cover the same
  // things.
  const spends = atWeekends(spent(talk, lastDays(7, talk.now))).filter(
    each => each.category.id in weekendTargets && !isExcluded(each),
  );
  const limit = Object.values(weekendTargets).reduce((total, cents) => total + cents, 0);
  const total = -sum(spends);
  // Spending exactly the limit is still within budget: 5000 of 5000 is 0 under.
  const isOver = total > limit;
  return [
    `You spent ${cash(total)} of ${cash(limit)} at the weekend.`,
    {
      text: `${cash(Math.abs(limit - total))} ${isOver ? 'over' : 'under'} budget`,
      json_payload: {
        class: 'FenuBot::Messages::ChatMessages::WeekendSpending::WeekendSpendingSummary',
        status: isOver ? 'overbudget' : 'underbudget',
        amount: decimal(Math.abs(limit - total)),
      },
      quick_replies: [ask('Change my weekend budget', 'weekend budget')],
    },
  ];
}

/**
 * `weekendResult` must stay first: "weekend budget result" fits the pattern of `weekend` as well,
 * and `understandAll` takes the first topic that matches.
 */
export const weekends: Record<string, Topic> = {
  weekendResult: {
    about: 'money',
    asked: [/\bweekend budget (?:result|go|went)\b|\bkeep (?:to )?(?:my |the )?weekend budget\b/],
    answer: weekendResult,
  },
  weekend: {
    about: 'money',
    asked: [/\bweekend (?:spending )?(?:budget|limits?)\b|\b(?:budget|limit) for (?:the |my )?weekend\b/],
    answer: setWeekend,
  },
};
