import { addDays, addMonths, format, getDate, min, parseISO, startOfMonth } from 'date-fns';

const places = ['first', 'second', 'third', 'fourth', 'last'];

/** Which Friday of its month a Friday is, counted from 0. A fifth one is the last. */
export const placeOf = (date: Date) => Math.ceil(getDate(date) / 7) - 1;

/** The cycle that begins with a bill on some day, as it goes on. */
export function describeCycle(firstBill: string, isYearly: boolean) {
  const date = parseISO(firstBill);
  if (isYearly) return `every year on ${format(date, 'MMMM d')}`;
  return `on the ${places[placeOf(date)]} ${format(date, 'EEEE')} of every month`;
}

/**
 * So many months after the first bill: the same weekday in its place, or the same day of the month if that is earlier.
 */
export function billAfter(firstBill: string, months: number, isYearly: boolean): Date {
  const first = parseISO(firstBill);
  const sameDay = addMonths(first, months);
  if (isYearly) return sameDay;
  const month = startOfMonth(sameDay);
  const sameWeekdays = Array.from({ length: 31 }, (_, i) => addDays(month, i)).filter(
    date => date.getMonth() === month.getMonth() && date.getDay() === first.getDay(),
  );
  const samePlace = sameWeekdays[placeOf(first)] ?? sameWeekdays.at(-1)!;
  return min([samePlace, sameDay]);
}
