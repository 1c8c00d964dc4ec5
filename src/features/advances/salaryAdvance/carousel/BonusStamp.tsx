/*
 * Draws a stamp with the bonus written over it. The modifier is turned into a short text, either a
 * sum or a percentage; without a modifier the stamp stays empty.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import type { LoanAmountModifier } from '../eligibilityRecords';
import { ModifierOperator } from '../salaryAdvanceEnums';

type Bonus = Pick<LoanAmountModifier, 'operator' | 'value'>;
type Props = {
  modifier?: Bonus;
  stampColor: string;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * ADD gives a sum, so 20 becomes "+20" with the currency tag in between. Any other operator is
 * read as a factor: 1.2 becomes "+20%". Rounding is needed because 1.2 - 1 is slightly less than
 * 0.2 in floating point.
 */
const describeBonus = ({ operator, value = 0 }: Bonus) =>
  operator === ModifierOperator.ADD ? `+<user_currency>${value}` : `+${Math.round((value - 1) * 100)}%`;

/** How much more there is, on a badge. */
export const BonusStamp = ({ modifier, stampColor, textColor = rebrandColors.bullishBlue, style }: Props) => (
  <View style={[styles.badge, style]}>
    <SVGComponent
      name={SVGName.BADGE_STAMP}
      width={56}
      height={56}
      fillColor={stampColor}
      style={StyleSheet.absoluteFill}
    />
    {modifier && (
      <Text hasRichText weight={TextWeight.BOLD} color={textColor}>
        {describeBonus(modifier)}
      </Text>
    )}
  </View>
);

/**
 * The same size as the icon, which is laid out absolutely and so adds no size of its own.
 */
const styles = StyleSheet.create({
  badge: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
});
