import { groupBy, sum } from '../../money/ledger/amounts';
import { categories } from '../../money/ledger/categories';
import type { Transaction } from '../../money/ledger/records';
import { iconOf } from '../../pictures';
import type { Period } from './reading/periods';
import { type Card, HERE, open, picture, plural, type Talk } from './replies';

/** The groups that took the most: the answer itself stays in sight on a small phone. */
const top = (groups: Transaction[][]) => groups.sort((a, b) => sum(a) - sum(b)).slice(0, 3);

/** A line for each payment. */
export const rows = (talk: Talk, list: Transaction[]): Card[] =>
  list.map(({ description, merchant, category, cents, day }) => ({
    title: description,
    subtitle: `${talk.cash(cents)} · ${talk.day(day)}`,
    photo_url: iconOf(HERE, { merchant, category }),
  }));

const pictureOf = ({ merchant, category }: Transaction) =>
  picture(merchant ? `pictures/place-${merchant.key}.svg` : `pictures/category-${category.id}.svg`);

const largest = (talk: Talk, groups: Transaction[][], look: (of: Transaction) => Partial<Card>): Card[] =>
  top(groups).map(group => ({
    title: group[0]!.description,
    subtitle: `${talk.cash(-sum(group))} · ${plural(group.length, 'payment')}`,
    ...look(group[0]!),
  }));

const byCategory = (list: Transaction[]) => groupBy(list, ({ category }) => category.id);

/** "Groceries: $79.83": bills have a sentence of their own. */
export const largestCategories = (talk: Talk, list: Transaction[]) =>
  top(byCategory(list.filter(({ category }) => category.id !== categories.bills.id))).map(
    group => `${group[0]!.category.name}: ${talk.cash(-sum(group))}`,
  );

export const placeRows = (talk: Talk, places: Transaction[][]) =>
  largest(talk, places, first => ({ photo_url: pictureOf(first) }));

/**
 * For whoever looks around. The app puts its own findings in front of the newest cards: below an answer they would push it
 * away.
 */
export const categoryCards = (talk: Talk, { from, to }: Period, list: Transaction[]) =>
  largest(talk, byCategory(list), first => ({
    title: first.category.name,
    photo_url: picture(`pictures/category-${first.category.id}.svg`),
    buttons: [open('Take a look', 'transactions/categories', { from, to, categoryId: first.category.id })],
  }));
