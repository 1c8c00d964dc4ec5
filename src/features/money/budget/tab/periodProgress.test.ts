/*
 * Runs one table of cases through `percentageGone` and `daysLeftText` together: the first, middle
 * and last day of a period, and the time after and before it.
 */
import { BudgetKind } from '../budgetEnums';
import { daysLeftText, percentageGone } from './periodProgress';

const { CURRENT, PREVIOUS, FUTURE } = BudgetKind;
const period = { startDate: '2027-03-01', endDate: '2027-03-11' };

it.each([
  ['on its first day', CURRENT, 1, 10, 0, '10 days left'],
  ['in its middle', CURRENT, 6, 5, 50, '5 days left'],
  ['on its last day', CURRENT, 11, 1, 100, '1 day left'],
  ['once it is over', PREVIOUS, 11, 0, 100, 'RIP budget'],
  ['before it begins', FUTURE, 4, 7, 0, '9 days until payday'],
])('a period %s', (_, kind, dayNumber, daysLeft, gone, text) => {
  // Months count from 0, so this is noon on 20 February, 9 calendar days before the period starts.
  jest.useFakeTimers({ now: new Date(2027, 1, 20, 12) });
  const progress = { ...period, kind, dayNumber, daysLeft };
  expect([percentageGone(progress), daysLeftText(progress)]).toEqual([gone, text]);
});
