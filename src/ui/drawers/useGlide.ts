import { useLayoutEffect, useRef } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { AnimationDurations } from '@/ui/tokens/durations';

const glide = { duration: AnimationDurations.standard, easing: Easing.inOut(Easing.quad) };

/** For a panel that stands on the lower edge: when its height changes, its upper edge glides to the new place. */
export function useGlide(height: number) {
  const shift = useSharedValue(0);
  const lastHeight = useRef(height);

  useLayoutEffect(() => {
    const change = height - lastHeight.current;
    lastHeight.current = height;
    if (!change) return;
    shift.value = change;
    shift.value = withTiming(0, glide);
  }, [height, shift]);

  return useAnimatedStyle(() => ({ transform: [{ translateY: shift.value }] }));
}
