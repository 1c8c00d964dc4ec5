import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/state/hooks';
import { selectIsCurrencyMasked } from '@/state/shared/selectors';
import { memoHelper } from '@/utils/memoHelper';
import { formatCurrency, splitCurrency } from './currencyText';
import { Text } from './Text';
import { useUserCurrencySymbol } from './userCurrency';

type Props = {
  /** In units of the currency: 12.5 is twelve pounds fifty. */
  amount?: number | null;
  /** What stands before the symbol: a minus where it belongs (`true`), or any text. Not beside `showNegative`. */
  prefix?: boolean | ((amount: number) => string);
  /** Without this and without a `prefix`, a negative amount has no sign. */
  showNegative?: boolean;
  showZeros?: boolean;
  /** Sets the decimals smaller than the whole units. */
  isSplitStyle?: boolean;
  decimalDigits?: number;
  /** Writes the whole units of the split style. */
  formatUnit?: (unit: number) => string;
  size?: number;
  fractionalSize?: number;
  /** How far it grows with the system's text size. */
  maxFontSizeMultiplier?: number;
  currencyStyles?: StyleProp<TextStyle>;
  wrapStyles?: StyleProp<ViewStyle>;
  testID?: string;
};

/** An amount of money in the user's currency, hidden while the user wants amounts hidden. */
export const Currency = memoHelper(function Currency({
  amount,
  prefix,
  isSplitStyle,
  decimalDigits,
  formatUnit,
  size,
  fractionalSize = 12,
  maxFontSizeMultiplier,
  currencyStyles,
  wrapStyles,
  testID,
  ...signs
}: Props) {
  const symbol = useUserCurrencySymbol();
  const isMasked = useAppSelector(selectIsCurrencyMasked);
  const isSplit = isSplitStyle && Boolean(amount);
  const unitSize = size || (isSplit ? 16 : 14);

  if (isMasked) {
    return (
      <View testID={testID} style={[styles.row, wrapStyles]} accessible accessibilityLabel="Hidden amount">
        {/* Large digits can be read through a blur, and iPhones draw none here: so there are no digits. */}
        <View style={{ filter: `blur(${unitSize / 8}px)` }}>
          <Text size={unitSize} maxFontSizeMultiplier={maxFontSizeMultiplier} style={currencyStyles}>
            {`${symbol}••••`}
          </Text>
        </View>
      </View>
    );
  }

  const options = { ...signs, symbol, prefix: prefixOf(amount, prefix) };
  const { unit, subUnit } = isSplit
    ? splitCurrency(amount, { ...options, formatUnit })
    : { unit: formatCurrency(amount, { ...options, decimalDigits }), subUnit: undefined };

  return (
    <View
      testID={testID}
      style={[styles.row, wrapStyles]}
      // Read out as one amount, not as two numbers.
      accessible={isSplit}
      accessibilityLabel={isSplit ? unit + subUnit : undefined}
    >
      <Text
        testID="unit"
        size={unitSize}
        maxFontSizeMultiplier={maxFontSizeMultiplier}
        style={currencyStyles}
      >
        {unit}
      </Text>
      {subUnit && (
        <Text
          testID="subUnit"
          size={fractionalSize}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          style={currencyStyles}
        >
          {subUnit}
        </Text>
      )}
    </View>
  );
});

function prefixOf(amount: Props['amount'], prefix: Props['prefix']): string {
  if (!amount || !prefix) return '';
  if (prefix === true) return amount < 0 ? '-' : '';
  return prefix(amount);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline' },
});
