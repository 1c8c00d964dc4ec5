/*
 * Draws a discounted plan as a paper ticket: a picture, a dashed line, the offer in words and a
 * spinning badge that hangs over the corner. The price is split into dollars and cents so that
 * each gets its own size, and the earlier price follows struck through. The caller decides whether
 * a plan is discounted; nothing here checks it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { breakDownPrice } from '@/features/card/state/creditBuilderCardMath';
import type { SubscriptionPlan } from '@/features/plus/subscription/subscriptionPlan';
import { planUpsellCopy as copy } from '@/features/plus/upsells/planUpsellCopy';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { UpsellSpinner } from '@/ui/spinners/UpsellSpinner';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { castShadow } from '@/ui/tokens/castShadow';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';

/** What a discounted plan costs, for how long, and what it used to cost. */
export function UpsellCoupon({ plan, style }: { plan: SubscriptionPlan; style?: StyleProp<ViewStyle> }) {
  // Cents are shown only when they count for more than zero: "99" appears beside the dollars,
  // while "00" or a missing value leaves the dollars alone. Missing dollars become an empty text.
  const { dollars, cents } = breakDownPrice(plan.amount);
  // The two holes are plain white circles over the ticket's edges, so they pass for cut-outs only
  // on a white ground. Without a `previousPrice` the whole line about the old price is left out,
  // label included.
  return (
    <View style={[styles.ticket, style]}>
      <View style={[styles.hole, styles.left]} />
      <View style={[styles.hole, styles.right]} />
      <View aria-hidden>
        <Image name={ImageName.MOUTH_WITH_HEARTS} width={70} height={60} />
      </View>
      <SVGComponent name={SVGName.DASHES} width={3} height={74} />
      <View style={styles.offer}>
        <Text lineHeight={18}>
          {copy.UPSELL_OFFER_DURATION(plan.numberOfDiscountCharges, plan.discountType)}
        </Text>
        <Text lineHeight={28}>
          <Text hasRichText size={TextSize.SMALL_TITLE} weight={TextWeight.BOLD}>
            {copy.UPSELL_OFFER_DOLLARS(dollars ?? '')}
          </Text>
          {Number(cents) > 0 && (
            <Text size={TextSize.HEADLINE} weight={TextWeight.BOLD}>
              {cents}
            </Text>
          )}
          <Text size={18}>{copy.UPSELL_OFFER_FREQUENCY}</Text>
        </Text>
        {plan.previousPrice && (
          <Text size={TextSize.FOOTNOTE} lineHeight={18}>
            {copy.UPSELL_OFFER_WAS}
            <Text
              hasRichText
              size={TextSize.FOOTNOTE}
              color={rebrandColors.reallyRed}
              style={styles.previous}
            >
              {copy.UPSELL_OFFER_PREVIOUS_AMOUNT(plan.previousPrice)}
            </Text>
          </Text>
        )}
      </View>
      <UpsellSpinner size={92} style={styles.badge}>
        <Header
          hasRichText
          centered
          uppercase
          weight={HeaderWeight.BLACK}
          size={TextSize.SMALL_TITLE}
          lineHeight={22}
          style={styles.reduction}
        >
          {copy.UP_SELL_DISCOUNT_FIXED}
        </Header>
      </UpsellSpinner>
    </View>
  );
}

/**
 * Each hole is shifted outwards by half its size, 7.5, so that half of it lies on the ticket and
 * half beyond the edge.
 */
const HOLE = 15;

/**
 * Holes and badge reach outside the ticket, so clipping its overflow would cut them off. The badge
 * is 92 high and starts 46 above the top edge, so half of it stands over whatever comes before the
 * ticket; being absolute, it takes no width from the offer.
 */
const styles = StyleSheet.create({
  ticket: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    height: 92,
    paddingLeft: Spacing.S,
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.trustyBlue,
    ...castShadow({ color: rebrandColors.black, x: 0, y: 2, opacity: 0.15, blur: 6 }),
  },
  hole: {
    position: 'absolute',
    top: 32,
    width: HOLE,
    height: HOLE,
    borderRadius: HOLE,
    backgroundColor: rebrandColors.white,
  },
  left: { left: -HOLE / 2 },
  right: { right: -HOLE / 2 },
  offer: { flex: 1 },
  previous: { opacity: 0.7, textDecorationLine: 'line-through' },
  badge: { position: 'absolute', top: -46, right: -8 },
  reduction: { transform: [{ rotate: '15deg' }] },
});
