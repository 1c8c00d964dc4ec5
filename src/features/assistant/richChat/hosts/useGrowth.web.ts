import { type RefObject, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { glide } from '@/features/assistant/chat/components/list/glide';
import { AnimationDurations } from '@/ui/tokens/durations';

/** What is still on its way from the time before goes on. */
const pace: KeyframeAnimationOptions = { duration: AnimationDurations.long, composite: 'add' };

/** Browsers animate no layout, or only by doing all of it anew for each frame: the whole conversation glides instead. */
export function useGrowth(panel: RefObject<View | null>, height: number) {
  const former = useRef(height);
  useLayoutEffect(() => {
    const distance = height - former.current;
    former.current = height;
    const list = (panel.current as HTMLElement | null)?.closest('[data-testid="conversation"]');
    const content = list?.firstElementChild;
    if (distance <= 0 || !content) return;
    // The list hasn't heard of the new height yet. Who reads further up stays there.
    const isAtEnd = list.scrollHeight - list.clientHeight - list.scrollTop <= 1;
    if (isAtEnd) glide(content, distance, pace);
  }, [panel, height]);
}
