/*
 * Lays out a full-screen page whose picture and heading shrink with each message shown, while the
 * messages move up into the room won. The texts become a flow once, the player reports each bubble
 * back, and the count of bubbles drives both scale and scrolling. A bubble at the position SOLO or
 * BOTTOM sets isDone, which brings in the button panel. Once the panel reports that it has
 * arrived, the performance measure is told that the page is interactive.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Platform,
  type ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { AnimationDirection } from '@/config/enumerations';
import { IChatMessageUser } from '@/features/assistant/chat/chatMessage';
import type { RouteName } from '@/navigation/routes';
import { ChatBubblePosition } from '@/ui/bubbles/ChatBubble';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { CloseNavButton, type NavIconStyle } from '@/ui/templates/NavButtons';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { AnimationDurations } from '@/ui/tokens/durations';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { Spacing } from '@/ui/tokens/spacing';
import { ButtonPanel, type PanelProps } from './ButtonPanel';
import { FlowBubble } from './flow/FlowBubble';
import { FlowPlayer, type ShownMessageProps } from './flow/FlowPlayer';
import {
  type FlowMessage,
  MessageTypes,
  type RichChatFlow,
  type RichChatFlowMessage,
} from './flow/richChatFlow';
import { HeadingLines } from './HeadingLines';

type InterstitialProps = Pick<PanelProps, 'buttons' | 'buttonComponents'> & {
  headingLines: string[];
  /**
   * An upper limit: a line too wide for the page is drawn smaller.
   */
  headingFontSize: number;
  /**
   * Takes effect on iOS only; elsewhere each line is fitted by itself.
   */
  uniformHeadingScale?: boolean;
  headingStyle?: StyleProp<TextStyle>;
  image: {
    name: ImageName;
    width: number;
    height: number;
    style?: StyleProp<ViewStyle>;
    /** Where it moves to as it comes in; without one it stands still. */
    animationDirection?: AnimationDirection | null;
  };
  /** What the assistant says, bubble by bubble. */
  chatFlow: string[];
  /** Before the first bubble, in milliseconds. */
  chatFlowDelay?: number;
  chatFlowStyle?: StyleProp<ViewStyle>;
  backgroundColor?: string;
  /**
   * Falls back to backgroundColor.
   */
  buttonBackgroundColor?: string;
  /**
   * Without it, no close button is drawn.
   */
  onClosePress?: () => void;
  closeButtonStyle?: NavIconStyle;
  testID?: string;
  withPerformanceMetrics?: boolean;
  /**
   * Used only as the screen name of the performance measure, so it has no effect unless
   * withPerformanceMetrics is set.
   */
  route?: RouteName;
  preventScroll?: boolean;
  /** Lie behind it all. */
  children?: ReactNode;
};

/**
 * Padding at each side of the content. The heading gets twice this as its inset, so both must
 * change together or the lines are fitted to the wrong width.
 */
const SIDE = 12;
const FAR_AWAY = 1500;

/**
 * The sign of the starting offset, opposite to the movement: for LEFT the picture starts 1500
 * points to the right and travels left until the offset is 0.
 */
const ways: Partial<Record<AnimationDirection, { x: number; y: number }>> = {
  [AnimationDirection.LEFT]: { x: 1, y: 0 },
  [AnimationDirection.RIGHT]: { x: -1, y: 0 },
  [AnimationDirection.UP]: { x: 0, y: 1 },
  [AnimationDirection.DOWN]: { x: 0, y: -1 },
};

/** A page in between: a picture and huge words, which make room as the assistant talks, and at last the buttons. */
export function InterstitialSupertype(props: InterstitialProps) {
  const { chatFlow, chatFlowDelay, image, backgroundColor, buttons, buttonComponents } = props;
  const { top } = useSafeArea();
  const scroller = useRef<ScrollView>(null);
  const [isInteractive, setIsInteractive] = useState(false);
  // Built on mount only, so the player keeps the same flow across renders, and later changes to
  // chatFlow or chatFlowDelay have no effect.
  const [flow] = useState(() => getChatFlow(chatFlow, chatFlowDelay));
  const [said, setSaid] = useState(0);
  // Without texts no bubble would ever report back, so the page starts as done; otherwise the
  // buttons would never come.
  const [isDone, setIsDone] = useState(!chatFlow.length);
  const onMessageDisplay = ({ position }: RichChatFlowMessage) => {
    // Counts from the last value, so two bubbles reported before the next render are both counted.
    setSaid(count => count + 1);
    if (position === ChatBubblePosition.SOLO || position === ChatBubblePosition.BOTTOM) setIsDone(true);
  };

  const height = useSharedValue(0);
  const scale = useSharedValue(1);
  useEffect(() => {
    if (!said) return;
    // A tenth smaller for each bubble, down to half: 0.9 after one, 0.7 after three, 0.5 from the
    // fifth on.
    scale.value = withTiming(Math.max(1 - 0.1 * said, 0.5), { duration: AnimationDurations.normal });
    // Waits until the shrinking has run its time, since the end of the content moves until then.
    // The next bubble cancels a scroll still waiting and sets its own.
    const timer = setTimeout(() => scroller.current?.scrollToEnd(), AnimationDurations.normal);
    return () => clearTimeout(timer);
  }, [said, scale]);
  const headStyle = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));
  // The talk follows the head as it shrinks, and so does the content's end, to which the page scrolls.
  const talkStyle = useAnimatedStyle(() => {
    // Scaling leaves the layout as it was, so the room is worked out here: a head 400 points high
    // at a scale of 0.7 frees 120. The talk moves up by that much, and the negative margin
    // shortens the content to match.
    const won = height.value * (1 - scale.value);
    return { marginBottom: -won, transform: [{ translateY: -won }] };
  });

  // Without a direction this starts at 0, so the animation below runs from 0 to 0 and nothing
  // moves.
  const away = useSharedValue(image.animationDirection ? FAR_AWAY : 0);
  useEffect(() => {
    away.value = withTiming(0, {
      duration: AnimationDurations.delayed,
      easing: Easing.inOut(Easing.ease),
    });
  }, [away]);
  // A direction missing from the table counts as no way at all, and the picture stays in place.
  const way = (image.animationDirection && ways[image.animationDirection]) || { x: 0, y: 0 };
  const imageStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: way.x * away.value }, { translateY: way.y * away.value }],
  }));

  return (
    <ScreenTemplate
      testID={props.testID}
      templateType={TemplateTypes.FULLSCREEN}
      performanceMeasure={
        props.withPerformanceMetrics ? { screenName: props.route, interactive: isInteractive } : undefined
      }
    >
      <View style={[styles.page, { backgroundColor }]}>
        <View style={styles.area}>
          <View style={styles.behind}>{props.children}</View>
          <Animated.ScrollView
            ref={scroller as never}
            style={styles.scroller}
            contentContainerStyle={[styles.content, { paddingTop: top }, props.preventScroll && styles.fill]}
          >
            <Animated.View
              onLayout={({ nativeEvent }) => {
                // The height from layout, which the scale doesn't change. The talk's offset needs
                // this full height, not the shrunken one.
                height.value = nativeEvent.layout.height;
              }}
              style={[styles.head, headStyle]}
            >
              <Animated.View aria-hidden style={imageStyle}>
                <Image
                  name={image.name}
                  width={image.width}
                  height={image.height}
                  resizeMode="contain"
                  style={image.style as object}
                />
              </Animated.View>
              <HeadingLines
                lines={props.headingLines}
                size={props.headingFontSize}
                isUniform={props.uniformHeadingScale}
                inset={2 * SIDE}
                style={props.headingStyle}
              />
            </Animated.View>
            <Animated.View style={[styles.talk, props.chatFlowStyle, talkStyle]}>
              <FlowPlayer flow={flow} Message={Words} onMessageDisplay={onMessageDisplay} />
            </Animated.View>
          </Animated.ScrollView>
        </View>

        <ButtonPanel
          buttons={buttons}
          buttonComponents={buttonComponents}
          isDone={isDone}
          onInteractive={() => setIsInteractive(true)}
          backgroundColor={props.buttonBackgroundColor ?? backgroundColor}
        />

        {props.onClosePress && (
          <CloseNavButton
            isVisible
            testID="close_button"
            onPress={props.onClosePress}
            svgStyle={props.closeButtonStyle}
            style={[styles.close, { top: top + Spacing.XXS }]}
          />
        )}
      </View>
    </ScreenTemplate>
  );
}

/**
 * Kept outside the component so that it stays the same between renders; a new component type each
 * time would make React mount the bubbles afresh. The cast holds because getChatFlow puts only
 * chat bubbles into the flow.
 */
const Words = ({ message, onActionCompleted }: ShownMessageProps) => (
  <FlowBubble message={message as FlowMessage<'chat_bubble'>} onActionCompleted={onActionCompleted} />
);

/** What the assistant says, as a flow. It doesn't think before it begins. */
export function getChatFlow(texts: readonly string[], delay?: number): RichChatFlow {
  const messages = texts.map((text, index): FlowMessage<'chat_bubble'> => {
    const message = { type: MessageTypes.CHAT_BUBBLE, user: IChatMessageUser.FENU, text };
    // A delay of 0 or less counts as none, and the first message then waits for
    // AnimationDurations.delayed. The later ones get no delay here.
    const isDelayed = typeof delay === 'number' && delay > 0;
    return index > 0
      ? message
      : { ...message, renderDelay: isDelayed ? delay : AnimationDurations.delayed, skipThinking: true };
  });
  // All messages sit in order in one node, which is also the entry; its key and entryNode must
  // stay equal.
  return { entryNode: '0', nodes: { '0': messages } };
}

/**
 * The head shrinks towards its top left corner, so all the height it gives up lies below it, where
 * the talk moves in. From the centre, half of that would open above it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  area: { flex: 1 },
  behind: { ...StyleSheet.absoluteFill, zIndex: 1 },
  // In a browser, what may be seen beyond its edges doesn't scroll.
  scroller: { zIndex: 2, ...(Platform.OS !== 'web' && { overflow: 'visible' }) },
  content: { paddingHorizontal: SIDE },
  fill: { flex: 1 },
  head: { transformOrigin: 'top left' },
  talk: { width: '90%', marginTop: Spacing.S },
  close: { position: 'absolute', right: Spacing.S, zIndex: 3 },
});
