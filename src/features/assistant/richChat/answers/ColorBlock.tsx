/*
 * Fills its parent with a colour that slides in while active and stays put for a while after, so
 * the next block can cover it.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Animated } from '@/ui/animation/css';
import { AnimationDurations } from '@/ui/tokens/durations';
import { usePrevious } from '@/utils/hooks';

type Props = { isActive: boolean; backgroundColor: string; width: number };

/** A colour that sweeps in from the right over the one before, which goes once it is covered. */
export function ColorBlock({ isActive, backgroundColor, width }: Props) {
  const wasActive = usePrevious(isActive);
  const [isIn, setIsIn] = useState(false);
  // Follows isActive one render later, so a block that mounts active is first placed outside and
  // has somewhere to slide from.
  useEffect(() => setIsIn(isActive), [isActive]);
  // On leaving, it waits this long and then jumps out without a slide.
  const { standard } = AnimationDurations;
  return (
    <Animated.View
      style={[
        StyleSheet.absoluteFill,
        {
          backgroundColor,
          zIndex: isActive ? 2 : wasActive ? 1 : 0,
          transform: [{ translateX: isIn ? 0 : width }],
          transitionProperty: 'transform',
          transitionDuration: isIn ? standard : 0,
          transitionDelay: isIn ? 0 : standard,
        },
      ]}
    />
  );
}
