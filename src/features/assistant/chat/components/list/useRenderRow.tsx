/*
 * Builds the function that draws a row from its message and the neighbours stored beside it. Its
 * identity depends only on `isInline` and on an arrivals object kept in a ref, so new messages
 * don't change it.
 */
import { useCallback } from 'react';
import type { ChatMessageRecord } from '../../chatMessage';
import { INTERACTIVE_MESSAGE_TYPES } from '../../messageClasses';
import { calculatePositionInCluster, getPreviousNextMessageTime } from '../../messageHelpers';
import { ChatMessageRow } from './ChatMessageRow';
import { leadTo } from './MessageLead';
import type { Row } from './rows';
import { useArrivals } from './useArrivals';

/** Draws a row. It stays the same when messages come, so only what they change is drawn again. */
export function useRenderRow(messages: readonly ChatMessageRecord[], isInline: boolean) {
  // Has to run on each render: it compares the messages with the last ones to note which are new.
  const arrivals = useArrivals(messages);
  return useCallback(
    ({ item: { message, older, newer, next, beforeNext } }: { item: Row }) => (
      <ChatMessageRow
        message={message}
        position={calculatePositionInCluster(getPreviousNextMessageTime([newer, message, older], 1))}
        next={next && leadTo(next, beforeNext, isInline)}
        showMessageRating={
          !next && message.jsonPayload.class === INTERACTIVE_MESSAGE_TYPES.CHAT_MESSAGE_RATING
        }
        isInline={isInline}
        arrivals={arrivals}
      />
    ),
    [isInline, arrivals],
  );
}
