import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Path, Svg } from './svg';

export type LineDrawingProps = {
  svgWidth: number;
  svgHeight: number;
  color: string;
  style?: StyleProp<ViewStyle>;
};

export type LineDrawing = ComponentType<LineDrawingProps>;

/** Draws one line icon: a single path on a grid of 24, so that a row of a long list pays for one shape. */
export const LineArtwork = ({ d, svgWidth, svgHeight, color, style }: LineDrawingProps & { d: string }) => (
  <Svg width={svgWidth} height={svgHeight} viewBox="0 0 24 24" fill="none" style={style}>
    <Path d={d} stroke={color} strokeWidth={1.75} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);
