import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { sharedStyles, styleConstants } from '@/ui/tokens/sharedStyles';
import { calculateRotateIntopolation } from './swipeMotion';

/** What the cards of a stack share, off the script thread. */
export type StackMotion = {
  /** Of the card on top from where it lies, in points. */
  distance: SharedValue<number>;
  /** The position of the card on top. */
  top: SharedValue<number>;
  /** Follows `top`, softly. */
  front: SharedValue<number>;
  /** The card on top goes down, not to a side. */
  isFalling: SharedValue<boolean>;
};

/** Positions count from the card that is rated first. */
export type CardPlace = {
  position: number;
  isActive: boolean;
  isNext: boolean;
  willBecomeActive: boolean;
  willBecomeNext: boolean;
};

export type StackCardProps = {
  place: CardPlace;
  motion: StackMotion;
  leftThreshold: number;
  rightThreshold: number;
  style?: StyleProp<ViewStyle>;
};

/** A card that follows the finger once it is on top, and grows into that place from behind. */
export function ZorbinStackCard(props: StackCardProps & { children: ReactNode }) {
  const { place, motion, leftThreshold, rightThreshold, style, children } = props;
  const { position, isActive, willBecomeActive } = place;
  const { distance, top, front, isFalling } = motion;

  const movement = useAnimatedStyle(() => {
    const way = distance.value;
    if (position !== top.value) return { opacity: position < top.value ? 0 : 1, transform: [] };
    if (isFalling.value) {
      return {
        opacity: interpolate(way, [0, 100], [1, 0], 'clamp'),
        transform: [{ translateY: way }, { scale: interpolate(way, [0, 100], [1, 1.3], 'clamp') }],
      };
    }
    return {
      opacity: 1,
      transform: [
        { translateX: way },
        { rotate: calculateRotateIntopolation(way, leftThreshold, rightThreshold) },
      ],
    };
  });
  const growth = useAnimatedStyle(() => {
    const grown = Math.min(Math.max(1 - position + front.value, 0), 1);
    return { transform: [{ translateY: 38 + 20 * grown }, { scale: 0.75 + 0.25 * grown }] };
  });

  return (
    <Animated.View
      aria-hidden={!isActive}
      // Browsers would let the Tab key in.
      {...{ inert: !isActive }}
      style={[styles.outer, { pointerEvents: isActive ? 'auto' : 'none' }, style, movement]}
    >
      <Animated.View style={[styles.inner, (isActive || willBecomeActive) && styles.solid, growth]}>
        {children}
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  outer: { position: 'absolute', top: 0, width: '100%', alignItems: 'center' },
  inner: {
    width: '80%',
    padding: 20,
    alignItems: 'center',
    borderRadius: styleConstants.bubbleRadius,
    borderBottomLeftRadius: 0,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
    ...sharedStyles.bubbles.shadow,
    transformOrigin: 'top',
    transitionProperty: 'backgroundColor',
    transitionDuration: AnimationDurations.short,
  } as object,
  solid: { backgroundColor: rebrandColors.white },
});
