/*
 * Wraps content in an endless loop that carries it out on one side of the window and in on the
 * other, with pauses at rest between the passes.
 */
import { type ReactNode, useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { Clip } from '@/ui/animation/Clip';
import { easeIn } from '@/ui/animation/curves';
import { timeline } from '@/ui/animation/timeline';
import { AnimationDurations } from '@/ui/tokens/durations';

const { second, standard, splashScreenRedirect } = AnimationDurations;

/** Every now and then its content slants, leaves to the left and comes back from the right. */
export function Skew({ children }: { children: ReactNode }) {
  const { width } = useWindowDimensions();
  // `place` counts in window widths: at -0.5 in a window of 400 the content is 200 points to the
  // left and slants by 25 degrees. The jump from -1 to 1 takes no time and happens outside the
  // window, with the same slant of 50 degrees on both sides. The timeline is built anew only when
  // the width changes.
  const race = useMemo(
    () =>
      timeline(
        place => ({ transform: [{ translateX: place * width }, { skewX: `${50 * Math.abs(place)}deg` }] }),
        [
          0,
          { to: 0, over: second },
          { to: -1, over: standard, easing: easeIn },
          { to: 1, over: 0 },
          { to: 0, over: standard, easing: 'ease-out' },
          { to: 0, over: splashScreenRedirect },
        ],
        { isLoop: true },
      ),
    [width],
  );
  return <Clip motion={race}>{children}</Clip>;
}
