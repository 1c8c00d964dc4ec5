/*
 * Draws one row of the conversation: the date and the mark for new messages on top, then the
 * message, then a strip that can hold a rating. The list decides which of these appear and passes
 * that as flags; the row works out only its spacing and whether it moves in. A message that
 * arrivals reports as new is wrapped in an animated view, which comes from the right for the user
 * and from the left for others.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { cubicBezier, useReducedMotion } from 'react-native-reanimated';
import { BaseText } from '@/ui/text/BaseText';
import { getFontFamily, TextWeight } from '@/ui/text/typefaces';
import { colors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { memoHelper } from '@/utils/memoHelper';
import { ChatMessagePosition, type ChatMessageRecord, IChatMessageUser } from '../../chatMessage';
import { chatCopy } from '../../copy/chatCopy';
import { ChatMessage } from '../message/ChatMessage';
import { MessageDate } from '../message/MessageTimes';
import { RateChatMessage } from './RateChatMessage';
import type { Arrivals } from './useArrivals';

type ChatMessageRowProps = {
  message: ChatMessageRecord;
  /** Its place among the messages around it. */
  position: ChatMessagePosition;
  isFirstOfDay: boolean;
  showUnreadMessageIndicator: boolean;
  /**
   * Adds the strip below the message; showMessageRating has no effect without it.
   */
  renderInfoUnderMessage: boolean;
  showMessageRating: boolean;
  isInline?: boolean;
  /** A message that was said just now comes in from its speaker's side. */
  arrivals: Arrivals;
};

/** One message, with what stands above and below it. It is drawn again only when something of it has changed. */
export const ChatMessageRow = memoHelper(function ChatMessageRow(props: ChatMessageRowProps) {
  const { message, position, isFirstOfDay, showUnreadMessageIndicator, isInline, arrivals } = props;
  const isStill = useReducedMotion();
  // The lazy initialiser asks when the row mounts and the answer is kept from then on. If it were
  // asked on each render, a changed answer would swap the animated wrapper for a plain one and
  // mount the content anew.
  const [isArriving] = useState(() => arrivals.take(message.uuid));
  const { TOP, SINGLE } = ChatMessagePosition;
  const isUsers = message.user === IChatMessageUser.USER;
  const content = (
    <>
      {isFirstOfDay && (
        <MessageDate time={message.createdAt} showUnreadMessageIndicator={showUnreadMessageIndicator} />
      )}
      {showUnreadMessageIndicator && <MessageSeparator text={chatCopy.NEW_MESSAGES} />}
      <ChatMessage {...message} position={position} isInline={isInline} />
      {props.renderInfoUnderMessage && (
        <View style={[styles.info, isUsers && styles.usersInfo]}>
          {props.showMessageRating && (
            <RateChatMessage jsonPayload={message.jsonPayload} messageUuid={message.uuid} />
          )}
        </View>
      )}
    </>
  );
  // A row that opens a cluster stands 15 points below what is above it, the others only 5.
  const style = position === TOP || position === SINGLE ? styles.clusterStart : styles.inCluster;
  // Whoever has asked the system for less motion gets the plain view, even for a new message.
  if (!isArriving || isStill) return <View style={style}>{content}</View>;
  return <Animated.View style={[style, isUsers ? motion.leaving : motion.arriving]}>{content}</Animated.View>;
});

const MessageSeparator = ({ text }: { text: string }) => (
  <View style={styles.separator}>
    <View style={styles.line} />
    <BaseText fontFamily={getFontFamily(TextWeight.REGULAR)} centered size={12} color={colors.grey}>
      {text}
    </BaseText>
  </View>
);

/**
 * Starts fromX points to the side, 12 points lower and at 94 % of the size. The 1.15 in the curve
 * lies above 1, so the row goes slightly past its place before it settles.
 */
const entrance = (fromX: number) =>
  ({
    animationName: {
      from: { opacity: 0, transform: [{ translateX: fromX }, { translateY: 12 }, { scale: 0.94 }] },
      to: { opacity: 1, transform: [{ translateX: 0 }, { translateY: 0 }, { scale: 1 }] },
    },
    animationDuration: AnimationDurations.standard,
    animationTimingFunction: cubicBezier(0.2, 0.9, 0.3, 1.15),
  }) as object;

const styles = StyleSheet.create({
  clusterStart: { paddingTop: 15 },
  inCluster: { paddingTop: 5 },
  info: { width: '100%', flexDirection: 'row' },
  usersInfo: { justifyContent: 'flex-end' },
  separator: { marginVertical: 24 },
  line: { height: 1, marginBottom: 16, backgroundColor: 'rgba(0, 0, 0, 0.15)' },
});

/** From the input at the user's side, or from the assistant's. Style sheets take no animations in a browser. */
const motion = {
  leaving: { ...entrance(8), transformOrigin: 'bottom right' },
  arriving: { ...entrance(-8), transformOrigin: 'bottom left' },
};
