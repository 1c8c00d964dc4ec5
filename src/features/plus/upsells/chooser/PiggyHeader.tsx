/*
 * Draws the head of the plan chooser: a short chat, a row of answers to tap, and a picture laid
 * over the space above them. The store and an experiment decide which messages are shown, and a
 * tapped answer goes to the caller as a plan. The chat and the answers are mounted only while the
 * screen has focus, so they are built anew, with their animations, when the user comes back. The
 * height they reached is remembered meanwhile, and holds their room.
 */
import { useIsFocused } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { SubscriptionState } from '@/features/plus/subscription/subscriptionEnums';
import { selectSubscriptionData } from '@/features/plus/subscription/subscriptionSlice';
import { selectUserFirstName } from '@/features/profile/user/userSlice';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { useAppSelector } from '@/state/hooks';
import { Moving } from '@/ui/animation/Moving';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { Touchable } from '@/ui/buttons/Touchable';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Spacing } from '@/ui/tokens/spacing';
import { SubscriptionTitle } from '../planEnums';
import { planUpsellCopy } from '../planUpsellCopy';
import { useIsBuilderOffered } from '../useOfferedPlan';
import type { PaidPlan } from './fighterLook';

const { MESSAGES, SCROLLVIEW } = planUpsellCopy.BORROW_TAB_REDESIGN.PIGGY_HEADER;
const { BUILDER, PLUS } = SubscriptionTitle;

/**
 * A fixed wait before the answers fade in, not worked out from the messages. Longer messages or
 * slower bubbles do not move it, so it has to be changed along with them.
 */
const ANSWERS_DELAY = 3800;
/**
 * Only the height to begin with. A taller chat raises it: laid out at 340, the state goes from 306
 * to 340, and a later chat of 306 leaves it at 340.
 */
const CHAT_HEIGHT = 306;

/**
 * `selectedBoth` is set by one answer alone, which sends BUILDER with true. The other answers
 * leave it undefined.
 */
type Props = { onPress: (planTitle: PaidPlan, selectedBoth?: boolean) => void };

/** Fenu says hello, or welcome back, and asks what the user is here for. */
export function PiggyHeader({ onPress }: Props) {
  const isFocused = useIsFocused();
  const messages = useMessages();
  // Without the builder offer the row shrinks to the single answer that leads to PLUS.
  const isBuilderOffered = useIsBuilderOffered();
  // What lies below stays where it is while the conversation is away.
  const [chatHeight, setChatHeight] = useState(CHAT_HEIGHT);

  // `minHeight` feeds back into the height that `onLayout` reports, but this settles: the larger
  // of the two values is kept, and setting the same number again changes nothing.
  return (
    <View style={styles.block}>
      <View
        onLayout={({ nativeEvent }) => setChatHeight(Math.max(chatHeight, nativeEvent.layout.height))}
        style={{ minHeight: chatHeight }}
      >
        {isFocused && (
          <>
            <ChatBubbles
              animateBubbles
              messages={messages}
              initialDelay={AnimationDurations.normal}
              style={styles.messages}
            />
            <Moving motion="fadeIn" delay={ANSWERS_DELAY}>
              <ScrollView
                horizontal
                showsHorizontalScrollIndicator={false}
                contentContainerStyle={styles.answers}
              >
                <SpeechBubble text={SCROLLVIEW.SALARY_ADVANCE} onPress={() => onPress(PLUS)} />
                {isBuilderOffered && (
                  <>
                    <SpeechBubble text={SCROLLVIEW.BUILD_CREDIT} onPress={() => onPress(BUILDER)} />
                    <SpeechBubble text={SCROLLVIEW.WANT_BOTH} onPress={() => onPress(BUILDER, true)} />
                  </>
                )}
              </ScrollView>
            </Moving>
          </>
        )}
      </View>
      <View style={styles.piggy}>
        <Image name={ImageName.PIGGY_BANK} width={232} height={311} />
      </View>
    </View>
  );
}

/** Who had a plan is greeted as somebody Fenu knows, where that is tried out. */
function useMessages(): readonly string[] & string[] {
  // May be missing, hence the `?.` below. The greeting is then the default one.
  const subscription = useAppSelector(selectSubscriptionData);
  const firstName = useAppSelector(selectUserFirstName);
  const isOnBetterBorrowSide = useIsInMultivariateTest(
    MultivariateTests.BETTER_BORROW_TAB_STATES,
    MultivariateTestBucket.B_SIDE,
  );
  // Outside the B side the state is dropped on purpose, so even a cancelled subscription gets the
  // default greeting.
  const state = isOnBetterBorrowSide ? subscription?.state : undefined;
  const planName = subscription?.userFriendlyName;

  // Keeps one and the same array while its inputs stay the same. The header renders again when the
  // chat height changes, and `ChatBubbles` should not be handed new messages for that.
  return useMemo(() => {
    switch (state) {
      case SubscriptionState.CANCELLED:
      case SubscriptionState.GRACE_PERIOD_CANCELLED:
        // Copied, because the return type asks for an array that may be written to, and so the
        // shared copy text stays out of the receiver's hands.
        return [...MESSAGES.CANCELLED];
      case SubscriptionState.LAPSED:
        return MESSAGES.LAPSED(firstName, planName);
      default:
        // Also taken when there is no state at all.
        return [...MESSAGES.DEFAULT];
    }
  }, [state, firstName, planName]);
}

const SpeechBubble = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable accessibilityRole="button" reach={6} onPress={onPress} style={styles.answer}>
    <Text color={rebrandColors.blue}>{text}</Text>
  </Touchable>
);

/**
 * The picture starts at 30 and is 311 high, so it ends at 341, some 31 points below the 310 kept
 * free for it. It overlaps the chat there and is drawn after it; `pointerEvents: 'none'` lets taps
 * through to what lies beneath.
 */
const styles = StyleSheet.create({
  block: { paddingTop: 310, backgroundColor: rebrandColors.naughtyNavy },
  piggy: { position: 'absolute', top: 30, right: 8, pointerEvents: 'none' },
  messages: { paddingHorizontal: Spacing.S },
  answers: { gap: Spacing.XXS, paddingVertical: Spacing.XS, paddingHorizontal: Spacing.S },
  answer: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: rebrandColors.blue,
    backgroundColor: rebrandColors.white,
  },
});
