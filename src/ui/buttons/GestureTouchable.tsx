import { Pressable } from 'react-native-gesture-handler';
import { downStyle, type TouchableProps } from './Touchable';

/** A touchable that lies in something that follows the finger, such as a drawer. */
export function GestureTouchable({ style, reach, ...props }: TouchableProps) {
  return (
    <Pressable
      {...(props as object)}
      hitSlop={reach}
      style={({ pressed }) => [style, pressed && downStyle]}
    />
  );
}
