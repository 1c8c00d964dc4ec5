/*
 * Lays out the chat in one of two shapes: a full conversation that scrolls and can load history,
 * or a short excerpt inside another screen. useShownMessages turns the messages into rows for
 * both, and ConversationEnd supplies the answers and the space below them. In the full shape that
 * end scrolls along as the list's footer; in the excerpt it stands under the scroller. Whenever
 * the screen gains focus, the queued messages are asked to animate.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { AnimationDurations } from '@/ui/tokens/durations';
import type { ChatMessageRecord } from '../../chatMessage';
import { animateQueuedMessages } from '../../state/actions';
import { isFetchingHistory } from '../../state/selectors';
import { ChatLoader } from './ChatLoader';
import { Conversation } from './Conversation';
import { ConversationEnd } from './ConversationEnd';
import type { Row } from './rows';
import { useRenderRow } from './useRenderRow';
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
  /**
   * Matters only for the full conversation, as the excerpt has no loader in any case.
   */
  disableLoader?: boolean;
};

/** The conversation, with the newest message at the bottom. */
export function ChatMessages(props: ChatMessagesProps) {
  const { messages, style, onQuickReplyPress, isInline = false, disableLoader = false } = props;
  const dispatch = useAppDispatch();
  const isFetching = useAppSelector(isFetchingHistory);
  const shown = useShownMessages(messages);

  // useCallback is needed here: useFocusEffect runs its effect again when the function changes,
  // and each render would restart the wait.
  useFocusEffect(
    useCallback(() => {
      // The screen slides in first.
      const start = setTimeout(() => dispatch(animateQueuedMessages.request()), AnimationDurations.standard);
      // Runs on blur as well as on unmount, so a screen left before the time is up requests
      // nothing.
      return () => clearTimeout(start);
    }, [dispatch]),
  );

  // Answers are disabled while history is being fetched, in both shapes.
  const end = <ConversationEnd {...{ messages, isInline, onQuickReplyPress }} isDisabled={isFetching} />;
  if (isInline) {
    return (
      <View style={styles.inline}>
        <Excerpt messages={messages} rows={shown.rows} style={style} />
        {end}
      </View>
    );
  }
  return (
    <View style={styles.full}>
      <Conversation messages={messages} {...shown} end={end} style={style} />
      {!disableLoader && <ChatLoader isLoading={isFetching} />}
    </View>
  );
}

type ExcerptProps = Pick<ChatMessagesProps, 'messages' | 'style'> & { rows: Row[] };

/** A few messages, as high as they are. */
function Excerpt({ messages, rows, style }: ExcerptProps) {
  // Lets the excerpt follow its own height: each change of the content's size scrolls to the end,
  // so the newest row is in view after a message comes in or a row grows.
  const scroller = useRef<ScrollView>(null);
  const renderRow = useRenderRow(messages, true);
  return (
    <ScrollView
      ref={scroller}
      onContentSizeChange={() => scroller.current?.scrollToEnd()}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.inline}
      contentContainerStyle={style}
    >
      {rows.map(item => (
        <View key={item.uuid}>{renderRow({ item })}</View>
      ))}
    </ScrollView>
  );
}

/**
 * An excerpt takes no spare room but may shrink, and then its rows scroll. The full conversation
 * fills its parent, which therefore needs a height.
 */
const styles = StyleSheet.create({
  full: { flex: 1 },
  inline: { flexGrow: 0, flexShrink: 1 },
});
