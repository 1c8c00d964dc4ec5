/*
 * Pins the clock text for missing, negative and zero seconds, and past an hour.
 */
import { getReadableSeconds } from './readableSeconds';

it.each([
  [undefined, '00:00'],
  [-3, '00:00'],
  [0, '00:00'],
  [59, '00:59'],
  [61, '01:01'],
  [3599, '59:59'],
  [6000, '100:00'],
])('writes %p seconds as %p', (seconds, text) => expect(getReadableSeconds(seconds)).toBe(text));
