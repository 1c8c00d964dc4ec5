/*
 * Lets the user drag a face along five moods and sends the chosen one as a chat message. The
 * position is kept as a fraction on the scale of the moods, from which the emoji, the label and
 * the handle's place are derived on each render. While the handle is held, the chat list's
 * scrolling is switched off through the store. The button below skips until the handle has been
 * moved, and from then on sends the quick reply whose text matches the mood.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useAppDispatch } from '@/state/hooks';
import { SecondaryButton } from '@/ui/buttons/Button';
import { Slider } from '@/ui/choices/Slider';
import { Text, TextWeight } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import { sharedStyles } from '@/ui/tokens/sharedStyles';
import type { ChatMessageRecord } from '../../chatMessage';
import { chatCopy } from '../../copy/chatCopy';
import { sendMessage, setIsChatScrollEnabled } from '../../state/actions';

const scale = [
  { emoji: '😭', label: "I'm f**ked" },
  { emoji: '😢', label: 'Not so good' },
  { emoji: '😐', label: 'I get by' },
  { emoji: '🙂', label: 'On top of it' },
  { emoji: '😃', label: 'SO GOOD' },
] as const;
const LAST = scale.length - 1;

/** Asks how the user is doing. Each mood is one of the message's quick replies. */
export function OnboardingEmojiSlider({ message }: { message: ChatMessageRecord }) {
  const dispatch = useAppDispatch();
  // Runs from 0 to LAST, fractions included, and starts at 2, the middle mood.
  const [value, setValue] = useState(LAST / 2);
  const [isMoved, setIsMoved] = useState(false);
  // Rounds to the nearest mood, halves upwards: 2.4 gives index 2 and 2.5 gives index 3. The
  // assertion holds as long as value stays between 0 and LAST.
  const { emoji, label } = scale[Math.floor(value + 0.5)]!;

  const holdList = (isHeld: boolean) => dispatch(setIsChatScrollEnabled(!isHeld));
  // If the panel goes away under the finger, the release may not arrive; without this the list
  // would stay locked.
  useEffect(() => () => void dispatch(setIsChatScrollEnabled(true)), [dispatch]);

  const move = (place: number) => {
    // The slider speaks in 0 to 1: a place of 0.6 becomes 2.4. The fraction is kept, so the handle
    // stays under the finger instead of jumping from mood to mood.
    setValue(place * LAST);
    // Stays true from here on: a handle dragged back to the middle is an answer, not a skip.
    setIsMoved(true);
  };
  const send = () => {
    const { quickReplies } = message;
    const quickReplyText = `${label} ${emoji}`;
    // The postback comes from the message's own reply. Without a match nothing is sent and the
    // event is logged with both sides of the comparison.
    const answer = quickReplies?.find(({ text }) => text === quickReplyText);
    if (answer) dispatch(sendMessage.request({ text: answer.text, postback: answer.postback }));
    else {
      logEventDeprecated(AnalyticEvents.ONBOARDING_SLIDER_INCORRECT_ANSWER, { quickReplies, quickReplyText });
    }
  };
  const skip = () => {
    const postback = message.jsonPayload.skipChatFlowPostback;
    logEventDeprecated(AnalyticEvents.CHAT_TAPPED_SKIP_ALL, { postback });
    dispatch(sendMessage.request({ text: chatCopy.NO }));
  };

  return (
    <View style={styles.panel}>
      <View style={styles.slider}>
        <View style={styles.track} />
        <Slider
          value={value / LAST}
          onChange={move}
          onPressIn={() => holdList(true)}
          onPressOut={() => holdList(false)}
          trackBackgroundStyles={track}
          trackFillStyles={track}
          aria-label={label}
          HandleComponent={
            <View style={styles.handle}>
              <View style={styles.face}>
                <Text size={30} lineHeight={38} allowFontScaling={false}>
                  {emoji}
                </Text>
              </View>
            </View>
          }
        />
      </View>
      <Text centered size={12} weight={TextWeight.MEDIUM} color={colors.grey}>
        {label}
      </Text>
      <SecondaryButton
        label={isMoved ? chatCopy.SLIDER_SEND : chatCopy.SLIDER_SKIP}
        onPress={isMoved ? send : skip}
        style={styles.button}
      />
    </View>
  );
}

/**
 * Also sets the drawn track: it starts 20 + 27.5 = 47.5 points from the panel's edge, under the
 * middle of a handle at rest there. The slider's right padding is a handle wider than its left for
 * the same reason.
 */
const HANDLE = 55;
/** Between the handle at either end and the panel's edge. */
const INSET = 20;
// The slider's own track begins at the handle's edge instead of its middle.
const track = { backgroundColor: 'transparent' };

const styles = StyleSheet.create({
  panel: {
    height: 150,
    marginTop: 20,
    paddingTop: 20,
    justifyContent: 'space-between',
    backgroundColor: colors.white,
  },
  slider: { paddingLeft: INSET, paddingRight: INSET + HANDLE },
  track: {
    position: 'absolute',
    top: 10,
    left: INSET + HANDLE / 2,
    right: INSET + HANDLE / 2,
    height: 4,
    borderRadius: 2,
    backgroundColor: colors.lightGrey,
  },
  handle: { width: HANDLE, height: HANDLE, alignItems: 'center', justifyContent: 'center' },
  face: {
    width: 46,
    height: 46,
    borderRadius: 23,
    borderWidth: 1,
    borderColor: colors.border,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    ...sharedStyles.shadow.cardShadow,
  },
  button: { padding: 14 },
});
