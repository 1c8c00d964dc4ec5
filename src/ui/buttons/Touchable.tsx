import { type ReactNode, useState } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Animated, cubicBezier } from '@/ui/animation/css';

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

export type TouchableProps = Omit<PressableProps, 'style' | 'children' | 'hitSlop'> & {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** How far around the content a touch still counts, in points: a finger needs 44 in all. */
  reach?: number;
};

/** Gives way a little under a finger, and springs back. */
export function Touchable({ style, children, reach = 0, onPressIn, onPressOut, ...props }: TouchableProps) {
  const [isHeld, setIsHeld] = useState(false);
  const isDown = isHeld && !props.disabled;

  return (
    <AnimatedPressable
      {...props}
      {...(Platform.OS === 'web' && inBrowsers(props))}
      hitSlop={reach}
      onPressIn={event => {
        setIsHeld(true);
        onPressIn?.(event);
      }}
      onPressOut={event => {
        setIsHeld(false);
        onPressOut?.(event);
      }}
      style={[isDown ? styles.goingDown : styles.comingUp, style, isDown && styles.down]}
    >
      {/* Browsers know no reach beyond the view itself: there, this takes the touches. */}
      {reach > 0 && <View style={[styles.reach, { inset: -reach }]} />}
      {children}
    </AnimatedPressable>
  );
}

const toggles = new Set(['checkbox', 'radio', 'switch', 'tab']);

/** What phones do by themselves, or call by another name. */
function inBrowsers({ role, accessibilityRole, 'aria-selected': isSelected, onPress }: TouchableProps) {
  const kind = role ?? accessibilityRole ?? '';
  // A button that stays chosen is a pressed one here.
  if (kind === 'button')
    return isSelected !== undefined && { 'aria-selected': undefined, 'aria-pressed': isSelected };
  // The space bar turns these on and off; the toolkit lets it press nothing but buttons.
  return (
    toggles.has(kind) && {
      onKeyDown: (event: { key: string; repeat: boolean; preventDefault: () => void }) => {
        if (event.key !== ' ') return;
        event.preventDefault();
        if (!event.repeat) onPress?.(event as unknown as GestureResponderEvent);
      },
    }
  );
}

/** How what is pressed looks under a finger. */
export const downStyle = { opacity: 0.8, transform: [{ scale: 0.975 }] };

const transition = { transitionProperty: ['transform', 'opacity'] as ['transform', 'opacity'] };

const styles = {
  ...StyleSheet.create({
    down: downStyle,
    reach: { position: 'absolute' },
  }),
  goingDown: { ...transition, transitionDuration: 100 },
  comingUp: {
    ...transition,
    opacity: 1,
    transform: [{ scale: 1 }],
    transitionDuration: 300,
    transitionTimingFunction: cubicBezier(0.3, 1.8, 0.6, 1),
  },
};
