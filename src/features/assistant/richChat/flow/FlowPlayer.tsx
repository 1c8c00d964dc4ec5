import { type ComponentType, memo, useCallback, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { getFixedEventObject } from '@/analytics/eventPublishing';
import { useKafkaEvent } from '@/analytics/useKafkaEvent';
import { FeatureFlag } from '@/config/features';
import { selectLastInsightTriggered } from '@/features/assistant/insights/insightSelectors';
import { useIsInFeatureFlag } from '@/state/featureHooks';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { triggerHapticFeedback } from '@/state/shared/actions';
import { useUniqueID } from '@/state/useUniqueID';
import { useNewest, useOnChange } from '@/utils/hooks';
import { ChatThinking } from './ChatThinking';
import { playFlow } from './playFlow';
import { RichChatMessageWrapper } from './RichChatMessageWrapper';
import {
  MessageTypes,
  type RichChatFlow,
  type RichChatFlowMessage,
  type RichChatQuickReply,
} from './richChatFlow';

/** Where the assistant thinks as long as nothing has been said, in points. */
const INITIAL_BUBBLE_MARGIN = 44;

export type FlowLogging = { source?: string; tileTypeKey?: string | null };

export type FlowPlayerProps = {
  /** Read once. */
  flow: RichChatFlow;
  id?: string | null;
  /** Called with the reply that ends the flow. */
  onComplete?: (reply: RichChatQuickReply) => void;
  /** Called when a message has been there for a second. */
  onMessageDisplay?: (message: RichChatFlowMessage) => void;
  /** Called with what the user can say, whenever that may have changed. */
  onQuickReplyDisplay?: (replies?: RichChatQuickReply[] | null) => void;
  /** What the user says: each new object is a press of its own. */
  triggerQuickReply?: RichChatQuickReply;
  /** Plays in a window of its own, where nobody is seen to think. */
  isScroll?: boolean;
  isMessageMargin?: boolean;
  /** Goes with what is logged of the flow. */
  logging?: FlowLogging;
};

/** What is needed to draw one message. */
export type ShownMessageProps = {
  message: RichChatFlowMessage;
  /** The message's task is done; the flow goes on there, if a node is given. */
  onActionCompleted: (toNode?: string | null) => void;
  additionalParams: { contentWidth: number };
};

/** Plays a flow: its messages one below the other, as they come. */
export function FlowPlayer(props: FlowPlayerProps & { Message: ComponentType<ShownMessageProps> }) {
  const { Message, flow, triggerQuickReply, isScroll = false, isMessageMargin, logging } = props;
  const ownId = useUniqueID();
  const id = props.id ?? ownId;
  const dispatch = useAppDispatch();
  const sendEvent = useKafkaEvent();
  const tileType = useAppSelector(selectLastInsightTriggered);
  const showsThinking = useIsInFeatureFlag(FeatureFlag.RICH_CHAT_THINKING_BUBBLE) && !isScroll;

  const [shown, setShown] = useState<RichChatFlowMessage[]>([]);
  const [isTyping, setIsTyping] = useState(false);
  const [column, setColumn] = useState({ height: 0, width: 0 });
  const newest = useNewest(props);

  const [player] = useState(() =>
    playFlow(flow, {
      onShow(message) {
        setShown(before => [...before, message]);
        newest.current.onQuickReplyDisplay?.(message.quickReplies);
        if (message.type === MessageTypes.CHAT_BUBBLE) dispatch(triggerHapticFeedback('notification'));
      },
      onDisplayed: message => newest.current.onMessageDisplay?.(message),
      onTyping: setIsTyping,
    }),
  );
  useEffect(() => {
    player.start();
    return player.stop;
  }, [player]);

  function answer(reply: RichChatQuickReply) {
    if (!player.takes(reply)) return;
    const { text, finish, toNode } = reply;
    if (finish) {
      props.onComplete?.(reply);
      logEventDeprecated(AnalyticEvents.INSIGHTS_RICH_CHAT_ON_COMPLETE, {
        quickReply: reply,
        isScrollable: isScroll,
        ...logging,
      });
    }
    logEventDeprecated(AnalyticEvents.INSIGHTS_RICH_CHAT_QUICK_REPLY_PRESSED, {
      quickReply: reply,
      finish,
      isScrollable: isScroll,
      ...logging,
    });
    sendEvent(getFixedEventObject.quick_reply({ complement_id: id }), {
      quick_reply_text: text,
      finish,
      quick_reply_to_node: toNode,
      tile_type: tileType,
    });
    player.answer(reply);
  }
  // Each new reply is answered once.
  useOnChange(() => {
    if (triggerQuickReply) answer(triggerQuickReply);
  }, [triggerQuickReply]);

  const onActionCompleted = useCallback((toNode?: string | null) => toNode && player.goTo(toNode), [player]);
  const additionalParams = useMemo(() => ({ contentWidth: column.width }), [column.width]);

  return (
    <View>
      <View
        onLayout={({ nativeEvent: { layout } }) => setColumn({ height: layout.height, width: layout.width })}
      >
        {shown.map((message, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: what has been said stays in its place
          <Said key={`${id}${index}`} {...{ Message, message, onActionCompleted, additionalParams }} />
        ))}
      </View>
      {showsThinking && (
        <ChatThinking
          isTyping={isTyping}
          top={column.height || INITIAL_BUBBLE_MARGIN}
          style={isMessageMargin && styles.inset}
        />
      )}
    </View>
  );
}

type SaidProps = ShownMessageProps & { Message: ComponentType<ShownMessageProps> };

/** What stands there already is not drawn again for what comes after it. */
const Said = memo(function Said({ Message, ...props }: SaidProps) {
  return (
    <RichChatMessageWrapper message={props.message}>
      <Message {...props} />
    </RichChatMessageWrapper>
  );
});

const styles = StyleSheet.create({ inset: { marginHorizontal: 12 } });
