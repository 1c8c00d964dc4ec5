import { getDay, parseISO } from 'date-fns';
import { type Category, categories } from '../../../money/ledger/categories';
import type { Account, Place, Transaction } from '../../../money/ledger/records';

/** What a question is about: a kind of spending, a shop, a category, or all but one of them. */
export type Subject = {
  name: string;
  includes(transaction: Transaction): boolean;
  /** The same choice as a filter of the app's transaction screens. */
  filter?: { categoryId?: string; merchantId?: string };
  /** It's all that happened on this account. */
  account?: Account;
  /** They pay the user. */
  isPayer?: boolean;
  /** What was left out: "all but rent". */
  without?: Subject;
  /** "Coffee or taxis": what was named, one by one. */
  parts?: Subject[];
};

export const ofPlace = ({ id, name, category }: Place): Subject => ({
  name,
  isPayer: categories[category].direction === 'income',
  includes: ({ merchant }) => merchant?.id === id,
  filter: { merchantId: id },
});
export const ofPlaces = (name: string, places: Place[]): Subject => {
  const ids = new Set(places.map(({ id }) => id));
  return { name, includes: ({ merchant }) => !!merchant && ids.has(merchant.id) };
};
export const ofDescription = ({ description }: Transaction): Subject => ({
  name: description,
  includes: each => each.description === description,
});
export const ofAccount = (account: Account): Subject => ({
  name: `your ${account.name}`,
  includes: ({ accountId }) => accountId === account.id,
  account,
});
export const ofCategory = (category: Category): Subject => ({
  name: category.name.toLowerCase(),
  includes: each => each.category.id === category.id,
  filter: { categoryId: category.id },
});
const onDays = (name: string, ...days: number[]): Subject => ({
  name,
  includes: ({ day }) => days.includes(getDay(parseISO(day))),
});
export const weekends = onDays('weekends', 0, 6);
export const weekdays = onDays('weekdays', 1, 2, 3, 4, 5);
export const someDays = [
  weekends,
  weekdays,
  ...['Sundays', 'Mondays', 'Tuesdays', 'Wednesdays', 'Thursdays', 'Fridays', 'Saturdays'].map((name, i) =>
    onDays(name, i),
  ),
];
export const food: Subject = {
  name: 'food',
  includes: ({ category }) =>
    category.id === categories.eatingOut.id || category.id === categories.groceries.id,
};
