/*
 * Draws the fields for an amount, a schedule and a date, and reports each change to the form state
 * it is given. It holds no values itself: what is typed goes through `set` and comes back in
 * `values`. Which fields appear depends on the schedule and on whether the form is disabled.
 */
import { StyleSheet, View } from 'react-native';
import type { Choice } from '@/ui/fields/ChoiceList';
import { DateInputField } from '@/ui/fields/DateInputField';
import { FormWrapper, InputSection } from '@/ui/fields/FormLayout';
import { InputField } from '@/ui/fields/InputField';
import { PickerField } from '@/ui/fields/PickerField';
import { useUserCurrencySymbol } from '@/ui/text/userCurrency';
import { formatISODate, readDate } from '@/utils/dates';
import { BillSchedule } from '../billSchedules';
import { billsCopy } from '../billsCopy';
import type { PaymentFormState } from './usePaymentForm';

type Props = {
  form: PaymentFormState;
  labels: { amount: string; schedule: string; date: string };
  schedules: readonly Choice<string>[];
  dateFormat?: string;
  /** The first day to choose from. */
  minimumDate?: Date;
  isDisabled?: boolean;
};

/** How much, how often, and when next. */
export function PaymentForm({ form, labels, schedules, dateFormat, minimumDate, isDisabled }: Props) {
  // `errors` stays empty until something was changed or a submit was tried, so a fresh form shows
  // no messages.
  const { values, errors, set } = form;
  const symbol = useUserCurrencySymbol();
  // A one-off payment has no date field, and when disabled no schedule either, which leaves the
  // amount alone. A date chosen before the switch to one-off stays in the form's state, though it
  // is no longer shown.
  const isOneOff = values.schedule === BillSchedule.ONE_OFF;
  // The state keeps the date as text, while the field works with a Date, so it is converted both
  // ways. Cancelling the picker empties the date, which is an error for a regular payment.
  return (
    <View style={isDisabled && styles.disabled}>
      <FormWrapper>
        <InputSection>
          <InputField
            label={labels.amount}
            value={values.amount}
            prefix={symbol}
            keyboardType="numeric"
            autoCorrect={false}
            returnKeyType="done"
            maxLength={12}
            editable={!isDisabled}
            isDisabled={isDisabled}
            errorMessage={errors.amount}
            // A sign that was pasted stands before the amount already.
            onChangeText={amount => set({ amount: amount.replace(symbol, '') })}
          />
        </InputSection>
        {!(isDisabled && isOneOff) && (
          <InputSection>
            <PickerField
              label={labels.schedule}
              items={schedules}
              value={values.schedule}
              doneText={billsCopy.DONE}
              isDisabled={isDisabled}
              errorMessage={errors.schedule}
              onValueChange={schedule => set({ schedule })}
            />
          </InputSection>
        )}
        {!isOneOff && (
          <InputSection>
            <DateInputField
              label={labels.date}
              date={values.date ? readDate(values.date) : undefined}
              format={dateFormat}
              minimumDate={minimumDate}
              isDisabled={isDisabled}
              errorMessage={errors.date}
              onConfirm={date => set({ date: formatISODate(date) })}
              onCancel={() => set({ date: '' })}
            />
          </InputSection>
        )}
      </FormWrapper>
    </View>
  );
}

const styles = StyleSheet.create({ disabled: { opacity: 0.7 } });
