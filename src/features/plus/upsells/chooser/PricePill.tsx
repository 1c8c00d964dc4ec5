/*
 * Shows the monthly price of a plan, and the panel that goes around a price while a discount runs.
 * The panel does not work out the present price: it takes it as `children` and puts the duration
 * above it, the former price below it and a badge with the reduction at its corner. The wording
 * comes from the shared copy, filled in from the plan.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SubscriptionPlan } from '@/features/plus/subscription/subscriptionPlan';
import { UpsellSpinner } from '@/ui/spinners/UpsellSpinner';
import { Currency } from '@/ui/text/Currency';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { getFontFamily, Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { SCREEN_WIDTH } from '@/ui/tokens/screenScaleUtils';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { scaledValue } from '@/utils/scaledValue';
import { planUpsellCopy, reductionOf } from '../planUpsellCopy';
import { growth } from './fighterLook';

const copy = planUpsellCopy;

/**
 * `payableAmount` goes through `Number`, so it has to be a plain decimal such as "4.99". With a
 * currency sign or a comma it would become NaN.
 */
type Props = { payableAmount: string; style?: StyleProp<ViewStyle> };

/**
 * The `growth` props cap the text size: at a system scale of 1.5 these texts are drawn at 1.1. The
 * caller's `style` comes last and wins over the row's own.
 */
export const PricePill = ({ payableAmount, style }: Props) => (
  <View style={[styles.price, style]}>
    <Currency
      amount={Number(payableAmount)}
      size={TextSize.BODY}
      currencyStyles={styles.amount}
      {...growth}
    />
    <Text {...growth} size={TextSize.FOOTNOTE}>
      {copy.BORROW_TAB_REDESIGN.CHOOSE_FIGHTER.PER_MONTH}
    </Text>
  </View>
);

/** What a plan costs for now, for how long, and what it used to cost. */
export function DiscountPricePill({ plan, children }: { plan: SubscriptionPlan; children: ReactNode }) {
  // May come out empty, and its line is then left out. `Boolean` turns it into a plain false,
  // since React Native does not take a bare string inside a View.
  const duration = copy.UPSELL_OFFER_DURATION(plan.numberOfDiscountCharges, plan.discountType);
  return (
    <View style={styles.offer}>
      {Boolean(duration) && (
        <Text {...growth} size={TextSize.FOOTNOTE}>
          {duration}
        </Text>
      )}
      {children}
      {plan.previousPrice && (
        <Text
          {...growth}
          hasRichText
          size={TextSize.FOOTNOTE}
          color={rebrandColors.grey}
          style={styles.previous}
        >
          {copy.UPSELL_OFFER_PREVIOUS_AMOUNT(plan.previousPrice)}
        </Text>
      )}
      <UpsellSpinner color={rebrandColors.green} size={scaledValue(66)} style={styles.badge}>
        <Header
          hasRichText
          uppercase
          centered
          weight={HeaderWeight.BLACK}
          size={scaledValue(TextSize.HEADLINE)}
          lineHeight={scaledValue(19)}
          style={styles.reduction}
        >
          {copy.PRICE_PILL_REDUCTION(reductionOf(plan))}
        </Header>
      </UpsellSpinner>
    </View>
  );
}

/**
 * The panel sits against the right edge, so only its left corners are round. The badge reaches 20
 * points past that edge, and its height depends on the screen: a width of 389 gives -24, one of
 * 390 gives -12. This is settled once, when the module loads.
 */
const styles = StyleSheet.create({
  price: { flexDirection: 'row', alignItems: 'center' },
  amount: { fontFamily: getFontFamily(TextWeight.BOLD) },
  offer: {
    position: 'absolute',
    top: 14,
    right: 0,
    width: scaledValue(156),
    paddingVertical: Spacing.XXS,
    paddingLeft: Spacing.XS,
    borderTopLeftRadius: Radii.M,
    borderBottomLeftRadius: Radii.M,
    backgroundColor: rebrandColors.redTint3,
  },
  previous: { textDecorationLine: 'line-through' },
  // On a narrow card it would cover the price.
  badge: { position: 'absolute', top: SCREEN_WIDTH < 390 ? -24 : -12, right: -20 },
  reduction: { transform: [{ rotate: '15deg' }] },
});
