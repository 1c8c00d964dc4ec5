/*
 * Checks the pure functions behind the offers: which one is furthest, what new advance it brings,
 * and how far the row moves.
 */
import { getGreatestUnlockedIndex, getPotentialUnlock, getShift } from './advanceOffers';

/**
 * The advance follows from the value: 1.25 gives 125 and 1.5 gives 150, the figures expected
 * below.
 */
const offer = (value: number, minTotalTopUpAmount: number, active = false) => ({
  value,
  active,
  modifiedAmount: 100 * value,
  requirements: { minTotalTopUpAmount },
});
const offers = [offer(1.25, 100), offer(1.5, 300)];

it.each([
  ['nothing reached', offers, 50, 0, false],
  ['the first', offers, 110, 0, 125],
  ['its minimum to the cent', offers, 100, 0, 125],
  ['the second', offers, 310, 1, 150],
  ['one that is active already', [offer(1.25, 100, true), offer(1.5, 300)], 110, 0, false],
  ['one beyond what is active', [offer(1.25, 100, true), offer(1.5, 300)], 300, 1, 150],
  ['no offers', [], 500, 0, false],
  ['one without requirements', [{ value: 2, modifiedAmount: 200 }], 500, 0, false],
])('finds what money would bring: %s', (_, list, total, index, unlocked) => {
  // Index 0 stands both for the first offer and for none reached; only the unlock tells them
  // apart.
  expect(getGreatestUnlockedIndex(list, total)).toBe(index);
  expect(getPotentialUnlock(list, total)).toBe(unlocked);
});

it('moves the row no further than to its end', () => {
  expect([0, 1, 2, 3].map(index => getShift(index, 4, 375, 121))).toEqual([0, 121, 121, 121]);
  expect(getShift(1, 2, 375, 121)).toBe(0);
});
