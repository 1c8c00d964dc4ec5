import { groupBy } from '../../../money/ledger/amounts';
import { type Category, type CategoryKey, categories } from '../../../money/ledger/categories';
import { merchants } from '../../../money/ledger/merchants';
import { isExcluded, type Money } from '../../../money/ledger/money';
import type { Person } from '../../../people';
import { kindOf, namesOf } from './accounts';
import {
  food,
  ofAccount,
  ofCategory,
  ofDescription,
  ofPlace,
  ofPlaces,
  type Subject,
  someDays,
} from './subjects';
import { alike, called, categoryWords } from './things';
import { plain, stem, stems } from './words';

/** Nobody means these by their names: "my expenses" are all there are. */
const general: string[] = [categories.excluded.id, categories.expenses.id, categories.general.id];

/** Americans put gas in their cars, the British burn it at home. */
const notGas: Record<Person['country'], CategoryKey> = { US: 'bills', GB: 'transport' };

/** What a phrase stands for: nothing, when nobody has paid for it here. */
export type Entry = {
  subject?: Subject;
  isBill?: boolean;
  isCategory?: boolean;
  /** Days of the week and accounts, which narrow down whatever else is named. */
  isFrame?: boolean;
  /** It says what is asked, too, and stays in the text: "my savings", "my debts". */
  isTelling?: boolean;
  /** What stands in its place. */
  says?: string;
};
export type Known = Pick<Money, 'person' | 'categories' | 'accounts' | 'logins' | 'transactions' | 'pending'>;

const telling: Category[] = [categories.bills, categories.cash, categories.savings, categories.loans];
const isTelling = ({ id }: Category) => telling.some(each => each.id === id);
export const isRegular = (category: CategoryKey) => category === 'bills' || category === 'loans';
/** "Hearth & Key" is mostly typed with an "and". */
const keyOf = (text: string) => stems(plain(text).replace(/ & /g, ' and ')).join(' ');
/** "The Velvet Otter" and "Slice Please Pizza" go by two words. */
const shortName = (name: string) =>
  plain(name)
    .replace(/^the /, '')
    .split(' ')
    .slice(0, plain(name).includes('&') ? 3 : 2)
    .join(' ');
/** One of each. */
export const distinct = <T>(list: T[], keyOf: (each: T) => string) =>
  groupBy(list, keyOf).map(([first]) => first!);

/** Everything that someone may ask about, by the stems of its words. */
function dictionary(money: Known): Map<string, Entry> {
  const { person, categories: all, accounts, transactions, pending } = money;
  const seen = [...transactions, ...pending];
  const places = distinct(
    seen.flatMap(({ merchant }) => merchant ?? []),
    ({ id }) => id,
  );
  const placeless = distinct(
    seen.filter(each => !each.merchant && !isExcluded(each)),
    ({ description }) => description,
  );
  const entries = new Map<string, Entry>();
  const addKey = (key: string, entry: Entry) => {
    if (key && !entries.has(key)) entries.set(key, entry);
  };
  const add = (text: string, entry: Entry) => addKey(keyOf(text), entry);

  for (const place of places) {
    const entry = { subject: ofPlace(place), isBill: isRegular(place.category) };
    add(place.name, entry);
    add(shortName(place.name), entry);
  }
  for (const each of placeless) add(each.description, { subject: ofDescription(each) });
  for (const account of accounts) {
    const entry = { subject: ofAccount(account), isFrame: true, says: kindOf(account) };
    if (!account.hidden) for (const name of namesOf(account, money)) add(name, entry);
  }
  add('food', { subject: food });
  for (const subject of someDays) add(subject.name, { subject, isFrame: true });
  for (const category of all) {
    const isMeant = category.direction === 'debit' && !general.includes(category.id);
    if (isMeant)
      add(category.name, { subject: ofCategory(category), isCategory: true, isTelling: isTelling(category) });
  }
  for (const [word, isBill] of placeWords) {
    const meant = places.filter(
      ({ words, category }) =>
        words.split(' ').includes(word) && !(word === 'gas' && category === notGas[person.country]),
    );
    const [only] = meant;
    const isName = meant.length === 1 && stems(only!.name.toLowerCase()).includes(stem(word));
    const subject = isName ? ofPlace(only!) : only && ofPlaces(called[stem(word)] ?? word, meant);
    addKey(stem(word), { subject, isBill });
  }
  // Whom others pay, this person doesn't.
  for (const { name, category } of Object.values(merchants)) add(name, { isBill: isRegular(category) });
  for (const [key, others] of aliases) {
    const entry = entries.get(key);
    if (entry) for (const other of others) addKey(other, entry);
  }
  for (const [category, keys] of categoryKeys) {
    const entry = { subject: ofCategory(category), isCategory: true, isTelling: isTelling(category) };
    for (const key of keys) addKey(key, entry);
  }
  return entries;
}

const keysOf = (phrases = '') => phrases.split(', ').map(keyOf);
const aliases = Object.entries(alike).map(([word, others]) => [keyOf(word), keysOf(others)] as const);
const categoryKeys = Object.entries(categoryWords).map(
  ([key, phrases]) => [categories[key as CategoryKey], keysOf(phrases)] as const,
);

const dictionaries = new WeakMap<Known, Map<string, Entry>>();
export const dictionaryOf = (money: Known) => {
  const known = dictionaries.get(money) ?? dictionary(money);
  dictionaries.set(money, known);
  return known;
};

/** "Coffee", "taxis", "rent": what people call places, and whether those send bills. */
const placeWords = new Map(
  Object.values(merchants).flatMap(({ words, category }) =>
    words
      .split(' ')
      .filter(Boolean)
      .map(word => [word, isRegular(category)] as const),
  ),
);
