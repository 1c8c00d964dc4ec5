/*
 * Shows the conversation in an inverted FlatList: index 0 is the newest message and stands at the
 * bottom, the header lies below it and the footer above the oldest row. useShownMessages picks the
 * part of the messages that goes into the list, while neighbours are looked up among all of them.
 * useScrolling has to run before useListMotion, which needs its isAwayFromEnd. Earlier messages
 * come in two steps: those held back are revealed first, and after that history is requested.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import {
  FlatList,
  type ListRenderItem,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { INTERACTIVE_MESSAGE_TYPES } from '@/features/richChat/messageClasses';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { AnimationDurations } from '@/ui/tokens/durations';
import { ChatHistoryDirection } from '../../api/chatApi';
import {
  ChatMessagePosition,
  type ChatMessageRecord,
  ChatMessageType,
  IChatMessageUser,
} from '../../chatMessage';
import {
  calculatePositionInCluster,
  getPreviousNextMessageTime,
  isNewDay,
  isNotTypingMessage,
} from '../../messageHelpers';
import { animateQueuedMessages, getChatHistory } from '../../state/actions';
import { isFetchingHistory, selectChatScrollEnabled, selectIsHistoryWhole } from '../../state/selectors';
import { ChatLoader } from './ChatLoader';
import { ChatMessageRow } from './ChatMessageRow';
import { ConversationEnd } from './ConversationEnd';
import { RisingLoadEarlier } from './LoadEarlier';
import { useArrivals } from './useArrivals';
import { useListMotion } from './useListMotion';
import { useScrolling } from './useScrolling';
import { useShownMessages } from './useShownMessages';

type ChatMessagesProps = {
  /** Newest first. */
  messages: ChatMessageRecord[];
  /** Of what scrolls. */
  style?: StyleProp<ViewStyle>;
  /** Called with true when it was the button below the conversation. */
  onQuickReplyPress?: (isButton?: boolean) => void;
  /** Part of another screen: as high as its rows, without dates, history or loader. */
  isInline?: boolean;
  disableLoader?: boolean;
};

const { SINGLE, BOTTOM } = ChatMessagePosition;

/** The conversation, with the newest message at the bottom. */
export function ChatMessages(props: ChatMessagesProps) {
  const { messages, style, onQuickReplyPress, isInline = false, disableLoader = false } = props;
  const list = useRef<FlatList<ChatMessageRecord>>(null);
  const dispatch = useAppDispatch();
  const isFetching = useAppSelector(isFetchingHistory);
  const isScrollEnabled = useAppSelector(selectChatScrollEnabled);
  const isHistoryWhole = useAppSelector(selectIsHistoryWhole);
  const { shown, hasHeldBack, showEarlierMessages, setShowEarlierMessages } = useShownMessages(messages);
  // Typing rows are skipped, so the uuid that is handed over stays the same while a typing
  // indicator comes and goes.
  const { isAwayFromEnd, onScroll } = useScrolling(list, messages.find(isNotTypingMessage)?.uuid);
  const arrivals = useArrivals(messages);
  useListMotion(list, messages, isAwayFromEnd);

  useFocusEffect(
    useCallback(() => {
      // The screen slides in first.
      const start = setTimeout(() => dispatch(animateQueuedMessages.request()), AnimationDurations.standard);
      // Leaving the screen before the pause is over cancels the request; coming back starts the
      // pause again.
      return () => clearTimeout(start);
    }, [dispatch]),
  );

  const renderItem: ListRenderItem<ChatMessageRecord> = useCallback(
    ({ item, index }) => {
      // Messages that are not shown count as neighbours, so its place among all of them may lie further on.
      const place = messages.indexOf(item, index);
      // The newest comes first, so place + 1 is the message that was said before this one.
      const times = getPreviousNextMessageTime(messages, place);
      const position = calculatePositionInCluster(times);
      // The strip below goes to every message of the user, but for other speakers only to the last
      // of a cluster. Typing rows get none.
      const endsCluster = position === SINGLE || position === BOTTOM;
      // The mark for new messages falls on the oldest unread one: with unread, unread, read from
      // index 0, only index 1 has a read message at place + 1. Without an older message there is
      // no mark.
      const { type, user, isUnread, jsonPayload } = item;
      return (
        <ChatMessageRow
          message={item}
          position={position}
          isFirstOfDay={!isInline && isNewDay(times.next.date, times.current.date)}
          showUnreadMessageIndicator={!isInline && isUnread && messages[place + 1]?.isUnread === false}
          renderInfoUnderMessage={
            type !== ChatMessageType.TYPING && (user === IChatMessageUser.USER || endsCluster)
          }
          showMessageRating={
            index === 0 && jsonPayload.class === INTERACTIVE_MESSAGE_TYPES.CHAT_MESSAGE_RATING
          }
          isInline={isInline}
          arrivals={arrivals}
        />
      );
    },
    [messages, isInline, arrivals],
  );

  // While showEarlierMessages is false, a press only reveals what was held back; later presses
  // fetch older history.
  const loadEarlier = () => {
    logEventDeprecated(AnalyticEvents.CHAT_LOAD_EARLIER, { showEarlierMessages });
    if (showEarlierMessages) dispatch(getChatHistory.request({ direction: ChatHistoryDirection.PAST }));
    else setShowEarlierMessages(true);
  };
  // One element for both layouts: the list's header, or, when inline, what follows the list. It is
  // disabled while history is being fetched.
  const end = <ConversationEnd {...{ messages, isInline, onQuickReplyPress }} isDisabled={isFetching} />;
  // Too few messages to scroll must not lock the earlier ones away, nor must a first fetch that has failed.
  const isEmpty = !isFetching && messages.every(({ isUnconfirmed }) => isUnconfirmed);
  // There must be something earlier, held back or not yet fetched, and a reason to offer it now.
  // With 10 rows shown and more held back the button appears without scrolling; with 15 it waits
  // until the reader is away from the end, unless isEmpty holds.
  const canLoadEarlier =
    !isInline &&
    (hasHeldBack || !isHistoryWhole) &&
    (isAwayFromEnd || isEmpty || (hasHeldBack && shown.length < FEW));

  // maintainVisibleContentPosition keeps the rows in view still when messages are added while the
  // reader is further up. At the end it is off, so that it doesn't hold the view back from new
  // ones.
  return (
    <View style={isInline ? styles.inline : styles.full}>
      <FlatList
        ref={list}
        testID="conversation"
        inverted
        data={shown}
        keyExtractor={uuidOf}
        renderItem={renderItem}
        ListHeaderComponent={isInline ? undefined : end}
        ListFooterComponent={
          canLoadEarlier ? <RisingLoadEarlier onPress={loadEarlier} isPatient={isEmpty} /> : undefined
        }
        maintainVisibleContentPosition={isAwayFromEnd ? { minIndexForVisible: 0 } : undefined}
        scrollEnabled={isScrollEnabled}
        onScroll={onScroll}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        initialNumToRender={12}
        windowSize={9}
        style={isInline ? styles.inline : styles.full}
        contentContainerStyle={[!isInline && styles.content, style]}
      />
      {isInline && end}
      {!disableLoader && !isInline && <ChatLoader isLoading={isFetching} />}
    </View>
  );
}

/**
 * Defined outside the component, so that the list gets the same function on each render.
 */
const uuidOf = ({ uuid }: ChatMessageRecord) => uuid;

/** Fewer rows may fit on the screen. */
const FEW = 15;

/**
 * The content fills at least the height of the list in the full layout; inline, the list doesn't
 * grow beyond its rows and may shrink.
 */
const styles = StyleSheet.create({
  full: { flex: 1 },
  inline: { flexGrow: 0, flexShrink: 1 },
  content: { flexGrow: 1 },
});
