/*
 * Checks the rules for consent and repayment dates with tables of cases, one test per row. The
 * current time is passed in as a fixed value, so results don't depend on the day the tests run.
 */
import { canBorrow, chooseRepaymentDate, daysForDirectDeposit, isDayOver } from './requestRules';

it.each([
  [true, true, true],
  [true, false, false],
  [false, true, false],
  [false, false, false],
])('terms agreed to: %s, bank account: %s; can borrow: %s', (isTermsChecked, isACHPermissionChecked, can) =>
  expect(canBorrow({ isTermsChecked, isACHPermissionChecked })).toBe(can),
);

it.each([
  [{ proposed: '2027-03-12' }, '2027-03-12'],
  [{ chosen: '2027-03-19', proposed: '2027-03-12' }, '2027-03-19'],
  [{ payday: '2027-03-26', chosen: '2027-03-19', proposed: '2027-03-12' }, '2027-03-26'],
  [{}, undefined],
])('repays %j on %s', (days, day) => expect(chooseRepaymentDate(days)).toBe(day));

// Today itself counts as over, even with nothing offered. March 20 lies between two offered days
// and still stands: only days before the first one go.
it.each([
  ['2027-03-10', [], true],
  ['2027-03-11', [], false],
  ['2027-03-12', ['2027-03-15', '2027-03-16'], true],
  // Pay may come on a day that is not among them.
  ['2027-03-14', ['2027-03-15'], true],
  ['2027-03-20', ['2027-03-15', '2027-03-22'], false],
])('on March 10, %s is over where %j are offered: %s', (day, availableRepaymentDates, isOver) => {
  // The default date can stay empty, since `isDayOver` reads only the available ones.
  const repaymentWindow = { availableRepaymentDates, defaultRepaymentDate: '' };
  expect(isDayOver(day, new Date('2027-03-10T10:00:00'), { express: { repaymentWindow } })).toBe(isOver);
});

// Days 7 to 30 after March 10 make 24. By March 20, four have gone.
it.each([
  ['has just begun', '2027-03-10', 24, '2027-03-17', '2027-04-09'],
  ['runs for ten days', '2027-03-20', 20, '2027-03-21', '2027-04-09'],
  ['runs for a month', '2027-04-09', 0, undefined, undefined],
])('has pay repay an advance in 7 to 30 days, where the app %s', (_, today, count, first, last) => {
  const days = daysForDirectDeposit(new Date('2027-03-10T10:00:00'), new Date(`${today}T18:00:00`));
  expect([days.length, days[0], days.at(-1)]).toEqual([count, first, last]);
});
