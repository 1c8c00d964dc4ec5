/*
 * Draws a percentage as a thin bar with its figure behind it. Width and text are derived
 * separately, each with its own rule for small shares, and both slide in together from the left.
 */
import { StyleSheet, View } from 'react-native';
import type { CSSAnimationKeyframes } from 'react-native-reanimated';
import { Animated, useReducedMotion } from '@/ui/animation/css';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { transactionsDrilldownCopy } from '../copy/transactionsCopy';
import { percentageDisplay } from '../transactionLists';

/**
 * A fixed width rather than a percentage, for shares too small to be seen.
 */
const SHORTEST_BAR = 7;

/**
 * 42.6 becomes "43%" of the line, while 3 and below get the fixed width.
 */
const calculatePercentageBarWidth = (percentage: number) =>
  percentage > 3 ? (`${Math.round(percentage)}%` as const) : SHORTEST_BAR;

const calculatePercentageBarText = (percentage: number) =>
  percentage > 1 ? percentageDisplay(percentage) : transactionsDrilldownCopy.LESS_THAN_ONE_PERCENT;

/**
 * The line hides what overflows it, so the content is clipped while it is still left of its place.
 */
const slideIn: CSSAnimationKeyframes = {
  from: { transform: [{ translateX: -300 }] },
  to: { transform: [{ translateX: 0 }] },
};

/** The share that a row has in the whole. */
export function PercentageBar({ percentage }: { percentage: number }) {
  // With reduced motion the animation is left out and the bar stands in its place at once.
  const isStill = useReducedMotion();
  return (
    <View style={styles.line}>
      <Animated.View
        style={[
          styles.content,
          !isStill && { animationName: slideIn, animationDuration: AnimationDurations.long },
        ]}
      >
        <View style={[styles.bar, { width: calculatePercentageBarWidth(percentage) }]} />
        <Text size={10} color={colors.blue} style={styles.label}>
          {calculatePercentageBarText(percentage)}
        </Text>
      </Animated.View>
    </View>
  );
}

/**
 * The bar may shrink and the label may not: at 100% the bar gives way, so that the figure still
 * fits on the line.
 */
const styles = StyleSheet.create({
  line: { marginTop: 4, overflow: 'hidden' },
  content: { flexDirection: 'row', alignItems: 'center' },
  bar: { height: 4, borderRadius: 10, backgroundColor: colors.blue, flexShrink: 1 },
  label: { marginLeft: 4, flexShrink: 0 },
});
