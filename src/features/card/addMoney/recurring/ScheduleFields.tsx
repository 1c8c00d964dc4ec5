/*
 * Draws the three sections of the schedule form and turns taps into partial changes for the
 * parent, which holds the form. Amount and frequency are tiles in radio groups; the day is left to
 * DayFields.
 */
import { View } from 'react-native';
import { TopUpFrequency } from '@/features/card/state/cardEnums';
import {
  OTHER_PAYMENT_OPTION,
  RECURRING_PAYMENT_OPTIONS,
} from '@/features/card/state/creditBuilderCardConstants';
import { selectUserCurrencySymbol } from '@/features/profile/user/userSlice';
import { useAppSelector } from '@/state/hooks';
import { PageSection } from '../PageSection';
import { topupStyles } from '../topupStyles';
import { DayFields } from './DayFields';
import { OptionTile } from './OptionTile';
import { recurringCopy as copy } from './recurringCopy';
import type { ScheduleForm } from './scheduleForm';

const frequencies = [
  { label: copy.BI_WEEKLY, value: TopUpFrequency.BI_WEEKLY },
  { label: copy.MONTHLY, value: TopUpFrequency.MONTHLY },
];

type Props = { form: ScheduleForm; onChange: (change: Partial<ScheduleForm>) => void };

/** How much, how often and when. */
export function ScheduleFields({ form, onChange }: Props) {
  // Goes in front of the amounts on the tiles, but not into the values, which stay bare numbers as
  // text.
  const symbol = useAppSelector(selectUserCurrencySymbol);
  // A tap on a frequency empties the first date, as the two frequencies offer different dates, and
  // saving stays closed until a new one is picked. The weekday is kept.
  return (
    <>
      <PageSection title={copy.THE_AMOUNT}>
        <View role="radiogroup" style={topupStyles.options}>
          {RECURRING_PAYMENT_OPTIONS.map(option => {
            const isOther = option === OTHER_PAYMENT_OPTION;
            // A tile sets both fields: "150" gives option "150" and amount "150", while the one
            // for another amount gives its own name as option and an empty amount, ready for
            // typing.
            return (
              <OptionTile
                key={option}
                label={isOther ? option : `${symbol}${option}`}
                isSelected={form.option === option}
                onPress={() => onChange({ option, amount: isOther ? '' : option })}
              />
            );
          })}
        </View>
      </PageSection>
      <PageSection title={copy.HOW_OFTEN}>
        <View role="radiogroup" style={topupStyles.options}>
          {frequencies.map(({ label, value }) => (
            <OptionTile
              key={value}
              label={label}
              isSelected={form.frequency === value}
              onPress={() => onChange({ frequency: value, firstDate: '' })}
            />
          ))}
        </View>
      </PageSection>
      <PageSection title={copy.AND_THE_DAY}>
        <DayFields form={form} onChange={onChange} />
      </PageSection>
    </>
  );
}
