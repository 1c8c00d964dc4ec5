import type { ViewStyle } from 'react-native';
import type { Motion } from './Clip';

type Step = {
  to: number;
  /** Milliseconds; in none, the value jumps. */
  over: number;
  /** Instead of the motion's own. */
  easing?: Motion['easing'];
};

const at = (share: number) => `${Math.round(share * 1e5) / 1e3}%`;
/** A jump takes next to no time, as a share of the whole. */
const JUMP = 1e-4;

/** The motion that a view makes while one number takes its course, step by step. */
export function timeline(
  look: (value: number) => ViewStyle,
  [start, ...steps]: [start: number, ...Step[]],
  options?: Omit<Motion, 'keyframes' | 'duration'>,
): Motion {
  const duration = steps.reduce((total, { over }) => total + over, 0);
  const keyframes: Motion['keyframes'] = {};
  let value = start;
  let time = 0;
  for (const { to, over, easing } of steps) {
    if (over > 0 || time > 0) {
      keyframes[at(time / duration)] = { ...look(value), animationTimingFunction: easing };
    }
    value = to;
    time += over || (time > 0 ? JUMP * duration : 0);
  }
  keyframes['100%'] = look(value);
  return { ...options, keyframes, duration };
}
