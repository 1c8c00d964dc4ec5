import { addDays, getDaysInMonth, parseISO, set, subDays } from 'date-fns';
import type { Backend } from '../../backend';
import { startJob, whenJobEnds } from '../../jobs';
import { checklistOf, currentBudget } from '../../money/ledger/budget';
import { type Money, moneyOf } from '../../money/ledger/money';
import { toDay } from '../../money/ledger/schedule';
import { hadPlan, pastNameOf, people } from '../../people';
import { sendPush } from '../../shell/pushes';
import { bookOf, hasMoved, isOpen, move, WALLET_OPENED } from '../book';
import { startOfSaving } from '../pasts';
import type { Transfer } from '../records';
import { type Claim, cashbackFor, DAILY_CASH, PAID_AT } from './cashback';
import { INVITATION_REWARD, invitationsOf } from './invitations';
import { type Challenge, challenges, shopsOfThePast } from './offers';

type Book = { claims: Claim[] };

const MORNING = 'cashbackMorning';

/** The shops that somebody has chosen, now and before. */
export function rewardsOf(backend: Backend, userId: string): Book {
  const books = backend.keep('rewards', () => ({}) as Record<string, Book>);
  if (!books[userId]) {
    const from = startOfSaving(backend.now()).toISOString();
    const past = shopsOfThePast[pastNameOf(people(backend).find(userId))] ?? [];
    books[userId] = { claims: past.map((shop, i) => ({ id: `${userId}-claim-${i + 1}`, shop, from })) };
  }
  return books[userId];
}

/** On how many days in a row, up to a moment, somebody has said something. */
export function daysTalked(backend: Backend, userId: string, now = backend.now()) {
  const chats = backend.keep<Record<string, { messages: { from: string; created_at: string }[] }>>(
    'chat',
    () => ({}),
  );
  const said = chats[userId]?.messages.filter(({ from }) => from === 'user') ?? [];
  const days = new Set(said.map(({ created_at }) => toDay(new Date(created_at))));
  // The day is not over yet.
  const last = days.has(toDay(now)) ? now : subDays(now, 1);
  let count = 0;
  while (days.has(toDay(subDays(last, count)))) count++;
  return count;
}

/** Which challenges somebody has met, whether or not they have been paid. */
export function metChallenges(
  backend: Backend,
  money: Money,
  now = backend.now(),
): Record<Challenge, boolean> {
  const { limit, bills } = checklistOf(money, currentBudget(money));
  const talked = daysTalked(backend, money.person.id, now);
  return {
    budget: limit,
    add_bills: bills,
    add_second_login: money.logins.length > 1,
    using_full_week: talked >= 7,
    using_full_month: talked >= getDaysInMonth(now),
  };
}

const reward = (fields: Pick<Transfer, 'cents' | 'name' | 'challenge'> & { order: string }) => ({
  kind: 'payment' as const,
  account: undefined,
  ...fields,
});

/** What somebody has earned up to a moment, paid or not: cashback and challenges only as long as they had the plan. */
function earnedBy(backend: Backend, userId: string, now: Date) {
  const invited = invitationsOf(backend, userId).map(({ order }) =>
    reward({ cents: INVITATION_REWARD * 100, name: 'Invitation', order }),
  );
  const person = people(backend).find(userId)!;
  const end = person.plan === 'subscribed' ? now : person.planTurns?.at(-1);
  if (!end) return invited;

  const money = moneyOf(backend, userId, new Date(end));
  const met = metChallenges(backend, money, new Date(end));
  const challenged = (Object.keys(met) as Challenge[])
    .filter(key => met[key])
    .map(challenge =>
      reward({
        cents: challenges[challenge].cents,
        name: DAILY_CASH,
        challenge,
        order: `challenge-${challenge}`,
      }),
    );
  const { claims } = rewardsOf(backend, userId);
  const cashback = [...money.pending, ...money.transactions]
    .filter(({ day, hour }) => hadPlan(person, set(parseISO(day), { hours: hour })))
    .flatMap(each => cashbackFor(each, each.merchant?.key, claims))
    .filter(({ at }) => at <= now.toISOString());
  return [...invited, ...challenged, ...cashback];
}

/** Whether somebody has ever earned any, for purchases or challenges. */
export const hasCashback = (backend: Backend, userId: string) =>
  [...bookOf(backend, userId).transfers, ...earnedBy(backend, userId, backend.now())].some(
    ({ name }) => name === DAILY_CASH,
  );

/** Pays whatever somebody has earned and not been paid. Without a wallet, it waits. */
export function payOut(backend: Backend, userId: string, reached = backend.now()) {
  if (!isOpen(backend, userId)) return;
  const now = backend.now().toISOString();
  const due = earnedBy(backend, userId, reached).filter(({ order }) => !hasMoved(backend, userId, order));
  for (const order of due) {
    const at = 'at' in order && order.at > now ? order.at : now;
    move(backend, userId, { ...order, at });
  }
  if (due.some(({ name }) => name === 'Invitation')) tellAccess(backend, userId);
}

/** What somebody may do in the app has changed. */
const tellAccess = (backend: Backend, userId: string) =>
  sendPush(backend, userId, 'environment_configuration_updated');

/** Pays every morning, and as soon as a wallet opens. */
export function startPayouts(backend: Backend) {
  const planMorning = (now: Date) => {
    const today = set(now, { hours: PAID_AT, minutes: 0, seconds: 0, milliseconds: 0 });
    const next = today > now ? today : addDays(today, 1);
    const takes = next.getTime() - backend.now().getTime();
    startJob(backend, { takes, atEnd: { name: MORNING, details: {} } });
  };
  // A year that nobody has looked at is paid in one go, each payment on its own morning.
  whenJobEnds(backend, MORNING, (_, reached) => {
    for (const { id } of people(backend).all) payOut(backend, id, reached);
    planMorning(reached);
  });
  whenJobEnds(backend, WALLET_OPENED, ({ userId }: { userId: string }) => {
    payOut(backend, userId);
    tellAccess(backend, userId);
  });
  const plan = backend.keep('payouts', () => ({ isMade: false }));
  if (!plan.isMade) planMorning(backend.now());
  plan.isMade = true;
}
