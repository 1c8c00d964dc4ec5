import type { ChatMessageRecord } from '../../chatMessage';

/**
 * A message with the others that its row's look depends on. It is the same object for as long as they are the same: then
 * its row isn't drawn again.
 */
export type Row = {
  uuid: string;
  message: ChatMessageRecord;
  /** Its neighbours, also those that are not shown. */
  older?: ChatMessageRecord;
  newer?: ChatMessageRecord;
  /** The message of the row below, and what came before that. */
  next?: ChatMessageRecord;
  beforeNext?: ChatMessageRecord;
};

const isSame = (a: Row, b: Row) =>
  a.message === b.message &&
  a.older === b.older &&
  a.newer === b.newer &&
  a.next === b.next &&
  a.beforeNext === b.beforeNext;

/** The rows, oldest first, of those messages that are shown; both lists have the newest first. */
export function toRows(
  messages: readonly ChatMessageRecord[],
  shown: readonly ChatMessageRecord[],
  held: readonly Row[] = [],
): Row[] {
  const oldestFirst = [...shown].reverse();
  let place = messages.lastIndexOf(oldestFirst[0]!);
  return oldestFirst.map((message, index) => {
    const next = oldestFirst[index + 1];
    const nextPlace = next ? messages.lastIndexOf(next, place) : 0;
    const row = {
      uuid: message.uuid,
      message,
      older: messages[place + 1],
      newer: messages[place - 1],
      next,
      beforeNext: next && messages[nextPlace + 1],
    };
    place = nextPlace;
    const before = held[index];
    return before && isSame(before, row) ? before : row;
  });
}
