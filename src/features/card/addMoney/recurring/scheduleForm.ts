import { isValid } from 'date-fns';
import { TopUpFrequency } from '@/features/card/state/cardEnums';
import type { RecurringTopupSchedule } from '@/features/card/state/cardRecords';
import { isAutoPaymentAmount, OTHER_PAYMENT_OPTION } from '@/features/card/state/creditBuilderCardConstants';
import { readDate } from '@/utils/dates';
import { readTopupAmount } from '../amounts';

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
  const { amount, frequency, nextTopupDate } = schedule;
  return {
    amount,
    option: isAutoPaymentAmount(amount) ? amount : OTHER_PAYMENT_OPTION,
    frequency: frequency ?? newForm.frequency,
    weekday: frequency === TopUpFrequency.BI_WEEKLY ? readDate(nextTopupDate).getDay() : 0,
    firstDate: nextTopupDate,
  };
};

/** Something has changed, and it can be saved. The tile decides, and not the entry. */
export function canSave({ option, frequency, firstDate }: ScheduleForm, schedule?: RecurringTopupSchedule) {
  const isDifferent =
    schedule?.nextTopupDate !== firstDate || schedule.frequency !== frequency || schedule.amount !== option;
  return isDifferent && isValid(readDate(firstDate)) && readTopupAmount(option) > 0;
}
