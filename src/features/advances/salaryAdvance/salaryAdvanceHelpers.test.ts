/*
 * Pins down that only a known rise counts: equal, lower, zero or missing amounts give false.
 */
import { isMoreThanBefore } from './salaryAdvanceHelpers';

it.each([
  [50, 100, true],
  [100, 100, false],
  [100, 50, false],
  [undefined, 100, false],
  [0, 100, false],
  [50, null, false],
])('%s, now %s: more than before: %s', (before, now, isMore) =>
  expect(isMoreThanBefore(before, now)).toBe(isMore),
);
