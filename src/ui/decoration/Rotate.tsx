import { type ReactNode, useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Clip, type Motion } from '@/ui/animation/Clip';

type Props = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Radius of the circle in points; a negative one starts above instead of below. */
  distance: number;
  /** Milliseconds of one lap. */
  duration: number;
  /** Milliseconds before the first lap. */
  delay?: number;
};

/** Moves its content along a small circle, lap after lap, without turning it. */
export function Rotate({ children, style, distance, duration, delay = 0 }: Props) {
  const lap = useMemo<Motion>(() => {
    const place = (turn: number) => ({
      transform: [{ rotate: `${-turn}deg` }, { translateY: distance }, { rotate: `${turn}deg` }],
    });
    const keyframes = { from: place(0), to: place(360) };
    return { keyframes, duration, delay, easing: 'linear', isLoop: true };
  }, [distance, duration, delay]);
  return (
    <Clip motion={lap} style={style}>
      {children}
    </Clip>
  );
}
