import {
  addDays,
  addMonths,
  addYears,
  differenceInCalendarDays,
  endOfMonth,
  endOfQuarter,
  endOfWeek,
  endOfYear,
  format,
  parseISO,
  startOfMonth,
  startOfQuarter,
  startOfWeek,
  startOfYear,
  subDays,
  subMonths,
  subYears,
} from 'date-fns';
import { toDay } from '../../../money/ledger/schedule';

/**
 * Some days, both ends included, and how they are called in a sentence: "this month", "in March". "A month ago" is May for
 * what was spent, and one `day` of it for what an account held.
 */
export type Period = { name: string; from: string; to: string; day?: string };

/** What times are counted from. */
export type Moment = {
  now: Date;
  lastPayday?: string;
  nextPayday?: string;
  /** The first day of which anything is known. */
  firstDay?: string;
  /** What the question before was about: "and the month before?" */
  former?: Period;
  /** And what it asked to come: "and after that?" */
  formerAhead?: Period;
};

/** The same words may speak of what was and of what comes: "on Friday", "this month". */
export type Time = { past?: Period; ahead?: Period };
export const both = (period: Period): Time => ({ past: period, ahead: period });

/** What reads a time, by its pattern. */
export type Rules = Record<string, (found: (string | undefined)[], moment: Moment) => Time | undefined>;

/** For what is asked about all that is known. */
export const ALWAYS = 'since I’ve known you';

export const days = (name: string, from: Date, to = from): Period => ({
  name,
  from: toDay(from),
  to: toDay(to),
});

/** In days. */
export const lengthOf = ({ from, to }: Period) => differenceInCalendarDays(parseISO(to), parseISO(from)) + 1;

const same = (date: Date) => date;
const units = {
  day: { start: same, end: same, add: addDays },
  week: { start: startOfWeek, end: endOfWeek, add: (date: Date, count: number) => addDays(date, 7 * count) },
  month: { start: startOfMonth, end: endOfMonth, add: addMonths },
  quarter: {
    start: startOfQuarter,
    end: endOfQuarter,
    add: (date: Date, count: number) => addMonths(date, 3 * count),
  },
  year: { start: startOfYear, end: endOfYear, add: addYears },
} satisfies Record<string, { start(d: Date): Date; end(d: Date): Date; add(d: Date, n: number): Date }>;
export type Unit = keyof typeof units;

/** A whole day, week, month, counted from the present one: -1 is the last one. */
export function whole(unit: Unit, offset: number, now: Date, name: string): Period {
  const { start, end, add } = units[unit];
  const date = add(start(now), offset);
  return days(name, start(date), end(date));
}

/** As many days, weeks, months as end today, or begin tomorrow. */
export function rolling(unit: Unit, count: number, now: Date): Period {
  const { add } = units[unit];
  const name = `in the ${count < 0 ? 'last' : 'next'} ${Math.abs(count) === 1 ? unit : `${Math.abs(count)} ${unit}s`}`;
  return count < 0
    ? days(name, addDays(add(now, count), 1), now)
    : days(name, addDays(now, 1), add(now, count));
}

/** A whole day, week, month of the past, and the very day. */
export const ago = (unit: Unit, count: number, now: Date, name: string): Period => ({
  ...whole(unit, -count, now, name),
  day: toDay(units[unit].add(now, -count)),
});

export const inMonth = (date: Date, now: Date) =>
  `in ${format(date, date.getFullYear() === now.getFullYear() ? 'MMMM' : 'MMMM yyyy')}`;

export const thisMonth = (now: Date) => days('this month', startOfMonth(now), now);
export const lastDays = (count: number, now: Date) => rolling('day', -count, now);

const formerNames: Record<string, string> = {
  today: 'yesterday',
  yesterday: 'the day before',
  'this week': 'by this time last week',
  'last week': 'the week before',
  'this month': 'by this time last month',
  'this year': 'by this time last year',
};

/** As many days just before, for comparison; a month so far is compared with the same days of the last one. */
export function before(period: Period): Period {
  const { from, to, name } = period;
  const length = lengthOf(period);
  const [start, end] = [parseISO(from), parseISO(to)];
  const isWholeYear = from.slice(4) === '-01-01' && to.slice(4) === '-12-31';
  if (name === 'this year' || isWholeYear)
    return days(formerNames[name] ?? 'the year before', subYears(start, 1), subYears(end, 1));
  if (length > 1 && start.getDate() === 1 && start.getMonth() === end.getMonth()) {
    const isWhole = toDay(endOfMonth(end)) === to;
    const earlier = subMonths(end, 1);
    return isWhole
      ? days('the month before', subMonths(start, 1), endOfMonth(earlier))
      : days(formerNames[name] ?? 'in the same days of the month before', subMonths(start, 1), earlier);
  }
  const step = name === 'this week' ? 7 : length;
  const former = length === 1 ? 'the day before' : `the ${length} days before`;
  return days(formerNames[name] ?? former, subDays(start, step), subDays(end, step));
}
