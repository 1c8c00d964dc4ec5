/*
 * Checks the scroll position `findPlace` returns and what it does to `isAtEnd`.
 */
import { findPlace, type Reader } from './reader';

it.each([
  ['an answer that fits', 1000, 1400, 1000],
  ['one that would begin above the page', 1000, 900, 832],
  ['one that would begin under the header', 1000, 1050, 982],
  ['what was there before', 1000, undefined, 1000],
])('brings the reader to the end, or to where a long answer begins: %s', (_, end, answer, place) => {
  // With a 60-point header, an answer at 1050 gives 1050 - 60 - 8 = 982, short of the end at 1000.
  const reader: Reader = { isAtEnd: true, headerHeight: 60 };
  expect(findPlace(reader, end, answer)).toBe(place);
  expect(reader.isAtEnd).toBe(place === end);
});
