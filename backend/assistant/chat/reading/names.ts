/** Pieces of the patterns that times are read with. */
export const monthNames =
  'january february march april may june july august september october november december'.split(' ');
export const dayNames = 'sunday monday tuesday wednesday thursday friday saturday'.split(' ');

// "May I" asks for leave, and nobody sat on a Saturday.
export const MONTH = `(${monthNames.join('|').replace('|may', '')}|may(?! (?:i|we|you|it|they|be|have|need|not|also|as)\\b)|jan|feb|mar|apr|jun|jul|aug|sept|sep|oct|nov|dec)s?`;
export const DAY = `(${dayNames.join('|')}|mon|tues|tue|weds|wed|thurs|thur|thu|fri|(?<=(?:on|last|this|next|since|until|by|and|or|to|fri) )(?:sat|sun))`;
export const UNIT = '(day|night|week|fortnight|month|quarter|year)s?';
export const WHICH = '(last|past|previous|this|current|next|coming|following)';
/** No calendar reaches as far as a longer number would. */
export const COUNT = '(\\d{1,4}|an?|couple|few|several)(?: of)?';

const counts: Record<string, number> = { a: 1, an: 1, couple: 2, few: 3, several: 4 };
export const countOf = (text = '') => counts[text] ?? Math.max(1, Number(text));

/** "Last" is -1 and "next" is 1, counted from now. */
export const offsetOf = (text = '') =>
  /^(?:last|past|previous)\b/.test(text) ? -1 : /^(?:next|coming|following)\b/.test(text) ? 1 : 0;

/** By the first three letters, which are all that some people type. */
export const indexIn = (names: string[], text = '') =>
  names.findIndex(name => name.startsWith(text.slice(0, 3)));
