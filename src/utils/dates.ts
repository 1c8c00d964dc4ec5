import {
  addDays,
  addMonths,
  differenceInCalendarDays,
  endOfDay,
  endOfMonth,
  format,
  isSameDay,
  isValid,
  isWeekend,
  parseISO,
  startOfDay,
  startOfMonth,
  startOfWeek,
  subMonths,
  subYears,
} from 'date-fns';
import { groupItems } from './lists';
import { pluralise } from './text';

export const API_DATE_FORMAT = 'YYYY-MM-DD';
export const US_DOB_DATE_FORMAT = 'MM/DD/YYYY';
export const TITLE_FORMAT = 'dddd Do MMM';
export const DATE_PICKER_LONG_FORMAT = 'MMMM Do YYYY';
export const MONTH_DAY_FORMAT = 'MMMM D';
export const MONTH_DAY_FORMAT_ABBREVIATED = 'MMM D';
export const MONTH_DAY_YEAR_FORMAT = 'MMM Do YYYY';
export const DAY_FORMAT = 'Do';
export const SHORT_DAY_MONTH_DATE_YEAR_FORMAT = 'ddd MMM DD, YYYY';
export const SHORT_DAY_MONTH_DATE = 'ddd MMM DD';
export const DAY_AND_MONTH_FORMAT = 'D MMMM';
export const DAY_AND_MONTH_FORMAT_ABBREVIATED = 'D MMM';
export const MONTH_YEAR_FORMAT = 'MMMM YYYY';
export const TRANSACTION_DATE_FORMAT = 'ddd, D MMM';
export const AMERICAN_DATE_FORMAT = 'MMM D, YYYY';
export const AMERICAN_DAY_OF_WEEK_FORMAT = 'ddd, MMM D YYYY';
export const PICKER_LABEL_FORMAT = 'dddd, MMM D';

/** A date, milliseconds since the epoch, or a text; a bare "YYYY-MM-DD" is that day here, in every zone. */
export type DateArgument = Date | number | string;

export type PickerOption = { label: string; value: string };

/** An invalid date when the argument can't be read. */
export function readDate(date: DateArgument): Date {
  if (typeof date !== 'string') return new Date(date ?? Number.NaN);
  const text = date.replace(/^(\d{2})\/(\d{2})\/(\d{4})$/, '$3-$1-$2');
  const isoDate = parseISO(text);
  if (isValid(isoDate)) return isoDate;
  // The platform's own parser would turn 31 February into a day in March.
  const [day] = /^\d{4}-\d{2}-\d{2}/.exec(text) ?? [];
  return day && !isValid(parseISO(day)) ? isoDate : new Date(text);
}

const PATTERN_TOKENS: Record<string, (date: Date) => string> = {
  YYYY: date => format(date, 'yyyy'),
  MMMM: date => format(date, 'MMMM'),
  MMM: date => format(date, 'MMM'),
  MM: date => format(date, 'MM'),
  Do: date => format(date, 'do'),
  DD: date => format(date, 'dd'),
  D: date => format(date, 'd'),
  dddd: date => format(date, 'EEEE'),
  ddd: date => format(date, 'EEE'),
  d: date => String(date.getDay()),
  HH: date => format(date, 'HH'),
  mm: date => format(date, 'mm'),
};
const PATTERN_TOKEN = new RegExp(Object.keys(PATTERN_TOKENS).join('|'), 'g');

/** In English and in local time, whatever the device's language. Empty for a date that can't be read. */
export function formatDate(date: DateArgument, pattern = 'MMM Do'): string {
  const day = readDate(date);
  return isValid(day) ? pattern.replace(PATTERN_TOKEN, token => PATTERN_TOKENS[token]!(day)) : '';
}

export function formatISODate(date: DateArgument): string {
  return formatDate(date, API_DATE_FORMAT);
}

// Lists of dated records

/** Sorts the given list itself. */
export function sortByDate<Field extends string, T extends { [key in Field]?: DateArgument | null }>(
  list: T[],
  field: Field,
  order: 'ascending' | 'descending' = 'ascending',
): T[] {
  const times = new Map(list.map(record => [record, Number(readDate(record[field]!))]));
  const direction = order === 'ascending' ? 1 : -1;
  return list.sort((a, b) => direction * (times.get(a)! - times.get(b)!) || 0);
}

/** Sorts the given list itself, newest last. */
export function getNewestItem<T extends { date: DateArgument }>(list: T[]): T | null {
  return sortByDate(list, 'date').at(-1) ?? null;
}

/** By the field as it stands: records share a group when their dates are written alike. */
export function groupItemsByDate<T extends object>(list: readonly T[], field = 'date' as keyof T) {
  return groupItems(list, record => record[field] as string | undefined);
}

export function isBetweenDates<T extends { date: DateArgument }>(
  list: readonly T[],
  from: DateArgument,
  to: DateArgument,
): T[] {
  return list.filter(({ date }) => itemIsBetweenDates(date, from, to));
}

/** Whether the date lies in the whole days from `from` to `to`. */
export function itemIsBetweenDates(date: DateArgument, from: DateArgument, to: DateArgument): boolean {
  const day = readDate(date);
  const start = startOfDay(readDate(from));
  const end = endOfDay(readDate(to));
  return start < end ? start <= day && day <= end : end <= day && day <= start;
}

export function isBeforeDate<T extends { date: DateArgument }>(list: readonly T[], date: DateArgument): T[] {
  const limit = readDate(date);
  return list.filter(record => readDate(record.date) < limit);
}

/** Whether any of the dates falls on the day or on one of the `numberOfDays` after it. */
export function containsDateWithinXDays(
  dates: readonly DateArgument[],
  day: Date,
  numberOfDays: number,
): boolean {
  const from = startOfDay(day);
  const to = endOfDay(addDays(day, numberOfDays));
  return dates.map(readDate).some(date => from <= date && date <= to);
}

// Comparisons

/** Whether the whole of the day is over by the date. */
export function isBeforeEndOfDayOnDate(date: DateArgument, day: DateArgument): boolean {
  return endOfDay(readDate(day)) < readDate(date);
}

/** A date of birth that can't be read counts as too young. */
export function isUnderAge(minimumYears: number, now: DateArgument, dateOfBirth: DateArgument): boolean {
  return !(readDate(dateOfBirth) <= subYears(readDate(now), minimumYears));
}

export type NaturalTimeUnit = { unit: 'year' | 'month' | 'week' | 'day' | 'hour'; value: number };

/** The distance in the largest unit of which it fills at least half: 12 hours are 1 day. */
export function getNaturalTimeUnit(date: DateArgument, otherDate: DateArgument): NaturalTimeUnit {
  const milliseconds = Math.abs(Number(readDate(date)) - Number(readDate(otherDate)));
  const hours = Math.floor(milliseconds / 3_600_000);
  const units = [
    { unit: 'year', value: Math.round(hours / 8766) },
    { unit: 'month', value: Math.round(hours / 720) },
    { unit: 'week', value: Math.round(hours / 168) },
    { unit: 'day', value: Math.round(hours / 24) },
  ] as const;
  return units.find(({ value }) => value >= 1) ?? { unit: 'hour', value: hours };
}

/** The year is not compared. */
export function isCurrentMonth(date: DateArgument): boolean {
  return readDate(date).getMonth() === new Date().getMonth();
}

/** Whether the date falls on the last day of the current month. */
export function isLastDayInMonth(date: DateArgument): boolean {
  return isSameDay(readDate(date), endOfMonth(new Date()));
}

// Options of date pickers

const toOption = (date: Date, labelFormat = PICKER_LABEL_FORMAT, valueFormat = API_DATE_FORMAT) => ({
  label: formatDate(date, labelFormat),
  value: formatDate(date, valueFormat),
});

// Counted from the start each time: where a change of the clocks skips midnight, a day begins at one.
const daysFrom = (start: Date, count: number, step = 1) =>
  Array.from({ length: count }, (_, index) => startOfDay(addDays(start, index * step)));

/** The next eight occurrences of a weekday from 1 (Monday) to 5; today is never one of them. */
export function getBiweeklyDates(weekday: number, from: DateArgument = new Date()): PickerOption[] {
  if (weekday === 0 || weekday === 6) return [];
  const now = readDate(from);
  const firstDay = addDays(startOfWeek(now, { weekStartsOn: 0 }), weekday);
  return daysFrom(firstDay, 9, 7)
    .filter(day => day > now)
    .slice(0, 8)
    .map(day => toOption(day));
}

/** The weekdays of next month that every month has. */
export function getMonthlyDates(from: DateArgument = new Date()): PickerOption[] {
  return daysFrom(startOfMonth(addMonths(readDate(from), 1)), 28)
    .filter(day => !isWeekend(day))
    .map(day => toOption(day));
}

export type RangeOfWeekDays = {
  initialDate?: DateArgument;
  /** Included. Without it the range covers one month. */
  endDate?: DateArgument;
  labelDateFormat?: string;
  valueDateFormat?: string;
  omitDay?: (day: Date) => boolean;
};

export function getRangeOfWeekDays({
  initialDate = new Date(),
  endDate,
  labelDateFormat,
  valueDateFormat,
  omitDay = isWeekend,
}: RangeOfWeekDays = {}): PickerOption[] {
  const start = startOfDay(readDate(initialDate));
  const dayAfterLast = endDate === undefined ? addMonths(start, 1) : addDays(readDate(endDate), 1);
  return daysFrom(start, differenceInCalendarDays(dayAfterLast, start))
    .filter(day => !omitDay(day))
    .map(day => toOption(day, labelDateFormat, valueDateFormat));
}

/** Every day from start to end as a date prints by itself, which is how the calendar names its days. */
export function getDatesBetweenInterval(start: Date, end: Date): string[] {
  return Array.from({ length: differenceInCalendarDays(end, start) + 1 }, (_, index) => addDays(start, index))
    .filter(day => day <= end)
    .map(String);
}

// Parts of dates and texts

/** "March 3 - 9" or "March 28 - April 3". */
export function formatSimpleDateRange(start: DateArgument, end: DateArgument): string {
  const isSameMonth = readDate(start).getMonth() === readDate(end).getMonth();
  return `${formatDate(start, MONTH_DAY_FORMAT)} - ${formatDate(end, isSameMonth ? 'D' : MONTH_DAY_FORMAT)}`;
}

export function previousMonthAsWord(date: Date): string {
  return formatDate(subMonths(date, 1), 'MMMM');
}

/** "1 day", "3 days". */
export function singularOrPlural(word: string, count: number): string {
  return `${count} ${pluralise(count, word)}`;
}

export function getTimestamp(date: DateArgument): number {
  return readDate(date).getTime();
}

/** The time at which the day begins that is so many days after the date's. */
export function addDaysToTimestamp(date: DateArgument, days: number): number {
  return startOfDay(addDays(readDate(date), days)).getTime();
}

/** The backend's dates read as midnight in UTC become the same day here. */
export function getUTCDate(date: Date): Date {
  return new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate());
}

export function getDayOfMonth(date: DateArgument): number {
  return readDate(date).getDate();
}

/** 0 for Sunday to 6 for Saturday. */
export function getDay(date: DateArgument): number {
  return readDate(date).getDay();
}

/** "05" of "2024-03-05". */
export function getDayNumberFromDate(date: string): string {
  return date.split('-')[2] ?? '';
}

export function getCurrentDayPeriod(date: DateArgument = new Date()): 'morning' | 'afternoon' | 'evening' {
  const hour = readDate(date).getHours();
  if (hour < 12) return 'morning';
  return hour < 18 ? 'afternoon' : 'evening';
}

export function getCurrentDayOfWeek(date: DateArgument = new Date()): string {
  return formatDate(date, 'dddd');
}

export function getFirstCharacterOfMonth(date: DateArgument): string {
  return formatDate(date, 'MMM').charAt(0);
}
