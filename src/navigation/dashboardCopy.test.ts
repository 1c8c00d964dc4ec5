/*
 * Fixes the clock at 21:00, three hours before midnight, to show that calendar days count, not
 * hours.
 */
import { dashboardCopy } from './dashboardCopy';

it.each([
  ['2027-03-30', 'Payday today 🔥'],
  ['2027-03-31', 'Payday in 1 day 💰'],
  ['2027-04-02', 'Payday in 3 days 💰'],
])('says on the evening of 30 March when pay day is: %s', (payday, text) => {
  jest.useFakeTimers({ now: new Date(2027, 2, 30, 21) });
  expect(dashboardCopy.templates.PAYDAY_IN(payday)).toBe(text);
});
