import { getDay, parseISO } from 'date-fns';
import { type Category, type CategoryKey, categories } from '../../money/categories';
import { merchants } from '../../money/merchants';
import type { Money } from '../../money/money';
import type { Account, Place, Transaction } from '../../money/records';
import type { Person } from '../../people';
import { kindOf, namesOf } from './accounts';
import { plain, stem, stems } from './words';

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

/** Nobody means these by their names: "my expenses" are all there are. */
const general: string[] = [categories.excluded.id, categories.expenses.id, categories.general.id];

/** Further words for what a category is spent on. */
const categoryWords: Partial<Record<CategoryKey, string>> = {
  bankCharges: 'bank fees, bank charge, fees, overdraft fees, overdraft charges, interest',
  bills: 'bill, household bills, utilities, utility bills, direct debits, standing orders',
  cash: 'atm, atms, cash machine, cashpoint, cash withdrawals, withdrawals, withdraw, withdrew, withdrawn',
  eatingOut:
    'eating, eat out, ate out, eaten out, restaurant, restaurants, dining, dining out, meal, meals, meals out, lunch, lunches, dinner, dinners, brunch, breakfast, breakfasts, going out to eat',
  entertainment: 'fun, nights out, night out, hobbies, leisure, partying, events',
  groceries:
    'grocery, grocery shopping, grocery shop, grocery store, supermarket, supermarkets, food shop, food shopping, weekly shop, household shopping',
  holidays: 'holiday, vacation, vacations, travel, travelling, traveling, trips',
  shopping: 'the shops, online shopping, retail therapy',
  transport: 'transportation, commute, commuting, getting around, getting to work, travel to work',
  savings: 'my savings',
  loans: 'loan, debts, debt',
};

/** Other words for what the merchants' own words say. */
const alike: Record<string, string> = {
  coffee: 'coffees, lattes, cappuccinos, espresso, caffeine, flat whites, coffee shops, coffee shop, cafes',
  takeaway:
    'takeaways, take away, take aways, takeouts, delivery, deliveries, food delivery, fast food, junk food, ordering in',
  pub: 'booze, alcohol, beers, wine, pints, cocktails, boozing, the pub, clubs, clubbing',
  taxi: 'taxis, cabs, lifts, ride sharing, rideshares, rideshare',
  train:
    'trains, public transport, public transit, metro, the tube, train tickets, bus fares, bus fare, tickets for the bus',
  petrol: 'diesel, filling up, fill up, filled up',
  electricity: 'electric, power, heating, electricity bill, gas bill, gas and electric, light and heat',
  phone: 'phones, cellphone, cell phone, phone plan, mobile phone, phone contract',
  internet: 'wi fi, web access',
  insurance: 'car insurance, home insurance, house insurance, health insurance, renters insurance',
  rent: 'landlord, renting',
  gym: 'working out, gym membership',
  streaming: 'streaming services, tv subscriptions, tv subscription',
  clothes: 'clothing, outfits, fashion, apparel',
  cinema: 'the movies, the pictures, films',
  games: 'video games, video game, gaming, computer games',
  flights: 'plane tickets, airfare, air travel, flying',
  pizza: 'pizzas',
  corner: 'corner shop, corner store',
  bakery: 'bakeries, bread, pastries, cakes',
  student: 'student loan, student loans, student debt, college loan',
  council: 'council tax, local tax',
};

/** Words that need another form after "on". */
const called: Record<string, string> = {
  pub: 'drinks',
  bar: 'drinks',
  train: 'public transport',
  bu: 'public transport',
  subway: 'public transport',
  tub: 'public transport',
  transit: 'public transport',
  taxi: 'taxis',
  cab: 'taxis',
  phon: 'your phone',
  mobil: 'your phone',
  game: 'games',
  movi: 'movies',
  flight: 'flights',
};

/** Americans put gas in their cars, the British burn it at home. */
const notGas: Record<Person['country'], CategoryKey> = { US: 'bills', GB: 'transport' };

/** What a phrase stands for: nothing, when nobody has paid for it here. */
type Entry = {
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
type Known = Pick<Money, 'person' | 'categories' | 'accounts' | 'logins' | 'transactions' | 'pending'>;

const ofPlace = ({ id, name, category }: Place): Subject => ({
  name,
  isPayer: categories[category].direction === 'income',
  includes: ({ merchant }) => merchant?.id === id,
  filter: { merchantId: id },
});
const ofPlaces = (name: string, places: Place[]): Subject => {
  const ids = new Set(places.map(({ id }) => id));
  return { name, includes: ({ merchant }) => !!merchant && ids.has(merchant.id) };
};
const ofDescription = ({ description }: Transaction): Subject => ({
  name: description,
  includes: each => each.description === description,
});
const ofAccount = (account: Account): Subject => ({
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
const someDays = [
  onDays('weekends', 0, 6),
  onDays('weekdays', 1, 2, 3, 4, 5),
  ...['Sundays', 'Mondays', 'Tuesdays', 'Wednesdays', 'Thursdays', 'Fridays', 'Saturdays'].map((name, i) =>
    onDays(name, i),
  ),
];
const food: Subject = {
  name: 'food',
  includes: ({ category }) =>
    category.id === categories.eatingOut.id || category.id === categories.groceries.id,
};

const telling: Category[] = [categories.bills, categories.cash, categories.savings, categories.loans];
const isTelling = ({ id }: Category) => telling.some(each => each.id === id);
const isRegular = (category: CategoryKey) => category === 'bills' || category === 'loans';
/** "Hearth & Key" is mostly typed with an "and". */
const keyOf = (text: string) => stems(plain(text).replace(/ & /g, ' and ')).join(' ');
/** "The Velvet Otter" and "Slice Please Pizza" go by two words. */
const shortName = (name: string) =>
  plain(name)
    .replace(/^the /, '')
    .split(' ')
    .slice(0, plain(name).includes('&') ? 3 : 2)
    .join(' ');
const distinct = <T>(list: T[], keyOf: (each: T) => string) => [
  ...new Map(list.map(each => [keyOf(each), each])).values(),
];

/** Everything that someone may ask about, by the stems of its words. */
function dictionary(money: Known): Map<string, Entry> {
  const { person, categories: all, accounts, transactions, pending } = money;
  const seen = [...transactions, ...pending];
  const places = distinct(
    seen.flatMap(({ merchant }) => merchant ?? []),
    ({ id }) => id,
  );
  const placeless = distinct(
    seen.filter(({ merchant }) => !merchant),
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

/** All of it, for those who check the spelling. */
export const thingWords = [
  ...Object.keys(alike),
  ...Object.values(alike),
  ...Object.values(categoryWords),
].map(plain);

const things = new Set(thingWords.flatMap(phrases => stems(phrases)));
/** A word for what somebody pays for: where a thing was recognised, it says nothing else. */
export const isThing = (word: string) => things.has(stem(word));

const keysOf = (phrases = '') => phrases.split(', ').map(keyOf);
const aliases = Object.entries(alike).map(([word, others]) => [keyOf(word), keysOf(others)] as const);
const categoryKeys = Object.entries(categoryWords).map(
  ([key, phrases]) => [categories[key as CategoryKey], keysOf(phrases)] as const,
);

const dictionaries = new WeakMap<Known, Map<string, Entry>>();
const dictionaryOf = (money: Known) => {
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

/** "Rid" only looks like a ride, tax is more than the council's, and "my cash" is all of somebody's money. */
const isNoThing = (word: string, before = '') =>
  word === 'rid' || word === 'tax' || (word === 'cash' && /^(?:my|our)$/.test(before));
/** Words that mean more than a thing: "my landlord wants me out", "somebody I met online". */
const sayMore = ['landlord', 'online', 'fun'];

const excluding =
  /\b(?:exclud(?:e|es|ing)|excl|except(?:ing)?|without|besides|apart from|aside from|other than|not (?:counting|including)|minus|ignor(?:e|ing)|leav(?:e|ing) out|but not|outside|not|(?:that|which) (?:isnt|arent|wasnt)(?: an?)?|(?:everything|anything|all) but)(?: (?:for|of|my|the|all|any|on))*$/;
const joining = /^(?:and|or|plus|&|with|as well as|my|the|on|for| )*$/;
const MOST_WORDS = 4;

const markOf = ({ subject, isBill }: Entry) => (subject?.isPayer ? '_payer' : isBill ? '_bill' : '_thing');

type Mention = Entry & { words: string; before: string };
type Found = {
  subject?: Subject;
  unknown?: string;
  /** What was named beside the subject, and isn't among the payments. */
  missing?: string[];
};

/**
 * What a text is about, and the text with a mark in the place of each thing: _bill for what is paid regularly, _thing
 * for the others. `unknown` is a thing that exists, but not among this person's payments.
 */
export function findSubject(text: string, money: Known): Found & { rest: string } {
  const entries = dictionaryOf(money);
  const words = text.split(' ');
  const stemmed = words.map(word => (word === '&' ? 'and' : stem(word)));
  const mentions: Mention[] = [];
  const rest: string[] = [];
  let before: string[] = [];
  for (let at = 0; at < words.length; ) {
    let length = Math.min(MOST_WORDS, words.length - at);
    while (length > 0 && !entries.has(stemmed.slice(at, at + length).join(' '))) length--;
    const isThing = length > 0 && !isNoThing(words[at]!, words[at - 1]);
    const entry = isThing ? entries.get(stemmed.slice(at, at + length).join(' ')) : undefined;
    if (entry?.isCategory && mentions.length > 0 && before.length === 0) {
      // "The phone bill" is about the phone, and "grocery shopping" about groceries.
    } else if (entry) {
      mentions.push({ ...entry, words: words.slice(at, at + length).join(' '), before: before.join(' ') });
      if (entry.isTelling || sayMore.includes(words[at]!)) rest.push(...words.slice(at, at + length));
      else rest.push(entry.says ?? markOf(entry));
      before = [];
    } else {
      rest.push(words[at]!);
      before.push(words[at]!);
    }
    at += length || 1;
  }
  return { ...choose(mentions), rest: rest.join(' ') };
}

function choose(mentions: Mention[]): Found {
  const frames = mentions.filter(({ isFrame }) => isFrame);
  const chosen = chooseThings(mentions.filter(({ isFrame }) => !isFrame));
  const { subject } = chosen;
  const frame = frames.length > 1 ? join(frames) : frames[0]?.subject;
  if (!frame || chosen.unknown) return chosen;
  if (!subject) return { subject: frame };
  return {
    ...chosen,
    subject: {
      name: `${subject.name} ${frame.account ? 'from' : 'on'} ${frame.name}`,
      includes: each => frame.includes(each) && subject.includes(each),
    },
  };
}

function chooseThings(mentions: Mention[]): Found {
  let isExcluded = false;
  const [wanted, unwanted]: Mention[][] = [[], []];
  for (const mention of mentions) {
    isExcluded = excluding.test(mention.before) || (isExcluded && joining.test(mention.before));
    (isExcluded ? unwanted : wanted)!.push(mention);
  }
  const subject = join(wanted!);
  const without = join(unwanted!);
  if (!without) {
    const [first, ...others] = wanted!.filter(each => !each.subject).map(({ words }) => words);
    const elsewhere = wanted!.find(each => !each.subject && /\b(?:at|from)(?: the)?$/.test(each.before));
    if (!subject || elsewhere) return { unknown: elsewhere?.words ?? first };
    const isList = wanted!.some(({ before }) => listing.test(before));
    return { subject, missing: isList && first ? [first, ...others] : undefined };
  }
  const name = subject ? `${subject.name} without ${without.name}` : `everything but ${without.name}`;
  return {
    subject: {
      name,
      includes: each => !without.includes(each) && (subject?.includes(each) ?? true),
      without,
    },
  };
}

const listing = /^(?:and|or|plus|&|vs?|versus|compared (?:to|with))\b|\bthan(?: (?:on|at|for|my|the))*$/;

/** "Coffee and taxis" are both; "pizza from Slice Please" and "the phone bill" are one thing, the narrower one. */
function join(mentions: Mention[]): Subject | undefined {
  const known = mentions.filter(({ subject }) => subject);
  const isList = known.slice(1).some(({ before }) => listing.test(before));
  const subjects = distinct(
    known.map(({ subject }) => subject!),
    ({ name }) => name,
  );
  if (!isList || subjects.length < 2) {
    return (
      known.find(({ subject }) => subject!.filter?.merchantId) ??
      known.find(({ isCategory }) => !isCategory) ??
      known[0]
    )?.subject;
  }
  const names = subjects.map(({ name }) => name);
  return {
    name: `${names.slice(0, -1).join(', ')} and ${names.at(-1)}`,
    includes: each => subjects.some(subject => subject.includes(each)),
    isPayer: subjects.every(({ isPayer }) => isPayer),
    parts: subjects,
  };
}

/** A shop or an employer by a part of its name that is no usual word: "Portside" for "Portside Logistics". */
export function placeCalled(name: string, { transactions, pending }: Known) {
  const isPart = ({ merchant }: Transaction) => ` ${plain(merchant?.name ?? '')} `.includes(` ${name} `);
  const { merchant } = transactions.find(isPart) ?? pending.find(isPart) ?? {};
  if (!merchant) return undefined;
  const subject = ofPlace(merchant);
  return { subject, mark: markOf({ subject, isBill: isRegular(merchant.category) }) };
}
