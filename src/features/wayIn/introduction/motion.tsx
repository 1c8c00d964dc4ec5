import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { CSSAnimationKeyframes, CSSAnimationTimingFunction } from 'react-native-reanimated';
import { Animated, useReducedMotion } from '@/ui/animation/css';
import { usePlayed } from '@/ui/animation/usePlayed';

/** How long things wait before they come, in milliseconds from when their slide is shown. */
export const DELAYS = {
  INITAL_ITEMS: 700,
  ICONS: 1300,
  /** Before each chat line. */
  DEFAULT_MESSAGE: 300,
  /** Before the first of them, on top. */
  INITAL_MESSAGE: 2000,
  /** From the last chat line to the next slide. */
  EXIT_MESSAGE: 3000,
} as const;

/** How long they take to come, in milliseconds. */
export const DURATIONS = {
  INITAL_ITEMS: 700,
  ICONS: 500,
  BACKGROUND: 1000,
  INTRO_MESSAGE_SPEED: 400,
  PARACHUTE: 4000,
  EXIT: 250,
} as const;

type Motion = CSSAnimationKeyframes;

export const appear: Motion = { from: { opacity: 0 }, to: { opacity: 1 } };
export const vanish: Motion = { from: { opacity: 1 }, to: { opacity: 0 } };

export const fadeIn: Motion = {
  from: { opacity: 0, transform: [{ translateY: 20 }] },
  to: { opacity: 1, transform: [{ translateY: 0 }] },
};

export const slideIn: Motion = {
  from: { opacity: 0, transform: [{ translateX: -20 }] },
  to: { opacity: 1, transform: [{ translateX: 0 }] },
};

const pop: Motion = {
  '0%': { opacity: 0, transform: [{ scale: 0 }] },
  '75%': { opacity: 0.75, transform: [{ scale: 1.1 }] },
  '100%': { opacity: 1, transform: [{ scale: 1 }] },
};

export const swing: Motion = {
  '0%': { opacity: 0, transform: [{ rotate: '0deg' }] },
  '20%': { opacity: 0.5, transform: [{ rotate: '20deg' }] },
  '40%': { opacity: 1, transform: [{ rotate: '0deg' }] },
  '60%': { opacity: 1, transform: [{ rotate: '20deg' }] },
  '80%': { opacity: 1, transform: [{ rotate: '10deg' }] },
  '100%': { opacity: 1, transform: [{ rotate: '0deg' }] },
};

export const parachute: Motion = {
  from: { opacity: 0, transform: [{ translateY: -100 }] },
  to: { opacity: 1, transform: [{ translateY: 0 }] },
};

type Props = {
  motion: Motion;
  delay?: number;
  duration: number;
  easing?: CSSAnimationTimingFunction;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Plays one motion when it is first drawn, without the script thread. Taken away, it takes its motion along. */
export function Entrance({ motion, delay = 0, duration, easing = 'ease-in-out', style, children }: Props) {
  const isStill = useReducedMotion();
  const end = usePlayed(motion, delay + duration);
  return (
    <Animated.View
      style={[
        end ?? {
          animationName: motion,
          animationDelay: delay,
          animationDuration: isStill ? 1 : duration,
          animationTimingFunction: easing,
          animationFillMode: 'both',
        },
        style,
      ]}
    >
      {children}
    </Animated.View>
  );
}

type WrapperProps = { style?: StyleProp<ViewStyle>; children: ReactNode };

/** Grows a little beyond its size, and settles. */
export const Scale = ({ style, children }: WrapperProps) => (
  <Entrance motion={pop} delay={DELAYS.ICONS} duration={DURATIONS.ICONS} easing="linear" style={style}>
    {children}
  </Entrance>
);

/** Falls into place, swinging. */
export const Parachute = ({ style, children }: WrapperProps) => (
  <Entrance motion={swing} delay={DELAYS.ICONS} duration={DURATIONS.PARACHUTE} style={style}>
    <Entrance motion={parachute} delay={DELAYS.ICONS} duration={DURATIONS.PARACHUTE} easing="ease">
      {children}
    </Entrance>
  </Entrance>
);
