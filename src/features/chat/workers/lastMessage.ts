import type { ChatMessageRecord } from '../chatMessage';

/** What the latest message asks of the app beyond being read. */
export function* checkLastMessage(_message: ChatMessageRecord): Generator<any, void, any> {}
