/*
 * Answers chat questions about budgets: how far the current one has come, what the weekend may
 * cost, how the last weekend went, and what to do about a faulty or outdated budget. Each topic in
 * the table at the end links phrasings to a function that takes the Talk and returns a Tale of
 * text, widgets and buttons. Budget figures come from currentBudget, weekend limits from
 * choicesOf, and purchases from spent, whose sums are negative and are negated before they are
 * told. The two weekend topics lead to each other through quick replies, and the result falls back
 * to the setup while no limits are stored.
 */
import { budgetAttributes } from '../../../money/budget';
import { decimal, groupBy, sum } from '../../../money/ledger/amounts';
import { choicesOf, currentBudget } from '../../../money/ledger/budget';
import { categories } from '../../../money/ledger/categories';
import { hasSmartBudget } from '../../../money/smartBudget';
import { spent } from '../figures/moved';
import { lastDays } from '../reading/periods';
import { weekends } from '../reading/subjects';
import { ask, drawn, goTo, HERE, plural, type Tale, type Talk } from '../replies';
import type { Topic } from './topic';

const myBudget = goTo('My budget', 'BudgetBreakdownScreen');

/** How far the budget has come, in rings. Without a limit, all that comes in may go out. */
function progress({ money, cash }: Talk): Tale {
  const budget = currentBudget(money);
  // Everything below reads from the budget, so without one the only thing on offer is the way to
  // an income.
  if (!budget) {
    return {
      text: 'A budget needs an income to start from. Shall we add yours?',
      buttons: [goTo('Let’s do it', 'BudgetNoIncomeScreen')],
    };
  }
  // Below zero leftCents means overspent, and the sign is flipped for the text: -1250 is told as
  // 1250 cents over. Exactly 0 still counts as "left".
  const { leftCents, daysLeft } = budget;
  const attributes = budgetAttributes(HERE, money, budget);
  // In the widget, id and targetAmount come after the spread so that they replace what attributes
  // holds. The id joins person and start of the budget, so the next period gets another one. Any
  // falsy targetAmount, 0 included, gives way to moneyInTotal.
  return [
    leftCents < 0
      ? `You’re ${cash(-leftCents)} over. The rings and I are not angry, just disappointed.`
      : `${cash(leftCents)} left, and ${plural(daysLeft, 'day')} to go. Look, rings!`,
    {
      ...drawn('Budget::BudgetProgressWidget', 'Budget breakdown', {
        budget: {
          ...attributes,
          id: `${money.person.id}-${budget.start}`,
          targetAmount: attributes.targetAmount || attributes.moneyInTotal,
        },
      }),
      buttons: [myBudget],
    },
  ];
}

/** A limit can be told before there is a bank, with what it doesn’t know yet. */
export function limitWithoutBank({ money, cash }: Talk): Tale | undefined {
  const budget = currentBudget(money);
  // The caller gets undefined both without a budget and without a limit. The limit is an object,
  // so one of 0 cents still passes.
  if (!budget?.limit) return undefined;
  const { limit, leftCents, daysLeft } = budget;
  const whole = `your ${cash(limit.cents)} limit`;
  // With a limit of 50000 and 12000 left, this says 12000 cents of the limit are left; with -3000
  // it says 3000 over it.
  const left =
    leftCents < 0 ? `You’re ${cash(-leftCents)} over ${whole}` : `${cash(leftCents)} of ${whole} is left`;
  return {
    text: `${left}, and ${plural(daysLeft, 'day')} to go. Until you connect a bank I can’t see what you spend, though.`,
    buttons: [myBudget, goTo('Connect my bank', 'BankConnect')],
  };
}

/**
 * Whole weeks keep the average fair: 7 * 4 = 28 days hold four Saturdays and four Sundays, and the
 * same number divides the total later.
 */
const WEEKS = 4;
/**
 * Caps the categories suggested to somebody without limits. Limits already stored are all listed,
 * however many there are.
 */
const MOST = 5;

/** What goes out at weekends anyway. Bills don't care what day it is, and savings aren't gone. */
const habits = (talk: Talk) =>
  groupBy(
    spent(talk, lastDays(7 * WEEKS, talk.now), weekends).filter(
      ({ billId, category }) => !billId && category.id !== categories.savings.id,
    ),
    ({ category }) => category.id,
  ).sort((a, b) => sum(a) - sum(b));

function setWeekend(talk: Talk): Tale {
  const { weekendTargets } = choicesOf(talk.money);
  // Sums are negative, so the ascending sort in habits puts the costliest category first. The
  // uncut list is kept because rank also has to place categories beyond the first five.
  const all = habits(talk);
  const usual = all.slice(0, MOST);
  // The same order as when they were set.
  const rank = (id: string) => all.findIndex(([first]) => first!.category.id === id) + 1 || Infinity;
  // A category without recent weekend spending gives findIndex -1, so -1 + 1 = 0 becomes Infinity
  // and it goes last. Two of those yield NaN, which sort treats as equal. The filter makes a new
  // array, so sorting leaves money.categories as it was.
  const named = weekendTargets
    ? talk.money.categories.filter(({ id }) => id in weekendTargets).sort((a, b) => rank(a.id) - rank(b.id))
    : usual.map(group => group[0]!.category);
  if (named.length === 0) return 'Your weekends cost nothing so far. Keep doing whatever that is.';

  // The average covers just the categories listed below it: -20000 cents over four weeks gives
  // 5000 a weekend. In "new" mode there are no stored limits, so each amount starts at 0.
  return [
    weekendTargets
      ? 'These are the limits you gave yourself. Having second thoughts?'
      : `A usual weekend costs you ${talk.cash(Math.round(-sum(usual.flat()) / WEEKS))}. Your move.`,
    {
      ...drawn('WeekendSpending::WeekendSpendingCategorySetup', 'How much may the weekend cost?', {
        mode: weekendTargets ? 'edit' : 'new',
        category_list: named.map(({ id, name }) => ({
          id,
          name,
          amount: decimal(weekendTargets?.[id] ?? 0),
        })),
      }),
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
  // Seven days in a row hold one Saturday and one Sunday, whatever day it is today.
  const spends = spent(talk, lastDays(7, talk.now), weekends);
  // Starting from 0 keeps reduce from throwing when the stored limits are empty.
  const limit = Object.values(weekendTargets).reduce((total, cents) => total + cents, 0);
  // Spending in categories without a limit is left out, or it would count against a limit that
  // never included it.
  const total = -sum(spends.filter(({ category }) => category.id in weekendTargets));
  // Limits of 8000 and spending of 9550 give "over" with a gap of 1550. Spending exactly the limit
  // is "under" with a gap of 0.
  const state = total > limit ? 'over' : 'under';
  const gap = Math.abs(limit - total);
  return [
    `You spent ${cash(total)} of ${cash(limit)} at the weekend.`,
    {
      ...drawn('WeekendSpending::WeekendSpendingSummary', `${cash(gap)} ${state} budget`, {
        status: `${state}budget`,
        amount: decimal(gap),
      }),
      quick_replies: [ask('Change my weekend budget', 'weekend budget')],
    },
  ];
}

/**
 * The phrases the quick replies pass to ask, "weekend budget" and "weekend budget result", are
 * worded to fit the patterns here, so change them together. The second one fits the looser pattern
 * of weekend as well as that of weekendResult. Patterns are written without apostrophes, as in
 * "doesnt" and "hows".
 */
export const budgets: Record<string, Topic> = {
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
  progress: {
    called: 'my budget',
    about: 'money',
    next: ['whereTo', 'bills'],
    asked: [
      /\bbudget (?:progress|breakdown|rings?|status)\b|\bhow(?:s| is| are)? (?:\w+ )?(?:my|the) budget\b|\b(?:progress|breakdown) of my budget\b/,
    ],
    examples: `
      did i stick to my budget / did i stay within my budget _past / am i on budget / am i still on budget
      am i under budget / did i go over budget / did i blow my budget / have i gone over my budget
      have i kept to my budget / is my budget ok / how much is left in my budget / whats left in my budget
      how much budget is left / how much of my budget is left / how much of my budget have i used
      have i used up my limit / how much of my limit is used / check my budget / show my budget / do i have any budget left
      how far am i into my budget / how close am i to my budget / have i got any budget left _time
    `,
    answer: progress,
  },
  budgetTrouble: {
    asked: [
      /\b(?:wrong|trouble|problem|issue)s? with (?:my|the) budget\b|\b(?:my|the) budget (?:is|looks|seems) (?:wrong|off|broken|incorrect)\b|\b(?:my|the) budget (?:doesnt|isnt|does not|is not) (?:look |seem )?(?:right|work|working|correct)\b|\bfix my budget\b/,
    ],
    answer: () => ({
      text: 'Budgets have moods, too. Tell me what’s wrong with yours.',
      buttons: [goTo('Pick the problem', 'BudgetSomethingWrongDrawer')],
    }),
  },
  budgetUpgrade: {
    asked: [/\b(?:old|smart) budget\b|\b(?:upgrade|replace) my budget\b/],
    // Only somebody who still has a smart budget is led to the drawer that turns it off; everybody
    // else gets the same button as under their progress.
    answer: ({ money }) =>
      hasSmartBudget(money)
        ? {
            text: 'You still have one of my early works. The new ones follow your pay.',
            buttons: [goTo('What’s new?', 'DisableSmartBudgetDrawer')],
          }
        : { text: 'Yours is the latest model already.', buttons: [myBudget] },
  },
};
