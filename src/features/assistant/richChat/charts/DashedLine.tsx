import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Props = {
  axis: 'horizontal' | 'vertical';
  /** In points, as are the gap and the thickness. */
  dashLength: number;
  dashGap: number;
  dashThickness: number;
  dashColor: string;
  style?: StyleProp<ViewStyle>;
  dashStyle?: StyleProp<ViewStyle>;
};

/** A dashed rule, as long as the room for it. */
export function DashedLine(props: Props) {
  const { axis, dashLength, dashGap, dashThickness, dashColor, style, dashStyle } = props;
  const [length, setLength] = useState(0);
  const isHorizontal = axis === 'horizontal';
  const dash: ViewStyle = isHorizontal
    ? { width: dashLength, height: dashThickness, marginRight: dashGap }
    : { width: dashThickness, height: dashLength, marginBottom: dashGap };
  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent: { layout } }) => setLength(isHorizontal ? layout.width : layout.height)}
      style={[{ flexDirection: isHorizontal ? 'row' : 'column' }, style]}
    >
      {Array.from({ length: Math.ceil(length / (dashGap + dashLength)) }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the dashes differ by nothing else
        <View key={index} style={[dash, { backgroundColor: dashColor }, dashStyle]} />
      ))}
    </View>
  );
}
