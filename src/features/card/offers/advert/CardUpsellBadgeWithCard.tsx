/*
 * Draws the card tilted on a stamp, and in front of it a discount sticker when there is a
 * reduction to show. The store supplies the plan and whether there is a subscription still without
 * a card; the rest is fixed sizes and offsets. The whole is hidden from screen readers, so a page
 * that uses it has to tell of the discount in words of its own.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { selectHasBuilderCardSubscriptionWithNoCard } from '@/features/card/state/cardSelectors';
import { SubscriptionPlanName } from '@/features/plus/subscription/subscriptionEnums';
import { isDiscounted } from '@/features/plus/subscription/subscriptionPlan';
import { selectSubscriptionPlans } from '@/features/plus/subscription/subscriptionSlice';
import { planUpsellCopy } from '@/features/plus/upsells/planUpsellCopy';
import { useAppSelector } from '@/state/hooks';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { rebrandColors } from '@/ui/tokens/colors';
import { scaleHeight, scaleSmallDevice } from '@/ui/tokens/screenScaleUtils';

/**
 * Picked when the module loads, not at each render. The same object sizes both the outer view and
 * the stamp in it, so they cannot drift apart.
 */
const STAMP = scaleSmallDevice({ width: 176, height: 180 }, { width: 216, height: 224 });
const CARD = scaleSmallDevice({ width: 180, height: 104 }, { width: 228, height: 128 });
/**
 * Width and height alike, shared by the sticker and the shape behind its words.
 */
const STICKER = 110;

/** The card on a stamp, with what is taken off its price. */
export function CardUpsellBadgeWithCard({ style }: { style?: StyleProp<ViewStyle> }) {
  const plan = useAppSelector(selectSubscriptionPlans)[SubscriptionPlanName.VORDA_MONTHLY];
  // Somebody who has subscribed but has no card yet sees no sticker, even when the plan is
  // discounted.
  const hasPlan = useAppSelector(selectHasBuilderCardSubscriptionWithNoCard);
  return (
    <View aria-hidden style={[STAMP, style]}>
      <SVGComponent name={SVGName.BADGE_STAMP} {...STAMP} fillColor={rebrandColors.redTint2} />
      <View style={styles.card}>
        <Image name={ImageName.CARD_BLANK} {...CARD} />
      </View>
      {isDiscounted(plan) && !hasPlan && (
        <View style={styles.sticker}>
          <SVGComponent
            name={SVGName.BADGE_STAMP}
            width={STICKER}
            height={STICKER}
            fillColor={rebrandColors.green}
            style={StyleSheet.absoluteFill}
          />
          <Header
            hasRichText
            centered
            uppercase
            weight={HeaderWeight.BOLD}
            size={34}
            lineHeight={34}
            color={rebrandColors.blue}
            style={styles.reduction}
          >
            {planUpsellCopy.UP_SELL_DISCOUNT_FIXED}
          </Header>
        </View>
      )}
    </View>
  );
}

/**
 * Card and sticker are placed from the top left corner of the outer view. The sticker runs from 40
 * to 150 across and from -20 to 90 down, so it stands out above the stamp. Its words tilt by the
 * same 15 degrees as the card.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    top: scaleHeight(48, 60),
    left: scaleHeight(32, 36),
    transform: [{ rotate: '15deg' }],
  },
  sticker: {
    position: 'absolute',
    top: -20,
    left: 40,
    width: STICKER,
    height: STICKER,
    alignItems: 'center',
    justifyContent: 'center',
  },
  reduction: { transform: [{ rotate: '15deg' }] },
});
