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

/**
 * The rows, oldest first, of those messages that are shown; both lists have the newest first. With each message this goes
 * through thousands: only a row that has changed is made.
 */
export function toRows(
  messages: readonly ChatMessageRecord[],
  shown: readonly ChatMessageRecord[],
  held: readonly Row[] = [],
): Row[] {
  const rows: Row[] = [];
  let place = messages.lastIndexOf(shown.at(-1)!);
  for (let i = shown.length - 1; i >= 0; i--) {
    const message = shown[i]!;
    const next = shown[i - 1];
    const nextPlace = next ? messages.lastIndexOf(next, place) : 0;
    const older = messages[place + 1];
    const newer = messages[place - 1];
    const beforeNext = next && messages[nextPlace + 1];
    const before = held[rows.length];
    const isSame =
      before?.message === message &&
      before.older === older &&
      before.newer === newer &&
      before.next === next &&
      before.beforeNext === beforeNext;
    rows.push(isSame ? before : { uuid: message.uuid, message, older, newer, next, beforeNext });
    place = nextPlace;
  }
  return rows;
}
