import { useId } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Defs, Ellipse, Stop, RadialGradient as SvgGradient } from 'react-native-svg';

type Props = {
  centerColor: string;
  /** The same as at the centre unless given. */
  edgeColor?: string;
  /** Of the edge, from 0 to 1. */
  stopOpacity?: number;
  /** Of the whole. */
  opacity?: number;
  style?: StyleProp<ViewStyle>;
};

/** A soft disc that fills its view. */
export function RadialGradient({ centerColor, edgeColor, stopOpacity = 1, opacity = 1, style }: Props) {
  // Colons end a reference in some drawing kits.
  const id = `glow${useId().replace(/\W/g, '')}`;
  return (
    <View aria-hidden style={[{ opacity }, style]}>
      <Svg width="100%" height="100%" viewBox="0 0 100 100" preserveAspectRatio="none">
        <Defs>
          <SvgGradient id={id}>
            <Stop offset="0" stopColor={centerColor} />
            <Stop offset="1" stopColor={edgeColor ?? centerColor} stopOpacity={stopOpacity} />
          </SvgGradient>
        </Defs>
        <Ellipse cx="50" cy="50" rx="50" ry="50" fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}
