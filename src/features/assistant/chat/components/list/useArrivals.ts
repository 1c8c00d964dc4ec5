import { useRef } from 'react';
import type { ChatMessageRecord } from '../../chatMessage';

/** Messages that have come while the conversation was open, until their rows are drawn for the first time. */
export type Arrivals = { take: (uuid: string) => boolean };

export function useArrivals(messages: readonly ChatMessageRecord[]): Arrivals {
  const drawn = useRef(messages);
  const waiting = useRef(new Set<string>());
  const arrivals = useRef<Arrivals>({ take: uuid => waiting.current.delete(uuid) });

  if (drawn.current !== messages) {
    const known = new Set(drawn.current.slice(0, MOST_AT_ONCE).map(({ uuid }) => uuid));
    drawn.current = messages;
    waiting.current.clear();
    // What comes into an empty conversation is its history.
    for (const { uuid } of known.size ? messages.slice(0, MOST_AT_ONCE) : []) {
      if (known.has(uuid)) break;
      waiting.current.add(uuid);
    }
  }
  return arrivals.current;
}

/** More of them fill the screen: nobody sees them all come in. */
const MOST_AT_ONCE = 10;
