import { useEffect, useMemo } from 'react';
import Animated, {
  Easing,
  type EasingFunction,
  useAnimatedProps,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { type Linecap, Path } from 'react-native-svg';
import { pathLength } from './pathLength';

const AnimatedSvgPath = Animated.createAnimatedComponent(Path);

type Props = {
  path: string;
  stroke: string;
  strokeWidth: number;
  strokeLinecap: Linecap;
  /** Milliseconds, as the delay. */
  duration: number;
  delay?: number;
  easing?: EasingFunction;
  loop?: boolean;
  /** Starts with the whole line and takes it back to its start. */
  isReverse?: boolean;
};

/** A line that is drawn from its start to its end. When its path grows later, it is drawn on from there. */
export function DrawnPath({
  path,
  duration,
  delay = 0,
  easing = Easing.out(Easing.quad),
  loop = false,
  isReverse = false,
  ...stroke
}: Props) {
  const length = useMemo(() => pathLength(path), [path]);
  const drawn = useSharedValue(isReverse ? length : 0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another line is drawn anew
  useEffect(() => {
    const drawing = withTiming(isReverse ? 0 : length, { duration, easing });
    drawn.value = withDelay(delay, loop ? withRepeat(drawing, -1) : drawing);
  }, [length]);

  const animatedProps = useAnimatedProps(() => ({
    strokeDashoffset: length - Math.min(drawn.value, length),
  }));

  return (
    <AnimatedSvgPath
      d={path}
      fill="none"
      {...stroke}
      // A gap longer than the line, so that no second dash begins at its end.
      strokeDasharray={[length, length + stroke.strokeWidth * 2]}
      animatedProps={animatedProps}
    />
  );
}
