import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Path, Svg } from './svg';

type ColourInput = 'fillColor' | 'accentColor' | 'backgroundColor' | 'strokeColor';
/** Points, or a text such as "100%". */
export type Size = number | `${number}` | `${number}%`;

/** What every drawing takes; it uses the colours that it has a part for. */
export type DrawingProps = { [input in ColourInput]?: string } & {
  svgWidth?: Size;
  svgHeight?: Size;
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
};

export type Drawing = ComponentType<DrawingProps>;

/** A fixed colour, or the colour inputs that paint the shape, in order, before the drawing's own colour. */
type Paint = string | readonly [...inputs: ColourInput[], own: string];

type Shape = {
  d: string;
  fill?: Paint;
  stroke?: Paint;
  /** Left out where the caller's stroke width counts. */
  strokeWidth?: number;
  strokeLinecap?: 'round' | 'square';
  strokeLinejoin?: 'round' | 'bevel';
  strokeDasharray?: string;
  fillRule?: 'evenodd';
  opacity?: number;
};

export type Art = {
  /** Width and height of the grid that the art lies on. */
  size: readonly [number, number];
  /** The art keeps one unit per point, whatever the size of the drawing. */
  isUnscaled?: boolean;
  shapes: readonly Shape[];
};

/** Draws the art of one vector icon. The files in generated/ hold the art. */
export function Artwork({
  art,
  svgWidth,
  svgHeight,
  strokeWidth,
  style,
  ...colours
}: DrawingProps & { art: Art }) {
  const paint = (colour: Paint | undefined) =>
    typeof colour === 'object'
      ? colour.map(part => colours[part as ColourInput]).find(Boolean) || colour.at(-1)
      : colour;

  // Flat and without the opacity: phones would turn the drawing twice for a list in a list, and fade it twice.
  const { opacity, ...rootStyle } = StyleSheet.flatten(style) ?? {};

  return (
    <Svg
      {...toRootSize(art.size, svgWidth, svgHeight)}
      viewBox={art.isUnscaled ? undefined : `0 0 ${art.size[0]} ${art.size[1]}`}
      fill="none"
      strokeWidth={strokeWidth}
      opacity={opacity as number | undefined}
      style={rootStyle}
    >
      {art.shapes.map(({ fill, stroke, ...shape }) => (
        <Path key={shape.d} fill={paint(fill)} stroke={paint(stroke)} {...shape} />
      ))}
    </Svg>
  );
}

/** Without a size the drawing fills its container; with one side given, the other keeps the proportions. */
export function toRootSize([artWidth, artHeight]: Art['size'], width?: Size, height?: Size) {
  if (width === undefined && height === undefined) return { width: '100%', height: '100%' } as const;
  return {
    width: width ?? scale(height!, artWidth / artHeight),
    height: height ?? scale(width!, artHeight / artWidth),
  };
}

// A share of the container says nothing about its other side: there the art is fitted into the whole.
const scale = (side: Size, factor: number) => (String(side).endsWith('%') ? '100%' : Number(side) * factor);

/** A side as the style of a plain view takes it. */
export const toPoints = (side?: Size) =>
  String(side).endsWith('%') ? (side as `${number}%`) : Number(side ?? 0);
