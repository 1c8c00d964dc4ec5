import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { LastMessage } from '@/features/assistant/richChat/flow/LastMessage';
import { useReducedMotion } from '@/ui/animation/css';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { NAV_BAR_HEIGHT } from '@/ui/templates/measures';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { FlowScrollFrame } from '../FlowScrollFrame';
import type { SectionProps } from './sectionProps';

type Props = Pick<SectionProps, 'isActive' | 'lastMessage' | 'onNextSection'> & {
  /** Milliseconds until the user's last words show, and until what is said about the picture. */
  initialDelay: number;
  messagesDelay: number;
  /** Said first, with a delay of its own. */
  initialMessage?: string;
  initialMessageDelay?: number;
  messages: string[];
  /** The same list each time. */
  quickReplies: { text: string }[];
  /** The replies come with the last word, instead of leaving time to read. */
  isPrompt?: boolean;
  children: ReactNode;
};

/** A section around a picture: the user's last words, the picture, what Fenu makes of it, and what to say to that. */
export function SpokenSection({ isActive, lastMessage, onNextSection, children, ...props }: Props) {
  const { initialMessage, messages, quickReplies, isPrompt = false } = props;
  const { top } = useSafeArea();
  const isStill = useReducedMotion();
  const frame = useRef<ScrollView>(null);
  const [said, setSaid] = useState<string[]>([]);
  const [hasEnded, setHasEnded] = useState(false);

  const begin = useEffectEvent(() => {
    setSaid(messages);
    if (!isPrompt) setHasEnded(true);
  });
  const { messagesDelay } = props;
  useEffect(() => {
    if (!isActive) return;
    const start = setTimeout(() => begin(), messagesDelay);
    return () => clearTimeout(start);
  }, [isActive, messagesDelay]);

  return (
    <FlowScrollFrame
      ref={frame}
      isFinished={hasEnded}
      quickReplies={quickReplies}
      showQuickReplies={hasEnded}
      timeoutOverride={isPrompt ? 1 : undefined}
      onPress={onNextSection}
      style={{ paddingTop: top + NAV_BAR_HEIGHT }}
    >
      <View style={styles.content}>
        {isActive && (
          <LastMessage text={lastMessage} delay={props.initialDelay} style={isPrompt && styles.close} />
        )}
        {isActive && initialMessage && (
          <ChatBubbles animateBubbles messages={[initialMessage]} initialDelay={props.initialMessageDelay} />
        )}
        {children}
        <View onLayout={() => said.length > 0 && frame.current?.scrollToEnd({ animated: !isStill })}>
          <ChatBubbles animateBubbles messages={said} onAnimationEnd={() => setHasEnded(true)} />
        </View>
      </View>
    </FlowScrollFrame>
  );
}

const styles = StyleSheet.create({
  content: { padding: 12 },
  close: { marginBottom: 12 },
});
