import type { ViewProps, ViewStyle } from 'react-native';
import type { CSSAnimationKeyframes, CSSAnimationTimingFunction } from 'react-native-reanimated';
import { Animated, useReducedMotion } from './css';

export type Motion = {
  /** The same object as long as the motion is the same. */
  keyframes: CSSAnimationKeyframes<ViewStyle>;
  /** Milliseconds, as is the delay. */
  duration: number;
  delay?: number;
  easing?: CSSAnimationTimingFunction;
  /** Over and over, for as long as it is drawn. */
  isLoop?: boolean;
};

const none: Motion = { keyframes: {}, duration: 0 };

/**
 * A view that moves as soon as it is drawn, off the script thread. On a device that asks for stillness it stands at its
 * end at once, and what would go on for ever doesn't begin.
 */
export function Clip({ motion = none, style, ...props }: ViewProps & { motion?: Motion }) {
  const { keyframes, duration, delay = 0, easing = 'ease-in-out', isLoop = false } = motion;
  const isStill = useReducedMotion();
  const animation = {
    animationName: keyframes,
    animationDuration: isStill ? 1 : duration,
    animationDelay: delay,
    animationTimingFunction: easing,
    animationIterationCount: isLoop ? ('infinite' as const) : 1,
    animationFillMode: 'both' as const,
  };
  const isMoving = motion !== none && !(isLoop && isStill);
  return <Animated.View {...props} style={[style, isMoving && animation]} />;
}
