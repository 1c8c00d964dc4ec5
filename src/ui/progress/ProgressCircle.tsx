import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Text, TextWeight } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { drawEllipseSVGAndCheck } from '@/utils/geometry';
import { DrawnPath } from './DrawnPath';

type Props = {
  /** Points, the width and the height. */
  size: number;
  strokeWidth?: number;
  trackColor?: string;
  fillColor?: string;
  current: number;
  /** What fills the ring. */
  total: number;
  /** No progress is drawn. */
  disabled?: boolean;
  /** Milliseconds until the drawing starts. */
  delay?: number;
  hideLabel?: boolean;
  /** Stands in the middle of the ring. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

export function ProgressCircle({
  size,
  strokeWidth: givenStrokeWidth,
  trackColor = '#f5f6ff',
  fillColor = colors.blue,
  current,
  total,
  disabled,
  delay,
  hideLabel,
  children,
  style,
}: Props) {
  const strokeWidth = givenStrokeWidth || 5;
  const radius = calcRadius(size, strokeWidth);
  const arc = (sweep: number) =>
    drawEllipseSVGAndCheck(size / 2, size / 2, radius, radius, 0, sweep, -Math.PI / 2);

  return (
    <View style={style}>
      <View style={{ width: size, height: size }}>
        <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`}>
          <Path
            d={arc(calcPercentageWeep(1, 1))}
            stroke={trackColor}
            strokeWidth={strokeWidth}
            strokeLinecap="square"
            fill="none"
          />
          {!disabled && (
            <DrawnPath
              // More than the total is a full ring, not a second lap that looks like less.
              path={arc(calcPercentageWeep(Math.min(Math.max(current, 0), total), total))}
              stroke={fillColor}
              strokeWidth={strokeWidth}
              strokeLinecap="butt"
              duration={AnimationDurations.connectionManagerStatus}
              delay={delay}
            />
          )}
        </Svg>
        <View style={[StyleSheet.absoluteFill, styles.content]}>{children}</View>
      </View>
      {!hideLabel && (
        <Text centered weight={TextWeight.BOLD} color={colors.blue} style={styles.label}>
          {current} / {total}
        </Text>
      )}
    </View>
  );
}

/** Where the middle of the line runs, so that its outer edge touches the edge of the drawing. */
const calcRadius = (size: number, strokeWidth: number) => size / 2 - strokeWidth / 2;

/** In radians. A hair less than a full turn, whose start and end would be one point and draw nothing. */
const calcPercentageWeep = (current: number, total: number) => (1.9999 * Math.PI * current) / total;

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center' },
  label: { marginTop: 10 },
});
