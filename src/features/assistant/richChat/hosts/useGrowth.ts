import { type RefObject, useInsertionEffect, useRef } from 'react';
import { LayoutAnimation, type View } from 'react-native';
import { AnimationDurations } from '@/ui/tokens/durations';

const { linear } = LayoutAnimation.Types;

/** A panel at the end of the conversation that has become higher pushes everything up, softly. */
export function useGrowth(_panel: RefObject<View | null>, height: number) {
  const former = useRef(height);
  // It has to be known before the panel takes its new place.
  useInsertionEffect(() => {
    if (height > former.current) {
      LayoutAnimation.configureNext({ duration: AnimationDurations.long, update: { type: linear } });
    }
    former.current = height;
  }, [height]);
}
