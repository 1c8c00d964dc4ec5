import { type ChatMessageRecord, IChatMessageUser } from '../chatMessage';

/** Newest first. Of two messages with the same time, the one that came earlier stays in front. */
type Conversation = ChatMessageRecord[];

export const timeOf = ({ createdAt }: ChatMessageRecord) => Date.parse(createdAt);

/** Behind every message that is not older, looking from `start` on. */
function positionFor(time: number, messages: Conversation, start = 0) {
  let low = start;
  let high = messages.length;
  while (low < high) {
    const middle = (low + high) >>> 1;
    if (timeOf(messages[middle]!) >= time) low = middle + 1;
    else high = middle;
  }
  return low;
}

export const isSameText = (a: ChatMessageRecord, b: ChatMessageRecord) =>
  (a.text ?? '').trim() === (b.text ?? '').trim();

/**
 * The backend keeps what the user says under an id of its own. Its copy has the very time that the device's message
 * was given when the answer came.
 */
export function isCopyOfOwn(message: ChatMessageRecord, held: Conversation) {
  if (message.user !== IChatMessageUser.USER) return false;
  const time = timeOf(message);
  for (let i = positionFor(time, held) - 1; i >= 0 && timeOf(held[i]!) === time; i--) {
    if (held[i]!.user === IChatMessageUser.USER && isSameText(held[i]!, message)) return true;
  }
  return false;
}

/** What is held stays as it is, and the very same list comes back when nothing is new. */
export function mergeMessages(held: Conversation, incoming: ChatMessageRecord[]): Conversation {
  const fresh = new Map<string, ChatMessageRecord>();
  for (const message of incoming) if (!fresh.has(message.uuid)) fresh.set(message.uuid, message);
  for (const { uuid } of held) fresh.delete(uuid);
  const added = [...fresh.values()]
    .filter(message => !isCopyOfOwn(message, held))
    .sort((a, b) => timeOf(b) - timeOf(a));
  if (!added.length) return held;

  const pieces: Conversation[] = [];
  let taken = 0;
  for (const message of added) {
    const position = positionFor(timeOf(message), held, taken);
    pieces.push(held.slice(taken, position), [message]);
    taken = position;
  }
  return [...pieces, held.slice(taken)].flat();
}

/** Only the changed message is a new object. */
export function changeMessage(
  messages: Conversation,
  uuid: string,
  change: (message: ChatMessageRecord) => Partial<ChatMessageRecord>,
): Conversation {
  const index = messages.findIndex(message => message.uuid === uuid);
  if (index < 0) return messages;
  const changed = [...messages];
  changed[index] = { ...messages[index]!, ...change(messages[index]!) };
  return changed;
}

/**
 * The time is the backend's: the message has arrived there. What hasn't, is dated by the device, whose clock may say
 * anything: it stays before or behind the message, as it was typed.
 */
export function confirmMessage(messages: Conversation, uuid: string, createdAt: string): Conversation {
  const index = messages.findIndex(message => message.uuid === uuid);
  const message = messages[index];
  const time = Date.parse(createdAt);
  if (!message || Number.isNaN(time)) return messages;
  const confirmed = { ...message, createdAt, isUnconfirmed: undefined, error: undefined };

  const delay = time - timeOf(message);
  const later = delay > 0 ? messages.slice(0, index).filter(({ isUnconfirmed }) => isUnconfirmed) : [];
  const earlier = messages.slice(index + 1).filter(each => each.isUnconfirmed && timeOf(each) >= time);
  const moved = [
    ...later.map(each => ({ ...each, createdAt: new Date(timeOf(each) + delay).toISOString() })),
    // Of equal times, the one that is named first is the newer.
    ...earlier.map(each => ({ ...each, createdAt })),
  ];
  const isMoved = new Set([message, ...later, ...earlier]);
  return mergeMessages(
    messages.filter(each => !isMoved.has(each)),
    [confirmed, ...moved],
  );
}
