/*
 * Shows the name of the current level next to the handle. Two motions are kept apart: the
 * container follows the slider value vertically, while each bubble slides and fades sideways
 * through style transitions when the level changes.
 */
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { easeOut } from '@/ui/animation/curves';
import { AnimationDurations } from '@/ui/tokens/durations';
import { ADJUSTED_HEIGHT, bubbleAnimationObject, HANDLE_HEIGHT } from '../finStrengthConstants';
import { finStrengthCopy } from '../finStrengthCopy';
import { getActiveValueOrNull } from '../levels';
import { useReading } from '../useReading';
import { RightBubble } from './SideBubbles';

const ABOVE_HANDLE = 45;
/**
 * Same easing as the shared bubble animation, with its own duration for trailing the handle.
 */
const following = { ...bubbleAnimationObject, duration: AnimationDurations.zip };

type Props = {
  value: SharedValue<number>;
  /** The user doesn't know it yet: screen readers say it by themselves. */
  isNews: boolean;
};

/** Says which level the handle is at, and rides beside it. One level leaves before the next one comes. */
export function FinStrengthBubbles({ value, isNews }: Props) {
  // Null matches no index, so no bubble shows then.
  const level = useReading(value, getActiveValueOrNull);
  // Halfway down a track of 400 points, the target is 200 - 45 = 155.
  const riding = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(value.value * ADJUSTED_HEIGHT - ABOVE_HANDLE, following) }],
  }));
  return (
    <Animated.View aria-live={isNews ? 'polite' : 'off'} style={[styles.bubbles, riding]}>
      {finStrengthCopy.BUBBLE_STRINGS.map((text, index) => (
        <Animated.View
          key={text}
          aria-hidden={index !== level}
          style={[styles.bubble, index === level ? styles.coming : styles.gone]}
        >
          <RightBubble text={text} />
        </Animated.View>
      ))}
    </Animated.View>
  );
}

/**
 * The coming bubble's delay equals the length of the transition, and the leaving one has none, so
 * the two don't overlap. Change both durations together.
 */
const styles = StyleSheet.create({
  bubbles: { position: 'absolute', top: -HANDLE_HEIGHT, left: '50%', right: 0, pointerEvents: 'none' },
  bubble: {
    position: 'absolute',
    left: 10,
    transitionProperty: ['opacity', 'transform'],
    transitionDuration: AnimationDurations.short,
    transitionTimingFunction: easeOut(),
  } as object,
  coming: {
    opacity: 1,
    transform: [{ translateX: 0 }],
    transitionDelay: AnimationDurations.short,
  } as object,
  gone: { opacity: 0, transform: [{ translateX: 150 }], transitionDelay: 0 } as object,
});
