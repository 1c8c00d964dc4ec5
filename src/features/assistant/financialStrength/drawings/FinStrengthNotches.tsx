/*
 * Draws the container, the track line and a notch for each level, and gives a light haptic tap
 * when the level changes. The line follows the slider value directly, whereas the notches and the
 * haptics depend on level readings that change in steps.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useAppDispatch } from '@/state/hooks';
import { triggerHapticFeedback } from '@/state/shared/actions';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { rebrandColors } from '@/ui/tokens/colors';
import { ADJUSTED_HEIGHT, HANDLE_HEIGHT } from '../finStrengthConstants';
import { finStrengthCopy } from '../finStrengthCopy';
import { getActiveValueOrNull, getLevel } from '../levels';
import { useReading } from '../useReading';

/** The track in its container. It fills up as the handle rises, and each level can be felt. */
export function FinStrengthNotches({ value }: { value: SharedValue<number> }) {
  const dispatch = useAppDispatch();
  const level = useReading(value, getLevel);
  // Levels count from the top, so a reading of 2 among five lights notches 2, 3 and 4. Null lights
  // none.
  const highestLit = useReading(value, getActiveValueOrNull);
  // Starts at the first level read, so that mounting gives no haptic tap.
  const felt = useRef(level);
  useEffect(() => {
    if (felt.current === level) return;
    felt.current = level;
    dispatch(triggerHapticFeedback('impactLight'));
  }, [dispatch, level]);

  // At a value of 0.25 the line is three quarters full, growing from the bottom. The lower limit
  // of 0 keeps a value above 1 from flipping it over.
  const filled = useAnimatedStyle(() => ({
    transform: [{ scaleY: Math.max(1 - value.value, 0) }],
  }));
  return (
    <>
      <SVGComponent name={SVGName.STRENGTH_CONTAINER} width="100%" height="100%" style={styles.container} />
      <View style={styles.track}>
        <View style={[styles.line, styles.unfilled]} />
        <Animated.View style={[styles.line, styles.filled, filled]} />
        {finStrengthCopy.BUBBLE_STRINGS.map((text, index) => (
          <View key={text} style={styles.fifth}>
            <View style={[styles.notch, highestLit !== null && index >= highestLit && styles.lit]} />
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * Raised by half a handle, so that the ends of the line meet the centre of the handle at both ends
 * of its travel.
 */
const styles = StyleSheet.create({
  container: StyleSheet.absoluteFill,
  track: {
    position: 'absolute',
    bottom: HANDLE_HEIGHT / 2,
    alignSelf: 'center',
    width: HANDLE_HEIGHT,
    height: ADJUSTED_HEIGHT,
  },
  line: {
    ...StyleSheet.absoluteFill,
    left: HANDLE_HEIGHT / 2 - 0.5,
    width: 1,
    backgroundColor: rebrandColors.blueTint2,
  },
  unfilled: { opacity: 0.25 },
  filled: { transformOrigin: 'bottom' },
  fifth: { flex: 1, alignItems: 'center' },
  notch: { width: 15, height: 10, borderRadius: 8, backgroundColor: rebrandColors.blueTint2 },
  lit: { backgroundColor: rebrandColors.blueTint1 },
});
