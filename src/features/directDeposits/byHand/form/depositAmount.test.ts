/*
 * Checks in tables how an amount and its type are first filled, changed, typed and read, without
 * rendering a screen.
 */
import { firstAmount, readDeposit, withType, withTyped } from './depositAmount';

// A percentage of 250 can't be and is emptied, while the total ignores the told amount. An option
// outside the enum leaves the type open.
it.each([
  [{}, 'fixed', ''],
  [{ depositOption: 'total', distributionAmount: 250 }, 'total', '100'],
  [{ depositOption: 'fixed', distributionAmount: '250' }, 'fixed', '250'],
  [{ depositOption: 'percent', distributionAmount: 250 }, 'percent', ''],
  [{ depositOption: 'percent', distributionAmount: 40 }, 'percent', '40'],
  [{ depositOption: 'remainder', distributionAmount: 'all' }, undefined, ''],
])('begins with what the kit has told, %j: %s %j', (input, type, text) => {
  expect(firstAmount(input)).toEqual({ type, text });
});

// Text survives a change of type if it fits the new limit.
it.each([
  ['fixed', '150', 'percent', ''],
  ['fixed', '60', 'percent', '60'],
  ['fixed', '150', 'total', '100'],
  ['total', '100', 'percent', '100'],
  ['total', '100', 'fixed', '100'],
] as const)('takes %s %s over to %s as %j', (type, text, next, expected) => {
  expect(withType({ type, text }, next)).toEqual({ type: next, text: expected });
});

// Exactly 100 per cent turns into the total; unfinished or unreadable text stays as typed.
it.each([
  ['fixed', '1,500', { type: 'fixed', text: '1,500' }],
  [undefined, '250', { type: undefined, text: '250' }],
  ['percent', '7.', { type: 'percent', text: '7.' }],
  ['percent', '100', { type: 'total', text: '100' }],
  ['percent', '1,000', { type: 'percent', text: '1,000' }],
  ['percent', '', { type: 'percent', text: '' }],
  ['fixed', '2*', { type: 'fixed', text: '2*' }],
] as const)('takes, in %s, “%s” as %j', (type, text, expected) => {
  expect(withTyped({ type, text: '20' }, text)).toEqual(expected);
});

// A comma before three digits groups thousands, so 12,500 exceeds the 9,999.99 allowed.
it.each([
  ['fixed', '1,250', 1250],
  ['fixed', '12,500', undefined],
  ['percent', '7.5', 7.5],
  ['percent', '1,000', undefined],
] as const)('reads, in %s, “%s” as %s', (type, text, amount) => {
  expect(readDeposit({ type, text })).toBe(amount);
});
