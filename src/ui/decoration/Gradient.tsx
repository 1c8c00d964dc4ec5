import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { isReadableColour } from '@/ui/animation/readableColours';
import type { Point } from '@/utils/geometry';
import { GRADIENT, gradientPresets } from './gradientPresets';

type Frame = { style?: StyleProp<ViewStyle>; children?: ReactNode };
/** In fractions of the view's width and height, from its top left corner. */
type Line = { start?: Point; end?: Point };

type PresetProps = Frame & {
  /** Nothing visible when absent. */
  gradient?: GRADIENT;
};
type ColoursProps = Frame & { gradient: readonly string[] };

export function Gradient({ gradient = GRADIENT.TRANSPARENT, ...props }: PresetProps & Line) {
  return <LinearGradient {...props} colors={gradientPresets[gradient] ?? gradientPresets.transparent} />;
}

/** The first colour fills the top quarter, the last one the bottom quarter. */
export function VerticalGradient(props: PresetProps) {
  return <Gradient {...props} start={{ x: 0, y: 0.25 }} end={{ x: 0, y: 0.75 }} />;
}

/** Without a line of its own, it slants from the lower left to the upper right. */
export function CustomGradient({
  gradient,
  start = { x: 0, y: 2 },
  end = { x: 1, y: 0 },
  ...props
}: ColoursProps & Line) {
  return <LinearGradient {...props} start={start} end={end} colors={drawableColours(gradient)} />;
}

export function HorizontalGradient(props: ColoursProps) {
  return <CustomGradient {...props} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} />;
}

export const FenuLongBlueGradient = (props: Frame) => (
  <Gradient {...props} gradient={GRADIENT.LONG_BLUE_GRADIENT} />
);
export const FenuShortBlueGradient = (props: Frame) => (
  <Gradient {...props} gradient={GRADIENT.SHORT_BLUE_GRADIENT} />
);
export const FenuDarkBlueToLightBlue = (props: Frame) => (
  <Gradient {...props} gradient={GRADIENT.DARK_BLUE_TO_LIGHT_BLUE} />
);

/** Colours come from the backend too: one that can't be read is left out, since phones refuse to draw it. */
function drawableColours(colours: readonly string[]): [string, string, ...string[]] {
  const [first = 'transparent', second = first, ...others] = colours.filter(isReadableColour);
  return [first, second, ...others];
}
