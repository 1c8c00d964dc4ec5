import { useEffect, useRef } from 'react';
import { useNewest } from '@/utils/hooks';

/** Milliseconds between two steps: a hold begins with the first, and gets faster down to the second. */
const SLOWEST = 200;
const FASTEST = 50;
const GAIN = 10;

/**
 * For a button that steps a value while it is held. `step` is called at once and then over and over, always the newest
 * one, until it says that there is no further to go.
 */
export function useHeldSteps(step: () => boolean, fastest = FASTEST) {
  const newestStep = useNewest(step);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const release = () => clearTimeout(timer.current);
  useEffect(() => () => clearTimeout(timer.current), []);

  const hold = (count = 1) => {
    release();
    if (!newestStep.current()) return;
    timer.current = setTimeout(() => hold(count + 1), Math.max(fastest, SLOWEST - GAIN * count));
  };
  return { onPressIn: () => hold(), onPressOut: release };
}
