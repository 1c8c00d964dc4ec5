/*
 * Feeds texts to the helpers for phone numbers, keys, titles, web addresses and emoji, and
 * compares the whole result. Most cases stand in tables, with the expected value last in a row.
 * Masking and unmasking a phone number are tried first, as the test of a field being edited builds
 * on both.
 */
import { emojiRegex, hasEmoji, splitByEmoji } from './emoji';
import { formatReferral } from './referral';
import * as text from './text';
import { addQueryParamsToUrl, fenuite, stringifyQueryParams, unfenuite } from './webAddresses';

it.each([
  ['', ''],
  ['1', '(1'],
  ['123', '(123) '],
  ['1234', '(123) 4'],
  ['123456', '(123) 456-'],
  ['123.456 7890', '(123) 456-7890'],
  ['(123) 456-7890', '(123) 456-7890'],
  ['+1 234 567 8901', '(234) 567-8901'],
  ['07700900999', '07700900999'],
  ['+44 7700 900999', '+44 7700 900999'],
  [undefined, undefined],
])('masks the phone number %s as %s', (typed, masked) => {
  // A leading 1 goes only when ten digits follow it, so a lone "1" stays. "07700900999" has eleven
  // digits without that 1 and is returned untouched.
  expect(text.maskUSPhoneNumber(typed)).toBe(masked);
});

it('takes from a phone that fills in a number what its field shows', () => {
  expect(text.unmaskUSPhoneNumber('+1 (234) 567-8901')).toBe('2345678901');
});

it.each([
  ['(202) 555-0106', '(202) 555-010', '202555010'],
  ['(202) 555-', '(202) 555', '20255'],
  ['(202) 555-0106', '(202) 5550106', '202550106'],
  ['(202) ', '(202)', '20'],
  ['(202) 555-0106', '202) 555-0106', '2025550106'],
  ['(202) 555-', '(202) 555-7', '2025557'],
  ['(202) 555-0106', '', ''],
  ['(202) 555-0106', '(202) 555-01067', '20255501067'],
  ['20255501067', '2025550106', '2025550106'],
  ['(077) 009-0099', '(077) 009-00999', '07700900999'],
])('reads a phone number’s field that said %s and says %s', (before, after, digits) => {
  // The function takes the earlier content as digits, hence the unmasking. In "(202) 5550106" only
  // the "-" is gone: the texts part after 202555, which loses its last 5, and 0106 follows.
  // Without its first bracket the number has no digit before the gap, and stays whole.
  expect(text.typedUSPhoneNumber(after, text.unmaskUSPhoneNumber(before))).toBe(digits);
});

it.each([
  ['12', '12'],
  ['123', '123-'],
  ['12345', '123-45-'],
  ['123-45-67890', '123-45-6789'],
  [null, null],
])('masks the social security number %s as %s', (typed, masked) => {
  expect(text.maskSSNNumber(typed)).toBe(masked);
});

it.each([
  ['date-of-birth', 'dateOfBirth'],
  ['address_line_1', 'addressLine1'],
  ['line_0', 'line_0'],
  ['a--b', 'a-B'],
  ['a-b-c', 'aBC'],
  ['_Already_', '_Already_'],
])('turns the key %s into %s', (key, camelCase) => {
  // 0 has no place in the pattern, since "line0" could not be told from a key without a separator
  // by its capital; in "a--b" only the second dash stands before a letter.
  expect(text.toCamelCase(key)).toBe(camelCase);
});

it('shortens, joins and counts', () => {
  const long = 'a'.repeat(20);
  // The suffix counts towards the length: 10 leaves seven letters. A maximum of 2 leaves none, yet
  // the suffix is kept whole.
  expect([10, 20, 2].map(length => text.truncateAndAppend(long, length))).toEqual([
    'aaaaaaa...',
    long,
    '...',
  ]);
  expect([0, 1, 2].map(count => text.pluralise(count, 'day'))).toEqual(['days', 'day', 'days']);
  expect(text.joinDefinedStringsOrUndefined(['1 Elm St', '', undefined, 'Reno'])).toBe('1 Elm St, Reno');
  expect(text.joinDefinedStringsOrUndefined(['', null])).toBeUndefined();
  expect(['Fenu - Fenu - Help', 'My Fenu - Help', 'fenu - Help'].map(text.stripFenuTitle)).toEqual([
    'Fenu - Help',
    'My Fenu - Help',
    'fenu - Help',
  ]);
  expect(['old oak', 'élan'].map(text.capitalizeFirstLetterOfWord)).toEqual(['Old oak', 'élan']);
  expect(formatReferral('/advance/repayment/modal/')).toBe('app_advance.repayment.modal');
});

it.each([
  ['https://fenu.test/a', { app: true }, 'https://fenu.test/a?app=true'],
  ['https://fenu.test/a?b=1&app=false#end?', { app: true }, 'https://fenu.test/a?b=1&app=true#end?'],
  [
    'https://fenu.test/?ids%5B%5D=1&ids[]=2&c=%E0',
    { ids: [3, 4] },
    'https://fenu.test/?c=%E0&ids[]=3&ids[]=4',
  ],
  ['https://fenu.test/a?b=x%20y', { b: undefined }, 'https://fenu.test/a?b=x%20y'],
  ['/a', {}, '/a?'],
])('adds parameters to %s', (url, params, merged) => {
  // The rows expect parameters that are not replaced to keep their spelling, even "%E0", which is
  // no complete UTF-8 text; new values come last, before any "#".
  expect(addQueryParamsToUrl(url, params)).toBe(merged);
});

it('encodes names and values of parameters', () => {
  expect(stringifyQueryParams({ 'a&b': 'c=d e', n: 1.5, no: false, none: null })).toBe(
    'a%26b=c%3Dd%20e&n=1.5&no=false',
  );
});

it("finds the way to a developer's server and back", () => {
  expect(new URL(fenuite('pat-1/..')).hostname).toMatch(/^pat1\.dev\./);
  const pat = fenuite('pat_1');
  const texts = [pat, `${pat}/x`, `see ${pat}`, 'a-b', 'https://x'];
  // Other signs and spaces are expected to vanish along with the address, so "see" and the name
  // run together.
  expect(texts.map(unfenuite)).toEqual(['pat_1', 'pat_1x', 'seepat_1', 'ab', 'httpsx']);
});

it.each([
  ['a family', '👨‍👩‍👧‍👦', 1],
  ['a skin tone', '👍🏽', 1],
  ['a keycap with and without its selector', '1️⃣1⃣', 2],
  ['a heart with and without its selector', '❤️❤', 2],
  ['the flags of Wales and Chile', '🏴󠁧󠁢󠁷󠁬󠁳󠁿🇨🇱', 2],
  ['a skin tone on what has none', '👪🏽', 2],
  ['half a flag, digits and signs', '🇨 12#*', 0],
  ['a trade mark', '™', 1],
  ['an emoji of 2021', '🫠', 1],
  ['an emoji of 2022', '🫨', 0],
])('finds %s', (_, emoji, count) => {
  // `match` gives null when nothing is found, hence the empty list. A joined sequence such as the
  // family counts as one.
  expect(emoji.match(emojiRegex) ?? []).toHaveLength(count);
  // Asked twice because a global pattern remembers its `lastIndex` between calls of `test`, which
  // could turn the second answer around.
  expect([hasEmoji(emoji), hasEmoji(emoji)]).toEqual([count > 0, count > 0]);
});

it('cuts a text around its emoji', () => {
  // Neighbouring emoji become separate pieces, and a skin tone stays with its hand.
  expect(splitByEmoji('Hi👋🏽👋 ')).toEqual([
    { string: 'Hi', isEmoji: false },
    { string: '👋🏽', isEmoji: true },
    { string: '👋', isEmoji: true },
    { string: ' ', isEmoji: false },
  ]);
  expect(splitByEmoji('')).toEqual([]);
});

it('makes a label into a name of letters and underscores', () => {
  // The "2" goes but the spaces on both sides of it stay, which makes two underscores.
  expect(text.replaceSpacesAndSpecialChars('Señor, link 2 bank-accounts!')).toBe('Seor_link__bankaccounts');
});
