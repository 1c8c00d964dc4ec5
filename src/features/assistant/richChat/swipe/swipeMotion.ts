import {
  interpolate,
  type SharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { AnimationDurations } from '@/ui/tokens/durations';

/** Sideways points that make a touch a drag. */
export const MOVEMENT_BEFORE_ACTIVATED = 5;
const MOST_TURNED = 20;

/** How a card tilts that has been dragged so far. */
export function calculateRotateIntopolation(distance: number, left: number, right: number) {
  'worklet';
  return `${interpolate(distance, [3 * left, 0, 3 * right], [-MOST_TURNED, 0, MOST_TURNED], 'clamp')}deg`;
}

/** Shows how it is done: a nudge to either side. */
export function playZorbinIntro(distance: SharedValue<number>, left: number, right: number) {
  const nudge = (to: number) => withTiming(to, { duration: AnimationDurations.normal });
  const back = () => withSpring(0, { duration: AnimationDurations.normal });
  distance.value = withDelay(
    AnimationDurations.second,
    withSequence(nudge(right), back(), nudge(left), back()),
  );
}
