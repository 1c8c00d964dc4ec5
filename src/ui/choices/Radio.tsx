import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { Circle } from './marks';

type Props = {
  selected?: boolean;
  onPress?: () => void;
  /** Of the pressable area. */
  style?: StyleProp<ViewStyle>;
  radioStyle?: StyleProp<ViewStyle>;
  selectedStyle?: StyleProp<ViewStyle>;
};

export function Radio({ selected, onPress, style, radioStyle, selectedStyle }: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={Boolean(selected)}
      onPress={onPress}
      hitSlop={6}
      style={style}
    >
      <Circle isChecked={selected} dotSize={16} style={radioStyle} checkedStyle={selectedStyle} />
    </TouchableOpacity>
  );
}
