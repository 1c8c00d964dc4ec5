/*
 * Turns what people type about money into words that can be looked up: text is reduced to plain
 * lower case, words are compared by their stems, and slips are mended against a vocabulary. That
 * vocabulary is built once, when the module loads, from merchants, categories and the common
 * words. Mending and finding a name both split on single spaces, so they expect text that has
 * already been through plain.
 */
import { categories } from '../money/categories';
import { merchants } from '../money/merchants';

/** Lower case, no punctuation, no accents: what is compared with what people type. */
export const plain = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f’']/g, '')
    .replace(/[^a-z0-9£$.& ]+/g, ' ')
    .replace(/\.(?!\d)/g, ' ')
    .replace(/\s+/g, ' ')
    .trim();

/**
 * Singular and plural, with or without a final e, end up alike: "groceries" gives "grocery", while
 * "purchase" and "purchases" both give "purchas". The result is a key and need not be a word. Two
 * letters must stand before the ending that is cut, so "is" stays whole.
 */
export const stem = (word: string) =>
  word
    .replace(/ies$/, 'y')
    .replace(/(?<=..)e?s$/, '')
    .replace(/e+$/, '');

/** What questions about money are made of, whatever they are about. */
const common = `
  a able about account chance change expense found house mouth name play rude stay store white category merchant shop place advance afford after again ago all already also altogether always am amount an and another any
  anything are as ask at average away back balance bank be because been before being big bigger biggest bill blew blow
  borrow bought broke budget but buy by called came can card cash charge cheap cheapest check checking cheers come coming
  compare compared cost costing could credit current currently cut date day debit debt did direct do doing done due
  during each earn earned earning enough euro even ever every everyone everything exactly expect expected expensive
  far feel few first for fortnight from full get getting give go goal goes going gone good got great had happen happened
  has have having hello help her here hey hi his home hour how i if im in income into is it its ive just keep know
  largest last late lately later latest least left less let like list little long look lot low lower made main make
  many me mean meant menu minus money month monthly more morning most much my need never new newest next nice night no
  normal normally not nothing now number of off often ok okay old on once one only open or order other our out over
  overall overdraft overdrawn owe owed own paid past pay paycheck payday payment payslip people per please poor pound
  dollar previous price purchase question quick quid quite rather real really recent recently regular remaining rich
  right safe said salary same save saved saving say see seem send shall she should show skint small so some someone
  something soon sorry spend spending spent splurge splurged standing still stop subscription such sum sure take taken
  tell than thank that the their them then there these they thing think this those time times tip to today together
  tomorrow tonight too top total totally transaction transfer treat try typically under until till up upcoming us use
  usual usually versus very vs wage want was waste wasted way we week weekend weekly well went were what whats when
  whens where wheres which while who whole whos why will wish with without would wow wrong year yearly yes yesterday yet
  you your zero january february march april may june july august september october november december sunday monday
  tuesday wednesday thursday friday saturday why huh really seriously omg hmm lol
`
  .trim()
  .split(/\s+/);

/** What money goes to. */
export const categoryWords: Record<string, string> = {
  1: 'bank charge fee fees overdraft charges',
  3: 'bill bills utilities',
  4: 'cash atm',
  5: 'eating restaurant restaurants dining lunch lunches dinner dinners takeaway takeaways takeout',
  6: 'fun',
  9: 'grocery groceries supermarket food shop shopping',
  10: 'holiday holidays vacation vacations travel trip trips',
  13: 'shopping shops stuff',
  15: 'transport transportation commute commuting',
  17: 'savings',
  18: 'loan loans debt debts',
};

const things = [
  ...Object.values(merchants).map(({ name, words }) => `${plain(name)} ${words}`),
  ...Object.values(categories).map(({ name }) => plain(name)),
  ...Object.values(categoryWords),
].flatMap(text => text.split(' '));

/**
 * Merchants and categories are left out, so that nameIn still takes their words for a name, unless
 * they are common words too.
 */
const commonStems = new Set(common.map(stem));
/**
 * Where a stem is shared, the word listed last is the value, so common words win. A key keeps the
 * place of its first entry, though, and spelt searches in that order: merchants first.
 */
const spelling = new Map([...things, ...common].map(word => [stem(word), word]));

/** One letter too many or too few, another one, or two in the wrong order. The first letter is right. */
function isSlip(typed: string, meant: string): boolean {
  const shorter = Math.min(typed.length, meant.length);
  let start = 0;
  while (start < shorter && typed[start] === meant[start]) start++;
  let end = 0;
  // The limit keeps the two matches from overlapping. "biger" and "bigger" share 3 letters at the
  // start and 2 at the end, which leaves "" and "g"; a third match from the end would count a g
  // twice and hide the difference.
  while (end < shorter - start && typed.at(-1 - end) === meant.at(-1 - end)) end++;
  const [one, other] = [typed.slice(start, typed.length - end), meant.slice(start, meant.length - end)];
  if (start === 0) return false;
  // Short words are too much alike: "beef" is no "beer".
  if (one.length === 1 && other.length === 1) return typed.length > 4;
  // A single letter on one side only was missed or added. "mnoth" for "month" leaves "no" and
  // "on", which is a swap. Equal words leave nothing and are no slip.
  return one.length + other.length === 1 || (one.length === 2 && one === [...other].reverse().join(''));
}

/** What was typed in a hurry: "grocries last mnth". */
export const spelt = (text: string) =>
  text
    .split(' ')
    .map(word => {
      const typed = stem(word);
      if (typed.length < 3 || /\d/.test(word) || spelling.has(typed)) return word;
      // The first fit wins, not the closest. The word returned is the one stored for that stem, so
      // its ending can differ from what was typed.
      const meant = [...spelling.keys()].find(each => each.length > 2 && isSlip(typed, each));
      return meant ? spelling.get(meant) : word;
    })
    .join(' ');

/** The name in a question that is none of its common words: "how much at the blue lagoon". */
export function nameIn(text: string): string | undefined {
  const words = text.split(' ').filter(Boolean);
  // Whatever has a digit counts as common, so amounts and years don't start or end a name.
  const isCommon = (word: string) => commonStems.has(stem(word)) || /\d/.test(word);
  const first = words.findIndex(word => !isCommon(word));
  if (first < 0) return undefined;
  // Common words inside the name stay: "spent at bean and leaf last week" gives "bean and leaf". A
  // stretch of four words or more counts as no name.
  const name = words.slice(first, words.findLastIndex(word => !isCommon(word)) + 1);
  return name.length < 4 ? name.join(' ') : undefined;
}
