/*
 * Draws a dashed frame at the element's place on the page, a half-clear white fill in it, and the
 * children centred on top. The place is worked out from the element, the padding and the optional
 * shifts, all in points. It bounces in after a delay, and bounces out only while its page has the
 * focus.
 */
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { BounceIn, BounceOut } from 'react-native-reanimated';
import type { TutorialElement } from '@/features/shell/tutorial/tutorialSlice';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import type { Padding } from './spendTutorial';
import { useExit } from './useExit';

const { normal } = AnimationDurations;

type Props = PropsWithChildren<{
  element: TutorialElement;
  padding: Padding;
  borderRadius?: number;
  marginLeft?: number;
  /**
   * Goes to the right edge alone. To widen evenly, take half of it off marginLeft: 50 here with
   * -25 there adds 25 at both sides.
   */
  extraWidth?: number;
  /** Of what lies in it. */
  style?: StyleProp<ViewStyle>;
}>;

/** A frame around what the tutorial points at, with a copy of it inside. */
export function ElementWrap({
  element: { x, y, width, height },
  padding: { top, right, bottom, left },
  borderRadius = 30,
  marginLeft = 0,
  extraWidth = 0,
  style,
  children,
}: Props) {
  // Uneven padding is shared out evenly, which keeps the element in the middle: at y 400 and 60
  // high, with 10 above and 15 below, the frame runs from 387.5 to 472.5.
  return (
    <Animated.View
      entering={BounceIn.duration(normal).delay(normal)}
      exiting={useExit(BounceOut.duration(normal).delay(normal))}
      style={[
        styles.frame,
        {
          left: x - (left + right) / 2 + marginLeft,
          top: y - (top + bottom) / 2,
          width: width + left + right + extraWidth,
          height: height + top + bottom,
          borderRadius,
        },
      ]}
    >
      <View style={[styles.fill, { borderRadius }]} />
      <View style={[styles.content, { paddingVertical: (top + bottom) / 2 }, style]}>{children}</View>
    </Animated.View>
  );
}

/**
 * Both the border's width and, negated, the content's margin. The two must stay equal for the
 * content to span the whole frame, border included.
 */
const BORDER = 4;

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    borderWidth: BORDER,
    borderStyle: 'dashed',
    borderColor: rebrandColors.white,
  },
  fill: { position: 'absolute', inset: -2, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
  // Also under the border: a narrower copy would break its lines elsewhere than what it covers.
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', margin: -BORDER },
});
