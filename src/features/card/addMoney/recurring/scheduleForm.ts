import { isValid } from 'date-fns';
import { type CreditBuilderCardTopupSource, TopUpFrequency } from '@/features/card/state/cardEnums';
import type { RecurringTopupSchedule } from '@/features/card/state/cardRecords';
import { isAutoPaymentAmount, OTHER_PAYMENT_OPTION } from '@/features/card/state/creditBuilderCardConstants';
import { readDate } from '@/utils/dates';
import { readAmount } from '@/utils/money';
import { MOST } from '../amounts';

export type ScheduleForm = {
  /** Dollars, as they stand in the entry. */
  amount: string;
  /** The tile that is chosen, or what was typed last. */
  option: string;
  frequency: TopUpFrequency;
  /** From Monday, 1, to Friday; 0 as long as none is chosen. */
  weekday: number;
  /** "YYYY-MM-DD" */
  firstDate: string;
};

const DEFAULT_AMOUNT = '250';

export const newForm: ScheduleForm = {
  amount: DEFAULT_AMOUNT,
  option: DEFAULT_AMOUNT,
  frequency: TopUpFrequency.BI_WEEKLY,
  weekday: 0,
  firstDate: '',
};

/** What the form shows of a schedule that is there. */
export const toForm = (schedule?: RecurringTopupSchedule): ScheduleForm => {
  if (!schedule) return newForm;
  const { amount, frequency = newForm.frequency, nextTopupDate } = schedule;
  return {
    amount,
    option: isAutoPaymentAmount(amount) ? amount : OTHER_PAYMENT_OPTION,
    frequency,
    weekday: frequency === TopUpFrequency.BI_WEEKLY ? readDate(nextTopupDate).getDay() : 0,
    firstDate: nextTopupDate,
  };
};

/** The first date counts once it falls on the weekday that was chosen. */
export const withFittingDate = (form: ScheduleForm): ScheduleForm =>
  form.frequency === TopUpFrequency.BI_WEEKLY && readDate(form.firstDate).getDay() !== form.weekday
    ? { ...form, firstDate: '' }
    : form;

/** Something has changed, and it can be saved. */
export function canSave(
  { amount, frequency, firstDate }: ScheduleForm,
  topupSource: CreditBuilderCardTopupSource,
  schedule?: RecurringTopupSchedule,
) {
  const dollars = readAmount(amount, MOST);
  const isDifferent =
    schedule?.nextTopupDate !== firstDate ||
    schedule.frequency !== frequency ||
    schedule.topupSource !== topupSource ||
    Number(schedule.amount) !== dollars;
  return isDifferent && isValid(readDate(firstDate)) && Boolean(dollars);
}
