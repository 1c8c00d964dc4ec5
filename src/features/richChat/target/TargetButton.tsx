/*
 * A round minus or plus button that reports the start and the end of a press separately, so its
 * owner can act for as long as it is held. Touches report through onPressIn and onPressOut; a
 * press that came without a touch is turned into one start and one end.
 */
import { useRef } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Bubble } from '@/ui/pictures/Bubble';
import { rebrandColors } from '@/ui/tokens/colors';

type Props = {
  name: typeof SVGName.MINUS_CIRCLE | typeof SVGName.PLUS_CIRCLE;
  onPressIn: () => void;
  onPressOut: () => void;
  /** For a dark ground. */
  inverseColor?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Acts from when the finger comes down until it lifts. */
export function TargetButton({ name, onPressIn, onPressOut, inverseColor, style }: Props) {
  const { white, blue, blueTint3 } = rebrandColors;
  // A ref, because it must be readable within the same press and changes nothing on screen.
  const isTouched = useRef(false);
  const touch = () => {
    isTouched.current = true;
    onPressIn();
  };
  // Screen readers and keyboards press without a touch.
  const press = () => {
    // After a touch the owner has had its onPressIn already; calling it again would count one tap
    // twice.
    if (!isTouched.current) {
      onPressIn();
      onPressOut();
    }
    isTouched.current = false;
  };
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={name === SVGName.MINUS_CIRCLE ? 'Less' : 'More'}
      hitSlop={4}
      onPressIn={touch}
      onPressOut={onPressOut}
      onPress={press}
      style={style}
    >
      <Bubble
        size={40}
        color={inverseColor ? blue : white}
        style={[styles.circle, { borderColor: inverseColor ? blue : blueTint3 }]}
      >
        <SVGComponent
          name={name}
          width={25}
          height={25}
          fillColor={inverseColor ? blue : white}
          strokeColor={inverseColor ? white : undefined}
        />
      </Bubble>
    </Pressable>
  );
}

const styles = StyleSheet.create({ circle: { borderWidth: 1 } });
