/*
 * Renders what follows the newest message: quick replies, a single call to action, or an
 * onboarding slider or swiper, and then the space kept free for the input. The choice depends on
 * several readings of the same list, newest first: the very newest message, the assistant's newest
 * including a typing one, and its last two that are not typing. Quick replies also serve as the
 * fallback handed to the late-loaded answers. A press tells the parent first and then the store.
 */
import { StyleSheet, View } from 'react-native';
import { LateMessage } from '@/navigation/HandedMessage';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectNetworkConnected } from '@/state/shared/selectors';
import { Button } from '@/ui/buttons/Button';
import { rebrandColors } from '@/ui/tokens/colors';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { chatConfig } from '../../chatConfig';
import {
  type ChatButtonRecord,
  type ChatMessageRecord,
  ChatMessageVerticalPositionOverride,
  CUSTOM_INPUT_MESSAGE_TYPES,
  IChatMessageUser,
} from '../../chatMessage';
import { isAuthoredBy, isNotTypingMessage } from '../../messageHelpers';
import { onButtonPress } from '../../state/actions';
import { selectIsLastMessageRichChat, selectIsNewNavHidden } from '../../state/selectors';
import { QuickReplies, VerticalQuickReplies } from '../answers/QuickReplies';

/**
 * Short names for the message classes whose answers are drawn in a way of their own.
 */
const {
  VERTICAL_QUICK_REPLIES: STACKED,
  ONBOARDING_EMOJI_SLIDER: SLIDER,
  ONBOARDING_SWIPABLE: SWIPER,
} = CUSTOM_INPUT_MESSAGE_TYPES;
/**
 * Typed as unknown so that includes accepts any class, or undefined when there is no message.
 */
const inPlaceOfInput: unknown[] = [STACKED, SLIDER, SWIPER];

// Only newcomers meet them, and they bring along what follows a finger.
const loadSlider = () =>
  import('../answers/OnboardingEmojiSlider').then(({ OnboardingEmojiSlider: answer }) => ({
    default: answer,
  }));
/**
 * Gives the component as the default of a module. Like the loader above, it is kept outside the
 * component, so its identity stays the same from render to render.
 */
const loadSwiper = () =>
  import('../answers/OnboardingSwiper').then(({ OnboardingSwiper: answer }) => ({ default: answer }));

type Props = {
  messages: readonly ChatMessageRecord[];
  isDisabled: boolean;
  isInline: boolean;
  onQuickReplyPress?: (isButton?: boolean) => void;
};

/** What the user can answer with, below the newest message, and room for the input. */
export function ConversationEnd({ messages, isDisabled, isInline, onQuickReplyPress }: Props) {
  const spaceBelow = useSpaceBelow(isInline);
  // May be the user's own message or the typing one, and is undefined in an empty conversation,
  // hence the optional chaining further down.
  const [newest] = messages;
  const fenusNewest = messages.find(isAuthoredBy(IChatMessageUser.FENU));
  // Neither typing nor the user's messages count here, so a swiper stays while the user answers
  // and until the assistant says something else.
  const [asking, askedBefore] = newestWords(messages);

  // Needs replies as well as the class: a slider message without any draws nothing here.
  const isSlider = newest?.jsonPayload.class === SLIDER && Boolean(newest.quickReplies?.length);
  const isSwiper = asking?.jsonPayload.class === SWIPER;
  // A question for the top half gets 200 points below it, unless the assistant's newest message
  // brings an answer of one of the special classes. With three replies a slider is not lifted;
  // with an empty array it is. Missing replies are not the same as empty ones: undefined does not
  // equal 0.
  const isLifted =
    asking?.jsonPayload.verticalPositionOverride === ChatMessageVerticalPositionOverride.TOP_HALF &&
    (!inPlaceOfInput.includes(fenusNewest?.jsonPayload.class) || fenusNewest?.quickReplies?.length === 0);

  // The second button is read only to know that the first one is alone; with two, no call to
  // action appears.
  const [button, anotherButton] = newest?.buttons ?? [];
  const replies = newest?.quickReplies ?? [];
  const Replies = newest?.jsonPayload.class === STACKED ? VerticalQuickReplies : QuickReplies;
  // The key gives each message fresh replies, so no state of the previous ones is carried over.
  const chips = replies.length > 0 && (
    <Replies key={newest?.uuid} replies={replies} disabled={isDisabled} onPress={onQuickReplyPress} />
  );

  // The call to action needs all three: an inline chat, exactly one button and no replies. In
  // other cases the replies show, unless a slider or swiper takes their place. The swiper counts
  // as the first when the assistant's message before it had another class or does not exist.
  return (
    <View style={[styles.end, { paddingBottom: spaceBelow }]}>
      {isLifted && <View style={styles.lift} />}
      {isInline && button && !anotherButton && !replies.length ? (
        <CTAButton
          button={button}
          msgUuid={newest?.uuid ?? ''}
          disabled={isDisabled}
          onPress={onQuickReplyPress}
        />
      ) : (
        !isSlider && !isSwiper && chips
      )}
      {isSlider && newest && (
        <LateMessage key={newest.uuid} load={loadSlider} message={{ message: newest }} fallback={chips} />
      )}
      {isSwiper && (
        <LateMessage
          key={asking.uuid}
          load={loadSwiper}
          message={{
            message: asking,
            isFirstSwiperMessage: askedBefore?.jsonPayload.class !== SWIPER,
          }}
          fallback={chips}
        />
      )}
    </View>
  );
}

/** The assistant's last two messages, which are mostly among the first few. */
function newestWords(messages: readonly ChatMessageRecord[]) {
  const words: ChatMessageRecord[] = [];
  // Stops at the second match, so a long history is not walked through. With fewer matches the
  // array is shorter and the caller reads undefined.
  for (const message of messages) {
    if (message.user === IChatMessageUser.FENU && isNotTypingMessage(message)) words.push(message);
    if (words.length === 2) break;
  }
  return words;
}

function useSpaceBelow(isInline: boolean) {
  const { bottom } = useSafeArea();
  const isNavHidden = useAppSelector(selectIsNewNavHidden);
  const isRichChat = useAppSelector(selectIsLastMessageRichChat);
  // Comes before the other cases: after a rich chat message no room is kept, not even the safe
  // area.
  if (isRichChat) return 0;
  if (isInline) return bottom;
  // With the navigation hidden and a safe area of 34, this gives 66 + 34 = 100. Otherwise the
  // height from the config stands alone, without the safe area added.
  return isNavHidden ? INPUT_SPACE + bottom : chatConfig.rebrandInputHeight;
}

type CTAButtonProps = {
  button: ChatButtonRecord & { onPress?: () => void };
  msgUuid: string;
  disabled?: boolean;
  onPress?: (isButton: true) => void;
};

/** The only thing that the newest message offers to do. */
function CTAButton({ button, msgUuid, disabled, onPress }: CTAButtonProps) {
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(selectNetworkConnected);
  const press = () => {
    // The parent hears of the press before the store does: InlineChatMessages takes the newest
    // message as its anchor there, and whatever the press adds must come after it. Without a
    // parent handler nothing is dispatched, and only the button's own onPress runs.
    if (onPress) {
      onPress(true);
      dispatch(onButtonPress({ button, msgUuid }));
    }
    button.onPress?.();
  };
  return (
    <Button
      label={button.text}
      disabled={disabled || !isConnected}
      onPress={press}
      style={styles.button}
      textStyle={styles.label}
    />
  );
}

/** The input with its margin. */
const INPUT_SPACE = 66;

const styles = StyleSheet.create({
  end: { flexShrink: 0 },
  lift: { height: 200 },
  button: { marginTop: 20, backgroundColor: rebrandColors.greenTint1 },
  label: { color: rebrandColors.black },
});
