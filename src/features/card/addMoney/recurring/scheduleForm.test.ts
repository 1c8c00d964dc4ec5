/*
 * Checks the pure functions of the schedule form without rendering anything: how a schedule
 * becomes a form, when it may be saved, and when a first date is dropped.
 */
import { canSave, newForm, toForm, withFittingDate } from './scheduleForm';

/**
 * The constant assertion keeps 'biweekly' and 'ach' as literal types; as plain strings they would
 * not fit the schedule's type.
 */
const schedule = {
  id: '1',
  amount: '150',
  nextTopupDate: '2027-03-18',
  frequency: 'biweekly',
  topupSource: 'ach',
} as const;
const form = toForm(schedule);

it('shows a schedule as it is, and an unusual amount under "Other"', () => {
  // 2027-03-18 is a Thursday, hence weekday 4.
  expect(form).toEqual({
    amount: '150',
    option: '150',
    frequency: 'biweekly',
    weekday: 4,
    firstDate: '2027-03-18',
  });
  // No tile has 120, and monthly payments have no weekday, hence 0.
  expect(toForm({ ...schedule, amount: '120', frequency: 'monthly' })).toMatchObject({
    amount: '120',
    option: 'Other',
    weekday: 0,
  });
});

// Each row has a name, the form, the stored schedule and the expected answer; the source being
// saved is 'ach' throughout. "150.00" equals the stored "150" because amounts are compared as
// numbers.
it.each([
  ['a new one without a date', newForm, undefined, false],
  ['a new one with a date', { ...newForm, firstDate: '2027-03-18' }, undefined, true],
  ['one that is as it was', form, schedule, false],
  ['another date', { ...form, firstDate: '2027-04-01' }, schedule, true],
  ['another amount', { ...form, amount: '100', option: '100' }, schedule, true],
  ['the same amount, typed anew', { ...form, amount: '150.00', option: '150.00' }, schedule, false],
  ['"Other" without an amount', { ...form, amount: '', option: 'Other' }, schedule, false],
  ['what is no amount', { ...form, amount: '1e3', option: '1e3' }, schedule, false],
  ['what is too much', { ...form, amount: '10,000', option: '10,000' }, schedule, false],
  ['another frequency, which empties the date', { ...form, firstDate: '' }, schedule, false],
  ['money from elsewhere', form, { ...schedule, topupSource: 'card' } as const, true],
])('saves or not: %s', (_, changed, held, expected) => expect(canSave(changed, 'ach', held)).toBe(expected));

// Monday, 1, does not fit the Thursday, so the date is emptied. For monthly payments the weekday
// is not looked at, so 0 leaves the date alone.
it.each([
  ['on the weekday', { weekday: 4 }, '2027-03-18'],
  ['on another', { weekday: 1 }, ''],
  ['of monthly payments', { weekday: 0, frequency: 'monthly' } as const, '2027-03-18'],
])('has a first date %s, or none yet', (_, change, firstDate) =>
  expect(withFittingDate({ ...form, ...change })).toMatchObject({ firstDate }),
);
