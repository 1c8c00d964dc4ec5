import { addDays, endOfDay, isValid, parseISO, startOfDay } from 'date-fns';

/** A date, milliseconds since the epoch, or a text; a bare "YYYY-MM-DD" is that day here, in every zone. */
export type DateArgument = Date | number | string;

function readDate(date: DateArgument): Date {
  if (typeof date !== 'string') return new Date(date ?? Number.NaN);
  const isoDate = parseISO(date);
  if (isValid(isoDate)) return isoDate;
  // The platform's parser would turn 31 February into 2 March.
  const [day] = /^\d{4}-\d{2}-\d{2}/.exec(date) ?? [];
  return day && !isValid(parseISO(day)) ? isoDate : new Date(date);
}

/** Whether any of the dates falls on the day or on one of the `numberOfDays` after it. */
export function containsDateWithinXDays(dates: DateArgument[], day: Date, numberOfDays: number): boolean {
  const from = startOfDay(day);
  const to = endOfDay(addDays(day, numberOfDays));
  return dates.map(readDate).some(date => from <= date && date <= to);
}
