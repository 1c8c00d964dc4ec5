import type { Backend } from '../backend';
import { sidesOf } from '../shell/environment';
import { addedWithin, openBookOf } from './book';

/** Dollars added within so many days, and what they make of the next advance. */
const DAYS = 30;
export const boosts = [
  { dollars: 50, value: 1.1 },
  { dollars: 100, value: 1.25 },
  { dollars: 300, value: 1.5 },
];

/** What somebody has put on their card lately, in dollars. */
export function addedLately(backend: Backend, userId: string) {
  const book = openBookOf(backend, userId);
  return book ? addedWithin(book, DAYS, backend.now()) / 100 : 0;
}

/** Only those who are told of it get a higher advance for the money on their card. */
export function boostFor(backend: Backend, userId: string, amount: number) {
  const side = sidesOf(backend, userId).credit_builder_card_top_up_for_higher_salary_advance;
  const added = addedLately(backend, userId);
  const boost = side === 'b_side' ? boosts.findLast(({ dollars }) => added >= dollars) : undefined;
  return (
    boost && {
      type: 'cbc_min_total_top_up_amount',
      operator: 'multiply',
      value: boost.value,
      unmodified_amount: amount,
      modified_amount: Math.round(amount * boost.value),
    }
  );
}
