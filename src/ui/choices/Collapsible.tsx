import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { AnimationDurations } from '@/ui/tokens/durations';

/** Opens and closes over what it holds. Closed, its content is not there for anyone. */
export function Collapsible({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const [isMounted, setIsMounted] = useState(isOpen);
  const [height, setHeight] = useState(0);
  const openness = useSharedValue(isOpen ? 1 : 0);
  if (isOpen && !isMounted) setIsMounted(true);

  useEffect(() => {
    openness.value = withTiming(isOpen ? 1 : 0, timing, isFinished => {
      if (isFinished && !isOpen) scheduleOnRN(setIsMounted, false);
    });
  }, [isOpen, openness]);

  // Fully open it is as high as its content, which may still grow.
  const style = useAnimatedStyle(() => ({ height: openness.value === 1 ? 'auto' : openness.value * height }));

  return (
    <Animated.View style={[styles.window, style]}>
      {isMounted && (
        <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</View>
      )}
    </Animated.View>
  );
}

const timing = { duration: AnimationDurations.normal, easing: Easing.out(Easing.cubic) };

const styles = StyleSheet.create({ window: { overflow: 'hidden' } });
