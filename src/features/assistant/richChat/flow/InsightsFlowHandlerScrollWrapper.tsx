import { useRef, useState } from 'react';
import { type LayoutChangeEvent, type ScrollView, StyleSheet, View } from 'react-native';
import { FlowScrollFrame } from '@/features/assistant/roundup/FlowScrollFrame';
import { NAV_BAR_HEIGHT } from '@/ui/templates/measures';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import type { FlowLogging } from './FlowPlayer';
import { InsightsFlowHandler } from './InsightsFlowHandler';
import { LastMessage } from './LastMessage';
import type { RichChatFlow, RichChatFlowMessage, RichChatQuickReply } from './richChatFlow';
import { useFlowHost } from './useFlowHost';

type Props = {
  id?: string;
  flow: RichChatFlow;
  /** What the user said at the end of the flow before. */
  lastMessage?: string;
  /** The flow plays. */
  isActive: boolean;
  onNextSection: (reply: RichChatQuickReply) => void;
  logging?: FlowLogging;
};

/** As high as anything that is only said, in points. Pictures and games are looked at from above first. */
const HIGHEST_BUBBLE = 150;

/** A flow in a window of its own, which follows what is said. */
export function InsightsFlowHandlerScrollWrapper(props: Props) {
  const { id, flow, lastMessage, isActive, onNextSection, logging } = props;
  const { top } = useSafeArea();
  const frame = useRef<ScrollView>(null);
  const [isEnding, setIsEnding] = useState(false);
  const { quickReplies, press, player } = useFlowHost();

  /** What has been said last leads to another page, which repeats it. */
  const isOver = useRef(false);
  const complete = (reply: RichChatQuickReply) => {
    isOver.current = true;
    onNextSection(reply);
  };
  const scroll = () => {
    if (!isOver.current) frame.current?.scrollToEnd();
  };

  const height = useRef(0);
  const follow = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const growth = layout.height - height.current;
    height.current = layout.height;
    if (isActive && growth > 0 && growth < HIGHEST_BUBBLE) scroll();
  };
  const onMessageDisplay = ({ quickReplies: replies }: RichChatFlowMessage) => {
    scroll();
    setIsEnding(Boolean(replies?.some(({ finish }) => finish)));
  };

  return (
    <FlowScrollFrame
      ref={frame}
      isFinished={isEnding || quickReplies.length > 0}
      quickReplies={quickReplies}
      showQuickReplies={quickReplies.length > 0}
      timeoutOverride={AnimationDurations.long}
      onPress={press}
      style={{ paddingTop: top + NAV_BAR_HEIGHT }}
    >
      <View style={styles.content} onLayout={follow}>
        <LastMessage text={lastMessage} />
        {isActive && (
          <InsightsFlowHandler
            {...player}
            isScroll
            id={id}
            flow={flow}
            logging={logging}
            onComplete={complete}
            onMessageDisplay={onMessageDisplay}
          />
        )}
      </View>
    </FlowScrollFrame>
  );
}

const styles = StyleSheet.create({ content: { paddingHorizontal: 12 } });
