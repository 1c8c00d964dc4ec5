/*
 * Picks the part of the stored conversation that an embedding screen shows, and passes it to
 * ChatMessages. An anchor message marks where that part begins: the first showing includes it and
 * comes after a pause, later ones hold only what is newer. Answering moves the anchor to the
 * newest message, which clears the excerpt until something follows.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useAppSelector } from '@/state/hooks';
import { AnimationDurations } from '@/ui/tokens/durations';
import { type ChatMessageRecord, generateTypingMessage } from '../../chatMessage';
import { getLastMessageIndex } from '../../messageHelpers';
import { isFenuTyping, selectSortedMessages } from '../../state/selectors';
import { ChatMessages } from './ChatMessages';

type Props = { onQuickReplyPress?: (isButton?: boolean) => void; style?: StyleProp<ViewStyle> };

/**
 * The latest of the conversation, inside another screen: at first the newest message, then what has been said since the
 * user answered it.
 */
export function InlineChatMessages({ onQuickReplyPress, style }: Props) {
  const messages = useAppSelector(selectSortedMessages);
  const isTyping = useAppSelector(isFenuTyping);
  // Memoized so that one typing message lasts as long as the typing does; a new object on each
  // render would set off the effect below every time.
  const typing = useMemo(() => (isTyping ? generateTypingMessage() : undefined), [isTyping]);
  const [anchor, setAnchor] = useState(messages[0]?.uuid);
  const [shown, setShown] = useState<ChatMessageRecord[]>([]);
  // Into an empty conversation, the first message comes later.
  if (anchor === undefined && messages[0]) setAnchor(messages[0].uuid);
  const isFirst = useRef(true);
  const pending = useRef(new Set<ReturnType<typeof setTimeout>>());

  useEffect(() => {
    // Counted from the newest. With the anchor at 2, the first showing takes slice(0, 3), the
    // anchor and two newer ones; later showings take slice(0, 2), without it.
    const index = anchor === undefined ? -1 : getLastMessageIndex(messages, anchor);
    const withTyping = (list: ChatMessageRecord[]) => (typing ? [typing, ...list] : list);
    if (!isFirst.current) {
      // An anchor that is not found must not reach slice as -1, which would return everything but
      // the oldest message.
      setShown(withTyping(messages.slice(0, Math.max(index, 0))));
      return;
    }
    const first = withTyping(messages.slice(0, index + 1));
    const timer = setTimeout(() => {
      pending.current.delete(timer);
      // Stays true as long as there is no anchor, so the first message of an empty conversation
      // still gets its delayed showing.
      isFirst.current = anchor === undefined;
      setShown(first);
    }, AnimationDurations.second);
    pending.current.add(timer);
  }, [anchor, messages, typing]);
  useEffect(
    () => () => {
      // The timers outlive a new run of the effect, which is why they are collected in a set and
      // cleared together on unmount.
      for (const timer of pending.current) clearTimeout(timer);
    },
    [],
  );

  const answer = (isButton?: boolean) => {
    // Set before the callback runs, from the stored messages and not the shown ones, so the typing
    // message never becomes the anchor.
    setAnchor(messages[0]?.uuid);
    onQuickReplyPress?.(isButton);
  };
  return <ChatMessages isInline disableLoader messages={shown} onQuickReplyPress={answer} style={style} />;
}
