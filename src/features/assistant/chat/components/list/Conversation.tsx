import type { FlashListRef } from '@shopify/flash-list';
import { type ReactElement, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { isFirstPageAwaited, untilFirstPage } from '@/state/firstPage';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { RecyclingList } from '@/ui/lists/RecyclingList';
import { ChatHistoryDirection } from '../../api/chatApi';
import type { ChatMessageRecord } from '../../chatMessage';
import { isNotTypingMessage } from '../../messageHelpers';
import { getChatHistory } from '../../state/actions';
import { isFetchingHistory, selectChatScrollEnabled, selectIsHistoryWhole } from '../../state/selectors';
import { Cell } from './Cell';
import { EarlierMessages } from './LoadEarlier';
import { leadTo, MessageLead } from './MessageLead';
import type { Row } from './rows';
import { useReadingPlace } from './useReadingPlace';
import { useRenderRow } from './useRenderRow';
import type { useShownMessages } from './useShownMessages';

type Props = ReturnType<typeof useShownMessages> & {
  messages: ChatMessageRecord[];
  /** Below the newest message. */
  end: ReactElement;
  style?: StyleProp<ViewStyle>;
};

/** All of it, from the first message that the device holds. Rows that leave the screen are used again. */
export function Conversation(props: Props) {
  const { messages, rows, hasHeldBack, showEarlierMessages, setShowEarlierMessages, end, style } = props;
  const list = useRef<FlashListRef<Row>>(null);
  const dispatch = useAppDispatch();
  const isFetching = useAppSelector(isFetchingHistory);
  const isHistoryWhole = useAppSelector(selectIsHistoryWhole);
  const isScrollEnabled = useAppSelector(selectChatScrollEnabled);
  const newest = messages.find(isNotTypingMessage);
  const { isAwayFromEnd, ...place } = useReadingPlace(list, newest);
  const renderItem = useRenderRow(messages, false);

  const loadEarlier = () => {
    logEventDeprecated(AnalyticEvents.CHAT_LOAD_EARLIER, { showEarlierMessages });
    if (showEarlierMessages) dispatch(getChatHistory.request({ direction: ChatHistoryDirection.PAST }));
    else setShowEarlierMessages(true);
  };
  // Too few messages to scroll must not lock the earlier ones away, nor must a first fetch that has failed.
  const isEmpty = !isFetching && messages.every(({ isUnconfirmed }) => isUnconfirmed);
  const canLoadEarlier =
    (hasHeldBack || !isHistoryWhole) && (isAwayFromEnd || isEmpty || (hasHeldBack && rows.length < FEW));

  return (
    <RecyclingList
      {...place}
      ref={list}
      testID="conversation"
      tabIndex={0} // the arrow keys scroll it
      data={rows}
      keyExtractor={uuidOf}
      // The newest one goes on with what it is doing while the reader is further up.
      getItemType={row => (row.uuid === newest?.uuid ? 'newest' : kindOf(row))}
      renderItem={renderItem}
      CellRendererComponent={Cell}
      initialScrollIndex={rows.length - 1}
      drawDistance={useDrawnAhead()}
      ListHeaderComponent={
        <>
          <EarlierMessages isOffered={canLoadEarlier} onPress={loadEarlier} isPatient={isEmpty} />
          {rows[0] && <MessageLead {...leadTo(rows[0].message, rows[0].older)} />}
        </>
      }
      ListFooterComponent={end}
      scrollEnabled={isScrollEnabled}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.content, style]}
    />
  );
}

const uuidOf = ({ uuid }: Row) => uuid;
/** Rows of a kind are about equally high, and can take each other's place. */
const kindOf = ({ message: { type, jsonPayload } }: Row) => jsonPayload.class ?? type;

/**
 * How far above and below the screen rows are drawn, in points. What nobody sees yet comes after the app's first page.
 */
function useDrawnAhead() {
  const [points, setPoints] = useState(isFirstPageAwaited() ? 0 : DRAWN_AHEAD);
  useEffect(() => {
    untilFirstPage().then(() => setPoints(DRAWN_AHEAD));
  }, []);
  return points;
}

const DRAWN_AHEAD = 250;

/** Fewer rows may fit on the screen. */
const FEW = 15;

const styles = StyleSheet.create({ content: { flexGrow: 1, justifyContent: 'flex-end' } });
