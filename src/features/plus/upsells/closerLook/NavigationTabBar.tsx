/*
 * Shows the plans as tabs, with a highlight that glides to the focused one. The parent owns the
 * focused plan: a press is only passed up, and the highlight moves once the new plan comes back as
 * a prop. Its place and width come from the tabs' own measured layouts, so the tabs have to be
 * laid out before it can be drawn.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { Animated, cubicBezier, useReducedMotion } from '@/ui/animation/css';
import { Touchable } from '@/ui/buttons/Touchable';
import { getHeadingFontFamily, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Radii } from '@/ui/tokens/spacing';
import { useOnChange } from '@/utils/hooks';
import { scaledValue } from '@/utils/scaledValue';
import { SubscriptionTitle } from '../planEnums';
import { planUpsellCopy } from '../planUpsellCopy';
import { useIsBuilderOffered } from '../useOfferedPlan';

const copy = planUpsellCopy.BORROW_TAB_REDESIGN.NAVIGATION_ITEMS;

/**
 * The tabs stand in this order from left to right.
 */
const items = [
  { plan: SubscriptionTitle.FREE, label: copy.FENU_FREE_LABEL },
  { plan: SubscriptionTitle.PLUS, label: copy.FENU_PLUS_LABEL },
  { plan: SubscriptionTitle.BUILDER, label: copy.FENU_BUILDER_LABEL },
];

type Props = { focusedPlan: SubscriptionTitle; onPress: (planTitle: SubscriptionTitle) => void };

/** Chooses the plan to look at. It also reports each plan that it is handed. */
export function NavigationTabBar({ focusedPlan, onPress }: Props) {
  // Affects the look of the label alone. While the page is out of focus the highlight and
  // `aria-selected` stay with the plan.
  const isPageFocused = useIsFocused();
  const isBuilderOffered = useIsBuilderOffered();
  const isStill = useReducedMotion();
  // Empty at first, then filled by the tabs as they are laid out. As long as the focused plan has
  // no entry, no highlight is drawn.
  const [frames, setFrames] = useState<Partial<Record<SubscriptionTitle, LayoutRectangle>>>({});
  const frame = frames[focusedPlan];

  // A press that changes the plan therefore leads to a second call with the same plan, once the
  // new prop arrives. `onPress` has to bear such repeats.
  useOnChange(() => onPress(focusedPlan), [focusedPlan]);

  // The bar and the highlight come before the tabs, so that they lie beneath the labels. With
  // reduced motion `gliding` is left off, and the highlight jumps to its new place.
  return (
    <View accessibilityRole="tablist" style={styles.area}>
      <View style={styles.bar} />
      {frame && (
        <Animated.View
          style={[
            styles.highlight,
            { width: frame.width, transform: [{ translateX: frame.x }] },
            !isStill && gliding,
          ]}
        />
      )}
      {items.map(({ plan, label }) => {
        if (plan === SubscriptionTitle.BUILDER && !isBuilderOffered) return null;
        const isFocused = isPageFocused && plan === focusedPlan;
        // Several tabs report their layout at about the same time, so each adds to the latest
        // `known` frames; spreading `frames` from this render could lose another tab's entry. A
        // press does nothing until the tab has been measured.
        return (
          <Touchable
            key={plan}
            accessibilityRole="tab"
            aria-selected={plan === focusedPlan}
            onLayout={({ nativeEvent: { layout } }) => setFrames(known => ({ ...known, [plan]: layout }))}
            onPress={() => frames[plan] && onPress(plan)}
            style={styles.item}
          >
            <Text
              centered
              numberOfLines={1}
              maxFontSizeMultiplier={1.1}
              size={Math.max(scaledValue(TextSize.CALLOUT), TextSize.FOOTNOTE)}
              color={isFocused ? rebrandColors.white : rebrandColors.black}
              style={isFocused && styles.focusedLabel}
            >
              {label}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * The width is animated along with the position, since the tabs need not be equally wide.
 */
const gliding = {
  transitionProperty: ['transform', 'width'] as ['transform', 'width'],
  transitionDuration: AnimationDurations.normal,
  /** Goes a little too far, and back. */
  transitionTimingFunction: cubicBezier(0.175, 0.885, 0.32, 1.275),
};

const HEIGHT = 55;

/**
 * The bar is 45 high and starts at 5, so the highlight, as high as the whole area, stands out by 5
 * above and below it. Three tabs of 120 make 360; in an area of 320 `flexShrink` brings them down
 * to about 107 each.
 */
const styles = StyleSheet.create({
  area: { alignSelf: 'center', flexDirection: 'row', height: HEIGHT, maxWidth: '100%' },
  bar: {
    position: 'absolute',
    top: 5,
    left: 0,
    right: 0,
    height: 45,
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.trustyBlue,
  },
  highlight: {
    position: 'absolute',
    top: 0,
    left: 0,
    height: HEIGHT,
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.blue,
  },
  // Three of them are more than a small phone is wide.
  item: { width: 120, flexShrink: 1, height: HEIGHT, justifyContent: 'center' },
  focusedLabel: {
    fontSize: scaledValue(TextSize.SMALL_TITLE),
    fontFamily: getHeadingFontFamily(HeaderWeight.MEDIUM),
  },
});
