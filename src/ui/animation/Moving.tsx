import { type PropsWithChildren, useEffect, useState } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import type { CSSAnimationKeyframes } from 'react-native-reanimated';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Animated, useReducedMotion } from './css';
import { usePlayed } from './usePlayed';

/** How far a fade travels, and from how far beyond the edge of the screen a slide comes, in points. */
const FADE_DISTANCE = 24;
const SLIDE_DISTANCE = 220;

type Keyframes = CSSAnimationKeyframes<ViewStyle>;

const fade = (from: number, to: number, start = 0, end = 0): Keyframes => ({
  from: { opacity: from, transform: [{ translateY: start }] },
  to: { opacity: to, transform: [{ translateY: end }] },
});
const sweep = (from: number, to: number, start = 0, end = 0): Keyframes => ({
  from: { opacity: from, transform: [{ translateX: start }] },
  to: { opacity: to, transform: [{ translateX: end }] },
});
const slide = (start: number, end: number): Keyframes => ({
  from: { transform: [{ translateY: start }] },
  to: { transform: [{ translateY: end }] },
});

/** By the direction in which they move. */
const motions = {
  fadeIn: fade(0, 1),
  fadeInUp: fade(0, 1, FADE_DISTANCE),
  fadeInDown: fade(0, 1, -FADE_DISTANCE),
  fadeInLeft: sweep(0, 1, -FADE_DISTANCE),
  fadeInRight: sweep(0, 1, FADE_DISTANCE),
  fadeOut: fade(1, 0),
  fadeOutUp: fade(1, 0, 0, -FADE_DISTANCE),
  fadeOutDown: fade(1, 0, 0, FADE_DISTANCE),
  fadeOutRight: sweep(1, 0, 0, FADE_DISTANCE),
  slideInUp: slide(SLIDE_DISTANCE, 0),
  slideInDown: slide(-SLIDE_DISTANCE, 0),
  slideInRight: sweep(1, 1, 2 * SLIDE_DISTANCE),
  slideOutUp: slide(0, -SLIDE_DISTANCE),
  slideOutDown: slide(0, SLIDE_DISTANCE),
} satisfies Record<string, Keyframes>;

export type Motion = keyof typeof motions;

/** Whether a name from outside is one of them. */
export const isMotion = (name: unknown): name is Motion =>
  typeof name === 'string' && Object.hasOwn(motions, name);

type Props = PropsWithChildren<
  ViewProps & {
    motion: Motion;
    /** Milliseconds, as is the delay. */
    duration?: number;
    delay?: number;
    iterationCount?: number;
    onMotionEnd?: () => void;
    style?: StyleProp<ViewStyle>;
  }
>;

/** Makes its entrance, or its exit when its motion changes to one, off the script thread. */
export function Moving({
  motion,
  duration = AnimationDurations.normal,
  delay = 0,
  iterationCount = 1,
  onMotionEnd,
  style,
  ...props
}: Props) {
  const isStill = useReducedMotion();
  const keyframes = motions[isStill ? (motion.includes('Out') ? 'fadeOut' : 'fadeIn') : motion];
  const end = usePlayed(keyframes, delay + duration * iterationCount);

  useEffect(() => {
    if (!onMotionEnd) return;
    const timer = setTimeout(onMotionEnd, delay + duration * iterationCount);
    return () => clearTimeout(timer);
  }, [onMotionEnd, delay, duration, iterationCount]);

  return (
    <Animated.View
      {...props}
      style={[
        style,
        end ?? {
          animationName: keyframes,
          animationDuration: duration,
          animationDelay: delay,
          animationIterationCount: iterationCount,
          animationFillMode: 'both',
          animationTimingFunction: 'ease-out',
        },
      ]}
    />
  );
}

/**
 * True from the moment at which a message has to begin to leave, so that it is gone when its time is up. Counted from
 * when it first shows.
 */
export function useIsLeaving(time: number | undefined, exitDuration: number) {
  const [stay] = useState(time ? Math.max(time - exitDuration, 0) : undefined);
  const [isLeaving, setIsLeaving] = useState(false);

  useEffect(() => {
    if (stay === undefined) return;
    const timer = setTimeout(() => setIsLeaving(true), stay);
    return () => clearTimeout(timer);
  }, [stay]);

  return isLeaving;
}
