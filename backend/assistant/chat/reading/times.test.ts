/*
 * Checks which days a phrase stands for, with the clock fixed, so that each expected date can be
 * worked out by hand. The tables cover what lies behind, what lies ahead and what is no time at
 * all; the last tests check that names can be read again and that a period finds the one to
 * compare it with.
 */
import { before, type Period, thisMonth, whole } from './periods';
import { findTimes } from './times';
import { plain } from './words';

/**
 * Months count from 0, so 5 is June: this is Wednesday 17 June 2026 at noon, local time. Nearly
 * all dates below depend on it.
 */
const wednesday = new Date(2026, 5, 17, 12);
/**
 * One payday lies on each side of now, so "since payday" and "before payday" both have an answer.
 * "Ever" reaches back to the first day and needs it.
 */
const moment = {
  now: wednesday,
  lastPayday: '2026-06-05',
  nextPayday: '2026-06-19',
  firstDay: '2025-06-17',
};
const timesIn = (text: string) => findTimes(plain(text), moment).times;

it.each([
  ['how much yesterday', '2026-06-16', '2026-06-16'],
  ['yesterday’s coffee', '2026-06-16', '2026-06-16'],
  ['4 days ago', '2026-06-13', '2026-06-13'],
  ['coffee this week', '2026-06-14', '2026-06-17'],
  ['spending last week', '2026-06-07', '2026-06-13'],
  ['the week before last', '2026-05-31', '2026-06-06'],
  ['two weeks ago', '2026-05-31', '2026-06-06'],
  ['drinks last weekend', '2026-06-13', '2026-06-14'],
  ['in the last 30 days', '2026-05-19', '2026-06-17'],
  ['the last couple of weeks', '2026-06-04', '2026-06-17'],
  ['over the past week', '2026-06-11', '2026-06-17'],
  ['last month’s groceries', '2026-05-01', '2026-05-31'],
  ['last months groceries', '2026-05-01', '2026-05-31'],
  ['3 months ago', '2026-03-01', '2026-03-31'],
  ['a month ago', '2026-05-01', '2026-05-31'],
  ['in feb', '2026-02-01', '2026-02-28'],
  ['on february 31', '2026-02-01', '2026-02-28'],
  ['march spending', '2026-03-01', '2026-03-31'],
  ['taxis in december', '2025-12-01', '2025-12-31'],
  ['december 2025', '2025-12-01', '2025-12-31'],
  ['december 2024', '2024-12-01', '2024-12-31'],
  ['june last year', '2025-06-01', '2025-06-30'],
  ['last june', '2025-06-01', '2025-06-30'],
  ['early june', '2026-06-01', '2026-06-10'],
  ['the first week of may', '2026-05-01', '2026-05-07'],
  ['in 2026', '2026-01-01', '2026-06-17'],
  ['so far this year', '2026-01-01', '2026-06-17'],
  ['last quarter', '2026-01-01', '2026-03-31'],
  ['what did i spend on june 3rd', '2026-06-03', '2026-06-03'],
  ['on the 20th', '2026-05-20', '2026-05-20'],
  ['spent on monday', '2026-06-15', '2026-06-15'],
  ['two fridays ago', '2026-06-05', '2026-06-05'],
  ['over christmas', '2025-12-24', '2025-12-26'],
  ['over the easter weekend', '2026-04-03', '2026-04-06'],
  ['on labor day', '2025-09-01', '2025-09-01'],
  ['the weekend of july 4th', '2025-07-05', '2025-07-06'],
  ['march 4 and 5', '2026-03-04', '2026-03-05'],
  ['when i got paid', '2026-06-05', '2026-06-05'],
  ['since payday', '2026-06-05', '2026-06-17'],
  ['since i got paid', '2026-06-05', '2026-06-17'],
  ['since last friday', '2026-06-12', '2026-06-17'],
  ['since the 20th', '2026-05-20', '2026-06-17'],
  ['from monday to yesterday', '2026-06-15', '2026-06-16'],
  ['from january to march', '2026-01-01', '2026-03-31'],
  ['from november to january', '2025-11-01', '2026-01-31'],
  ['between 28 may and june 3rd', '2026-05-28', '2026-06-03'],
  ['1-15 june', '2026-06-01', '2026-06-15'],
  ['between 1 and 15 june', '2026-06-01', '2026-06-15'],
  ['between payday and now', '2026-06-05', '2026-06-17'],
  ['how was my week', '2026-06-14', '2026-06-17'],
])('reads “%s”', (text, from, to) => {
  // The list must hold exactly one time, but its name and what lies ahead are not compared. Weeks
  // begin on Sunday, and a period still running ends today: "this week" is 14 to 17 June.
  expect(timesIn(text)).toMatchObject([{ past: { from, to } }]);
});

// What lies ahead begins tomorrow, on 18 June. "This week" therefore has only 18 to 20 June left,
// and "before payday" just the 18th, as payday is the 19th.
it.each([
  ['tomorrow', '2026-06-18', '2026-06-18'],
  ['this week', '2026-06-18', '2026-06-20'],
  ['next week', '2026-06-21', '2026-06-27'],
  ['before payday', '2026-06-18', '2026-06-18'],
  ['on friday', '2026-06-19', '2026-06-19'],
  ['by the 25th', '2026-06-18', '2026-06-25'],
  ['in the next two weeks', '2026-06-18', '2026-07-01'],
  ['by the end of the month', '2026-06-18', '2026-06-30'],
  ['in july', '2026-07-01', '2026-07-31'],
])('knows which days “%s” may still bring', (text, from, to) => {
  expect(timesIn(text)).toMatchObject([{ ahead: { from, to } }]);
});

it('tells two times apart', () => {
  expect(timesIn('more in may than in april').map(({ past }) => past?.name)).toEqual(['in May', 'in April']);
});

// Words that look like times: "may" as a verb, a question for the date of payday itself, a number
// in a product's name, and a year beyond what a Date can hold.
it.each(['may i buy shoes', 'when is payday', 'how much is on my card', 'the iphone 15', 'in 999999 years'])(
  'finds no time in “%s”',
  text => {
    expect(timesIn(text)).toEqual([]);
  },
);

it('calls a time by a name that it understands itself', () => {
  const texts =
    'yesterday|last week|the week before last|in the last 3 weeks|in feb|december 2024|on june 3|on the 2nd|on monday|since payday|since friday|q1|over christmas|from may to june|late may|ever|2 weeks ago|last weekend|in 2025';
  for (const text of texts.split('|')) {
    const [{ past } = {}] = timesIn(text);
    // The name must lead back to the same days and to the same name, or a period would change when
    // its name is read again.
    expect(timesIn(past!.name)).toMatchObject([{ past }]);
  }
});

// A period still running is compared with an equal stretch: 1 to 17 June with 1 to 17 May. All of
// March, with 31 days, gets February, which ends on the 28th. The rows are worked out while the
// table is built, before any test runs.
it.each<[Period, string, string]>([
  [thisMonth(new Date(2026, 2, 31, 9)), '2026-02-01', '2026-02-28'],
  [timesIn('last month')[0]!.past!, '2026-04-01', '2026-04-30'],
  [timesIn('this week')[0]!.past!, '2026-06-07', '2026-06-10'],
  [whole('day', -1, wednesday, 'yesterday'), '2026-06-15', '2026-06-15'],
  [timesIn('in june')[0]!.past!, '2026-05-01', '2026-05-17'],
])('compares %p with the time before', (period, from, to) => {
  expect(before(period)).toMatchObject({ from, to });
});
