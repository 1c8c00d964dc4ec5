/*
 * Draws a scrolling row of bars scaled to the largest value, with a dashed average line and its
 * label in front of a fixed spot. Amounts become heights through `heightOf`, which serves bars and
 * average alike, so they share one scale. `placeAverage` then finds where line and label go, and
 * each `Column` animates its own bar. With no bars nothing is drawn.
 */
import { useMemo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Clip, type Motion } from '@/ui/animation/Clip';
import { elastic } from '@/ui/animation/curves';
import { Moving } from '@/ui/animation/Moving';
import { CustomGradient } from '@/ui/decoration/Gradient';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { sharedStyles } from '@/ui/tokens/sharedStyles';
import type { Amount, FlowBar, FlowFields } from '../flow/richChatFlow';
import { largestOf, readAmount } from './amounts';
import { placeAverage } from './averageLabel';
import { DashedLine } from './DashedLine';

/**
 * Points given to the largest value; the others follow in proportion.
 */
const HIGHEST_BAR = 155;
/** How far a bar may swing beyond its height. */
const BEYOND = 40;
const { normal } = AnimationDurations;
const spring = elastic(1);

type Props = FlowFields['bar_chart'] & { renderDelay?: number | null };

/** Bars that rise one after the other, and the line of their average. */
export function BarChart({ averageValue, averageLabel, renderDelay, ...props }: Props) {
  const bars = props.bars ?? [];
  // A delay of 0 counts as none, like null. The first bar starts after this delay and each further
  // one `normal` later, so the average comes in along with the second bar.
  const delay = renderDelay || normal;
  const largest = largestOf(bars.map(({ yAxisValue }) => yAxisValue));
  // With a largest value of 200, an amount of 100 is 155 * 100 / 200 = 77.5 high. If the largest
  // is 0, all heights are 0, which avoids a division by zero.
  const heightOf = (value?: Amount | null) => (largest ? (HIGHEST_BAR * readAmount(value)) / largest : 0);
  const average = heightOf(averageValue);
  // Gets heights in points, not amounts, so `line` and `label` can serve directly as distances
  // from the bottom.
  const { line, label, isAbove } = placeAverage(
    average,
    bars.map(({ yAxisValue }) => heightOf(yAxisValue)),
  );
  if (!bars.length) return null;
  return (
    <View>
      {average > 0 && (
        <>
          <Moving motion="fadeInUp" delay={normal + delay} style={[styles.average, { bottom: line }]}>
            <DashedLine
              axis="horizontal"
              dashLength={5}
              dashGap={5}
              dashThickness={2}
              dashColor={rebrandColors.blackTint2}
            />
          </Moving>
          <Moving motion="fadeInUp" delay={normal + delay} style={[styles.label, { bottom: label }]}>
            <View style={[styles.pointer, isAbove ? styles.pointsDown : styles.pointsUp]} />
            <Text size={12} lineHeight={16}>
              {averageLabel}
            </Text>
          </Moving>
        </>
      )}
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.bars}>
        {bars.map((bar, index) => (
          <Column
            // biome-ignore lint/suspicious/noArrayIndexKey: two bars may share a label
            key={index}
            bar={bar}
            height={Math.max(heightOf(bar.yAxisValue), 0)}
            delay={delay + normal * index}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/** The bar comes up from behind its own foot: were it to grow, all around it would be laid out anew for each frame. */
function Column({ bar, height, delay }: { bar: FlowBar; height: number; delay: number }) {
  // Starts lower by the bar's full height and ends in place. Bar and label above it share this
  // motion, so they rise as one. The memo keeps the same object until height or delay changes.
  const rise = useMemo<Motion>(() => {
    const [below, up] = [height, 0].map(translateY => ({ transform: [{ translateY }] }));
    return { keyframes: { from: below!, to: up! }, duration: normal, delay, easing: spring };
  }, [height, delay]);
  return (
    <View style={styles.column}>
      <Clip motion={rise}>
        <Text centered size={18} lineHeight={24} weight={TextWeight.BOLD}>
          {bar.yAxisLabel}
        </Text>
      </Clip>
      <View style={[styles.window, { height: height + BEYOND }]}>
        <Clip motion={rise} style={{ height: height + BEYOND }}>
          <CustomGradient
            gradient={[rebrandColors.redTint1, rebrandColors.hotViolet]}
            start={{ x: 0, y: 0 }}
            end={{ x: 0, y: 1 }}
            style={styles.bar}
          />
        </Clip>
      </View>
      {/* Flows lie on any ground: grey would vanish on most. */}
      <Text centered size={12}>
        {bar.xAxisLabel}
      </Text>
    </View>
  );
}

/**
 * For a height of 100 the window is 140 tall: 40 of room on top for the swing, then the visible
 * bar. The bar itself is also 140 long, so when it swings up to 40 too high, its hidden lower end
 * fills the foot. The negative margin lets the empty room overlap the label, which ends up 8 above
 * the bar. The pointer is a square turned by 45 degrees, half hidden behind the edge of the
 * average's label.
 */
const styles = StyleSheet.create({
  bars: { paddingLeft: 16, gap: 20 },
  column: { minHeight: 240, alignItems: 'center', justifyContent: 'flex-end' },
  window: {
    width: 24,
    marginTop: 8 - BEYOND,
    marginBottom: 8,
    paddingTop: BEYOND,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    overflow: 'hidden',
  },
  bar: { flex: 1, borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  average: { position: 'absolute', left: 0, right: 0 },
  label: {
    position: 'absolute',
    right: 8,
    zIndex: 1,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 6,
    backgroundColor: rebrandColors.jollyOrange,
    ...sharedStyles.shadow.amountCardDropShadow,
  },
  pointer: {
    position: 'absolute',
    right: 15,
    width: 12,
    height: 12,
    backgroundColor: rebrandColors.jollyOrange,
    transform: [{ rotate: '45deg' }],
  },
  pointsUp: { top: -5 },
  pointsDown: { bottom: -5 },
});
