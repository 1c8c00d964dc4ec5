/*
 * Checks the express fee against tables of steps, and that a standard payout without an entry has
 * no fee.
 */
import { calculateExpressFee } from './expressFee';

const window = { defaultRepaymentDate: '2027-01-15', availableRepaymentDates: [] };
const express = (thresholdAmounts: Record<string, number> | undefined, amount = 5) => ({
  express: { amount, thresholdAmounts, repaymentWindow: window },
});

// The rows cover a step met exactly, unsorted keys, an amount below the lowest step, a zero
// amount, a missing table and a key that isn't a number.
it.each([
  [100, { 50: 2, 150: 4, 250: 6 }, 2],
  [150, { 50: 2, 150: 4, 250: 6 }, 4],
  [300, { 250: 6, 50: 2, 150: 4 }, 6],
  [40, { 50: 2, 150: 4 }, 5],
  [0, { 0: 3 }, 5],
  [50, { 0: 3, 100: 5 }, 3],
  [50, undefined, 5],
  [100, { any: 1, 60: 2 }, 2],
])('an advance of %d costs what its step says', (amount, steps, fee) => {
  expect(calculateExpressFee(express(steps), 'express', amount)).toBe(fee);
  expect(calculateExpressFee(express(steps), 'standard', amount)).toBeUndefined();
});
