/*
 * Shows one path twice in the same drawing: a still line below, and over it a DrawnPath that is
 * drawn along it. The delay, easing, loop and direction go through untouched, so that DrawnPath's
 * own defaults hold when they are left out.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { EasingFunction } from 'react-native-reanimated';
import Svg, { type Linecap, Path } from 'react-native-svg';
import { AnimationDurations } from '@/ui/tokens/durations';
import { DrawnPath } from './DrawnPath';

type Props = {
  path: string;
  width: number;
  height: number;
  /** Of the whole line, which is always there. */
  strokeColor?: string;
  /** Of the line that is drawn over it. */
  animationStrokeColor?: string;
  strokeWidth?: number;
  /**
   * Reaches the drawn line only, which is round without it.
   */
  strokeLineCap?: Linecap;
  duration?: number;
  delay?: number;
  easing?: EasingFunction;
  loop?: boolean;
  isReverse?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * The viewBox has the same size as the drawing, so the path's coordinates are points and nothing
 * is scaled to fit.
 */
export function AnimatedPath({
  path,
  width,
  height,
  strokeColor,
  animationStrokeColor,
  strokeWidth = 4,
  strokeLineCap,
  duration = AnimationDurations.second,
  style,
  ...motion
}: Props) {
  return (
    <View style={style}>
      <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} fill="none">
        <Path d={path} stroke={strokeColor} strokeWidth={strokeWidth} />
        <DrawnPath
          path={path}
          stroke={animationStrokeColor || 'transparent'}
          strokeWidth={strokeWidth}
          strokeLinecap={strokeLineCap || 'round'}
          duration={duration}
          {...motion}
        />
      </Svg>
    </View>
  );
}
