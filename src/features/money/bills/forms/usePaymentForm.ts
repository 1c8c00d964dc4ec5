import { useState } from 'react';
import { z } from 'zod';
import { plainAmount } from '@/utils/money';
import { validationRules } from '@/utils/validation';
import { BillSchedule } from '../billSchedules';
import { billsCopy } from '../billsCopy';

/** What is paid again and again, as the form shows it. The date is the next one, "YYYY-MM-DD". */
export type PaymentDetails = { amount: string; schedule: string; date: string };
type Field = keyof PaymentDetails;

const regular = z.object({
  amount: validationRules.currency.refine(amount => Number(amount) > 0, billsCopy.NO_AMOUNT),
  schedule: validationRules.required,
  date: validationRules.required,
});
const oneOff = regular.extend({ date: z.string() });

function findErrors(details: PaymentDetails): Partial<Record<Field, string>> {
  const schema = details.schedule === BillSchedule.ONE_OFF ? oneOff : regular;
  const issues = schema.safeParse(details).error?.issues ?? [];
  // A field shows the first rule that it breaks.
  return Object.fromEntries(issues.map(({ path, message }) => [path[0], message]).reverse());
}

/** "45.00"; nothing for what is no amount. */
export const toAmountText = (amount: number | string) => {
  const value = Number.parseFloat(String(amount));
  return Number.isFinite(value) ? value.toFixed(2) : '';
};

/** Of a bill, or of pay. Nobody is told what is wrong before they have changed something, or want to go on. */
export function usePaymentForm(
  initial: PaymentDetails,
  onChange?: (change: Partial<PaymentDetails>) => void,
) {
  const [typed, setTyped] = useState<Partial<PaymentDetails>>({});
  const [isChecked, setIsChecked] = useState(false);
  const changes = { ...typed, ...(typed.amount !== undefined && { amount: plainAmount(typed.amount) }) };
  const errors = findErrors({ ...initial, ...changes });
  const isReady = Object.keys(errors).length === 0;

  return {
    values: { ...initial, ...typed },
    /** Only what the user has changed. */
    changes,
    errors: isChecked ? errors : {},
    /** All is there, and makes sense. */
    isReady,
    /** Something is wrong, and the user has been told. */
    isWrong: isChecked && !isReady,
    set(change: Partial<PaymentDetails>) {
      setTyped({ ...typed, ...change });
      setIsChecked(true);
      onChange?.(change);
    },
    /** For the press of the button that sends the form: shows what is wrong, or goes on. */
    submit(send: () => void) {
      setIsChecked(true);
      if (isReady) send();
    },
  };
}

export type PaymentFormState = ReturnType<typeof usePaymentForm>;
