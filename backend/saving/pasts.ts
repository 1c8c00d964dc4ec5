/*
 * Makes up the saving history that a seeded person starts with, chosen by pastOf through their
 * short name. The fullest one replays 26 weeks: each Thursday it works out the bank balance, adds
 * what the stashtips collect, and withdraws when the bank runs low. Rewards are added after that
 * loop, and what lies in the future is cut off at the end. The result is a partial book, and
 * bookOf fills in the rest.
 */
import { addDays, set, subDays, subMonths, subWeeks } from 'date-fns';
import { sum } from '../money/ledger/amounts';
import { type Movement, movementsUntil } from '../money/ledger/history';
import { lives } from '../money/ledger/lives';
import { toDay } from '../money/ledger/schedule';
import { type Person, pastNameOf } from '../people';
import { cashbackFor, DAILY_CASH } from './earning/cashback';
import { challenges, challengesOfThePast, shopsOfThePast } from './earning/offers';
import type { Book, Goal, Transfer } from './records';
import { collectionsOf, nextCollection, type Stashtip, stashtipNames } from './stashtips';

/**
 * Person id and key of the first account, as in "1001-checking". walletMovements cuts the id off
 * again, so the two must agree on this form. The person needs a bank.
 */
const accountOf = ({ id, bank }: Person) => `${id}-${lives[bank!.life].accounts[0]!.key}`;

/**
 * Money going out to a known merchant. Excluded movements are no spending, so they earn no
 * round-ups.
 */
const isPurchase = ({ cents, merchant, category }: Movement) =>
  cents < 0 && merchant !== undefined && category !== 'excluded';

/** Below this, somebody takes money back out of the wallet. */
const TIGHT = 12_000;
const WEEKS = 26;
export const startOfSaving = (now: Date) => subWeeks(now, WEEKS);

const stashtipsOf = (person: Person): Stashtip[] => {
  const [habit] = lives[person.bank!.life].habits;
  const common = { factor: 1, isPaused: false };
  return [
    { ...common, id: `${person.id}-tip-1`, kind: 'auto' },
    { ...common, id: `${person.id}-tip-2`, kind: 'roundup' },
    {
      ...common,
      id: `${person.id}-tip-3`,
      kind: 'merchant_save',
      cents: 100,
      merchantId: `merchant-${habit!.merchants[0]}`,
    },
  ];
};

/** What came of the shops that somebody had chosen, and of the challenges that they had met. */
function pastRewards(person: Person, start: Date, lived: Movement[]) {
  const chosen = shopsOfThePast[pastNameOf(person)];
  // Without shops of the past there are no paid challenges either.
  if (!chosen) return [];
  const claims = chosen.map(shop => ({ id: shop, shop, from: start.toISOString() }));
  // The three challenges are paid 5, 14 and 23 days after the start. Their orders match those that
  // payOut builds, so it does not pay them again.
  const earned = challengesOfThePast.map((challenge, i) => ({
    at: addDays(start, 5 + 9 * i).toISOString(),
    cents: challenges[challenge].cents,
    name: DAILY_CASH,
    kind: 'payment' as const,
    account: undefined,
    challenge,
    order: `challenge-${challenge}`,
  }));
  return [...earned, ...lived.flatMap(each => cashbackFor(each, each.merchant, claims))];
}

/** Half a year of saving: what the stashtips made of each week, and what was taken back when money was tight. */
export function halfAYearOf(person: Person, now: Date): Partial<Book> {
  const account = accountOf(person);
  const stashtips = stashtipsOf(person);
  const { openingCents, key } = lives[person.bank!.life].accounts[0]!;
  const lived = movementsUntil({ id: person.id, ...person.bank! }, now);
  const transfers: Transfer[] = [];
  const add = (at: Date, transfer: Pick<Transfer, 'cents' | 'name' | 'kind'> & Partial<Transfer>) =>
    transfers.push({
      id: `${person.id}-${transfers.length + 1}`,
      at: at.toISOString(),
      account,
      ...transfer,
    });

  const start = startOfSaving(now);
  add(start, { cents: 1_000, name: 'Deposit', kind: 'deposit', isByHand: true });
  // Steps from one collection day to the next. Each round depends on the transfers of the rounds
  // before, so they have to run in order.
  for (let at = nextCollection(start); at <= now; at = nextCollection(at)) {
    const [from, to] = [toDay(subDays(at, 7)), toDay(at)];
    const posted = lived.filter(each => each.account === key && each.settledOn <= to);
    // The lived movements know nothing of the wallet, so what went into it is taken off here, and
    // withdrawals, being negative, are added back.
    const bankCents = openingCents + sum(posted) - sum(transfers.filter(each => each.account));
    // The seven days before the collection; its own day belongs to the next week.
    const purchases = lived
      .filter(each => isPurchase(each) && each.day >= from && each.day < to)
      .map(({ id, cents, merchant }) => ({ id, cents, merchantId: `merchant-${merchant}` }));
    for (const { kind, cents } of collectionsOf(stashtips, purchases, bankCents)) {
      add(at, { cents, name: stashtipNames[kind], kind: 'deposit' });
    }
    // Rounded up to whole steps of 500: with 10700 in the bank, 1300 is lacking and 1500 is taken
    // out.
    const lacking = Math.ceil((TIGHT - bankCents) / 500) * 500;
    // The sum already includes this week's deposits. The wallet must hold more than is taken, so
    // it never empties here.
    if (lacking > 0 && sum(transfers) > lacking) {
      const evening = set(at, { hours: 18 });
      if (evening <= now)
        add(evening, { cents: -lacking, name: 'Withdrawal', kind: 'withdraw', isByHand: true });
    }
  }
  // Added after the loop, so rewards do not affect whether a withdrawal was possible. Their
  // undefined account replaces the default one.
  for (const { at, ...reward } of pastRewards(person, start, lived)) add(new Date(at), reward);
  // Cashback is dated the morning after a purchase, so the latest may not be due yet.
  const past = transfers.filter(({ at }) => Date.parse(at) <= now.getTime());
  // Joins only the finished list, so the balances above never see it, and heldIn skips it.
  const failed = { cents: 5_000, name: 'Deposit', kind: 'deposit', isByHand: true, hasFailed: true } as const;
  const failedAt = subDays(now, 40).toISOString();
  const goal: Goal = {
    id: `${person.id}-goal-1`,
    name: 'Rainy day fund',
    amount: '500.0',
    endAt: toDay(addDays(now, 120)),
    picture: 'pictures/photo-umbrella.svg',
    template: 'rainy-day',
  };
  return {
    status: 'verified',
    account,
    stashtips,
    goals: [goal],
    transfers: [...past, { id: `${person.id}-failed`, at: failedAt, account, ...failed }],
  };
}

/** A wallet that its owner in the UK has filled by hand. */
function monthlyDeposits(person: Person, now: Date): Partial<Book> {
  const account = accountOf(person);
  // Ids run from 1 for six months ago to 5 for two months ago.
  const transfers = [6, 5, 4, 3, 2].map(
    (months): Transfer => ({
      id: `${person.id}-${7 - months}`,
      at: set(subMonths(now, months), { date: 3, hours: 9, minutes: 15 }).toISOString(),
      account,
      cents: 2_000,
      name: 'Deposit',
      kind: 'deposit',
      isByHand: true,
    }),
  );
  // No status is given, so it stays "none"; isMangopay alone makes this wallet open.
  return { isMangopay: true, account, transfers };
}

const pasts: Record<string, (person: Person, now: Date) => Partial<Book>> = {
  // Nobody could tell who this is from the details alone.
  spender: () => ({ status: 'document' }),
  juggler: halfAYearOf,
  londoner: monthlyDeposits,
};

/** How the seeded people have saved so far. */
export const pastOf = (person: Person, now: Date) => pasts[pastNameOf(person)]?.(person, now) ?? {};
