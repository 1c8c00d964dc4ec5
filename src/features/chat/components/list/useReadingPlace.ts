import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useAppDispatch } from '@/state/hooks';
import { dismissKeyboard } from '@/state/shared/actions';
import { AnimationDurations } from '@/ui/tokens/durations';
import type { Row } from './rows';
import { useSteadyView } from './useSteadyView';

/**
 * Whoever reads the newest message stays with the end of the conversation, however its rows grow and shrink. Whoever
 * reads further up is left alone, until there is another message.
 */
export function useReadingPlace(list: RefObject<FlashListRef<Row> | null>, newestUuid?: string) {
  const dispatch = useAppDispatch();
  const [isAwayFromEnd, setIsAwayFromEnd] = useState(false);
  const isAtEnd = useRef(true);
  const offset = useRef(0);
  /** Runs from the first event of a gesture until the list has come to rest. */
  const gesture = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { returnToEnd, ...steadyView } = useSteadyView(list, isAtEnd, newestUuid);

  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentSize, layoutMeasurement, contentOffset } = nativeEvent;
      const distance = contentSize.height - layoutMeasurement.height - contentOffset.y;
      const isAway = distance > ROUNDING;
      // Rows that grow take the end away, too, but only a reader goes up.
      const isLeaving = isAway && contentOffset.y < offset.current;
      const isReaders = isLeaving || !isAtEnd.current;
      offset.current = contentOffset.y;
      if (isLeaving || !isAway) isAtEnd.current = !isAway;
      setIsAwayFromEnd(!isAtEnd.current);
      if (!isReaders) return;

      if (!gesture.current) {
        dispatch(dismissKeyboard());
        logEventDeprecated(AnalyticEvents.CHAT_SCROLLED, { distance });
      }
      clearTimeout(gesture.current);
      gesture.current = setTimeout(() => {
        gesture.current = undefined;
      }, AnimationDurations.short);
    },
    [dispatch],
  );
  useEffect(() => () => clearTimeout(gesture.current), []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: it is the newest message that calls the reader back
  useEffect(() => {
    if (isAtEnd.current) return;
    isAtEnd.current = true;
    returnToEnd();
  }, [newestUuid]);

  return { isAwayFromEnd, onScroll, ...steadyView };
}

/** Points by which the numbers of a scroll event may differ from each other. */
const ROUNDING = 1;
