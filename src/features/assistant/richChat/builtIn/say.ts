/*
 * Builds a chat bubble from its text; `more` is spread last, so its fields win over the defaults.
 */
import { IChatMessageUser } from '@/features/assistant/chat/chatMessage';
import { type FlowMessage, MessageTypes } from '../flow/richChatFlow';

type Bubble = FlowMessage<'chat_bubble'>;

export const say = (text: string, more: Partial<Bubble> = {}): Bubble => ({
  type: MessageTypes.CHAT_BUBBLE,
  user: IChatMessageUser.FENU,
  text,
  ...more,
});
