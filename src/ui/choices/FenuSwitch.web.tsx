/*
 * Draws a switch from a track and a thumb inside a touchable. The caller owns the state: a press
 * hands the opposite of `value` to `onValueChange`, and the thumb slides once the new value comes
 * back. Of the props not named in the signature only the label is used.
 */
import Animated, { css } from 'react-native-reanimated';
import { Touchable } from '@/ui/buttons/Touchable';
import { AnimationDurations } from '@/ui/tokens/durations';
import type { FenuSwitchProps } from './FenuSwitch';
import { switchColours } from './switchColours';

/** Browsers have no switch of their own, so this one is drawn as on a phone. */
export function FenuSwitch({
  value = false,
  onValueChange,
  disabled = false,
  darkMode = false,
  style,
  testID,
  ...props
}: FenuSwitchProps) {
  // `behind` is left out, as only the iOS switch has a background of that kind.
  const { on, off, thumb } = switchColours({ value, disabled, darkMode });
  return (
    <Touchable
      testID={testID}
      role="switch"
      aria-checked={value}
      aria-disabled={disabled}
      aria-label={props['aria-label'] ?? props.accessibilityLabel}
      disabled={disabled}
      onPress={() => onValueChange?.(!value)}
      style={[styles.target, style]}
    >
      <Animated.View style={[styles.track, { backgroundColor: value ? on : off }]}>
        <Animated.View
          style={[
            styles.thumb,
            { backgroundColor: thumb, transform: [{ translateX: value ? 20 : 0 }] },
            disabled && styles.disabledThumb,
          ]}
        />
      </Animated.View>
    </Touchable>
  );
}

/**
 * Shared by track and thumb, so that colour and movement end together.
 */
const transition = {
  transitionDuration: AnimationDurations.short,
  transitionTimingFunction: 'ease-out',
} as const;

/**
 * The thumb's way of 20 follows from these sizes: 51 less 2 of padding on both sides leaves 47,
 * less the thumb's 27 leaves 20. Change them together.
 */
const styles = css.create({
  target: { minHeight: 44, justifyContent: 'center', cursor: 'pointer' },
  track: {
    width: 51,
    height: 31,
    borderRadius: 16,
    padding: 2,
    transitionProperty: 'backgroundColor',
    ...transition,
  },
  thumb: {
    width: 27,
    height: 27,
    borderRadius: 14,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.2)',
    transitionProperty: 'transform',
    ...transition,
  },
  disabledThumb: { boxShadow: 'none' },
});
