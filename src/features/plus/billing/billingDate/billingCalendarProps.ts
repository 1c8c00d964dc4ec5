import { addDays } from 'date-fns';
import type { BillingCycle } from '@/features/money/income/incomeRecords';
import { formatISODate, readDate } from '@/utils/dates';

type Known = {
  selectedDefaultDate?: string;
  predicted: readonly BillingCycle[];
  /** The backend's, in order: only the first and the last count. */
  availableDates?: readonly string[];
  /** Of the period that is paid for. */
  endAt?: string;
};

/** The days to choose from: the backend's, or else the last weeks of what is paid for. */
export function billingCalendarProps({ selectedDefaultDate, predicted, availableDates, endAt }: Known) {
  const daysBeforeEnd = (days: number) =>
    endAt ? formatISODate(addDays(readDate(endAt), -days)) : undefined;
  const maxDate = availableDates?.at(-1) ?? daysBeforeEnd(1);
  return {
    minDate: availableDates?.[0] ?? daysBeforeEnd(20),
    maxDate,
    defaultDate: selectedDefaultDate ?? maxDate,
    dates: Object.fromEntries(predicted.map(({ date }) => [date, { marked: true }])),
  };
}
