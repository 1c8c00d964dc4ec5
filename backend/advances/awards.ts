/*
 * Works out anew, at each request, which badges and challenges somebody has earned, from the money
 * ledger, the chat with the assistant and the pages they have read. Lists of awards are built
 * first, then wrapped in groups that are achieved once all their members are. Only the pages read
 * are noted here; earnedAdvance and bestLevelUp give the route's verdicts as plain booleans.
 */
import { parseISO, subDays } from 'date-fns';
import type { Backend, BackendModule } from '../backend';
import { groceryBadges } from '../card/groceries';
import { document, resource } from '../jsonApi';
import { type Money, moneyOf } from '../money/ledger/money';
import { toDay } from '../money/ledger/schedule';

type Award = {
  badge_id: string;
  type: 'default' | 'challenge';
  name: string;
  achieved: boolean;
  postback?: string;
  path?: string;
  challenge?: { difficulty_level: string; progress: { current: number; total: number } };
  params?: { end_time: string; target_transaction_count: number; transaction_count: number };
};

const asking = (question: string) => `ASK#question=${question}`;

const badge = (
  id: string,
  name: string,
  achieved: boolean,
  way: Pick<Award, 'postback' | 'path'>,
): Award => ({
  badge_id: id,
  type: 'default',
  name,
  achieved,
  ...way,
});

/**
 * Achieved goes by the true count, while the progress shown stops at the total: nine questions out
 * of five count as 5 of 5.
 */
const challenge = (
  id: string,
  name: string,
  difficulty: string,
  current: number,
  total: number,
  question: string,
): Award => ({
  badge_id: id,
  type: 'challenge',
  name,
  achieved: current >= total,
  postback: asking(question),
  challenge: { difficulty_level: difficulty, progress: { current: Math.min(current, total), total } },
});

/** For how many days, up to now, the accounts have held that much at the end of each. */
function daysAbove({ balances, today }: Money, cents: number, from: string) {
  const days = Object.values(balances(from, today));
  // Without a day below, this is -1 and all days count. Seven days with the last low one at index
  // 2 give 7 - 1 - 2 = 4. The days must come oldest first, since only the run that reaches today
  // counts.
  const lastBelow = days.findLastIndex(held => held < cents);
  return days.length - 1 - lastBelow;
}

/** How often somebody has said something to the assistant. */
const timesTalked = (backend: Backend, userId: string) =>
  backend
    .keep<Record<string, { messages: { from: string }[] }>>('chat', () => ({}))
    [userId]?.messages.filter(({ from }) => from === 'user').length ?? 0;

/** What unlocks an advance for somebody whose money alone doesn't. */
function towardsAdvance(backend: Backend, userId: string): Award[] {
  const money = moneyOf(backend, userId);
  const isConfirmed = ({ state }: { state: string }) => state === 'confirmed';
  // Six days back and today make the seven that the streak below asks for; a shorter span could
  // never fill it.
  const weekAgo = toDay(subDays(parseISO(money.today), 6));
  const talked = timesTalked(backend, userId);
  return [
    badge('income', 'Confirm your income', money.incomes.some(isConfirmed), {
      postback: asking('when is payday'),
    }),
    badge('bills', 'Know your bills', money.bills.filter(isConfirmed).length >= 3, {
      postback: asking('when is my next bill due'),
    }),
    badge('talk_to_fenu', 'Say hi to Fenu', talked > 0, { postback: 'MENU_HOME' }),
    badge('equifax', 'Read how we use your data', false, { path: '/privacy' }),
    challenge('balance_review', 'Ask Fenu five things', 'easy', talked, 5, 'my balance'),
    challenge(
      'balance_streak',
      'Stay above $50 for a week',
      'medium',
      daysAbove(money, 5_000, weekAgo),
      7,
      'what’s left until payday',
    ),
  ];
}

/** What brings a higher one. */
function towardsMore(backend: Backend, userId: string): Award[] {
  const money = moneyOf(backend, userId);
  // "2027-03-15" becomes "2027-03-01". The count can reach 28 on the 28th at the earliest; in a
  // month of 31 days, a low balance on the 3rd still leaves exactly 28.
  const firstOfMonth = `${money.today.slice(0, 8)}01`;
  return [
    challenge(
      'reduce_spend',
      'Stay above $100 for 4 weeks of this month',
      'hard',
      daysAbove(money, 10_000, firstOfMonth),
      28,
      'spending this month',
    ),
  ];
}

/**
 * An empty list passes every(), so without the check of its length a group with no badges would
 * count as achieved.
 */
const group = (badges: Award[]) => ({
  achieved: badges.length > 0 && badges.every(({ achieved }) => achieved),
  badges,
});

/**
 * Keys are user id and path, like "u1 /privacy". The route spells that path out, so it has to
 * match the one of the equifax badge.
 */
const pagesRead = (backend: Backend) => backend.keep('pagesRead', () => ({}) as Record<string, boolean>);

/**
 * towardsAdvance leaves a badge with a path unearned; the pages read decide about it here.
 */
function advanceAwards(backend: Backend, userId: string) {
  const awards = towardsAdvance(backend, userId);
  return group(
    awards.map(each =>
      each.path ? { ...each, achieved: pagesRead(backend)[`${userId} ${each.path}`] ?? false } : each,
    ),
  );
}

export const earnedAdvance = (backend: Backend, userId: string) => advanceAwards(backend, userId).achieved;
export const bestLevelUp = (backend: Backend, userId: string) => group(towardsMore(backend, userId)).achieved;

/** Badges and challenges. All of them follow from what somebody has done. */
export const awards: BackendModule = backend => ({
  'GET api/v1/awards': ({ userId, query }) => {
    // The app asks with this intent when the page behind a badge has closed.
    if (query.intent === 'badge-interaction') pagesRead(backend)[`${userId} /privacy`] = true;
    // The page was noted before this, so the same answer already shows its badge as earned.
    return document(
      resource('award', userId, {
        salaryAdvance: advanceAwards(backend, userId),
        financialHealth: group(towardsAdvance(backend, userId).filter(({ type }) => type === 'challenge')),
        salaryAdvanceLevelUp: group(towardsMore(backend, userId)),
        cbcSpendBetter: group(groceryBadges(backend, userId)),
      }),
    );
  },
});
