import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { colors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';

type Props = {
  /** From 0 to 100. */
  percentageCompleted: number;
  animated?: boolean;
  /** Milliseconds of an animated move. */
  duration?: number;
  showBarHandle?: boolean;
  wrapperStyles?: StyleProp<ViewStyle>;
  backgroundBarStyle?: StyleProp<ViewStyle>;
  progressBarStyle?: StyleProp<ViewStyle>;
  barHandleStyle?: StyleProp<ViewStyle>;
};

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
  const progress = Math.min(Math.max(percentageCompleted / 100 || 0, 0), 1);
  const shown = useSharedValue(0);
  const { borderRadius } = StyleSheet.flatten([styles.backgroundBar, backgroundBarStyle]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new target starts a move
  useEffect(() => {
    const move = { duration: animated ? duration || AnimationDurations.short : 0, easing: Easing.linear };
    shown.value = withTiming(progress, move);
  }, [progress]);

  // Slid in from the left instead of widened: no layout runs, and the end stays round.
  const fillPlace = useAnimatedStyle(() => ({ transform: [{ translateX: `${(shown.value - 1) * 100}%` }] }));
  const handlePlace = useAnimatedStyle(() => ({ transform: [{ translateX: `${shown.value * 100}%` }] }));

  return (
    <View
      style={wrapperStyles}
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(progress * 100)}
    >
      <View style={[styles.backgroundBar, backgroundBarStyle]}>
        <View style={[StyleSheet.absoluteFill, styles.clip, { borderRadius }]}>
          <Animated.View style={[styles.bar, progressBarStyle, styles.full, fillPlace]} />
        </View>
        {showBarHandle && (
          <Animated.View style={[StyleSheet.absoluteFill, handlePlace]}>
            <View style={[styles.barHandle, barHandleStyle]} />
          </Animated.View>
        )}
      </View>
    </View>
  );
}

export const styles = StyleSheet.create({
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
