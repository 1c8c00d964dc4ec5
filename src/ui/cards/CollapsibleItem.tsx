/*
 * Shows a row that is always there and folds a body open or shut beneath it. Whether it is open is
 * kept here and starts as closed; a parent is told of taps but cannot set it. Every tap ends in
 * `toggle`, and the frame's colour, the chevron's turn and the fold all follow from the state it
 * sets.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CSSStyle } from 'react-native-reanimated';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { Animated } from '@/ui/animation/css';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Fold } from '@/ui/lists/Fold';
import { fill, type Slot } from '@/ui/lists/slot';
import { rebrandColors } from '@/ui/tokens/colors';
import { Divider } from '@/ui/tokens/Divider';
import { AnimationDurations } from '@/ui/tokens/durations';

type Props = {
  /** The part that is always there. */
  NonCollapsibleContent: Slot;
  children?: ReactNode;
  /** Told on every tap whether it closes the item. */
  onPressCallback?: (isClosing: boolean) => void;
  /**
   * `data` is sent as the event's title. Without this prop nothing is logged.
   */
  analytics?: { event: string; data: unknown };
  chevronColor?: string;
  /**
   * The divider lies inside the fold, so even when it is not hidden it shows only with the body.
   */
  hideDivider?: boolean;
  /**
   * Laid after the open colour, so a background given here stays the same open or closed.
   */
  style?: StyleProp<ViewStyle>;
  nonCollapsibleContentStyle?: StyleProp<ViewStyle>;
};

export function CollapsibleItem({
  NonCollapsibleContent,
  children,
  onPressCallback,
  analytics,
  chevronColor = rebrandColors.black,
  hideDivider = false,
  style,
  nonCollapsibleContentStyle,
}: Props) {
  const [isOpen, setIsOpen] = useState(false);

  // `isOpen` keeps its value from before the tap throughout this call, even after the setter. On a
  // closed item the callback gets false, the state becomes true and the event says `expand: true`;
  // on the next tap all three are reversed.
  const toggle = () => {
    onPressCallback?.(isOpen);
    setIsOpen(!isOpen);
    if (analytics) logEventDeprecated(analytics.event, { title: analytics.data, expand: !isOpen });
  };

  // The two pressables are nested, but the innermost one takes the touch, so a tap on the top row
  // toggles once and not twice.
  return (
    // The whole item takes taps; the keyboard and screen readers find the top row, and can read the body by itself.
    <Pressable onPress={toggle} accessible={false} tabIndex={-1}>
      <Animated.View style={[styles.frame, changing, isOpen && styles.openFrame, style]}>
        <Pressable
          onPress={toggle}
          accessibilityRole="button"
          aria-expanded={isOpen}
          style={[styles.top, nonCollapsibleContentStyle]}
        >
          {fill(NonCollapsibleContent)}
          <Animated.View
            style={[styles.chevron, changing, { transform: [{ rotate: isOpen ? '270deg' : '90deg' }] }]}
          >
            <SVGComponent
              name={SVGName.CHEVRON}
              width={10}
              height={16}
              fillColor={chevronColor}
              strokeColor={chevronColor}
              backgroundColor="transparent"
              strokeWidth={1}
            />
          </Animated.View>
        </Pressable>
        <Fold isOpen={isOpen} duration={AnimationDurations.standard}>
          {!hideDivider && <Divider backgroundColor={rebrandColors.bullishBlue} style={styles.divider} />}
          <View style={styles.body}>{children}</View>
        </Fold>
      </Animated.View>
    </Pressable>
  );
}

/**
 * Shared by the frame, which changes its colour, and the chevron, which makes a half turn from 90
 * to 270 degrees. The fold runs on a duration of its own.
 */
const changing: CSSStyle<ViewStyle> = {
  transitionProperty: ['backgroundColor', 'transform'],
  transitionDuration: AnimationDurations.short,
};

const styles = StyleSheet.create({
  frame: {
    borderRadius: 8,
    paddingVertical: 12,
    backgroundColor: rebrandColors.white,
  },
  openFrame: { backgroundColor: rebrandColors.trustyBlue },
  top: {
    borderRadius: 4,
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  chevron: { flexBasis: 10, flexShrink: 0 },
  divider: { marginTop: 18, opacity: 0.08 },
  body: { padding: 16 },
});
