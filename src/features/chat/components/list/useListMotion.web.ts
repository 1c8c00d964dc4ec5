import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
import type { FlatList } from 'react-native';
import { AnimationDurations } from '@/ui/tokens/durations';

const scrollerOf = (list: RefObject<FlatList | null>): HTMLElement | undefined =>
  list.current?.getScrollableNode();

/** Browsers animate no layout: after the change, the rows start from where they were and glide to their places. */
export function useListMotion(
  list: RefObject<FlatList | null>,
  conversation: unknown,
  isAwayFromEnd: boolean,
) {
  const drawn = useRef(conversation);
  const before = useRef<{ row: HTMLElement; top: number }>(null);

  if (drawn.current !== conversation) {
    drawn.current = conversation;
    // The footer and the newest row come first, and may go; this one stays.
    const row = scrollerOf(list)?.firstElementChild?.children[2] as HTMLElement | undefined;
    before.current = row ? { row, top: row.offsetTop } : null;
  }

  useLayoutEffect(() => {
    const scroller = scrollerOf(list);
    const moved = before.current;
    before.current = null;
    if (!scroller || !moved?.row.isConnected || isAwayFromEnd) return;
    const distance = moved.row.offsetTop - moved.top;
    if (!distance || matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    scroller.firstElementChild?.animate(
      [{ transform: `translateY(${-distance}px)` }, { transform: 'none' }],
      { duration: AnimationDurations.standard, easing: 'cubic-bezier(0.2, 0.8, 0.2, 1)' },
    );
  });

  // The list turns a wheel upside down, and takes sideways turns from the rows that scroll that way.
  useEffect(() => {
    const scroller = scrollerOf(list);
    const leaveToRow = (event: WheelEvent) => {
      if (Math.abs(event.deltaX) > Math.abs(event.deltaY)) event.stopPropagation();
    };
    scroller?.parentElement?.addEventListener('wheel', leaveToRow, true);
    return () => scroller?.parentElement?.removeEventListener('wheel', leaveToRow, true);
  }, [list]);
}
