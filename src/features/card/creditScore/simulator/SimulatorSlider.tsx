/*
 * Draws a five-colour track with a handle that can be dragged, moved by arrow keys or moved by
 * accessibility actions. The handle's position is a shared value that the gesture changes on the
 * UI thread without rendering, while the range belongs to the parent. A drag reports its range
 * only at the end, and keys and actions report at once. Positions can be turned into ranges only
 * after layout has given the track a width.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { sharedStyles } from '@/ui/tokens/sharedStyles';
import { creditScoreCopy } from '../creditScoreCopy';
import { CreditScoreRange } from '../creditScoreEnums';
import { scoreRanges } from '../scoreRanges';
import { barWidths, getCreditScoreRange, getPlaceOfRange, HANDLE_SIZE } from './simulatorScale';

/**
 * Where the handle stands before anyone moves it, in points from the left of the track.
 */
const START = 12;
/**
 * Steps by keyboard or accessibility action follow this order, so the enum must list its ranges
 * from lowest to highest.
 */
const ranges = Object.values(CreditScoreRange);
/**
 * Paired with barWidths by index, so both need the same length and order. The colours are also the
 * React keys and must differ.
 */
const barColors = [
  rebrandColors.strawberry,
  rebrandColors.purple,
  rebrandColors.litLavendar,
  rebrandColors.skyBlue,
  rebrandColors.dirtyDollar,
];

type Props = {
  range: CreditScoreRange;
  /** The handle was let go. */
  onRelease: (range: CreditScoreRange) => void;
  /** The track has another width: the handle may stand over another range. */
  onMeasure: (range: CreditScoreRange) => void;
};

/** A track of five colours, and a handle that the finger drags along it. */
export function SimulatorSlider({ range, onRelease, onMeasure }: Props) {
  // Zero until the first layout.
  const [width, setWidth] = useState(0);
  // The handle's shift from the left edge of the track, half a handle less than its centre.
  const position = useSharedValue(START);
  const hint = useSharedValue(1);
  // Set only once a drag has really begun, so that a touch that never became one can be told apart
  // at the end.
  const isHeld = useSharedValue(false);

  const measure = (measured: number) => {
    // Skips a layout without width, and repeated layouts of the same width, which would report the
    // range again for nothing.
    if (!measured || measured === width) return;
    setWidth(measured);
    // A narrower track could leave the handle beyond its end, so it is pulled back before the
    // range is worked out.
    position.value = clamp(position.value, measured);
    onMeasure(getCreditScoreRange(position.value, measured));
  };
  // Takes the place as an argument, read at the moment of release on the UI thread, because this
  // function itself runs later on the JavaScript thread.
  const release = (place: number) => onRelease(getCreditScoreRange(place, width));
  // Reports the new range at once and doesn't wait for the handle to arrive, so the numbers and
  // the handle move together.
  const moveTo = (next?: CreditScoreRange) => {
    if (!next) return;
    position.value = withTiming(getPlaceOfRange(next, width), { duration: AnimationDurations.standard });
    onRelease(next);
  };
  // Past either end the lookup gives undefined, which moveTo ignores: from the first range a step
  // of -1 asks for index -1, and nothing moves or is reported.
  const step = (direction: number) => moveTo(ranges[ranges.indexOf(range) + direction]);

  const drag = Gesture.Pan()
    .withTestId('credit-score-handle')
    // A finger that moves up or down scrolls the page.
    .activeOffsetX([-2, 2])
    .failOffsetY([-15, 15])
    .hitSlop(10)
    .onStart(() => {
      // The hint fades out during the drag, so it doesn't cover what lies below the handle.
      isHeld.value = true;
      hint.value = withTiming(0, { duration: AnimationDurations.short });
    })
    .onChange(({ changeX }) => {
      // From where the handle stands: turning back at an end moves it at once.
      position.value = clamp(position.value + changeX, width);
    })
    .onFinalize(() => {
      // The hint comes back after a pause, and a new drag replaces this animation with its own
      // fade-out.
      hint.value = withDelay(
        AnimationDurations.second,
        withTiming(1, { duration: AnimationDurations.short }),
      );
      // A call that takes the handle from the finger ends the drag, too.
      if (isHeld.value) scheduleOnRN(release, position.value);
      // Cleared after the check above; left true, the next touch that fails to become a drag would
      // report a release.
      isHeld.value = false;
    });

  const place = useAnimatedStyle(() => ({ transform: [{ translateX: position.value }] }));
  const fading = useAnimatedStyle(() => ({ opacity: hint.value }));
  // For the accessible value only: the slider announces the low bound as its number and the whole
  // range as its text.
  const { low, high } = scoreRanges[range];

  return (
    <View style={styles.area} onLayout={({ nativeEvent }) => measure(nativeEvent.layout.width)}>
      <View style={styles.track}>
        {barWidths.map((barWidth, index) => (
          <View
            key={barColors[index]}
            style={[styles.bar, { width: `${barWidth}%`, backgroundColor: barColors[index] }]}
          />
        ))}
      </View>
      <GestureDetector gesture={drag}>
        <Animated.View
          accessible
          role="slider"
          aria-label={creditScoreCopy.CREDIT_SCORE_PRE_AUTH.subheader}
          aria-valuemin={scoreRanges[CreditScoreRange.POOR].low}
          aria-valuemax={scoreRanges[CreditScoreRange.EXCELLENT].high}
          aria-valuenow={low}
          aria-valuetext={`${range}, ${low} - ${high}`}
          accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
          onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
          {...arrowKeys(step)}
          style={[styles.handle, place]}
        >
          <View style={styles.disc} />
          <Animated.View style={[styles.hint, fading]} aria-hidden>
            <View style={styles.pointer} />
            <Text centered size={TextSize.FOOTNOTE}>
              {creditScoreCopy.CREDIT_SCORE_SIMULATOR.DRAG_ME}
            </Text>
          </Animated.View>
        </Animated.View>
      </GestureDetector>
    </View>
  );
}

/**
 * Lets the handle's centre reach both ends of the track: with a handle of 40 on a track of 300,
 * places run from -20 to 280. The worklet mark is needed because the drag calls this on the UI
 * thread, while measure calls it on the JavaScript thread.
 */
function clamp(place: number, width: number) {
  'worklet';
  const half = HANDLE_SIZE / 2;
  return Math.min(Math.max(place, -half), width - half);
}

/** For the browser; phones don't know these. */
const arrowKeys = (step: (direction: number) => void) => ({
  tabIndex: 0 as const,
  // Gives the arrow keys the same steps as the accessibility actions, up and right being higher.
  onKeyDown: (event: { key: string; preventDefault: () => void }) => {
    // Other keys find no entry and give undefined, so they keep their usual effect, such as Tab
    // moving the focus.
    const direction = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 }[event.key];
    if (!direction) return;
    // Keeps the browser from scrolling the page with the same key press.
    event.preventDefault();
    step(direction);
  },
});

/**
 * The handle is fixed at left 0, so its translation alone decides where it stands. The hint hangs
 * from the handle to below the 52-point area, and the area's zIndex keeps it above the content
 * that follows.
 */
const styles = StyleSheet.create({
  area: { width: '85%', height: 52, marginTop: 36, zIndex: 1 },
  track: { flexDirection: 'row', justifyContent: 'space-between', height: 12 },
  bar: { height: 12, borderRadius: 12 },
  handle: { position: 'absolute', top: -18, left: 0, width: HANDLE_SIZE, height: HANDLE_SIZE },
  disc: {
    width: HANDLE_SIZE,
    height: HANDLE_SIZE,
    borderRadius: HANDLE_SIZE,
    top: 6,
    backgroundColor: rebrandColors.white,
    ...sharedStyles.shadow.amountCardDropShadow,
  },
  hint: {
    position: 'absolute',
    top: 52,
    left: -24,
    width: 82,
    paddingVertical: 4,
    borderRadius: 6,
    backgroundColor: rebrandColors.blueTint3,
  },
  pointer: {
    position: 'absolute',
    top: -3,
    left: 36,
    width: 12,
    height: 12,
    transform: [{ rotate: '45deg' }],
    backgroundColor: rebrandColors.blueTint3,
  },
});
