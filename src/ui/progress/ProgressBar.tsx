/*
 * Shows a percentage as a horizontal bar, with a handle at its end if wanted. The percentage is
 * clamped once, and both the bar and the handle's layer are moved by that value with the same
 * transition, which keeps them together.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Animated } from '@/ui/animation/css';
import { colors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';

type Props = {
  /** From 0 to 100. */
  percentageCompleted: number;
  /**
   * Without it the bar stands at its value from the first render and jumps to later ones.
   */
  animated?: boolean;
  /** Milliseconds of an animated move. */
  duration?: number;
  showBarHandle?: boolean;
  wrapperStyles?: StyleProp<ViewStyle>;
  backgroundBarStyle?: StyleProp<ViewStyle>;
  /**
   * Can't change the width, the height or the transform, which are set after it.
   */
  progressBarStyle?: StyleProp<ViewStyle>;
  barHandleStyle?: StyleProp<ViewStyle>;
};

/** For who can see it: the words beside it say the same. */
export function ProgressBar({
  percentageCompleted,
  animated = false,
  duration,
  showBarHandle,
  wrapperStyles,
  backgroundBarStyle,
  progressBarStyle,
  barHandleStyle,
}: Props) {
  // 150 becomes 1 and -20 becomes 0. NaN, which Math.min and Math.max would pass on, becomes 0
  // through the "||".
  const progress = Math.min(Math.max(percentageCompleted / 100 || 0, 0), 1);
  // The clipping layer takes the corners of the track, also when the caller's style changes them.
  const { borderRadius } = StyleSheet.flatten([styles.backgroundBar, backgroundBarStyle]);

  // An animated bar fills from empty when it is first shown.
  const [hasStarted, setHasStarted] = useState(!animated);
  // Runs after the first render, so that the transition has an empty bar to start from.
  useEffect(() => setHasStarted(true), []);
  const shown = hasStarted ? progress * 100 : 0;
  // A duration of 0 counts as none given and takes the default.
  const move = {
    transitionProperty: 'transform',
    transitionDuration: animated ? duration || AnimationDurations.short : 0,
    transitionTimingFunction: 'linear',
  } as const;

  // At 40 the full-width bar is moved by 40 - 100 = -60%, which leaves 40% of it in view, while
  // the handle's layer moves by 40%.
  return (
    <View style={wrapperStyles} aria-hidden>
      <View style={[styles.backgroundBar, backgroundBarStyle]}>
        <View style={[StyleSheet.absoluteFill, styles.clip, { borderRadius }]}>
          {/* Slid in from the left instead of widened: no layout runs, and the end stays round. */}
          <Animated.View
            style={[
              styles.bar,
              progressBarStyle,
              styles.full,
              move,
              { transform: [{ translateX: `${shown - 100}%` }] },
            ]}
          />
        </View>
        {showBarHandle && (
          <Animated.View
            style={[StyleSheet.absoluteFill, move, { transform: [{ translateX: `${shown}%` }] }]}
          >
            <View style={[styles.barHandle, barHandleStyle]} />
          </Animated.View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  backgroundBar: {
    height: 10,
    width: '100%',
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: '#BFC2FF',
  },
  bar: { borderRadius: 10, backgroundColor: colors.blue },
  barHandle: {
    position: 'absolute',
    left: -2.5,
    top: -2.5,
    width: 5,
    height: 15,
    borderRadius: 7.5,
    backgroundColor: colors.blue,
  },
  clip: { overflow: 'hidden' },
  full: { width: '100%', height: '100%' },
});
