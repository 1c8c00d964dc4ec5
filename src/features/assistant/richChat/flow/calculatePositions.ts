/*
 * Works out where each message stands among its neighbours, as copies, so the flow itself stays
 * unchanged and can be played again.
 */
import { ChatBubblePosition } from '@/ui/bubbles/ChatBubble';
import { MessageTypes, type RichChatFlowMessage } from './richChatFlow';

const { TOP, MIDDLE, BOTTOM, SOLO } = ChatBubblePosition;
const bubbles: readonly string[] = [MessageTypes.CHAT_BUBBLE, MessageTypes.BILL_ZWIDDLE_SUMMARY];
/**
 * Beyond either end there is no message, which counts as not a bubble: a lone picture is therefore
 * MIDDLE, a lone bubble SOLO.
 */
const isBubble = (message?: RichChatFlowMessage) => bubbles.includes(message?.type ?? '');

/** Each message with its place in a run of messages that are bubbles, or that aren't. */
export const calculatePositions = (messages: readonly RichChatFlowMessage[] = []): RichChatFlowMessage[] =>
  messages.map((message, index) => {
    const isAlikeBefore = isBubble(messages[index - 1]) === isBubble(message);
    const isAlikeAfter = isBubble(messages[index + 1]) === isBubble(message);
    const position = isAlikeBefore ? (isAlikeAfter ? MIDDLE : BOTTOM) : isAlikeAfter ? TOP : SOLO;
    return { ...message, position };
  });
