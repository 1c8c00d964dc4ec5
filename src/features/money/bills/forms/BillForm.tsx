/*
 * Sets up the general payment form for a bill, with the bill's labels and schedules and today as
 * the first day to choose. Disabling it also changes the date's label from the next payment to one
 * that was paid.
 */
import { getCurrentDate } from '@/utils/clock';
import { billSchedules } from '../billSchedules';
import { billsCopy } from '../billsCopy';
import { PaymentForm } from './PaymentForm';
import type { PaymentFormState } from './usePaymentForm';

type Props = { form: PaymentFormState; dateFormat?: string; isEditingDisabled?: boolean };

export const BillForm = ({ form, dateFormat, isEditingDisabled }: Props) => (
  <PaymentForm
    form={form}
    labels={{
      amount: billsCopy.AMOUNT,
      schedule: billsCopy.FREQUENCY,
      date: isEditingDisabled ? billsCopy.PAID : billsCopy.NEXT_PAID,
    }}
    schedules={billSchedules}
    dateFormat={dateFormat}
    minimumDate={getCurrentDate()}
    isDisabled={isEditingDisabled}
  />
);
