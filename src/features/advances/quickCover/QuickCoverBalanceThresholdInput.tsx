/*
 * Offers an amount field, a line for its error and a row of chips, all working on one string that
 * the parent owns. Typing and choosing both call the parent's setter, and the next render derives
 * the rest from the string it gets back: the parsed number, the error and the selected chip.
 * Nothing is stored here, so field and chips cannot drift apart.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { selectUserCurrencySymbol } from '@/features/profile/user/userSlice';
import type { RouteName } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { SelectableChip } from '@/ui/buttons/SelectableChip';
import { TopupAmountInput } from '@/ui/fields/TopupAmountInput';
import { Text, TextSize } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { quickCoverCopy } from './quickCoverCopy';
import { isTooHigh, isTooLow, readThreshold, topUpAmounts } from './threshold';

const copy = quickCoverCopy.SETUP.BALANCE_THRESHOLD;
/**
 * Label of the chip whose amount is the empty string, and the amount logged when it is chosen.
 */
const OTHER = 'Other';

type Props = {
  description: string;
  /**
   * Raw text rather than a number, so a half-typed entry stays in the field exactly as typed.
   */
  balanceThreshold: string;
  setBalanceThreshold: (text: string) => void;
  /** Begins the names of what is logged. */
  route: RouteName;
};

/** How low the balance may go: typed, or one of the usual amounts. */
export function QuickCoverBalanceThresholdInput({
  description,
  balanceThreshold,
  setBalanceThreshold,
  route,
}: Props) {
  const symbol = useAppSelector(selectUserCurrencySymbol);
  const threshold = readThreshold(balanceThreshold);
  // Too high is tested first, and one message at most is shown. If neither test holds, the result
  // is false, which selects the plain styles and renders no text.
  const error =
    (isTooHigh(threshold) && copy.THRESHOLD_TOO_HIGH) || (isTooLow(threshold) && copy.THRESHOLD_TOO_LOW);
  // Compares text, not numbers: with '50' in the list, '50' matches but '50.0' does not.
  const isUsual = topUpAmounts.includes(balanceThreshold);

  const onType = (amount: string) => {
    setBalanceThreshold(amount);
    logEvent({
      route,
      component: 'custom_amount_input',
      action: AnalyticsEventAction.TYPED,
      extra: { amount },
    });
  };
  // The chosen amount replaces the whole text. The last resort chip has an empty amount, so
  // choosing it clears the field for typing, and the log falls back to its label.
  const onChoose = (amount: string) => {
    logEvent({
      route,
      component: 'primary_cta',
      action: AnalyticsEventAction.TAPPED,
      extra: { amount: amount || OTHER },
    });
    setBalanceThreshold(amount);
  };
  // A chip with an amount is selected on an exact match. The one without is selected for an
  // unlisted text such as '37', and for an empty one, which needs its own check because the list
  // itself can contain the empty string. The error line has a minimum height, so a one-line
  // message does not push the chips down.
  return (
    <View>
      <Text size={TextSize.BODY} lineHeight={24} style={styles.description}>
        {description}
      </Text>
      <TopupAmountInput
        testID="quick-cover-amount-input"
        amountSymbol={symbol}
        amount={balanceThreshold}
        onChange={onType}
        style={error ? styles.wrongBox : undefined}
        textStyle={error ? styles.wrongText : undefined}
      />
      <View aria-live="polite" style={styles.errorLine}>
        {error && (
          <Text hasRichText size={TextSize.CALLOUT} color={colorRoles.background.negative}>
            {error}
          </Text>
        )}
      </View>
      <View style={styles.chips}>
        {topUpAmounts.map(amount => (
          <View key={amount} style={styles.chip}>
            <SelectableChip
              label={amount ? `${symbol}${amount}` : OTHER}
              isSelected={amount ? amount === balanceThreshold : !isUsual || !balanceThreshold}
              onPress={() => onChoose(amount)}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  description: { marginBottom: Spacing.S },
  wrongBox: { borderColor: colorRoles.background.negative },
  wrongText: { color: colorRoles.background.negative },
  errorLine: { minHeight: 36, justifyContent: 'center' },
  chips: { flexDirection: 'row', gap: Spacing.XXS },
  chip: { flex: 1 },
});
