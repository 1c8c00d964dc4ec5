import { useMemo } from 'react';
import { Animated, cubicBezier, useReducedMotion } from '@/ui/animation/css';
import { AnimationDurations } from '@/ui/tokens/durations';
import { memoHelper } from '@/utils/memoHelper';
import { type ChatMessagePosition, type ChatMessageRecord, IChatMessageUser } from '../../chatMessage';
import { ChatMessage } from '../message/ChatMessage';
import { type Lead, MessageLead } from './MessageLead';
import { RateChatMessage } from './RateChatMessage';
import type { Arrivals } from './useArrivals';

type ChatMessageRowProps = {
  message: ChatMessageRecord;
  /** Its place among the messages around it. */
  position: ChatMessagePosition;
  /** What leads on to the next one. */
  next?: Lead;
  showMessageRating: boolean;
  isInline?: boolean;
  /** A message that was said just now comes in from its speaker's side. */
  arrivals: Arrivals;
};

/**
 * One message, and what stands between it and the next: a row stays as high as it is when older ones come in above it. It
 * is drawn again only when something of it has changed.
 */
export const ChatMessageRow = memoHelper(function ChatMessageRow(props: ChatMessageRowProps) {
  const { message, position, next, isInline, arrivals } = props;
  const isStill = useReducedMotion();
  const isArriving = useMemo(() => arrivals.take(message.uuid), [arrivals, message.uuid]);
  const isUsers = message.user === IChatMessageUser.USER;
  const content = (
    <>
      <ChatMessage {...message} position={position} isInline={isInline} />
      {props.showMessageRating && (
        <RateChatMessage jsonPayload={message.jsonPayload} messageUuid={message.uuid} />
      )}
    </>
  );
  return (
    <>
      {!isArriving || isStill ? (
        content
      ) : (
        <Animated.View style={isUsers ? motion.leaving : motion.arriving}>{content}</Animated.View>
      )}
      {next && <MessageLead {...next} />}
    </>
  );
});

const entrance = (fromX: number) =>
  ({
    animationName: {
      from: { opacity: 0, transform: [{ translateX: fromX }, { translateY: 12 }, { scale: 0.94 }] },
      to: { opacity: 1, transform: [{ translateX: 0 }, { translateY: 0 }, { scale: 1 }] },
    },
    animationDuration: AnimationDurations.standard,
    animationTimingFunction: cubicBezier(0.2, 0.9, 0.3, 1.15),
  }) as object;

/** From the input at the user's side, or from the assistant's. Style sheets take no animations in a browser. */
const motion = {
  leaving: { ...entrance(8), transformOrigin: 'bottom right' },
  arriving: { ...entrance(-8), transformOrigin: 'bottom left' },
};
