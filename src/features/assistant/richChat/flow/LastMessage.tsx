import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { ChatBubbles } from '@/ui/bubbles/ChatBubbles';
import { rebrandColors } from '@/ui/tokens/colors';

type Props = {
  text?: string;
  /** Milliseconds until it comes in. */
  delay?: number;
  style?: StyleProp<ViewStyle>;
};

/** What the user said at the end of the flow before. */
export const LastMessage = ({ text, delay, style }: Props) =>
  text ? (
    <ChatBubbles
      isUser
      animateBubbles
      messages={[text]}
      initialDelay={delay}
      style={[styles.space, style]}
      bubbleStyle={styles.bubble}
    />
  ) : null;

const styles = StyleSheet.create({
  space: { marginBottom: 28 },
  bubble: { borderWidth: 0, borderBottomLeftRadius: 0, backgroundColor: rebrandColors.blue },
});
