import { firstAmount, withType, withTyped } from './depositAmount';

it.each([
  [{}, 'fixed', 0],
  [{ depositOption: 'total', distributionAmount: 250 }, 'total', 100],
  [{ depositOption: 'fixed', distributionAmount: '250' }, 'fixed', 250],
  [{ depositOption: 'percent', distributionAmount: 250 }, 'percent', 0],
  [{ depositOption: 'percent', distributionAmount: 40 }, 'percent', 40],
  [{ depositOption: 'remainder', distributionAmount: 'all' }, undefined, 0],
])('begins with what the kit has told, %j: %s %d', (input, type, amount) => {
  expect(firstAmount(input)).toEqual({ type, amount });
});

it.each([
  ['fixed', 150, 'percent', 0],
  ['fixed', 60, 'percent', 60],
  ['fixed', 150, 'total', 100],
  ['total', 100, 'percent', 100],
  ['total', 100, 'fixed', 100],
] as const)('takes %s %d over to %s as %d', (type, amount, next, expected) => {
  expect(withType({ type, amount }, next)).toEqual({ type: next, amount: expected });
});

it.each([
  ['fixed', '1500', { type: 'fixed', amount: 1500 }],
  [undefined, '250', { type: undefined, amount: 250 }],
  ['percent', '99', { type: 'percent', amount: 99 }],
  ['percent', '100', { type: 'total', amount: 100 }],
  ['percent', '101', undefined],
  ['percent', '-5', { type: 'percent', amount: 20 }],
  ['percent', '', { type: 'percent', amount: 0 }],
  ['fixed', '2*', { type: 'fixed', amount: 0 }],
] as const)('takes, in %s, “%s” as %j', (type, text, expected) => {
  expect(withTyped({ type, amount: 20 }, text)).toEqual(expected);
});
