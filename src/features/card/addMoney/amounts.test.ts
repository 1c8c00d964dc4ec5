/*
 * Pins down the sums of a top-up and the judgement of its limits, one row for each case.
 */
import { judgeTopup, reckonTopup } from './amounts';

// The fee normally comes out of the amount: 50 less 0.80 leaves 49.20. When unblocking it is
// added: 20 and 0.50 make 20.50, so the full 20 arrives. Nothing entered means no fee.
it.each([
  [
    { entered: 50, hasFee: false, isUnblocking: false },
    { fee: 0, amount: 50, arriving: 50 },
  ],
  [
    { entered: 50, hasFee: true, isUnblocking: false },
    { fee: 0.8, amount: 50, arriving: 49.2 },
  ],
  [
    { entered: 0, hasFee: true, isUnblocking: false },
    { fee: 0, amount: 0, arriving: 0 },
  ],
  [
    { entered: 20, hasFee: true, isUnblocking: true },
    { fee: 0.5, amount: 20.5, arriving: 20 },
  ],
  [
    { entered: 14.2, hasFee: true, isUnblocking: true },
    { fee: 0.44, amount: 14.64, arriving: 14.2 },
  ],
  [
    { entered: 20, hasFee: false, isUnblocking: true },
    { fee: 0, amount: 20, arriving: 20 },
  ],
])('reckons %j as %j', (topup, outcome) => expect(reckonTopup(topup)).toEqual(outcome));

// The limit itself still passes, one cent more doesn't. A limit of 0 or none falls back to MOST,
// so 9,999 passes and 12,500 fails. Without canTopup nothing is allowed, even under the limit.
it.each([
  [100, { canTopup: true, maximumInCents: 10_000 }, { isOverMaximum: false, isAllowed: true }],
  [100.01, { canTopup: true, maximumInCents: 10_000 }, { isOverMaximum: true, isAllowed: false }],
  [9999, { canTopup: true, maximumInCents: 0 }, { isOverMaximum: false, isAllowed: true }],
  [12_500, { canTopup: true }, { isOverMaximum: true, isAllowed: false }],
  [50, { canTopup: false, maximumInCents: 10_000 }, { isOverMaximum: false, isAllowed: false }],
  [50, {}, { isOverMaximum: false, isAllowed: false }],
])('judges %p dollars by %j', (dollars, limits, judgement) =>
  expect(judgeTopup(dollars, limits)).toEqual(judgement),
);
