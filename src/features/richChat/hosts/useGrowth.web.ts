import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { AnimationDurations } from '@/ui/tokens/durations';

/** Browsers animate no layout, or only by doing all of it anew for each frame: the whole conversation glides instead. */
export function useGrowth(panel: RefObject<View | null>, height: number) {
  const former = useRef(height);
  useLayoutEffect(() => {
    const distance = height - former.current;
    former.current = height;
    const list = (panel.current as HTMLElement | null)?.closest('[data-testid="conversation"]');
    const isAwayFromEnd = list && list.scrollTop > 0;
    if (distance <= 0 || isAwayFromEnd || matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    // What is still on its way from the time before goes on.
    list?.firstElementChild?.animate(
      [{ transform: `translateY(${-distance}px)` }, { transform: 'translateY(0)' }],
      { duration: AnimationDurations.long, composite: 'add' },
    );
  }, [panel, height]);
}
