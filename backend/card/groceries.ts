import { addDays, parseISO, subDays } from 'date-fns';
import type { Backend } from '../backend';
import { merchants } from '../money/ledger/merchants';
import { toDay } from '../money/ledger/schedule';
import { bookOf, type CardBook, enter, openBookOf } from './book';

/** Groceries for ten dollars or more, so often before its end, win the challenge. */
const TARGET = 3;
const LEAST = 1_000;
/** Days from the first money on a card. */
const LASTS = 30;

type Challenge = { from: string; endsOn: string };

const challenges = (backend: Backend) =>
  backend.keep('groceryChallenges', () => ({}) as Record<string, Challenge>);

const groceriesOn = ({ entries }: CardBook) =>
  entries.filter(
    ({ merchant, owed = 0 }) => merchant && merchants[merchant].category === 'groceries' && owed >= LEAST,
  );

const firstOf = ({ entries }: CardBook): Challenge | undefined =>
  entries[0] && {
    from: entries[0].at,
    endsOn: toDay(addDays(parseISO(entries[0].at), LASTS)),
  };

/** The badge for it, with how far its holder is. Only who has a card takes part. */
export function groceryBadges(backend: Backend, userId: string) {
  const book = openBookOf(backend, userId);
  const challenge = book && (challenges(backend)[book.id] ?? firstOf(book));
  if (!challenge) return [];
  const { from, endsOn } = challenge;
  const bought = groceriesOn(book).filter(({ at }) => at >= from && toDay(parseISO(at)) <= endsOn).length;
  return [
    {
      badge_id: 'groceries_spend',
      type: 'default' as const,
      name: 'Grocery streak',
      achieved: bought >= TARGET,
      params: {
        end_time: `${endsOn}T23:59:59.000Z`,
        target_transaction_count: TARGET,
        transaction_count: Math.min(bought, TARGET),
      },
    },
  ];
}

/** How somebody can stand with it. What is bought from now on counts as ever. */
export const groceryStates: Record<string, (backend: Backend, userId: string) => void> = {
  /** One of three, and more than a week left. */
  ongoing: (backend, userId) => begin(backend, userId, 1, 9),
  won: (backend, userId) => {
    for (let i = groceriesOn(bookOf(backend, userId)!).length; i < TARGET; i++) {
      enter(backend, userId, {
        kind: 'purchase',
        name: merchants.cornerAndCo.name,
        merchant: 'cornerAndCo',
        owed: LEAST,
      });
    }
    begin(backend, userId, TARGET, 9);
  },
  lost: (backend, userId) => {
    const yesterday = toDay(subDays(backend.now(), 1));
    challenges(backend)[bookOf(backend, userId)!.id] = { from: yesterday, endsOn: yesterday };
  },
};

/** Begins the challenge with the latest so many purchases. */
function begin(backend: Backend, userId: string, bought: number, daysLeft: number) {
  const now = backend.now();
  const book = bookOf(backend, userId)!;
  challenges(backend)[book.id] = {
    from: groceriesOn(book).at(-bought)?.at ?? now.toISOString(),
    endsOn: toDay(addDays(now, daysLeft)),
  };
}
