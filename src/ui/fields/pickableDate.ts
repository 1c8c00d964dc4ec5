import type { DatePickerProps } from './datePickerProps';

/** Where a date picker starts: at its date, else today, and never outside what it offers. */
export function pickableDate({ date, minimumDate, maximumDate }: Partial<DatePickerProps>): Date {
  const start = date ?? new Date();
  if (minimumDate && start < minimumDate) return minimumDate;
  if (maximumDate && start > maximumDate) return maximumDate;
  return start;
}
