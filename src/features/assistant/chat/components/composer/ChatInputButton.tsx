/*
 * Picks one of four faces for the end of the field: a chat bubble while the chat is not in front,
 * nothing, a cross, or a send arrow. It only decides the look and the label. What a press does is
 * up to the caller, whose own condition has to agree with the face.
 */
import { Animated } from '@/ui/animation/css';
import { Touchable } from '@/ui/buttons/Touchable';
import { LineIcon } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import type { MessageInputTemplate } from '../../state/chatState';

type Props = {
  onPress: () => void;
  text: string;
  messageInputTemplate: MessageInputTemplate;
  /** The chat is the screen that shows. */
  isFocused: boolean;
};

/** At the end of the field: sends what is typed, or takes a template away. */
export function ChatInputButton({ onPress, text, messageInputTemplate, isFocused }: Props) {
  const { prefix, placeholder } = messageInputTemplate;
  if (!isFocused) {
    return <LineIcon name={LineIconName.CHAT_BUBBLE_FENU} color={rebrandColors.blue} />;
  }
  // Spaces alone count as nothing typed: "  " shows the cross if there is a template, and no
  // button otherwise.
  const hasText = text.trim() !== '';
  // There is nothing to send and no template to take away.
  if (!hasText && !prefix && !placeholder) return null;
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={hasText ? 'Send' : 'Cancel'}
      onPress={onPress}
      reach={8}
    >
      <Animated.View key={hasText ? 'send' : 'cancel'} style={hasText && motion.fadingIn}>
        <LineIcon
          name={hasText ? LineIconName.SEND : LineIconName.CROSS}
          size={hasText ? 22 : 14}
          color={rebrandColors.blue}
        />
      </Animated.View>
    </Touchable>
  );
}

// Style sheets take no animations in a browser.
const motion = {
  fadingIn: {
    animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
    animationDuration: AnimationDurations.standard,
  },
} as const;
