import { useState } from 'react';
import type { RichChatQuickReply } from './richChatFlow';

const none: RichChatQuickReply[] = [];

/** What a flow's player offers to say, and what has been said of it. */
export function useFlowHost() {
  const [quickReplies, setQuickReplies] = useState(none);
  const [pressed, setPressed] = useState<RichChatQuickReply>();
  return {
    quickReplies,
    press: setPressed,
    player: {
      triggerQuickReply: pressed,
      onQuickReplyDisplay: (replies?: RichChatQuickReply[] | null) =>
        setQuickReplies(replies?.length ? replies : none),
    },
  };
}
