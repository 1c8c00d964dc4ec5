import {
  addDays,
  differenceInCalendarDays,
  getDate,
  getDay,
  getMonth,
  isWeekend,
  lastDayOfMonth,
  parseISO,
} from 'date-fns';

export type Schedule =
  | 'one_off'
  | 'weekly'
  | 'fortnightly'
  | 'four_weekly'
  | 'semi_monthly'
  | 'last_working_day_of_month'
  | 'monthly'
  | 'quarterly'
  | 'yearly';

/** "2026-03-07". Written by hand because a year of money asks for it thousands of times. */
export const toDay = (date: Date) =>
  [
    date.getFullYear(),
    String(date.getMonth() + 1).padStart(2, '0'),
    String(date.getDate()).padStart(2, '0'),
  ].join('-');

const weeks: Partial<Record<Schedule, number>> = { weekly: 1, fortnightly: 2, four_weekly: 4 };

/** Whether a payment with one known date falls on another day. */
export function isDue(schedule: Schedule, known: Date, date: Date): boolean {
  const lastDay = getDate(lastDayOfMonth(date));
  const sameDayOfMonth = getDate(date) === Math.min(getDate(known), lastDay);
  const monthsApart = getMonth(date) - getMonth(known);

  switch (schedule) {
    case 'one_off':
      return toDay(date) === toDay(known);
    case 'semi_monthly':
      return getDate(date) === 15 || getDate(date) === lastDay;
    case 'last_working_day_of_month':
      return toDay(date) === toDay(lastWorkingDay(date));
    case 'monthly':
      return sameDayOfMonth;
    case 'quarterly':
      return sameDayOfMonth && monthsApart % 3 === 0;
    case 'yearly':
      return sameDayOfMonth && monthsApart === 0;
    default:
      return differenceInCalendarDays(date, known) % (7 * weeks[schedule]!) === 0;
  }
}

/** The first day after `date` on which the payment falls; a one-off that is over keeps its day. */
export function nextDue(schedule: Schedule, knownDay: string, date: Date): string {
  const known = parseISO(knownDay);
  for (let days = 1; days <= 366; days++) {
    const candidate = addDays(date, days);
    if (isDue(schedule, known, candidate)) return toDay(candidate);
  }
  return knownDay;
}

/** Nothing comes twice within so many days: a date or rhythm that the user has named may be some days off. */
export const FEW_DAYS = 4;

/** When it comes again after it has come on a day. */
export const dueAfter = (schedule: Schedule, knownDay: string, day: string) =>
  nextDue(schedule, knownDay, addDays(parseISO(day), FEW_DAYS));

/** By the calendar of England: it’s there that salaries come on this day. */
function lastWorkingDay(month: Date): Date {
  let day = lastDayOfMonth(month);
  while (isWeekend(day) || isBankHoliday(day)) day = addDays(day, -1);
  return day;
}

/** Whether the banks are closed, as far as the last days of a month go: no other holiday falls on them. */
function isBankHoliday(date: Date): boolean {
  const isLastMonday = getDay(date) === 1 && getDate(date) > 24;
  if (isLastMonday && [MAY, AUGUST].includes(getMonth(date))) return true;
  return [-2, 1].includes(differenceInCalendarDays(date, easterSunday(date.getFullYear())));
}
const [MAY, AUGUST] = [4, 7];

/** It follows the first full moon of spring, as the church reckons that. */
export function easterSunday(year: number): Date {
  const century = Math.floor(year / 100);
  const shift = (15 + century - Math.floor(century / 4) - Math.floor((8 * century + 13) / 25)) % 30;
  const age = (19 * (year % 19) + shift) % 30;
  const moon = age - (age === 29 || (age === 28 && year % 19 > 10) ? 1 : 0);
  const full = new Date(year, 2, 21 + moon);
  return addDays(full, 7 - getDay(full));
}

/** The day itself, or the Friday before a weekend. */
export const workingDay = (date: Date) =>
  getDay(date) === 6 ? addDays(date, -1) : getDay(date) === 0 ? addDays(date, -2) : date;
