/*
 * Gives a list the function that draws its rows. Two arrays work together: `messages` has all of
 * them and decides a row's position in its cluster, `rows` has those shown and decides which row
 * follows.
 */
import { useCallback } from 'react';
import type { ChatMessageRecord } from '../../chatMessage';
import { INTERACTIVE_MESSAGE_TYPES } from '../../messageClasses';
import { calculatePositionInCluster, getPreviousNextMessageTime } from '../../messageHelpers';
import { ChatMessageRow } from './ChatMessageRow';
import { leadTo } from './MessageLead';
import { useArrivals } from './useArrivals';

/**
 * Draws a row by its message's place among all of them, newest first. Those that are not shown count as neighbours, too.
 */
export function useRenderMessage(
  messages: readonly ChatMessageRecord[],
  rows: readonly ChatMessageRecord[],
  isInline: boolean,
) {
  const arrivals = useArrivals(messages);
  return useCallback(
    ({ item, index }: { item: ChatMessageRecord; index: number }) => {
      // `index` counts in `rows`, which runs the other way round. With messages [c, b, a] and rows
      // [a, c], a has index 0 but place 2; the search for c then goes back from 2 and finds it at
      // 0.
      const place = messages.indexOf(item);
      const position = calculatePositionInCluster(getPreviousNextMessageTime(messages, place));
      const next = rows[index + 1];
      return (
        <ChatMessageRow
          message={item}
          position={position}
          next={next && leadTo(messages, messages.lastIndexOf(next, place), isInline)}
          showMessageRating={
            !next && item.jsonPayload.class === INTERACTIVE_MESSAGE_TYPES.CHAT_MESSAGE_RATING
          }
          isInline={isInline}
          arrivals={arrivals}
        />
      );
    },
    [messages, rows, isInline, arrivals],
  );
}
