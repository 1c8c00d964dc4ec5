/*
 * Turns transactions into cards for the chat: one for each payment, or one for each of the largest
 * groups. Category and place cards share the ranking, and each brings only a function that
 * describes a group by its first transaction.
 */
import { groupBy, sum } from '../money/amounts';
import type { Transaction } from '../money/money';
import { iconOf } from '../pictures';
import type { Period } from './reading/periods';
import { type Card, HERE, picture, plural, type Talk } from './replies';

const MOST = 5;

/** A line for each payment. */
export const rows = (talk: Talk, list: Transaction[]): Card[] =>
  list.map(({ description, merchant, category, cents, day }) => ({
    title: description,
    subtitle: `${talk.cash(cents)} · ${talk.day(day)}`,
    photo_url: iconOf(HERE, { merchant, category }),
  }));

/**
 * What differs between the kinds of group card; largest adds the amount, the payment count and the
 * period.
 */
type Look = { title: string; photo_url: string; path: string; params?: object };

/** The groups that took the most, each with a button to its payments. */
function largest(
  talk: Talk,
  { from, to }: Period,
  groups: Transaction[][],
  look: (of: Transaction) => Look,
): Card[] {
  // Spending is negative, so ascending order puts the biggest first: -9_000 before -2_000. The
  // sort happens in place and reorders the array that was passed in.
  return groups
    .sort((a, b) => sum(a) - sum(b))
    .slice(0, MOST)
    .map(group => {
      // Needs groups with at least one transaction, as the first one speaks for all.
      const { title, photo_url, path, params } = look(group[0]!);
      return {
        title,
        subtitle: `${talk.cash(-sum(group))} · ${plural(group.length, 'payment')}`,
        photo_url,
        buttons: [{ text: 'Take a look', type: 'misc', action: { path, params: { from, to, ...params } } }],
      };
    });
}

export const categoryCards = (talk: Talk, period: Period, list: Transaction[]) =>
  largest(
    talk,
    period,
    groupBy(list, ({ category }) => category.id),
    ({ category }) => ({
      title: category.name,
      photo_url: picture(`pictures/category-${category.id}.svg`),
      path: 'transactions/categories',
      params: { categoryId: category.id },
    }),
  );

/**
 * Without a merchant the category supplies the picture, and params stays undefined, which spreads
 * to nothing and leaves only the dates.
 */
export const placeCards = (talk: Talk, period: Period, places: Transaction[][]) =>
  largest(talk, period, places, ({ description, merchant, category }) => ({
    title: description,
    photo_url: picture(
      merchant ? `pictures/place-${merchant.key}.svg` : `pictures/category-${category.id}.svg`,
    ),
    path: 'transactions/merchants',
    params: merchant && { merchantId: merchant.id },
  }));
