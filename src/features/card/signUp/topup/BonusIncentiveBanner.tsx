/*
 * Draws a banner that advertises an incentive, with a stamp on either side of the text. The one
 * value passed in feeds both the stamps and the sentence, so the two can't disagree. It has no
 * state and reacts to no press.
 */
import { StyleSheet, View } from 'react-native';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { topupCopy } from './topupCopy';

const copy = topupCopy.CreditBuilderCardOnboardingRecurringTopupAmountScreen.BANNER;
/**
 * Sizes both the drawing and the box around it, so the badge fills its box exactly.
 */
const STAMP = 42;

/** What enough money on the card does for the next advance. */
export function BonusIncentiveBanner({ incentiveValue }: { incentiveValue: number }) {
  // One element placed twice below. The badge is stretched behind the amount, which the box
  // centres over it.
  const stamp = (
    <View style={styles.stamp}>
      <SVGComponent
        name={SVGName.BADGE_STAMP}
        width={STAMP}
        height={STAMP}
        fillColor={rebrandColors.greenTint2}
        style={StyleSheet.absoluteFill}
      />
      <Text hasRichText size={TextSize.FOOTNOTE} weight={TextWeight.BOLD} color={rebrandColors.blue}>
        {copy.INCENTIVE_AMOUNT(incentiveValue)}
      </Text>
    </View>
  );
  return (
    <View style={styles.banner}>
      {stamp}
      <Text
        centered
        hasRichText
        size={TextSize.FOOTNOTE}
        lineHeight={18}
        color={rebrandColors.white}
        style={styles.text}
      >
        {copy.TEXT(incentiveValue)}
      </Text>
      {stamp}
    </View>
  );
}

/**
 * The height is a minimum, so longer text can make the banner grow. The text takes the width that
 * the two fixed stamps leave.
 */
const styles = StyleSheet.create({
  banner: {
    minHeight: 65,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XXS,
    padding: Spacing.XS,
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.bullishBlue,
  },
  stamp: { width: STAMP, height: STAMP, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1 },
});
