import { StyleSheet } from 'react-native';
import { Animated, useReducedMotion } from '@/ui/animation/css';
import { AnimationDurations } from '@/ui/tokens/durations';

type Props = {
  /** Of the track, which cuts off what is over 100. */
  percentage: number;
  color: string;
};

/** What lies in a progress bar. It glides to each new length. */
export function Fill({ percentage, color }: Props) {
  const isStill = useReducedMotion();
  return (
    <Animated.View
      testID="fill"
      style={[
        StyleSheet.absoluteFill,
        {
          backgroundColor: color,
          // Moved, and not resized: that runs off the script thread.
          transform: [{ translateX: `${Math.min(percentage, 100) - 100}%` }],
          transitionProperty: 'transform',
          transitionDuration: isStill ? 0 : AnimationDurations.long,
          transitionDelay: isStill ? 0 : AnimationDurations.second,
          transitionTimingFunction: 'ease-out',
        },
      ]}
    />
  );
}
