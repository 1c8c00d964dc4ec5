/*
 * Plays a flow inside the conversation, on a panel whose height follows its content. The flow
 * reports its height on layout, useFolding keeps it, and usePanelHeight turns it into the height
 * that the panel gets. When a newer message arrives, the panel shrinks to a strip, the Placeholder
 * fades in over it, and the flow is unmounted a little later. A message that mounts when it is no
 * longer the newest starts as that strip and never mounts its flow.
 */
import { memo, useEffect, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { ChatFlowFeatures, ChatFlowMessageTypes } from '@/features/assistant/chat/chatFlows';
import type { ChatMessageProps } from '@/features/assistant/chat/components/message/messageProps';
import { triggerChatFlowByMessageType } from '@/features/assistant/chat/state/actions';
import { selectIsMessageLatest } from '@/features/assistant/chat/state/selectors';
import { selectSeenInsightMessages } from '@/features/assistant/insights/insightSelectors';
import { setInsightMessageAsSeen } from '@/features/assistant/insights/insightsSlice';
import { ClippedView } from '@/platform/clippedView';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { CustomGradient } from '@/ui/decoration/Gradient';
import { ImageRemote } from '@/ui/pictures/ImageLocal';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { heightOf } from '@/utils/heightOf';
import { InsightsFlowHandlerInlineWrapper } from '../flow/InsightsFlowHandlerInlineWrapper';
import { INITIAL_CONTENT_HEIGHT, type RichChatFlowPayload, RichChatSource } from '../flow/richChatFlow';
import { Placeholder } from './Placeholder';
import { useGrowth } from './useGrowth';

/** The panel's way to its height. */
const GROWTH = AnimationDurations.long;

/** A flow that plays in the conversation, and folds away once somebody says something after it. */
export default function RichChatMessage({ uuid, jsonPayload }: ChatMessageProps) {
  const { insightTypeData, tileTypeKey } = jsonPayload as {
    insightTypeData: RichChatFlowPayload;
    tileTypeKey?: string | null;
  };
  const { presentation } = insightTypeData;
  const backgroundColor = presentation?.backgroundColor ?? rebrandColors.naughtyNavy;
  const window = useWindowDimensions();
  const isNewest = useAppSelector(state => selectIsMessageLatest(state, uuid));
  const { isFlowShown, isFolded, contentHeight, setContentHeight } = useFolding(isNewest);
  // While folded, the target is the strip's 100, whatever height the flow last reported.
  const height = usePanelHeight(uuid, isFolded ? INITIAL_CONTENT_HEIGHT : contentHeight);
  const notch = notched(window.width);
  // The web variant of useGrowth needs the element to find the conversation around it; the native
  // one ignores it.
  const panel = useRef<Animated.View>(null);
  useGrowth(panel, height);
  // Both Grounds get the same values, so their pictures line up. A flow 2000 high in a window of
  // 800 gives 3 + 1 = 4 copies, one more than needed to cover it. Ground is memoized, so growth
  // that leaves the number of copies unchanged doesn't draw it again.
  const ground = {
    backgroundColor,
    pictureUrl: (isFlowShown && presentation?.backgroundImageUrl) || undefined,
    copies: Math.ceil(contentHeight / window.height) + 1,
  };

  // Padding and negative margin cancel out: in a window of 800 the colour reaches 400 further
  // down, yet what follows keeps its place.
  return (
    <View
      style={[
        styles.outer,
        // The colour goes on behind the input.
        isNewest && { backgroundColor, paddingBottom: window.height / 2, marginBottom: -window.height / 2 },
      ]}
    >
      <Animated.View ref={panel} style={[styles.panel, isFolded && styles.folding, { height }]}>
        {/* Only the edge is cut: a mask over the whole flow would be drawn anew whenever something in it moves. */}
        <ClippedView path={notch} style={styles.edge}>
          <Ground {...ground} />
        </ClippedView>
        <View style={styles.body}>
          <View style={styles.belowEdge}>
            <Ground {...ground} />
          </View>
        </View>
        {isFlowShown && (
          <Flow payload={insightTypeData} tileTypeKey={tileTypeKey} onHeight={setContentHeight} />
        )}
        <ClippedView path={notch} style={styles.cover}>
          <Placeholder shouldRender={isFlowShown && !isFolded} backgroundColor={backgroundColor} />
        </ClippedView>
      </Animated.View>
    </View>
  );
}

type FlowProps = {
  payload: RichChatFlowPayload;
  tileTypeKey?: string | null;
  /**
   * Must stay the same function between renders, as a state setter does, or else Flow is drawn
   * again with every new height.
   */
  onHeight: (height: number) => void;
};

/** The panel follows its height: for that, nothing in it is drawn again. */
const Flow = memo(function Flow({ payload, tileTypeKey, onHeight }: FlowProps) {
  const dispatch = useAppDispatch();
  return (
    <InsightsFlowHandlerInlineWrapper
      isActive
      isMessageMargin
      id={payload.id}
      flow={payload.chatFlow}
      presentation={payload.presentation}
      logging={{ source: RichChatSource.INSIGHTS, tileTypeKey }}
      onLayout={heightOf(onHeight)}
      onComplete={() =>
        dispatch(
          triggerChatFlowByMessageType.request({
            feature: ChatFlowFeatures.SMART_INSIGHTS,
            messageType: ChatFlowMessageTypes.SMART_INSIGHT_FEEDBACK,
          }),
        )
      }
    />
  );
});

type GroundProps = { backgroundColor: string; pictureUrl?: string; copies: number };

/** What the flow plays on: a colour, and copies of a picture as high as the window. */
const Ground = memo(function Ground({ backgroundColor, pictureUrl, copies }: GroundProps) {
  // Each copy is as large as the window, which is why the number of copies is counted in window
  // heights.
  const { width, height } = useWindowDimensions();
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor }]}>
      {pictureUrl &&
        Array.from({ length: copies }, (_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the copies differ by nothing else
          <ImageRemote key={index} src={pictureUrl} style={{ width, height }} />
        ))}
      <CustomGradient
        gradient={[rebrandColors.black, 'transparent']}
        start={{ x: 0, y: 0 }}
        end={{ x: 0, y: 1 }}
        style={[styles.shade, { width }]}
      />
    </View>
  );
});

/** A flow that is over doesn't come back. */
function useFolding(isNewest: boolean) {
  // Read once, at mount. Nothing sets it back to true, so a flow that has been taken away stays
  // away.
  const [isFlowShown, setIsFlowShown] = useState(isNewest);
  const [isFolded, setIsFolded] = useState(!isNewest);
  const [contentHeight, setContentHeight] = useState<number>(INITIAL_CONTENT_HEIGHT);
  // Folding starts at once, but the flow stays mounted for a moment, so that it is still there
  // while the cover fades in. The cleanup stops the timer if the message goes first.
  useEffect(() => {
    if (isNewest) return;
    setIsFolded(true);
    const end = setTimeout(() => setIsFlowShown(false), AnimationDurations.second);
    return () => clearTimeout(end);
  }, [isNewest]);
  return { isFlowShown, isFolded, contentHeight, setContentHeight };
}

/** It unfolds from nothing when it has never been seen. */
function usePanelHeight(uuid: string, target: number) {
  const dispatch = useAppDispatch();
  const isSeen = useAppSelector(state => selectSeenInsightMessages(state).includes(uuid));
  // The seen mark counts at mount alone: being marked as seen later doesn't change an open panel.
  const [height, setHeight] = useState(isSeen ? INITIAL_CONTENT_HEIGHT : 0);
  // Once it is open, it grows at once with what is in it.
  if (height > 0 && target > height) setHeight(target);
  // Opening from 0 and shrinking happen here, after a render with the old height. On folding from
  // 640, the panel thus first gets its transition style at 640 and then goes to 100. Each new
  // target restarts the timer, so the message counts as seen once its target has held still for
  // GROWTH.
  useEffect(() => {
    setHeight(target);
    const end = setTimeout(() => dispatch(setInsightMessageAsSeen(uuid)), GROWTH);
    return () => clearTimeout(end);
  }, [target, uuid, dispatch]);
  return height;
}

/** A panel of any height, with a notch in the middle of its upper edge that points down. */
function notched(width: number) {
  // At a width of 390 the middle is 195: the edge runs to 174, slopes down to 190, curves round to
  // 200 and climbs back to 216. The curve's lowest point is about 16.7, within the strip of
  // RAISED. The huge V value leaves the height to the view that is clipped.
  const middle = width / 2;
  return [
    `M0 0 H${middle - 21} L${middle - 5} 14.4 Q${middle} 19 ${middle + 5} 14.4 L${middle + 21} 0`,
    `H${width} V99999 H0 Z`,
  ].join(' ');
}

/**
 * How far the panel stands above the outer view's own colour, which therefore doesn't fill the
 * notch. The body starts this far down and its ground is moved back up by as much, so the picture
 * continues without a step below the edge.
 */
const RAISED = 20;

const styles = StyleSheet.create({
  outer: { marginTop: RAISED },
  panel: {
    width: '100%',
    marginTop: -RAISED,
    paddingHorizontal: 12,
    alignItems: 'flex-start',
    overflow: 'hidden',
  },
  folding: {
    transitionProperty: 'height',
    transitionDuration: GROWTH,
    transitionTimingFunction: 'linear',
  } as object,
  cover: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  edge: { position: 'absolute', top: 0, left: 0, right: 0, height: RAISED, overflow: 'hidden' },
  body: { position: 'absolute', top: RAISED, left: 0, right: 0, bottom: 0, overflow: 'hidden' },
  belowEdge: { position: 'absolute', top: -RAISED, left: 0, right: 0, bottom: 0 },
  shade: {
    position: 'absolute',
    top: 1,
    left: 0,
    height: 30,
    opacity: 0.2,
    pointerEvents: 'none',
  },
});
