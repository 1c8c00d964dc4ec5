/*
 * Lists what comes with the card, one box for each entry of the shared copy, and marks the cash
 * advance box when the user has an incentive. The largest advance goes into the copy, while the
 * incentive decides on both the longer header and the badge in the corner. The badge is exported,
 * so it can be drawn outside this list too.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { selectLocaleMax } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { useHasBuilderIncentive } from '@/features/card/state/cardHooks';
import { CreditBuilderCardFeature } from '@/features/plus/upsells/creditBuilderCardFeatureData';
import { planUpsellCopy } from '@/features/plus/upsells/planUpsellCopy';
import { useAppSelector } from '@/state/hooks';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleSmallDevice, scaleWidth } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';

const copy = planUpsellCopy.CREDIT_BUILDER_ADVERT_MODAL_FEATURES;

/** All that comes with the card, box by box. */
export function CreditBuilderAdvertModalFeatures({ style }: { style?: StyleProp<ViewStyle> }) {
  const localeMax = useAppSelector(selectLocaleMax);
  // The value is read just for the boosted box; without an incentive no badge is drawn and it goes
  // unused.
  const { hasIncentive, incentiveValue } = useHasBuilderIncentive();
  return (
    <View style={[styles.list, style]}>
      <Text lineHeight={20} color={rebrandColors.grey}>
        {copy.TITLE}
      </Text>
      {copy.FEATURE_LIST(localeMax).map(({ NAME, CHARACTER, HEADER, SUBHEADER }) => {
        // Two conditions at once: the user has an incentive, and this is the cash advance box. The
        // other boxes keep their plain header even for a user with an incentive. NAME is also the
        // key of the box, so two entries must not share it.
        const isBoosted = hasIncentive && NAME === CreditBuilderCardFeature.CASH_ADVANCE;
        return (
          <View key={NAME} style={styles.box}>
            <Text lineHeight={24}>
              <Text size={TextSize.CALLOUT}>{CHARACTER}</Text>
              <Text size={TextSize.BODY} weight={TextWeight.SEMIBOLD} color={rebrandColors.bullishBlue}>
                {isBoosted ? `${HEADER} ${copy.HAS_BOOST}` : HEADER}
              </Text>
            </Text>
            <Text hasRichText>{SUBHEADER}</Text>
            {isBoosted && <IncentiveBadge incentiveValue={incentiveValue} style={styles.badge} />}
          </View>
        );
      })}
    </View>
  );
}

type BadgeProps = { incentiveValue: number; style?: StyleProp<ViewStyle> };

/**
 * The stamp fills the whole square and comes first, so the amount is drawn on top of it. STAMP and
 * AMOUNT are declared further down, which works because they are read when the badge renders,
 * after the module has loaded.
 */
export const IncentiveBadge = ({ incentiveValue, style }: BadgeProps) => (
  <View style={[styles.stamp, style]}>
    <SVGComponent
      name={SVGName.BADGE_STAMP}
      width={STAMP}
      height={STAMP}
      fillColor={rebrandColors.blueTint1}
      style={StyleSheet.absoluteFill}
    />
    <Header
      hasRichText
      uppercase
      weight={HeaderWeight.BOLD}
      size={AMOUNT}
      lineHeight={AMOUNT}
      color={rebrandColors.white}
    >
      {copy.INCENTIVE_VALUE(incentiveValue)}
    </Header>
  </View>
);

/**
 * Has to stay above the styles, which read it while the module is still loading.
 */
const STAMP = 92;
const AMOUNT = scaleSmallDevice(TextSize.BODY, TextSize.HEADLINE);

/**
 * The badge is pulled out of its box by 20 points at the top and by a scaled amount at the right,
 * and the box's hidden overflow cuts off what sticks out. Of its 92 points of height, at most 72
 * can be seen.
 */
const styles = StyleSheet.create({
  list: { gap: Spacing.XXXS },
  box: {
    padding: Spacing.XS,
    borderRadius: 10,
    backgroundColor: rebrandColors.surfaceDisabled,
    overflow: 'hidden',
  },
  badge: { position: 'absolute', top: -20, right: scaleWidth(-40, -25) },
  stamp: { width: STAMP, height: STAMP, justifyContent: 'center', paddingLeft: Spacing.S },
});
