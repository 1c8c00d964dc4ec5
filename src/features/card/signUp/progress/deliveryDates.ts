/*
 * Joins two dates into one short span without a year, or gives undefined if either is missing.
 */
import { formatDate, getDayNumberFromDate, MONTH_DAY_FORMAT } from '@/utils/dates';

/** "March 3 - 07", or "March 29 - April 2". */
export function deliveryRange(earliest?: string | null, latest?: string | null): string | undefined {
  if (!earliest || !latest) return undefined;
  // Compares year and month, "2031-03" out of "2031-03-29".
  const isSameMonth = earliest.slice(0, 7) === latest.slice(0, 7);
  const end = isSameMonth ? getDayNumberFromDate(latest) : formatDate(latest, MONTH_DAY_FORMAT);
  return `${formatDate(earliest, MONTH_DAY_FORMAT)} - ${end}`;
}
