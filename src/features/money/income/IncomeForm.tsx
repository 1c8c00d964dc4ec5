/*
 * Shows the shared payment form in the words of an income: its own labels, the pay schedules, and
 * an earliest date. The form's state comes from the caller, who also does the saving.
 */
import { isValid } from 'date-fns';
import { billScheduleMap } from '@/features/money/bills/billSchedules';
import { PaymentForm } from '@/features/money/bills/forms/PaymentForm';
import type { PaymentFormState } from '@/features/money/bills/forms/usePaymentForm';
import { readDate } from '@/utils/dates';
import { incomeCopy } from './incomeCopy';
import { IncomeSchedule, IncomeStage } from './incomeEnums';

const copy = incomeCopy[IncomeStage.CONFIRM_PAYCHECK];
const labels = { amount: copy.FORM_AMOUNT, schedule: copy.FORM_FREQUENCY, date: copy.FORM_NEXT_PAYDAY };

/**
 * The values come from the income enum but the labels from the bills' map, so a new schedule needs
 * an entry there too.
 */
const incomeSchedules = Object.values(IncomeSchedule).map(value => ({
  label: billScheduleMap[value]!,
  value: value as string,
}));

type Props = {
  form: PaymentFormState;
  /** The day of the latest paycheck. The next one comes no earlier. */
  latestPayday?: string;
};

export function IncomeForm({ form, latestPayday = '' }: Props) {
  // Only a valid date becomes the lower bound.
  const earliest = readDate(latestPayday);
  return (
    <PaymentForm
      form={form}
      labels={labels}
      schedules={incomeSchedules}
      minimumDate={isValid(earliest) ? earliest : undefined}
    />
  );
}
