/*
 * Draws one segment for each section and fills those already told. With five sections and
 * activeSection 2, segments 0 and 1 are filled and the playing one is empty. Without data the row
 * is empty.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Clip, type Motion } from '@/ui/animation/Clip';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';

type Props = { data?: readonly object[]; activeSection: number };

/** How much of the story has been told. */
export const Progress = ({ data = [], activeSection }: Props) => (
  <View
    accessibilityRole="progressbar"
    aria-valuemin={0}
    aria-valuemax={data.length}
    aria-valuenow={activeSection}
    style={styles.row}
  >
    {data.map((_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the segments differ by nothing else
      <Segment key={index} isFilled={index < activeSection} />
    ))}
  </View>
);

/**
 * The percentages refer to the bar's own width, so it enters from just outside its segment,
 * whatever the number of segments.
 */
const fill: Motion = {
  keyframes: { from: { transform: [{ translateX: '-100%' }] }, to: { transform: [{ translateX: '0%' }] } },
  duration: AnimationDurations.second,
};

/**
 * Thanks to memo, a step forward redraws just the segment whose isFilled changes.
 */
const Segment = memo(function Segment({ isFilled }: { isFilled: boolean }) {
  // The bar is mounted when its segment is filled, and that starts the motion; the segment's
  // hidden overflow cuts off what is still outside.
  return <View style={styles.segment}>{isFilled && <Clip motion={fill} style={styles.bar} />}</View>;
});

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 10,
    flexDirection: 'row',
    pointerEvents: 'none',
  },
  segment: { flex: 1, overflow: 'hidden' },
  bar: { flex: 1, backgroundColor: rebrandColors.white, opacity: 0.5 },
});
