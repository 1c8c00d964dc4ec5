/*
 * Draws a thin line, by default one point high; `style` comes last and wins over the other props.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { rebrandColors } from './colors';

type Props = Pick<ViewStyle, 'width' | 'height' | 'backgroundColor'> & {
  /** Puts a divider that is narrower than its parent in the middle. */
  center?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

export function Divider({
  width = 'auto',
  height = 1,
  backgroundColor = rebrandColors.blackTint3,
  center,
  testID,
  style,
}: Props) {
  // Auto margins on both sides share the free room equally, which centres the line.
  const margin = center ? 'auto' : undefined;
  return (
    <View
      testID={testID}
      style={[{ width, height, backgroundColor, marginLeft: margin, marginRight: margin }, style]}
    />
  );
}
