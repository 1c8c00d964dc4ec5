/*
 * Draws a card that offers to share a conversation by link, with an example message, a switch for
 * hiding the numbers and a share button. The choice lives in the store under the session's id, not
 * in this component. Switch and button both dispatch the same share request, and the selectors
 * bring back the new choice and whether publishing is under way. The example then changes to
 * match.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { BounceIn } from 'react-native-reanimated';
import type { InteractiveMessageProps } from '@/features/assistant/chat/components/message/messageProps';
import type { INTERACTIVE_MESSAGE_TYPES } from '@/features/assistant/chat/messageClasses';
import { shareTov } from '@/features/assistant/chat/state/actions';
import { messageStyles } from '@/features/assistant/richChat/messages/messageStyles';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { FullWidthButton } from '@/ui/buttons/Button';
import { FenuSwitch } from '@/ui/choices/FenuSwitch';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { sharedStyles, styleConstants } from '@/ui/tokens/sharedStyles';
import { Spacing } from '@/ui/tokens/spacing';
import { selectIsPublishing, selectShareChoice } from '../toneOfVoiceSlice';

type Props = InteractiveMessageProps<typeof INTERACTIVE_MESSAGE_TYPES.TOV_SHARE>;

/** Offers to share what was said by a link, with or without its amounts. */
export default function TovShareMessage({ jsonPayload: payload }: Props) {
  const { sessionId, shareMessage, shareUrl, hideNumbersToggleTitle } = payload;
  const dispatch = useAppDispatch();
  // Selected by session, so several such cards in one chat keep separate choices.
  const { hideNumbers, makePublic } = useAppSelector(state => selectShareChoice(state, sessionId));
  const isPublishing = useAppSelector(state => selectIsPublishing(state, sessionId));
  // Each request carries both choices, so a caller has to repeat the one it isn't changing. The
  // share sheet is asked for only by the button.
  const choose = (choice: { hideNumbers: boolean; makePublic: boolean; openShareSheet?: boolean }) =>
    dispatch(shareTov.request({ sessionId, shareMessage, shareUrl, ...choice }));

  // The key on the animated example changes with hideNumbers. That mounts it anew, and an entering
  // animation runs on mounting, so the example bounces at each switch; without the key the text
  // would just be replaced.
  return (
    <View style={messageStyles.wholeRow}>
      <View style={styles.card}>
        <View style={styles.content}>
          <Header uppercase size={28} weight={HeaderWeight.BLACK}>
            {payload.title}
          </Header>
          <Text lineHeight={20}>{payload.subTitle}</Text>
          <Animated.View key={String(hideNumbers)} entering={BounceIn.duration(AnimationDurations.delayed)}>
            <View style={styles.example}>
              <Text color={colors.white} lineHeight={20}>
                {hideNumbers ? payload.exampleMessageMasked : payload.exampleMessage}
              </Text>
            </View>
          </Animated.View>
          <Text centered size={TextSize.FOOTNOTE} color={rebrandColors.grey}>
            {payload.hideNumbersToggleHelper}
          </Text>
          <View style={styles.row}>
            <Text weight={TextWeight.MEDIUM} style={styles.label}>
              {hideNumbersToggleTitle}
            </Text>
            <FenuSwitch
              accessibilityLabel={hideNumbersToggleTitle}
              value={hideNumbers}
              disabled={isPublishing}
              onValueChange={value => {
                // Passes makePublic on as it stands: flipping the switch neither makes the
                // conversation public by itself nor takes that back. The value shown changes only
                // when the store does, and the switch is disabled while publishing.
                choose({ hideNumbers: value, makePublic });
              }}
            />
          </View>
        </View>
        <FullWidthButton
          label={payload.buttonCta}
          isLoading={isPublishing}
          onPress={() => choose({ hideNumbers, makePublic: true, openShareSheet: true })}
          style={styles.button}
        />
      </View>
    </View>
  );
}

/**
 * Shared by the card and the lower corners of its button. The card doesn't clip its children, so
 * the button has to follow the same curve at the bottom edge.
 */
const RADIUS = 16;

const styles = StyleSheet.create({
  card: { borderRadius: RADIUS, backgroundColor: colors.white, ...sharedStyles.bubbles.shadow },
  content: { gap: Spacing.XS, padding: Spacing.S },
  example: {
    alignSelf: 'center',
    marginVertical: Spacing.XS,
    paddingVertical: Spacing.XS,
    paddingHorizontal: Spacing.S,
    borderRadius: styleConstants.bubbleRadius,
    borderBottomLeftRadius: 0,
    backgroundColor: rebrandColors.blue,
    transform: [{ rotate: '-3deg' }],
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  label: { flex: 1 },
  button: { borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS },
});
