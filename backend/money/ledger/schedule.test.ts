/*
 * Checks that `nextDue`, asked from the first of a month, finds its last working day, stepping
 * back past weekends, bank holidays in England and the days around Easter.
 */
import { parseISO } from 'date-fns';
import { nextDue } from './schedule';

it.each([
  ['2026-07-01', '2026-07-31', 'a Friday'],
  ['2027-01-01', '2027-01-29', 'before a weekend'],
  ['2027-05-01', '2027-05-28', 'before the bank holiday in spring'],
  ['2026-08-01', '2026-08-28', 'before the one in summer'],
  ['2029-03-01', '2029-03-29', 'before Good Friday'],
  ['2032-03-01', '2032-03-31', 'after Easter Monday'],
])('after %s, the last working day of a month is %s, %s', (from, day) => {
  expect(nextDue('last_working_day_of_month', from, parseISO(from))).toBe(day);
});
