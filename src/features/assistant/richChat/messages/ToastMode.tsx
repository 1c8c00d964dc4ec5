/*
 * Draws a pressable card on which two words rise into view one after the other, above a pill with
 * the call to action. A press logs an event and then sends the payload's text and postback as a
 * chat message. The entrance runs on delays alone: each word sits in its own Rising, and the press
 * does not wait for them.
 */
import { type ReactNode, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import type { InteractiveMessageProps } from '@/features/assistant/chat/components/message/messageProps';
import { chatCopy } from '@/features/assistant/chat/copy/chatCopy';
import type { INTERACTIVE_MESSAGE_TYPES } from '@/features/assistant/chat/messageClasses';
import { sendMessage } from '@/features/assistant/chat/state/actions';
import { useAppDispatch } from '@/state/hooks';
import { Clip } from '@/ui/animation/Clip';
import { bounce } from '@/ui/animation/curves';
import { timeline } from '@/ui/animation/timeline';
import { Touchable } from '@/ui/buttons/Touchable';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { FlyingToast } from './FlyingToast';
import { messageStyles } from './messageStyles';

const { second } = AnimationDurations;
const { HEADING, SUBHEADING, CTA } = chatCopy.TOAST;

type Props = InteractiveMessageProps<typeof INTERACTIVE_MESSAGE_TYPES.TOAST_MODE>;

/** Starts the conversation in which the assistant makes a toast to the year. */
export default function ToastMode({ jsonPayload: { text, postback } }: Props) {
  const dispatch = useAppDispatch();
  const start = () => {
    logEventDeprecated(AnalyticEvents.TOAST_CTA);
    dispatch(sendMessage.request({ text, postback }));
  };
  return (
    <View style={messageStyles.wholeRow}>
      <Touchable accessibilityRole="button" onPress={start} style={styles.card}>
        <FlyingToast />
        <View style={styles.title}>
          <Rising delay={second} turn={-8}>
            <Word size={70}>{HEADING}</Word>
          </Rising>
          <Rising delay={2 * second} turn={8} style={styles.lower}>
            <Word size={50}>{SUBHEADING}</Word>
          </Rising>
        </View>
        <View style={messageStyles.pill}>
          <Text size={TextSize.BODY}>{CTA}</Text>
        </View>
      </Touchable>
    </View>
  );
}

/**
 * The line height equals the size, so a one-line word is 70 or 50 high. Rising shifts it by 100,
 * which is enough to hide it: with the window's padding of 20 the larger word needs a window of
 * 90.
 */
const Word = ({ size, children }: { size: number; children: string }) => (
  <Header uppercase size={size} lineHeight={size} weight={HeaderWeight.BLACK} color={rebrandColors.white}>
    {children}
  </Header>
);

/**
 * The delays put the words in sequence: the first starts at one second's length and rises for
 * another, so it arrives at 2 * second, just as the other sets off. The turn is in degrees.
 */
type RisingProps = { delay: number; turn: number; style?: object; children: ReactNode };

function Rising({ delay, turn, style, children }: RisingProps) {
  // Depth goes from 1 to 0, so the word starts 100 below its place and ends in it. The memo keeps
  // the same motion over re-renders for as long as the delay is the same.
  const rise = useMemo(
    () =>
      timeline(
        depth => ({ transform: [{ translateY: 100 * depth }] }),
        [1, { to: 0, over: second, easing: bounce }],
        { delay },
      ),
    [delay],
  );
  // The outer view both tilts and clips, and only the inner Clip moves. The word therefore rises
  // along the tilted axis and appears from behind a tilted edge. The style comes last so that a
  // caller can shift the window.
  return (
    <View style={[styles.window, { transform: [{ rotate: `${turn}deg` }] }, style]}>
      <Clip motion={rise}>{children}</Clip>
    </View>
  );
}

/**
 * The window's padding gives 20 of visible room above the word, and the negative margin takes the
 * same 20 back from the layout. The top of lower moves the second word down without pushing
 * anything else.
 */
const styles = StyleSheet.create({
  card: {
    height: 200,
    borderRadius: 20,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: rebrandColors.naughtyNavy,
  },
  title: { flexDirection: 'row', alignItems: 'flex-start', marginBottom: 28 },
  window: { marginTop: -20, paddingTop: 20, paddingHorizontal: 4, overflow: 'hidden' },
  lower: { top: 33 },
});
