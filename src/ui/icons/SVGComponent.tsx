import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type Drawing, type Size, toPoints } from './Artwork';
import { drawings } from './generated/vector';
import { SVGName } from './SVGName';

type Props = {
  name: SVGName;
  /** Points, or a text such as "100%". With neither side the icon fills its container. */
  width?: Size;
  height?: Size;
  fillColor?: string;
  accentColor?: string;
  backgroundColor?: string;
  strokeColor?: string;
  strokeWidth?: number;
  /** An angle such as "180deg". */
  rotate?: string;
  style?: StyleProp<ViewStyle>;
};

export function SVGComponent({ name, width, height, rotate, style, ...props }: Props) {
  const Icon = getGeneratedComponent(name);
  const turn = rotate ? { transform: [{ rotate }] } : undefined;
  // Names come from the backend too: one that this version does not know leaves its space empty.
  if (!Icon) return <View style={[{ width: toPoints(width), height: toPoints(height) }, style]} />;
  const { fillColor, accentColor, backgroundColor, strokeColor, strokeWidth } = props;
  return (
    <Icon
      svgWidth={width}
      svgHeight={height}
      fillColor={fillColor}
      accentColor={accentColor}
      backgroundColor={backgroundColor}
      strokeColor={strokeColor}
      strokeWidth={strokeWidth}
      style={[turn, style]}
    />
  );
}

const names = new Set<unknown>(Object.values(SVGName));

export const isValidSVGComponentName = (name: unknown): name is SVGName => names.has(name);

export const getGeneratedComponent = (name: string): Drawing | undefined =>
  isValidSVGComponentName(name) ? drawings[name]?.() : undefined;
