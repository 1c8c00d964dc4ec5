import { type Category, categories as defaults } from '../money/categories';
import type { Account, Money, Place, Transaction } from '../money/money';
import { categoryWords, plain, stem } from './words';

/** What a question is about: a kind of spending, a shop, a category. */
export type Subject = {
  name: string;
  includes(transaction: Transaction): boolean;
  /** The same choice as a filter of the app's transaction screens. */
  filter?: { categoryId?: string; merchantId?: string };
};

/** Nobody means these by their names: "my expenses" are all there are. */
const general: string[] = [defaults.excluded.id, defaults.expenses.id];
/** Words that need another form after "on". */
const called: Record<string, string> = {
  pub: 'drinks',
  bar: 'drinks',
  train: 'public transport',
  bu: 'public transport',
  subway: 'public transport',
  tub: 'public transport',
  taxi: 'taxis',
  cab: 'taxis',
  phon: 'your phone',
};

const has = (text: string, phrase: string) =>
  ` ${text.split(' ').map(stem).join(' ')} `.includes(` ${phrase.split(' ').map(stem).join(' ')} `);

/** Finds what a text is about among the categories and the places where the person has spent money. */
export function findSubject(text: string, money: Money): Subject | undefined {
  // "The phone bill" is about the phone.
  const withoutBills = text.replace(/\bbills?\b/g, '');
  return (withoutBills !== text && find(withoutBills, money)) || find(text, money);
}

function find(text: string, money: Money): Subject | undefined {
  const { categories, transactions, pending } = money;
  const all = [...transactions, ...pending];
  const places = [
    ...new Map(all.flatMap(({ merchant }) => (merchant ? [[merchant.id, merchant]] : []))).values(),
  ];

  const place = places.find(({ name }) => has(text, shortName(name)));
  if (place) return ofPlace(place);
  // "Overdraft fee" and "Interest" come from no place.
  const placeless = all.find(({ merchant, description }) => !merchant && has(text, plain(description)));
  if (placeless) return ofDescription(placeless);
  const [account] = accountsIn(text, money);
  if (account) return ofAccount(account);

  if (/\bfood\b/.test(text) && !/\bfood shop/.test(text)) {
    return { name: 'food', includes: ({ category }) => category.id === '5' || category.id === '9' };
  }
  const category = categories.find(
    ({ id, name, direction }) => direction === 'debit' && !general.includes(id) && has(text, plain(name)),
  );
  if (category) return ofCategory(category);

  // "coffee", "taxis", "rent": a word for some of the places.
  const words = text.split(' ').filter(each => each.length > 2);
  const word = words.find(each => places.some(({ words }) => words && has(words, each)));
  if (word) {
    const meant = places.filter(({ words }) => has(words, word));
    if (meant.length === 1 && has(plain(meant[0]!.name), word)) return ofPlace(meant[0]!);
    const ids = new Set(meant.map(({ id }) => id));
    return {
      name: called[stem(word)] ?? word,
      includes: ({ merchant }) => !!merchant && ids.has(merchant.id),
    };
  }

  const meant = categories.find(({ id }) => words.some(each => has(categoryWords[id] ?? '', each)));
  return meant && ofCategory(meant);
}

const natures = { 'credit card': /\bcredit cards?\b/, current: /\b(current|checking) accounts?\b/ };

/** Those that a text names, or says the kind of. */
export function accountsIn(text: string, { accounts }: Money): Account[] {
  const visible = accounts.filter(({ hidden }) => !hidden);
  const named = visible.filter(({ name }) => has(text, plain(name)));
  if (named.length > 0) return named;
  return visible.filter(({ nature }) =>
    nature === 'credit card'
      ? natures[nature].test(text)
      : nature !== 'savings' && natures.current.test(text),
  );
}

/** "The Velvet Otter" and "Slice Please Pizza" go by two words. */
const shortName = (name: string) => plain(name).replace(/^the /, '').split(' ').slice(0, 2).join(' ');

const ofPlace = ({ id, name }: Place): Subject => ({
  name,
  includes: ({ merchant }) => merchant?.id === id,
  filter: { merchantId: id },
});

const ofDescription = ({ description }: Transaction): Subject => ({
  name: description,
  includes: each => each.description === description,
});

const ofAccount = ({ id, name }: Account): Subject => ({
  name: `your ${name}`,
  includes: ({ accountId }) => accountId === id,
});

const ofCategory = (category: Category): Subject => ({
  name: category.name.toLowerCase(),
  includes: each => each.category.id === category.id,
  filter: { categoryId: category.id },
});
