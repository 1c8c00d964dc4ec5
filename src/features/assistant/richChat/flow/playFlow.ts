import { IChatMessageUser } from '@/features/assistant/chat/chatMessage';
import { AnimationDurations } from '@/ui/tokens/durations';
import { calculatePositions } from './calculatePositions';
import {
  DEFAULT_RENDER_DELAY,
  findNode,
  MessageTypes,
  type RichChatFlow,
  type RichChatFlowMessage,
  type RichChatQuickReply,
} from './richChatFlow';

type Listener = {
  onShow: (message: RichChatFlowMessage) => void;
  /** The message has been there for a second. */
  onDisplayed: (message: RichChatFlowMessage) => void;
  /** Whether the assistant is seen to think about what comes next. */
  onTyping: (isTyping: boolean) => void;
};

type Timer = ReturnType<typeof setTimeout>;

const isSame = (a: RichChatQuickReply, b: RichChatQuickReply) =>
  a.text === b.text && a.toNode === b.toNode && a.finish === b.finish;

/** Plays a flow, message by message, from its entry to where it waits for an answer. */
export function playFlow(flow: RichChatFlow, { onShow, onDisplayed, onTyping }: Listener) {
  /** Until the next message shows, or is due. A new node drops it. */
  let next: Timer | undefined;
  const displays = new Set<Timer>();
  /** What the last message shown offers. */
  let offered: RichChatQuickReply[] = [];
  let isOver = false;

  function play(messages: readonly RichChatFlowMessage[] = []) {
    if (isOver) return;
    clearTimeout(next);
    onTyping(false);
    makeDue(messages, 0);
  }

  function makeDue(messages: readonly RichChatFlowMessage[], index: number) {
    const message = messages[index];
    if (!message) return;
    const { renderDelay = DEFAULT_RENDER_DELAY } = message;
    const delay = renderDelay ?? 0;
    onTyping(delay > 0 && !message.skipThinking && message.type === MessageTypes.CHAT_BUBBLE);
    next = setTimeout(() => show(messages, index), delay);
  }

  function show(messages: readonly RichChatFlowMessage[], index: number) {
    const message = messages[index]!;
    offered = message.quickReplies ?? [];
    onTyping(false);
    onShow(message);
    const display = setTimeout(() => {
      displays.delete(display);
      onDisplayed(message);
    }, AnimationDurations.second);
    displays.add(display);

    if (message.toNode) goTo(message.toNode);
    else next = setTimeout(() => makeDue(messages, index + 1), message.renderDelayNextMessage ?? 0);
  }

  const goTo = (node: string) => play(calculatePositions(findNode(flow, node)));

  return {
    start() {
      isOver = false;
      goTo(flow.entryNode);
    },
    goTo,

    /** Whether the user can say this now: a second tap comes too late, and so does one on a reply that is leaving. */
    takes(reply: RichChatQuickReply) {
      const leads = reply.finish || Boolean(findNode(flow, reply.toNode));
      return leads && offered.some(each => isSame(each, reply));
    },

    answer({ text, toNode }: RichChatQuickReply) {
      offered = [];
      const { CHAT_BUBBLE } = MessageTypes;
      play([
        { type: CHAT_BUBBLE, user: IChatMessageUser.USER, position: 'top', renderDelay: 0, text },
        ...calculatePositions(findNode(flow, toNode)),
      ]);
    },

    /** Nothing of it goes on, whoever asks for it later. */
    stop() {
      isOver = true;
      clearTimeout(next);
      for (const display of displays) clearTimeout(display);
    },
  };
}
