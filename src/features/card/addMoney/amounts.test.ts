import { cleanTopupAmount, readTopupAmount, reckonTopup } from './amounts';

it.each([
  ['', '', 0],
  ['0', '', 0],
  ['007', '7', 7],
  ['12.', '12.', 12],
  ['12.5', '12.5', 12.5],
  ['0.50', '0.50', 0.5],
  ['.', '.', 0],
  ['.5', '.5', 0.5],
  ['.0', '.0', 0],
  ['1e3', '', 0],
  ['-5', '', 0],
  ['1.2.3', '', 0],
  ['1,00', '', 0],
  ['0x10', '', 0],
  ['∞', '', 0],
])('keeps %j as %j, which is %p dollars', (typed, kept, amount) => {
  expect(cleanTopupAmount(typed)).toBe(kept);
  expect(readTopupAmount(kept)).toBe(amount);
});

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
