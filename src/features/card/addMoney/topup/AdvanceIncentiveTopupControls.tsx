/*
 * Draws a slider for the amount and, below it, a row of offers that light up and glide along as
 * the amount grows. It keeps no state: the slider reports a position, the parent turns it into an
 * amount, and the new amount and total come back as props. From the total follow both the lit
 * tiles and how far the row has moved.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { CreditBuilderCardAdvanceModifier } from '@/features/card/state/cardRecords';
import { creditBuilderCardCopy } from '@/features/card/state/creditBuilderCardCopy';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Animated } from '@/ui/animation/css';
import { Touchable } from '@/ui/buttons/Touchable';
import { Slider } from '@/ui/choices/Slider';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Spacing } from '@/ui/tokens/spacing';
import { ADVANCE_INCENTIVE_ITEM_WIDTH, AdvanceIncentiveTopupItem } from './AdvanceIncentiveTopupItem';
import { getGreatestUnlockedIndex, getShift, wouldBeUnlocked } from './advanceOffers';

const copy = creditBuilderCardCopy.ADVANCE_INCENTIVE;
/**
 * Used both for the space between tiles and for the step of the shift. Were the two to differ, the
 * row would come to rest in the middle of a tile.
 */
const GAP = 14;

type Props = {
  offers: readonly CreditBuilderCardAdvanceModifier[];
  /** Dollars that would have been added in the counting period. */
  total: number;
  /** What would reach the card now, and the most that may be added. */
  currentAmount: number;
  /**
   * May be 0 while the limit is unknown; the slider then rests at its start instead of dividing by
   * zero.
   */
  maxAmount: number;
  /** From 0 to 1. */
  onSliderChange: (position: number) => void;
  onSliderStart: () => void;
  onSliderEnd: () => void;
};

/** The more money is put on the card, the higher the next advance. */
export function AdvanceIncentiveTopupControls({
  offers,
  total,
  currentAmount,
  maxAmount,
  onSliderChange,
  onSliderStart,
  onSliderEnd,
}: Props) {
  const navigation = useStackNavigation();
  const { width } = useWindowDimensions();
  // The total has to include the amount being entered, as it does when it comes from
  // useAdvanceIncentive; currentAmount serves only the slider.
  const reached = getGreatestUnlockedIndex(offers, total);
  // One step is 107 + 14 = 121 points. On a window 375 wide three tiles fit, so with four offers
  // the row moves by 121 at most, whichever offer is reached.
  const shift = getShift(reached, offers.length, width, ADVANCE_INCENTIVE_ITEM_WIDTH + GAP);
  // A typed amount can exceed the maximum, so the position is held between 0 and 1: 300 of 250
  // would be 1.2 and becomes 1.
  return (
    <View style={styles.controls}>
      <Slider
        aria-label={creditBuilderCardCopy.ADD_CASH}
        value={maxAmount ? Math.min(1, Math.max(0, currentAmount / maxAmount)) : 0}
        onChange={onSliderChange}
        onPressIn={onSliderStart}
        onPressOut={onSliderEnd}
      />
      <Header uppercase size={22} weight={HeaderWeight.BOLD}>
        {copy.TITLE}
      </Header>
      <View style={styles.window}>
        <Animated.View style={[styles.row, gliding, { transform: [{ translateX: -shift }] }]}>
          {offers.map((offer, index) => (
            <AdvanceIncentiveTopupItem
              // biome-ignore lint/suspicious/noArrayIndexKey: an offer is its place in the row
              key={`multiplier-${index}`}
              multiplier={offer}
              forceActive={wouldBeUnlocked(offer, total)}
            />
          ))}
        </Animated.View>
      </View>
      <Touchable
        accessibilityRole="link"
        reach={12}
        onPress={() => navigation.navigate(Routes.CreditBuilderCardAdvanceIncentiveTellMeMoreModal)}
      >
        <Text centered size={TextSize.BODY} color={rebrandColors.blue}>
          {copy.TELL_ME_MORE}
        </Text>
      </Touchable>
      <Text centered size={TextSize.FOOTNOTE} color={rebrandColors.grey}>
        {copy.DISCLAIMER}
      </Text>
    </View>
  );
}

const gliding = { transitionProperty: 'transform' as const, transitionDuration: AnimationDurations.long };

/**
 * The negative margin of the window undoes the side padding that AddMoneyScreen gives its content,
 * and the equal padding puts the first tile back in line. Tiles are thus cut off at the screen's
 * edge and not before it.
 */
const styles = StyleSheet.create({
  controls: { gap: Spacing.S },
  // The stamps stick out of their tiles.
  window: { overflow: 'hidden', marginHorizontal: -Spacing.S, paddingHorizontal: Spacing.S, paddingTop: 14 },
  row: { flexDirection: 'row', gap: GAP },
});
