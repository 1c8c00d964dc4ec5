/*
 * Looks back on money that has moved: it shows what the insights found, and offers a rewind of the
 * last whole budget. The rewind comes when somebody asks for it, or by `invitation`, which offers
 * it unasked and notes that in the memory it is given.
 */
import { differenceInCalendarDays, parseISO } from 'date-fns';
import { pastBudgetOf } from '../../../money/ledger/pastBudget';
import { findingsOf } from '../../insights';
import { ask, drawn, HERE, type Tale, type Talk } from '../replies';
import type { Topic } from './topic';

function findings({ money }: Talk): Tale {
  const insights = findingsOf(HERE, money);
  return insights.length > 0
    ? ['Here’s what I noticed. Tap one!', drawn('SmartInsights::InsightsTiles', 'Insights', { insights })]
    : 'Nothing yet. Connect a bank and I’ll get nosy.';
}

const card = drawn('BetaBudgets::BudgetRoundupStart', 'Your budget rewind is ready.');

const rewind = ({ money }: Talk): Tale =>
  pastBudgetOf(money)
    ? [card]
    : {
        text: 'Nothing to rewind yet: I need one whole budget, from payday to payday. Soon!',
        quick_replies: [
          ask('My budget', 'budget progress'),
          ask('Last month’s spending', 'spending last month'),
        ],
      };

/** Days for which the last budget is news. */
const NEWS = 5;

/** Once in each budget, soon after payday: how did the one before go? */
export function invitation({ money, memory, now }: Talk): Tale {
  const ended = pastBudgetOf(money)?.period.end;
  // The memory holds the end of the budget it was offered for, not a mere yes or no, so the next
  // budget to end gets its own invitation.
  if (!ended || memory.lookedBackOn === ended) return [];
  // A budget that ended on the 1st is still offered on the 6th, but not on the 7th.
  if (differenceInCalendarDays(now, parseISO(ended)) > NEWS) return [];
  memory.lookedBackOn = ended;
  return [card];
}

/**
 * `findings` has no `about`, so `tell` lets it answer without an account, and its own line about
 * connecting a bank can be reached.
 */
export const lookingBack: Record<string, Topic> = {
  findings: {
    examples: `
      insights / show me my insights / any insights / any findings / what have you noticed / what did you notice
      what did you find out about me / anything interesting / tell me something interesting about my spending
      anything interesting about my money
    `,
    answer: findings,
  },
  rewind: {
    about: 'money',
    examples: `
      was i over budget _past / how much over budget was i _past / rewind / show me my budget rewind / budget roundup
      look back on my budget / how did my last budget go / the story of my last budget
    `,
    answer: rewind,
  },
};
