import { type ReactNode, useRef } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Bubble } from '@/ui/pictures/Bubble';
import { rebrandColors } from '@/ui/tokens/colors';

type HeldProps = {
  label: string;
  onPressIn: () => void;
  onPressOut: () => void;
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Acts from when the finger comes down until it lifts. */
export function HeldButton({ label, onPressIn, onPressOut, isDisabled, style, children }: HeldProps) {
  const isTouched = useRef(false);
  const touch = () => {
    isTouched.current = true;
    onPressIn();
  };
  // Screen readers and keyboards press without a touch.
  const press = () => {
    if (!isTouched.current) {
      onPressIn();
      onPressOut();
    }
    isTouched.current = false;
  };
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={isDisabled}
      hitSlop={4}
      onPressIn={touch}
      onPressOut={onPressOut}
      onPress={press}
      style={style}
    >
      {children}
    </Pressable>
  );
}

type Props = Pick<HeldProps, 'onPressIn' | 'onPressOut' | 'style'> & {
  name: typeof SVGName.MINUS_CIRCLE | typeof SVGName.PLUS_CIRCLE;
  /** For a dark ground. */
  inverseColor?: boolean;
};

export function TargetButton({ name, inverseColor, ...held }: Props) {
  const { white, blue, blueTint3 } = rebrandColors;
  return (
    <HeldButton label={name === SVGName.MINUS_CIRCLE ? 'Less' : 'More'} {...held}>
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
    </HeldButton>
  );
}

const styles = StyleSheet.create({ circle: { borderWidth: 1 } });
