import { useRef } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Animated } from '@/ui/animation/css';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';

type Props = {
  emoji: string;
  onPress: () => void;
  /** Of the emoji, in points. */
  size?: number;
  active?: boolean;
  activeColor?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

/** A round answer on a card. It answers when the finger comes down: the card may be about to move. */
export function EmojiButton({ emoji, onPress, size = 20, active, activeColor, style, ...labels }: Props) {
  const isTouched = useRef(false);
  const touch = () => {
    isTouched.current = true;
    onPress();
  };
  // Screen readers press without a touch.
  const press = () => {
    if (!isTouched.current) onPress();
    isTouched.current = false;
  };
  return (
    <Pressable {...labels} accessibilityRole="button" onPressIn={touch} onPress={press} style={style}>
      <Animated.View style={[styles.circle, active && activeColor ? { backgroundColor: activeColor } : null]}>
        <Text centered size={size}>
          {emoji}
        </Text>
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: rebrandColors.trustyBlue,
    transitionProperty: 'backgroundColor',
    transitionDuration: AnimationDurations.standard,
  } as object,
});
