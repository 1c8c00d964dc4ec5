import { type ComponentType, type ReactElement, type ReactNode, useState } from 'react';
import { type StyleProp, TouchableWithoutFeedback, type ViewStyle } from 'react-native';
import { Animated } from '@/ui/animation/css';

type TouchableElementProps = {
  accessibilityRole: 'button';
  onPress?: () => void;
  disabled?: boolean;
  onPressIn: () => void;
  onPressOut: () => void;
  children: ReactElement;
};

type Props = {
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The content's scale at rest, and under a finger. */
  startSize?: number;
  endSize?: number;
  /** Of the way there, and of the way back, in milliseconds. */
  duration?: number;
  /** Takes the touches, and may show them in its own way too. */
  TouchableElement?: ComponentType<any>;
  children?: ReactNode;
};

/** Makes anything a button that shrinks slightly while it is held. */
export function OnPressScale({
  onPress,
  disabled,
  style,
  startSize = 1,
  endSize = 0.96,
  duration = 150,
  TouchableElement = TouchableWithoutFeedback,
  children,
}: Props) {
  const [isHeld, setIsHeld] = useState(false);
  const Element: ComponentType<TouchableElementProps> = TouchableElement;
  const scale = isHeld && !disabled ? endSize : startSize;

  return (
    <Element
      accessibilityRole="button"
      onPress={onPress}
      disabled={disabled}
      onPressIn={() => setIsHeld(true)}
      onPressOut={() => setIsHeld(false)}
    >
      <Animated.View
        style={[
          { transform: [{ scale }], transitionProperty: 'transform', transitionDuration: duration },
          style,
        ]}
      >
        {children}
      </Animated.View>
    </Element>
  );
}
