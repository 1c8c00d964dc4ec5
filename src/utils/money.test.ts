/*
 * Runs tables of amounts through the formatters and the reader of typed text, one test for each
 * row with the expected result last, then checks percentages and cents directly. The functions
 * keep no state, so rows and tests may stand in any order.
 */
import * as amounts from './money';

it.each([
  [1234567.891, undefined, '1,234,567.89'],
  [-1234.5, 0, '-1,235'],
  [0.125, undefined, '0.13'],
  [2.5, 0, '3'],
  [1.005, undefined, '1.00'],
  [999.995, undefined, '1,000.00'],
  [123456789012345680000, 0, '123,456,789,012,345,683,968'],
  [-999, 3, '-999.000'],
  [Number.NaN, undefined, 'NaN'],
  [undefined, undefined, '0.00'],
  ['12', 1, '0.0'],
])('writes the number %s with %s decimals as %s', (value, decimals, text) => {
  expect(amounts.number(value, decimals)).toBe(text);
});

it.each([
  ['$', -1234.5, undefined, '-$1,234.50'],
  ['$', 1999.99, 0, '$2,000'],
  ['$', -0.004, undefined, '-$0.00'],
  ['£', 0, undefined, '£0.00'],
  ['', undefined, undefined, '0.00'],
  ['$', Number.NaN, undefined, '$0.00'],
])('writes %s and %s with %s decimals as %s', (symbol, amount, decimals, text) => {
  // The sign comes from the amount before rounding, so -0.004 keeps its minus although only zeros
  // are left.
  expect(amounts.money(symbol, amount, decimals)).toBe(text);
});

it.each([
  [1234.5, 1234, '50'],
  [-2.25, -2, '25'],
  [-0.5, 0, '50'],
  [1.999, 2, '00'],
  [-0.999, -1, '00'],
  [1.005, 1, '00'],
  [0.07, 0, '07'],
  [3, 3, '00'],
])('splits %s into %s and %s', (value, unit, subUnit) => {
  // The comparison tells -0 from 0: -0.5 must give a plain 0, which is why only a unit other than
  // 0 is negated.
  expect(amounts.splitNumber(value)).toStrictEqual({ unit, subUnit });
});

it('writes percentages, small values with decimals', () => {
  // The arrow keeps the index that `map` passes from arriving as `isZeroAllowed`.
  expect([0, 0.5, -3, 1, 12.5, 99.4].map(value => amounts.percentageFormatter(value))).toEqual([
    '0.00',
    '0.50',
    '-3.00',
    '1',
    '13',
    '99',
  ]);
  expect(amounts.percentageFormatter(0, true)).toBe('0');
  expect([0.456, 0, 1234.5, -5].map(amounts.decimalIfLessThanOne)).toEqual(['0.46', '0', '1235', '-5.00']);
});

it.each([
  ['59,99', 59.99],
  ['1,234.50', 1234.5],
  ['1.234,5', 1234.5],
  ['1,234', 1234],
  ['1.234', undefined],
  ['1,234.567', undefined],
  ['.5', 0.5],
  [' 50 ', 50],
  ['$1,500', 1500],
  ['12,500', undefined],
  ['-5', undefined],
  ['12,3456', undefined],
  ['', undefined],
])('reads "%s" as the amount %s', (text, amount) => {
  // "12,500" is read as 12500 and fails only for exceeding 9999, while "1.234" and "1,234.567"
  // fail for ending in a point and three digits.
  expect(amounts.readAmount(text, 9999)).toBe(amount);
});

it('calculates percentages', () => {
  const { calculatePercentage } = amounts;
  expect([
    calculatePercentage(5, 0),
    calculatePercentage(50, 200),
    calculatePercentage(150, 100, 100),
  ]).toEqual([0, 25, 100]);
  // A maximum of 0 counts as none, so 150 is not capped.
  expect(calculatePercentage(150, 100, 0)).toBe(150);
  expect(amounts.calculatePercentageValue(80, 25)).toBe(20);
  expect([amounts.percentageDecimal(25), amounts.percentageDecimal(25, true)]).toEqual([0.25, 0.75]);
});

it('writes cents as dollars', () => {
  expect(amounts.centsToDollarsString(123456)).toBe('1234.56');
  // Only a final ".00" is dropped: 1050 keeps both decimals as "10.50".
  expect([1000, 1050, 0, -250].map(cents => amounts.trimmedCentsToDollarsString(cents))).toEqual([
    '10',
    '10.50',
    '0',
    '-2.50',
  ]);
});
