import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useAppDispatch } from '@/state/hooks';
import { dismissKeyboard } from '@/state/shared/actions';
import { AnimationDurations } from '@/ui/tokens/durations';

/**
 * Follows the reader, and brings them back to the newest message when there is another one. The list begins there, so
 * whatever changes further up leaves them where they are.
 */
export function useScrolling(list: RefObject<FlatList | null>, newestUuid?: string) {
  const dispatch = useAppDispatch();
  const [isAwayFromEnd, setIsAwayFromEnd] = useState(false);
  const hasScrolled = useRef(false);
  const isReturning = useRef(false);
  /** Runs from the first event of a gesture until the list has come to rest. */
  const gesture = useRef<ReturnType<typeof setTimeout>>(undefined);

  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const distance = nativeEvent.contentOffset.y;
      hasScrolled.current = true;
      setIsAwayFromEnd(distance > 0);
      if (!gesture.current && !isReturning.current) {
        dispatch(dismissKeyboard());
        logEventDeprecated(AnalyticEvents.CHAT_SCROLLED, { distance });
      }
      clearTimeout(gesture.current);
      gesture.current = setTimeout(() => {
        gesture.current = undefined;
        isReturning.current = false;
      }, AnimationDurations.short);
    },
    [dispatch],
  );
  useEffect(() => () => clearTimeout(gesture.current), []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: it is the newest message that calls the reader back
  useEffect(() => {
    if (!hasScrolled.current) return;
    hasScrolled.current = false;
    isReturning.current = true;
    list.current?.scrollToOffset({ offset: 0, animated: true });
  }, [newestUuid, list]);

  return { isAwayFromEnd, onScroll };
}
