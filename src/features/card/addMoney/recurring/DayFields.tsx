/*
 * Draws the pickers for the days of a recurring payment. It keeps no state: values come from the
 * form, and a choice goes back as a partial change.
 */
import { StyleSheet, View } from 'react-native';
import { TopUpFrequency } from '@/features/card/state/cardEnums';
import { InputField } from '@/ui/fields/InputField';
import { PickerField } from '@/ui/fields/PickerField';
import { Spacing } from '@/ui/tokens/spacing';
import { formatDate, getBiweeklyDates, getMonthlyDates, PICKER_LABEL_FORMAT } from '@/utils/dates';
import { recurringCopy as copy } from './recurringCopy';
import type { ScheduleForm } from './scheduleForm';

/**
 * Monday is 1 and Friday 5, the numbers that getDay gives, against which withFittingDate checks
 * the first date. 0 stays free for the placeholder.
 */
const weekdays = copy.DAYS_OF_WEEK.map((label, index) => ({ label, value: index + 1 }));

type Props = { form: ScheduleForm; onChange: (change: Partial<ScheduleForm>) => void };

/** When the money moves: the weekday where there is one, and the first date. */
export function DayFields({ form: { frequency, weekday, firstDate }, onChange }: Props) {
  const isBiweekly = frequency === TopUpFrequency.BI_WEEKLY;
  // Another weekday brings another list. A first date chosen earlier that falls on a different day
  // is emptied by withFittingDate before the form comes back here.
  const offered = isBiweekly ? getBiweeklyDates(weekday) : getMonthlyDates();
  // A payment that is set up may come before the days on offer.
  const isMissing = Boolean(firstDate) && offered.every(({ value }) => value !== firstDate);
  // Goes in front of the offered dates when isMissing, so that the picker has an item for its
  // value. An empty date does not count as missing, as the placeholder has that value.
  const held = { label: formatDate(firstDate, PICKER_LABEL_FORMAT), value: firstDate };
  return (
    <>
      {isBiweekly && (
        <View style={styles.row}>
          <InputField isDisabled label={copy.PAY} value={copy.EVERY_OTHER} containerStyle={styles.half} />
          <PickerField
            label=" "
            items={weekdays}
            value={weekday}
            placeholder={{ label: copy.SELECT, value: 0 }}
            onValueChange={value => onChange({ weekday: value })}
            wrapperStyle={styles.half}
          />
        </View>
      )}
      <PickerField
        label={copy.FIRST_PAYMENT}
        items={isMissing ? [held, ...offered] : offered}
        value={firstDate}
        placeholder={{ label: copy.SELECT, value: '' }}
        onValueChange={value => onChange({ firstDate: value })}
      />
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: Spacing.XS }, half: { flex: 1 } });
