import { withNumbers } from './numbers';

/** In "what's" the s is a word, in "last month's" it isn't. */
const isOwn = /\b(?!(?:what|who|how|where|when|why|that|it|there|here|let|he|she|one)\b)([a-z]+)['’]s\b/g;

/** "Rent, phone and gym": short things, and an "and" before the last. */
const listed = /, (?=(?:[a-z]+(?: [a-z]+)?, )*[a-z]+(?: [a-z]+)?,? (?:and|or) )/g;

/** Lower case, no punctuation, no accents, numbers in one form: what is compared with what people type. */
export const plain = (text: string) =>
  withNumbers(
    text
      .toLowerCase()
      .normalize('NFD')
      .replace(/[\u0300-\u036f]/g, '')
      // "Heyyyy"
      .replace(/([a-z])\1{2,}/g, '$1')
      .replace(isOwn, '$1')
      .replace(/['’]/g, '')
      // "Rent + phone"
      .replace(/ \+ /g, ' plus ')
      .replace(/ ?%/g, ' percent ')
      .replace(/(?<=\d(?:st|nd|rd|th)?) ?[-–] ?(?=\d)/g, ' to ')
      .replace(listed, ' and ')
      .replace(/(?<!\d),|,(?!\d)/g, ' '),
  )
    .replace(/[^a-z0-9$.&]+/g, ' ')
    .replace(/\.(?!\d)/g, ' ')
    .replace(/\s+/g, ' ')
    .trim();

export const capital = (text = '') => text.replace(/^./, first => first.toUpperCase());

const stemsSeen = new Map<string, string>();

/** Asked for thousands of times, for the same few words. */
export function stem(word: string): string {
  const seen = stemsSeen.get(word);
  if (seen !== undefined) return seen;
  const found = word
    .replace(/ies$/, 'y')
    .replace(/(?<=..)e?s$/, '')
    .replace(/e+$/, '');
  if (stemsSeen.size < 10_000) stemsSeen.set(word, found);
  return found;
}

export const stems = (text: string) => text.split(' ').map(stem);

/** One letter too many or too few, another one in a word of some length, or two swapped. The first letter is right. */
export function isSlip(typed: string, meant: string, length = 5): boolean {
  const shorter = Math.min(typed.length, meant.length);
  let start = 0;
  while (start < shorter && typed[start] === meant[start]) start++;
  let end = 0;
  while (end < shorter - start && typed.at(-1 - end) === meant.at(-1 - end)) end++;
  const [one, other] = [typed.slice(start, typed.length - end), meant.slice(start, meant.length - end)];
  if (start === 0) return false;
  // Short words are too much alike: "beef" is no "beer".
  if (one.length === 1 && other.length === 1) return typed.length >= length;
  return one.length + other.length === 1 || (one.length === 2 && one === [...other].reverse().join(''));
}
