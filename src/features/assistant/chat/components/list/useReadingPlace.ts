import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useCallback, useEffect, useInsertionEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useAppDispatch } from '@/state/hooks';
import { dismissKeyboard } from '@/state/shared/actions';
import { NAVIGATION_HEIGHT } from '@/ui/templates/measures';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { type ChatMessageRecord, IChatMessageUser } from '../../chatMessage';
import type { Reader } from './reader';
import type { Row } from './rows';
import { useSteadyView } from './useSteadyView';

/**
 * Whoever reads the newest message stays with the end of the conversation, however its rows grow and shrink. Whoever
 * reads further up is left alone, until there is another message. An answer that is longer than the page is read from its
 * beginning, and what follows it calls nobody away.
 */
export function useReadingPlace(list: RefObject<FlashListRef<Row> | null>, newest?: ChatMessageRecord) {
  const dispatch = useAppDispatch();
  const [isAwayFromEnd, setIsAwayFromEnd] = useState(false);
  const reader = useRef<Reader>({ isAtEnd: true, headerHeight: 0 });
  const headerHeight = NAVIGATION_HEIGHT + useSafeArea().top;
  const newestUuid = newest?.uuid;
  const answer = newest?.user === IChatMessageUser.FENU ? newestUuid : undefined;
  const known = useRef(newestUuid);
  // The list looks for its reader's place as it lays itself out, which is before the layout effects of what holds it.
  useInsertionEffect(() => {
    reader.current.headerHeight = headerHeight;
    if (known.current === newestUuid) return;
    // What comes into an empty conversation is its history.
    reader.current.awaited = known.current && answer;
    known.current = newestUuid;
  }, [headerHeight, newestUuid, answer]);
  const offset = useRef(0);
  /** Runs from the first event of a gesture until the list has come to rest. */
  const gesture = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { returnToEnd, ...steadyView } = useSteadyView(list, reader, newestUuid);

  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentSize, layoutMeasurement, contentOffset } = nativeEvent;
      const distance = contentSize.height - layoutMeasurement.height - contentOffset.y;
      const isAway = distance > ROUNDING;
      const place = reader.current;
      // Rows that grow take the end away, too, but only a reader goes up.
      const isLeaving = isAway && contentOffset.y < offset.current;
      const isBrought = Boolean(place.awaited) && !isLeaving;
      const isReaders = isLeaving || (!place.isAtEnd && !isBrought);
      offset.current = contentOffset.y;
      if (isLeaving || !isAway) place.isAtEnd = !isAway;
      const isAboveAnswer = contentOffset.y < (place.answerAt ?? 0) - ROUNDING;
      if (!isAway || (isLeaving && isAboveAnswer)) place.answerAt = undefined;
      if (!isAboveAnswer || isLeaving) place.awaited = undefined;
      setIsAwayFromEnd(!place.isAtEnd);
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
    const place = reader.current;
    if (place.isAtEnd || (place.answerAt !== undefined && answer)) return;
    place.isAtEnd = true;
    place.answerAt = undefined;
    returnToEnd();
  }, [newestUuid]);

  return { isAwayFromEnd, onScroll, ...steadyView };
}

/** Points by which the numbers of a scroll event may differ from each other. */
const ROUNDING = 1;
