/*
 * Works out and draws what separates a message from the one before it: a gap, a date, or a line
 * that marks the first unread message. leadTo does the reckoning from two messages and returns
 * plain values; MessageLead only draws them.
 */
import { StyleSheet, View } from 'react-native';
import { BaseText } from '@/ui/text/BaseText';
import { getFontFamily, TextWeight } from '@/ui/text/typefaces';
import { colors } from '@/ui/tokens/colors';
import { ChatMessagePosition, type ChatMessageRecord } from '../../chatMessage';
import { chatCopy } from '../../copy/chatCopy';
import { calculatePositionInCluster, getPreviousNextMessageTime, isNewDay } from '../../messageHelpers';
import { MessageDate } from '../message/MessageTimes';

/** What stands above a message. */
export type Lead = { time: string; isClusterStart: boolean; isFirstOfDay: boolean; isFirstUnread: boolean };

const { TOP, SINGLE } = ChatMessagePosition;

/** By what came before the message, shown or not. */
export function leadTo(message: ChatMessageRecord, older?: ChatMessageRecord, isInline = false): Lead {
  // The pair is ordered newest first like the conversation, so index 0 is the message itself and
  // next is the older one.
  const times = getPreviousNextMessageTime([message, older], 0);
  const position = calculatePositionInCluster(times);
  const { createdAt, isUnread } = message;
  // Unread must follow a message known to be read: after read, unread, unread, only the second
  // message gets the line. Without an older message the comparison is undefined === false, so the
  // oldest gets none. Inline chats have neither dates nor the line.
  return {
    time: createdAt,
    isClusterStart: position === TOP || position === SINGLE,
    isFirstOfDay: !isInline && isNewDay(times.next.date, times.current.date),
    isFirstUnread: !isInline && isUnread && older?.isUnread === false,
  };
}

/**
 * The date is told about the line below it, since both can appear over the same message.
 */
export const MessageLead = ({ time, isClusterStart, isFirstOfDay, isFirstUnread }: Lead) => (
  <View style={isClusterStart ? styles.apart : styles.close}>
    {isFirstOfDay && <MessageDate time={time} showUnreadMessageIndicator={isFirstUnread} />}
    {isFirstUnread && <MessageSeparator text={chatCopy.NEW_MESSAGES} />}
  </View>
);

const MessageSeparator = ({ text }: { text: string }) => (
  <View style={styles.separator}>
    <View style={styles.line} />
    <BaseText fontFamily={getFontFamily(TextWeight.REGULAR)} centered size={12} color={colors.grey}>
      {text}
    </BaseText>
  </View>
);

/**
 * A new cluster stands 15 points off, a message within one 5.
 */
const styles = StyleSheet.create({
  apart: { paddingTop: 15 },
  close: { paddingTop: 5 },
  separator: { marginVertical: 24 },
  line: { height: 1, marginBottom: 16, backgroundColor: 'rgba(0, 0, 0, 0.15)' },
});
