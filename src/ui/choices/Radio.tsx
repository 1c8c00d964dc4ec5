/*
 * Draws a single radio button without a text. It keeps no state, so the caller sets `selected` and
 * clears the others.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { Circle } from './marks';

type Props = {
  selected?: boolean;
  onPress?: () => void;
  /** Of the pressable area. */
  style?: StyleProp<ViewStyle>;
  radioStyle?: StyleProp<ViewStyle>;
  /**
   * Handed to the circle as its style for the checked state, next to `radioStyle`.
   */
  selectedStyle?: StyleProp<ViewStyle>;
  /** What a circle without a text beside it stands for. */
  'aria-label'?: string;
};

/**
 * A missing `selected` is announced as not checked instead of leaving the state out.
 */
export function Radio({ selected, onPress, style, radioStyle, selectedStyle, ...label }: Props) {
  return (
    <Touchable
      {...label}
      accessibilityRole="radio"
      aria-checked={Boolean(selected)}
      onPress={onPress}
      reach={6}
      style={style}
    >
      <Circle isChecked={selected} dotSize={16} style={radioStyle} checkedStyle={selectedStyle} />
    </Touchable>
  );
}
