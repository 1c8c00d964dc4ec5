import { type ReactNode, useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Clip } from '@/ui/animation/Clip';
import { timeline } from '@/ui/animation/timeline';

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

/** Straight ways from here to there look round enough. */
const CORNERS = 24;

/** Moves its content along a small circle, lap after lap, without turning it. */
export function Rotate({ children, style, distance, duration, delay = 0 }: Props) {
  const lap = useMemo(() => {
    const place = (turn: number) => {
      const angle = 2 * Math.PI * turn;
      return {
        transform: [{ translateX: distance * Math.sin(angle) }, { translateY: distance * Math.cos(angle) }],
      };
    };
    const steps = Array.from({ length: CORNERS }, (_, corner) => ({
      to: (corner + 1) / CORNERS,
      over: duration / CORNERS,
    }));
    return timeline(place, [0, ...steps], { delay, easing: 'linear', isLoop: true });
  }, [distance, duration, delay]);
  return (
    <Clip motion={lap} style={style}>
      {children}
    </Clip>
  );
}
