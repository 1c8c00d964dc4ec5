/*
 * Draws three small gradient bars in an endless loop: they grow from the left one on, rest at full
 * height and shrink in the same order. Each bar runs its own repeated sequence on one shared
 * value, and nothing synchronises them except that their sequences are equally long.
 */
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { Gradient } from '@/ui/decoration/Gradient';
import { GRADIENT } from '@/ui/decoration/gradientPresets';
import { AnimationDurations } from '@/ui/tokens/durations';

const { tiny, standard, delayed } = AnimationDurations;
const moving = { duration: standard, easing: Easing.out(Easing.quad) };

/**
 * The height is also the React key, so heights must differ. The tallest equals the row's height of
 * 16.
 */
const bars = [
  { height: 8, gradient: GRADIENT.CREDIT_SCORE_CTA_POOR_TO_GOOD },
  { height: 12, gradient: GRADIENT.CREDIT_SCORE_CTA_POOR_TO_GOOD },
  { height: 16, gradient: GRADIENT.CREDIT_SCORE_CTA_POOR_TO_EXCELLENT },
];

/** Three bars that grow one after the other, rest and shrink again. */
export const CreditScoreAnimatedBars = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.row, style]} aria-hidden>
    {bars.map((bar, place) => (
      <Bar key={bar.height} {...bar} place={place} />
    ))}
  </View>
);

function Bar({ height, gradient, place }: (typeof bars)[number] & { place: number }) {
  const growth = useSharedValue(0);
  useEffect(() => {
    // The delays make each cycle last 6 * standard + delayed + tiny, whatever the place; unequal
    // cycles would drift apart. Bar 0 grows at 0 and bar 2 at 2 * standard, and each begins to
    // shrink 3 * standard + delayed after it began to grow. The last step changes nothing visible:
    // it only waits for the other bars.
    const othersToCome = (bars.length - 1 - place) * standard;
    const othersBefore = place * standard;
    growth.value = withRepeat(
      withSequence(
        withDelay(othersBefore, withTiming(1, moving)),
        withDelay(othersToCome + delayed + othersBefore, withTiming(0, moving)),
        withDelay(othersToCome + tiny, withTiming(0, { duration: 0 })),
      ),
      -1,
    );
    // The repeat count of -1 never ends by itself, so the loop is stopped on unmount.
    return () => cancelAnimation(growth);
  }, [growth, place]);
  const grown = useAnimatedStyle(() => ({
    opacity: growth.value,
    transform: [{ scaleY: growth.value }],
  }));

  return (
    <Animated.View style={[styles.bar, { height }, grown]}>
      <Gradient gradient={gradient} style={styles.fill} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', height: 16 },
  bar: { width: 5, marginRight: 2, transformOrigin: 'bottom' },
  fill: { flex: 1, borderRadius: 12 },
});
