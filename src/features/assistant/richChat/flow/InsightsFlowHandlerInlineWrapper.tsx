/*
 * Lays out a flow as one column within the conversation: what the user said before, the messages
 * of the flow, and a row of quick replies. useFlowHost ties the two lower parts together, as its
 * player is spread into the flow while its quickReplies and press serve the row. While isActive is
 * false the flow isn't mounted, but the last message and the row stay.
 */
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { INPUT_HEIGHT, INPUT_MARGIN } from '@/features/assistant/chat/components/composer/measures';
import { QuickReplies } from '@/features/assistant/roundup/QuickReplies';
import { AnimationDurations } from '@/ui/tokens/durations';
import type { FlowLogging } from './FlowPlayer';
import { InsightsFlowHandler } from './InsightsFlowHandler';
import { LastMessage } from './LastMessage';
import type { RichChatFlow, RichChatPresentation, RichChatQuickReply } from './richChatFlow';
import { useFlowHost } from './useFlowHost';

type Props = {
  id?: string | null;
  flow: RichChatFlow;
  lastMessage?: string;
  /** The flow plays. */
  isActive: boolean;
  onComplete?: (reply: RichChatQuickReply) => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  presentation?: RichChatPresentation | null;
  logging?: FlowLogging;
  isMessageMargin?: boolean;
};

/** A flow inside the conversation, with what the user can say to it above the chat's input. */
export function InsightsFlowHandlerInlineWrapper(props: Props) {
  const { id, flow, lastMessage, isActive, onComplete, onLayout, presentation, logging } = props;
  // player is spread first below, so the id, flow, logging and onComplete of this wrapper win over
  // fields of the same name in it.
  const { quickReplies, press, player } = useFlowHost();
  return (
    <View onLayout={onLayout} style={styles.column}>
      <LastMessage text={lastMessage} />
      {isActive && (
        <InsightsFlowHandler
          {...player}
          id={id}
          flow={flow}
          logging={logging}
          onComplete={onComplete}
          isMessageMargin={props.isMessageMargin}
        />
      )}
      <View style={styles.replies}>
        <QuickReplies
          quickReplies={quickReplies}
          showQuickReplies={quickReplies.length > 0}
          timeoutOverride={AnimationDurations.long}
          onPress={press}
          presentation={presentation}
        />
      </View>
    </View>
  );
}

/**
 * The row keeps its 44 points without replies too, so the column doesn't jump when they come or
 * go.
 */
const styles = StyleSheet.create({
  column: { width: '100%', minHeight: 1 },
  // They scroll from edge to edge of the panel, whose padding they take up.
  replies: { height: 44, marginHorizontal: -12, marginBottom: INPUT_HEIGHT + 2 * INPUT_MARGIN },
});
