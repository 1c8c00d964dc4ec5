import { useRef } from 'react';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useOnOpen } from '@/utils/hooks';
import { timeout } from '@/utils/timeout';

/** How long somebody waits for a picture that doesn't come to rest, in milliseconds. */
const LONGEST_WAIT = 3000;

/** The bubbles bounce in, and the rest has to load: taken too early, a picture would lack half of it. */
export function useStillPicture<Part extends string>(parts: readonly Part[]) {
  const unsettled = useRef(new Set<string>(['bubbles', ...parts]));
  const wakers = useRef<(() => void)[]>([]);
  const settle = (part: Part | 'bubbles') => {
    unsettled.current.delete(part);
    if (unsettled.current.size === 0) for (const wake of wakers.current.splice(0)) wake();
  };
  useOnOpen(() => {
    const timer = setTimeout(() => settle('bubbles'), AnimationDurations.delayed);
    return () => clearTimeout(timer);
  });
  return {
    settle,
    untilStill: () =>
      unsettled.current.size === 0
        ? Promise.resolve()
        : Promise.race([new Promise<void>(wake => wakers.current.push(wake)), timeout(LONGEST_WAIT)]),
  };
}
