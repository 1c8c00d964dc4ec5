/*
 * Draws a pressable card that states what a larger advance would be worth and leads to the card
 * upsell modal. The amount comes in through the props and is shown twice, once inside the sentence
 * and once beside the currency sign within the spinner. An experiment bucket decides the look
 * only: the text, the press and the destination are the same in both variants.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { UpsellModalEntryPoints } from '@/features/card/state/upsellEntryPoints';
import { planUpsellCopy } from '@/features/plus/upsells/planUpsellCopy';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { UpsellSpinner } from '@/ui/spinners/UpsellSpinner';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';

const { TEXT, CTA, CURRENCY } = planUpsellCopy.UPSELL_BOOST;

/**
 * Each entry mixes the picture with its offsets from the card's edges; rendering splits them, so
 * what is left after name, width and height goes straight into the style. Negative offsets push a
 * sparkle past the edge: right -6 and bottom -18 let the 42 by 56 one overhang the corner. Width
 * and name together form the React key, so two entries may share one of them but not both.
 */
const sparkles = [
  { name: ImageName.SPARKLE_BLUE, width: 27, height: 36, right: 104, top: -12 },
  { name: ImageName.SPARKLE_YELLOW, width: 42, height: 56, right: -6, bottom: -18 },
  { name: ImageName.SPARKLE_YELLOW, width: 27, height: 36, left: -10, bottom: -10 },
];

type Props = { incentiveValue: number; style?: StyleProp<ViewStyle> };

/** How much more it would be with the credit-builder card. */
export function UpsellBoost({ incentiveValue, style }: Props) {
  const navigation = useStackNavigation();
  const isRedesigned = useIsInMultivariateTest(
    MultivariateTests.CBC_UPSELLS_REDESIGN,
    MultivariateTestBucket.B_SIDE,
  );
  // The tap is logged before navigating, and the entry point tells the modal that it was opened
  // from the advance flow.
  const open = () => {
    logEventDeprecated(AnalyticEvents.CBC_TAKE_LOAN_FLOW_UPSELL_TAPPED);
    navigation.navigate(Routes.CardUpsellModal, {
      hasSAIncentive: true,
      entryPoint: UpsellModalEntryPoints.CASH_ADVANCE_FLOW_UPSELL,
    });
  };
  // Later styles win, so the redesigned background replaces the default one, and the caller's
  // style can override both.
  return (
    <Touchable
      accessibilityRole="button"
      onPress={open}
      style={[styles.card, isRedesigned && styles.redesigned, style]}
    >
      <View style={styles.texts}>
        <Text hasRichText lineHeight={20}>
          {TEXT(incentiveValue)}
        </Text>
        <View style={styles.link}>
          <Text weight={TextWeight.BOLD} color={rebrandColors.blue}>
            {CTA}
          </Text>
          <SVGComponent name={SVGName.ARROW_THICK} width={16} height={12} fillColor={rebrandColors.blue} />
        </View>
      </View>
      <UpsellSpinner color={rebrandColors.blueTint1}>
        <Text hasRichText weight={TextWeight.BOLD} color={rebrandColors.white}>
          {`${CURRENCY}${incentiveValue}`}
        </Text>
      </UpsellSpinner>
      {isRedesigned &&
        sparkles.map(({ name, width, height, ...place }) => (
          <View key={width + name} aria-hidden style={[styles.sparkle, place]}>
            <Image name={name} width={width} height={height} />
          </View>
        ))}
    </Touchable>
  );
}

/**
 * Sparkles are taken out of the row layout by their absolute position, and they ignore touches so
 * that a tap on one still reaches the card.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.S,
    padding: Spacing.S,
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.trustyBlue,
  },
  redesigned: { backgroundColor: rebrandColors.blueTint3 },
  sparkle: { position: 'absolute', pointerEvents: 'none' },
  texts: { flex: 1, gap: Spacing.XXS },
  link: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS },
});
