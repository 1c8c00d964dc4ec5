/*
 * Pins one Wednesday in June 2026 and checks against it which days a question's words stand for,
 * and which earlier days they are then compared with. Just the first and last day are checked, so
 * the wording of a period's name is free to change.
 */
import { before, findPeriod } from './periods';

/**
 * Months count from 0, so 5 is June; noon keeps the day clear of midnight.
 */
const wednesday = new Date(2026, 5, 17, 12);

it.each([
  ['how much yesterday', '2026-06-16', '2026-06-16'],
  ['coffee this week', '2026-06-14', '2026-06-17'],
  ['spending last week', '2026-06-07', '2026-06-13'],
  ['drinks last weekend', '2026-06-13', '2026-06-14'],
  ['in the last 30 days', '2026-05-19', '2026-06-17'],
  ['groceries last month', '2026-05-01', '2026-05-31'],
  ['taxis in december', '2025-12-01', '2025-12-31'],
  ['what did i spend on june 3rd', '2026-06-03', '2026-06-03'],
  ['spent on monday', '2026-06-15', '2026-06-15'],
  ['since payday', '2026-06-05', '2026-06-17'],
  ['since last friday', '2026-06-12', '2026-06-17'],
  ['from monday to yesterday', '2026-06-15', '2026-06-16'],
  ['between 28 may and june 3rd', '2026-05-28', '2026-06-03'],
  ['since the 20th', '2026-05-20', '2026-06-17'],
  ['over the past week', '2026-06-11', '2026-06-17'],
])('reads “%s”', (text, from, to) => {
  // The payday matters to “since payday” alone, which yields no period without it.
  expect(findPeriod(text, wednesday, '2026-06-05').period).toMatchObject({ from, to });
});

it('takes “may I” for a question, not for a month', () => {
  expect(findPeriod('may i buy shoes', wednesday).period).toBeUndefined();
});

it.each([
  ['this month', new Date(2026, 2, 31, 9), '2026-02-01', '2026-02-28'],
  ['last month', wednesday, '2026-04-01', '2026-04-30'],
  ['this week', wednesday, '2026-06-07', '2026-06-10'],
  ['yesterday', wednesday, '2026-06-15', '2026-06-15'],
  ['in june', wednesday, '2026-05-01', '2026-05-17'],
])('compares %s with the time before', (text, now, from, to) => {
  // The 31 March row covers a month whose predecessor is shorter.
  expect(before(findPeriod(text, now).period!)).toMatchObject({ from, to });
});
