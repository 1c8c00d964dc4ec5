/*
 * Draws one offer as a tile: the unmodified advance struck through, the modified one large below
 * it, and a bonus stamp on the corner. The tile is faint until the offer is reached, and fades
 * between the two looks. Being memoised, it is drawn again only when one of its props changes.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BonusStamp } from '@/features/advances/salaryAdvance/carousel/BonusStamp';
import type { CreditBuilderCardAdvanceModifier } from '@/features/card/state/cardRecords';
import { creditBuilderCardCopy } from '@/features/card/state/creditBuilderCardCopy';
import { Animated } from '@/ui/animation/css';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { StrikeThrough } from '@/ui/text/StrikeThrough';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';

const { CURRENCY } = creditBuilderCardCopy.ADVANCE_INCENTIVE;
/**
 * Exported because the row works out its shift from it; the tile must keep exactly this width for
 * the shift to end on a tile.
 */
export const ADVANCE_INCENTIVE_ITEM_WIDTH = 107;

type Props = {
  multiplier: CreditBuilderCardAdvanceModifier;
  /** The amount that is being entered would bring it. */
  forceActive?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A higher advance, with what it would be without the money. */
export const AdvanceIncentiveTopupItem = memo(function AdvanceIncentiveTopupItem({
  multiplier,
  forceActive,
  style,
}: Props) {
  // Either is enough: an offer that is active already stays bright even when the entered amount
  // alone would not bring it.
  const isReached = multiplier.active || forceActive;
  // A missing amount leaves the currency mark by itself, where the template would otherwise print
  // the word undefined.
  return (
    <Animated.View style={[styles.tile, fading, { opacity: isReached ? 1 : 0.4 }, style]}>
      <View>
        <Header hasRichText size={20} color={rebrandColors.purpleTint3}>
          {`${CURRENCY}${multiplier.unmodifiedAmount ?? ''}`}
        </Header>
        <StrikeThrough color={rebrandColors.purpleTint3} />
      </View>
      <Header hasRichText size={40} lineHeight={42} weight={HeaderWeight.BOLD} color={rebrandColors.white}>
        {`${CURRENCY}${multiplier.modifiedAmount ?? ''}`}
      </Header>
      <BonusStamp modifier={multiplier} stampColor={rebrandColors.green} style={styles.stamp} />
    </Animated.View>
  );
});

const fading = { transitionProperty: 'opacity' as const, transitionDuration: AnimationDurations.long };

/**
 * The stamp is shrunk to 48/56, about 0.86 of its size, and placed 16 points beyond the top and
 * right edges, so a parent that clips has to leave room for it.
 */
const styles = StyleSheet.create({
  tile: {
    width: ADVANCE_INCENTIVE_ITEM_WIDTH,
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: rebrandColors.litLavendar,
  },
  stamp: { position: 'absolute', top: -16, right: -16, transform: [{ scale: 48 / 56 }] },
});
