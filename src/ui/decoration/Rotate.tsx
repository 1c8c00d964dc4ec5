import { type ReactNode, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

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
  const angle = useSharedValue(0);

  useEffect(() => {
    const lap = withTiming(2 * Math.PI, { duration, easing: Easing.linear });
    angle.value = withDelay(delay, withRepeat(lap, -1));
  }, [angle, delay, duration]);

  const place = useAnimatedStyle(() => ({
    transform: [
      { translateX: distance * Math.sin(angle.value) },
      { translateY: distance * Math.cos(angle.value) },
    ],
  }));
  return <Animated.View style={[style, place]}>{children}</Animated.View>;
}
