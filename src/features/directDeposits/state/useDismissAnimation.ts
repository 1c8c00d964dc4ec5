import { useState } from 'react';
import { Animated } from 'react-native';
import { AnimationDurations } from '@/ui/tokens/durations';

/** Lets something fade and fold away. `onDone` runs when it is gone. */
export function useDismissAnimation(height: number, onDone: () => void) {
  const [animatedOpacity] = useState(() => new Animated.Value(1));
  const [animatedHeight] = useState(() => new Animated.Value(height));

  const toNothing = (value: Animated.Value, delay = 0) =>
    // The native driver can't animate heights, and one view takes only one driver.
    Animated.timing(value, { toValue: 0, duration: AnimationDurations.short, delay, useNativeDriver: false });

  const onDismiss = () =>
    Animated.parallel([toNothing(animatedOpacity), toNothing(animatedHeight, AnimationDurations.tiny)]).start(
      ({ finished }) => {
        if (finished) onDone();
      },
    );

  return { onDismiss, animatedOpacity, animatedHeight };
}
