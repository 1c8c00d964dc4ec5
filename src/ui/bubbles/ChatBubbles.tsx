import { useEffect, useEffectEvent, useRef } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { type Motion, Moving } from '../animation/Moving';
import { AnimationDurations } from '../tokens/durations';
import { ChatBubblePosition, ChatBubbleSelector } from './ChatBubble';

type Props = {
  messages: string[];
  /** The bubbles come in one after the other. */
  animateBubbles?: boolean;
  animation?: Motion;
  /** Milliseconds for each bubble, as is the delay before the first. */
  animationDuration?: number;
  initialDelay?: number;
  /** The last bubble has come in. */
  onAnimationEnd?: () => void;
  style?: StyleProp<ViewStyle>;
  bubbleStyle?: StyleProp<ViewStyle>;
  bubbleTextStyle?: StyleProp<TextStyle>;
  isUser?: boolean;
  isHeader?: boolean;
};

/** What the assistant says on a page outside the chat, a bubble for each text. */
export function ChatBubbles({
  messages,
  animateBubbles = false,
  animation = 'fadeInUp',
  animationDuration = AnimationDurations.long,
  initialDelay = 0,
  onAnimationEnd,
  style,
  bubbleStyle,
  bubbleTextStyle,
  ...look
}: Props) {
  const tellEnd = useEffectEvent(() => onAnimationEnd?.());
  const timers = useRef<ReturnType<typeof setTimeout>[]>([]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new list is waited for anew.
  useEffect(() => {
    if (!animateBubbles || messages.length === 0) return;
    const end = initialDelay + messages.length * animationDuration;
    timers.current.push(setTimeout(() => tellEnd(), end));
  }, [messages]);
  // An earlier list's end is still told, unless the column has gone.
  useEffect(() => () => timers.current.forEach(clearTimeout), []);

  return (
    <View style={style}>
      {messages.map((text, index) => {
        const bubble = (
          <ChatBubbleSelector
            {...look}
            text={text}
            position={calculateMessagePosition(index, messages.length)}
            style={bubbleStyle}
            textStyle={bubbleTextStyle}
          />
        );
        // biome-ignore lint/suspicious/noArrayIndexKey: a bubble that is there must not come in again
        if (!animateBubbles) return <View key={index}>{bubble}</View>;
        return (
          <Moving
            // biome-ignore lint/suspicious/noArrayIndexKey: as above
            key={index}
            motion={animation}
            duration={animationDuration}
            delay={initialDelay + index * animationDuration}
          >
            {bubble}
          </Moving>
        );
      })}
    </View>
  );
}

function calculateMessagePosition(index: number, count: number): ChatBubblePosition {
  if (index === 0) return ChatBubblePosition.TOP;
  return index === count - 1 ? ChatBubblePosition.BOTTOM : ChatBubblePosition.MIDDLE;
}
