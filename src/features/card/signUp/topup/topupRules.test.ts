/*
 * Pins down the rules for amounts and days with tables of cases. Rules that depend on the current
 * day get a fixed now, so results don't change with the day of the run.
 */
import { daysOnOffer, ifOnOffer, isAboveLimit, startDays, tipFor, toDollars } from './topupRules';

// A comma can separate thousands or decimals: '1,250' is 1250, but '7,5' is 7.5. Exponents aren't
// read and count as 0.
it.each([
  ['', 0],
  ['30', 30],
  ['1,250', 1250],
  ['45.50', 45.5],
  ['7,5', 7.5],
  ['1e3', 0],
])('takes %j for %s dollars', (text, dollars) => expect(toDollars(text)).toBe(dollars));

// The limit is in cents and the amount in dollars, so 10_000 allows exactly 100. A limit of
// undefined or 0 falls back to 500 dollars.
it.each([
  ['500', undefined, false],
  ['500.01', undefined, true],
  ['501', 0, true],
  ['100', 10_000, false],
  ['101', 10_000, true],
  ['', 10_000, false],
])('%j is above a limit of %s cents: %s', (amount, dailyRegularCentsLimit, isAbove) =>
  expect(isAboveLimit(amount, { dailyRegularCentsLimit })).toBe(isAbove),
);

// Covers both sides of each boundary: 9.5 is low, 10 to 50 normal, 51 high.
it.each([
  ['', 'Moving money makes your card happy'],
  ['0', 'Moving money makes your card happy'],
  ['5', '<user_currency>5 is totally fine, but it won’t build a lot of credit'],
  ['9.5', '<user_currency>9.50 is totally fine, but it won’t build a lot of credit'],
  ['10', 'Most people add between $30 and $50'],
  ['50', 'Most people add between $30 and $50'],
  ['51', 'You’re not most people (good for you)'],
])('says of %j: %s', (amount, tip) => expect(tipFor(amount)).toBe(tip));

/**
 * Months count from zero, so 2 is March; the time is 9 in the morning, local time.
 */
const now = new Date(2027, 2, 10, 9);
const schedule = { minDate: '2027-03-10', maxDate: '2027-03-23' };

// The range spans 14 days, and the weekends of the 13th, 14th, 20th and 21st leave 10.
it('offers the weekdays of the range', () => {
  const days = startDays(schedule, now);
  expect(days).toHaveLength(10);
  expect(days.map(({ value }) => value)).not.toContain('2027-03-13');
  expect(days[0]).toEqual({ label: 'Wednesday, Mar 10', value: '2027-03-10' });
});

it.each([
  ['without a range', undefined, '2027-03-10', undefined],
  ['that began some days ago', { ...schedule, minDate: '2027-03-01' }, '2027-03-10', '2027-03-23'],
  ['of weeks ago', { minDate: '2027-02-01', maxDate: '2027-02-14' }, '2027-03-10', undefined],
  ['to come', { ...schedule, minDate: '2027-03-12' }, '2027-03-12', '2027-03-23'],
])('offers no day that has passed: a range %s', (_, range, first, last) =>
  expect(daysOnOffer(range, now)).toEqual({ first, last }),
);

it.each([
  ['2027-03-15', '2027-03-15'],
  ['2027-02-15', undefined],
  ['2027-03-24', undefined],
  [undefined, undefined],
])('a day of %s counts as %s', (day, counted) => expect(ifOnOffer(day, schedule, now)).toBe(counted));
