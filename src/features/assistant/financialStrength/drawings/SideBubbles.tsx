/*
 * Gives the chat bubble two looks, one for each side of the track. The left one takes an extra
 * style, applied last so that a caller can replace its colour.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ChatBubbleComponent } from '@/features/assistant/chat/components/avatar/SpeechBubble';
import { rebrandColors } from '@/ui/tokens/colors';
import { sharedStyles } from '@/ui/tokens/sharedStyles';

/** What the user says. */
export const LeftBubble = ({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) => (
  <ChatBubbleComponent text={text} style={[styles.bubble, styles.left, style]} textStyle={styles.leftText} />
);

/** What the place on the track means. */
export const RightBubble = ({ text }: { text: string }) => (
  <ChatBubbleComponent text={text} style={[styles.bubble, styles.right]} />
);

/**
 * The squared lower corner is on the side facing the track, right for left bubbles and left for
 * right ones.
 */
const styles = StyleSheet.create({
  bubble: { ...sharedStyles.shadow.badgeDropShadow, paddingHorizontal: 16 },
  left: { borderBottomRightRadius: 0, backgroundColor: rebrandColors.blue },
  leftText: { color: rebrandColors.white },
  right: { borderBottomLeftRadius: 0 },
});
