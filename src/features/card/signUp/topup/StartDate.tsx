/*
 * Shows the picker for the first day of a repeating transfer, with a heading that depends on
 * whether a day is suggested. It keeps no selection itself: date comes in and onChange reports
 * out.
 */
import { StyleSheet, View } from 'react-native';
import { PickerField } from '@/ui/fields/PickerField';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import type { PickerOption } from '@/utils/dates';
import { topupCopy } from './topupCopy';

const copy = topupCopy.CreditBuilderCardOnboardingRecurringTopupAmountScreen;
/**
 * This DATE_HEADER is the longer text for a suggested day; the one directly on copy is the plain
 * heading.
 */
const { DATE_HEADER, DATE_SUBHEADER } = copy.TOPUP_SUGGESTION_B_SIDE;

type Props = {
  days: PickerOption[];
  /**
   * Either the value of one of the days or '', which matches the placeholder and means that
   * nothing is selected.
   */
  date: string;
  /** A day is recommended, and stands out. */
  isSuggested: boolean;
  onChange: (date: string) => void;
};

/** When regular money moves for the first time. */
export const StartDate = ({ days, date, isSuggested, onChange }: Props) => (
  <View style={styles.block}>
    {isSuggested ? (
      <Text lineHeight={20}>{DATE_HEADER}</Text>
    ) : (
      <Header uppercase size={TextSize.HEADLINE} weight={HeaderWeight.BOLD}>
        {copy.DATE_HEADER}
      </Header>
    )}
    <Text weight={TextWeight.SEMIBOLD}>{DATE_SUBHEADER}</Text>
    <PickerField
      items={days}
      value={date}
      placeholder={{ label: copy.DATE_PLACEHOLDER, value: '' }}
      onValueChange={value => onChange(value)}
      inputStyle={isSuggested && date ? styles.suggested : undefined}
    />
  </View>
);

/**
 * The suggested style needs a non-empty date as well, so the placeholder is never highlighted.
 */
const styles = StyleSheet.create({
  block: { gap: Spacing.XXS },
  suggested: { fontWeight: 'bold', color: rebrandColors.positiveGreen },
});
