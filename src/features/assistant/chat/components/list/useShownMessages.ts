/*
 * Turns the conversation into rows in steps: hidden messages are dropped,
 * `calculateMessagesToShow` picks from the rest, and `toRows` adds the neighbours. The rows last
 * committed are held, so that unchanged ones can be handed out again as the same objects.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import type { ChatMessageRecord } from '../../chatMessage';
import { calculateMessagesToShow } from '../../messageHelpers';
import { selectMessagesQueuedForAnimation } from '../../state/selectors';
import { type Row, toRows } from './rows';

/** The rows, oldest first. Some users see only today's messages until they ask for earlier ones. */
export function useShownMessages(messages: ChatMessageRecord[]) {
  const opensWithToday = useIsInMultivariateTest(
    MultivariateTests.HIDDEN_CHAT_HISTORY,
    MultivariateTestBucket.B_SIDE,
  );
  const [showEarlierMessages, setShowEarlierMessages] = useState(!opensWithToday);
  const queued = useAppSelector(selectMessagesQueuedForAnimation);

  const visible = useMemo(
    () => (messages.some(({ hidden }) => hidden) ? messages.filter(({ hidden }) => !hidden) : messages),
    [messages],
  );
  const shown = useMemo(
    () => calculateMessagesToShow(visible, queued, showEarlierMessages),
    [visible, queued, showEarlierMessages],
  );
  const held = useRef<Row[]>([]);
  // Takes all messages, not just the visible ones, since a row's neighbours may be hidden.
  const rows = useMemo(() => toRows(messages, shown, held.current), [messages, shown]);
  // Written after the commit, so a render that React throws away leaves nothing here.
  useEffect(() => {
    held.current = rows;
  }, [rows]);
  // Measured against `visible`, so hidden messages don't count as held back.
  return { rows, hasHeldBack: rows.length < visible.length, showEarlierMessages, setShowEarlierMessages };
}
