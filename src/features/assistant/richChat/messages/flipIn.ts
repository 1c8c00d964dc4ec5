import { timeline } from '@/ui/animation/timeline';
import { AnimationDurations } from '@/ui/tokens/durations';

/** Turns into view about its horizontal axis. */
export const flipIn = timeline(
  turn => ({ opacity: 1 - turn, transform: [{ perspective: 400 }, { rotateX: `${90 * turn}deg` }] }),
  [
    1,
    { to: -0.2, over: 0.4 * AnimationDurations.second },
    { to: 0.1, over: 0.2 * AnimationDurations.second },
    { to: 0, over: 0.4 * AnimationDurations.second },
  ],
);
