/*
 * Throws five drawn slices up from below the lower edge, over and over, each at its own time. The
 * table of slices gives one flight each, worked out once when the module loads and shared by
 * whatever mounts it. Slice and flight are matched by index, so the two lists must keep the same
 * order.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { Clip } from '@/ui/animation/Clip';
import { timeline } from '@/ui/animation/timeline';

const SIZE = 52;
/**
 * Milliseconds from leaving the edge to coming back to it.
 */
const FLIGHT = 2400;

/** Where a slice leaves the toaster, how high it flies, how it turns, and when. */
const slices = [
  { left: '4%', height: 150, turn: 200, delay: 0 },
  { left: '22%', height: 190, turn: -160, delay: 900 },
  { left: '44%', height: 165, turn: 240, delay: 1700 },
  { left: '64%', height: 195, turn: -220, delay: 500 },
  { left: '83%', height: 155, turn: 180, delay: 1300 },
] as const;

/**
 * The height is 0 at both ends and greatest at 0.5. For a height of 150 it is 112.5 at a time of
 * 0.25, and 150 at 0.5. Sixteen even steps of 150 ms follow the curve in short straight pieces,
 * which is why the easing is linear.
 */
const flights = slices.map(({ height, turn, delay }) =>
  timeline(
    // Thrown up, it falls as it rose.
    time => ({
      transform: [{ translateY: -height * 4 * time * (1 - time) }, { rotate: `${turn * time}deg` }],
    }),
    [0, ...Array.from({ length: 16 }, (_, step) => ({ to: (step + 1) / 16, over: FLIGHT / 16 }))],
    { delay, easing: 'linear', isLoop: true },
  ),
);

/** Slices of toast that jump out of something below. */
export const FlyingToast = () => (
  <View aria-hidden style={styles.sky}>
    {slices.map(({ left }, index) => (
      <Clip key={left} motion={flights[index]} style={[styles.slice, { left }]}>
        <Slice />
      </Clip>
    ))}
  </View>
);

/**
 * Drawn in the units of the 52 by 52 `viewBox`. Changing `SIZE` scales the drawing and needs no
 * change here.
 */
const OUTLINE =
  'M14 8 H38 C48 8 50 18 44 23 V42 C44 45 42 46 40 46 H12 C10 46 8 45 8 42 V23 C2 18 4 8 14 8 Z';

const Slice = () => (
  <Svg width={SIZE} height={SIZE} viewBox="0 0 52 52">
    <Path d={OUTLINE} fill="#F7D08A" stroke="#B5651D" strokeWidth={5} strokeLinejoin="round" />
    <Path d="M16 17 H36" stroke="#E0A458" strokeWidth={3} strokeLinecap="round" />
    <Circle cx={20} cy={27} r={2.5} fill="#5A2E0C" />
    <Circle cx={32} cy={27} r={2.5} fill="#5A2E0C" />
    <Path d="M20 34 Q26 40 32 34" stroke="#5A2E0C" strokeWidth={2.5} strokeLinecap="round" fill="none" />
  </Svg>
);

/**
 * A slice rests just under the lower edge, by its own size. There its turn goes back to 0 when the
 * loop starts over.
 */
const styles = StyleSheet.create({
  sky: { ...StyleSheet.absoluteFill, opacity: 0.7 },
  slice: { position: 'absolute', bottom: -SIZE },
});
