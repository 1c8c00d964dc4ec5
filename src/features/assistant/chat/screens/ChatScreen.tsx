/*
 * Lays out the chat: a header, and over a background the messages and the input, which rise
 * together with the keyboard. Each part selects its own state from the store: ChatScreen the
 * message that can be skipped, LiveMessages the messages and whether the assistant is typing,
 * AboveKeyboard whether navigation is disabled. A change in one of them therefore doesn't draw the
 * whole screen again.
 */
import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { buildConfig } from '@/config/buildConfig';
import { Section } from '@/navigation/joinedFeatures';
import { isFirstPageAwaited } from '@/state/firstPage';
import { useAppSelector } from '@/state/hooks';
import { useKeyboardHeight } from '@/state/useKeyboardHeight';
import { Animated } from '@/ui/animation/css';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { AnimationDurations } from '@/ui/tokens/durations';
import { TestIds } from '@/utils/testIds';
import { untilDrawn } from '@/utils/untilDrawn';
import { generateTypingMessage } from '../chatMessage';
import { ChatBackground } from '../components/background/ChatBackground';
import { BottomShade, TopShade } from '../components/background/EdgeShades';
import { InlineChatInputComposer } from '../components/composer/InlineChatInputComposer';
import { ChatHeader } from '../components/header/ChatHeader';
import { SkipAllButton } from '../components/header/SkipAllButton';
import { ChatMessages } from '../components/list/ChatMessages';
import {
  isFenuTyping,
  isNavigationDisabled,
  selectSkippableMessage,
  selectSortedMessages,
} from '../state/selectors';
import { calculateInsetOffset } from './calculateInsetOffset';

/** The conversation with the assistant. */
export default function ChatScreen() {
  const skippable = useAppSelector(selectSkippableMessage);
  return (
    <ScreenTemplate
      templateType={TemplateTypes.FULLSCREEN}
      testID={TestIds.CHAT_SCREEN}
      performanceMeasure={{ screenName: 'ChatScreen', interactive: true }}
      Right={skippable && <SkipAllButton message={skippable} />}
    >
      <ChatHeader />
      <ChatBackground>
        <AboveKeyboard>
          <LiveMessages />
          <BottomShade />
          <InlineChatInputComposer />
        </AboveKeyboard>
        <TopShade />
      </ChatBackground>
      {buildConfig.PAW_GATE && <Section name="DevQuickLinks" />}
    </ScreenTemplate>
  );
}

/**
 * The messages, newest first, behind the dots of the assistant who is typing. Of the screen, nothing else is drawn again
 * for a new one.
 */
function LiveMessages() {
  const messages = useAppSelector(selectSortedMessages);
  const isTyping = useAppSelector(isFenuTyping);
  // One typing message serves a whole spell of typing, so it stays the same object while other
  // messages arrive; the next spell gets a new one.
  const typing = useMemo(() => (isTyping ? generateTypingMessage() : undefined), [isTyping]);
  // While nobody is typing, the selector's own array is passed on uncopied, so the list sees a new
  // one only when the messages change.
  const all = useMemo(() => (typing ? [typing, ...messages] : messages), [typing, messages]);
  // Whoever opens the app sees at once where they are, and their messages as soon as those are drawn.
  const [isShown, setIsShown] = useState(!isFirstPageAwaited());
  // Where the first page is no longer awaited, the list is there from the first render and this
  // changes nothing. Otherwise an empty view that also fills the space keeps the input in its
  // place until then.
  useEffect(() => {
    untilDrawn().then(() => setIsShown(true));
  }, []);
  return isShown ? <ChatMessages messages={all} /> : <View style={styles.body} />;
}

/**
 * The children are elements made by ChatScreen, so a change of the keyboard's height redraws this
 * wrapper but not the list inside it. The content is shifted by a transform and not resized: at a
 * height of 300, a share of 0.9 would lift it by 270.
 */
function AboveKeyboard({ children }: { children: ReactNode }) {
  const keyboardHeight = useKeyboardHeight();
  const { bottom } = useSafeAreaInsets();
  const share = calculateInsetOffset(bottom, useAppSelector(isNavigationDisabled));
  return (
    <Animated.View style={[styles.body, { transform: [{ translateY: -keyboardHeight * share }] }]}>
      {children}
    </Animated.View>
  );
}

/**
 * The cast is there because React Native's own style types don't know the transition properties,
 * which let the Animated view glide to a new transform.
 */
const styles = StyleSheet.create({
  body: { flex: 1, transitionProperty: 'transform', transitionDuration: AnimationDurations.short } as object,
});
