import { StyleSheet } from 'react-native';
import { ChatBubbles } from '@/features/chat/bubbles/ChatBubbles';
import { rebrandColors } from '@/ui/tokens/colors';

/** What the user said at the end of the flow before. */
export const LastMessage = ({ text }: { text?: string }) =>
  text ? (
    <ChatBubbles isUser animateBubbles messages={[text]} style={styles.space} bubbleStyle={styles.bubble} />
  ) : null;

const styles = StyleSheet.create({
  space: { marginBottom: 28 },
  bubble: { borderWidth: 0, borderBottomLeftRadius: 0, backgroundColor: rebrandColors.blue },
});
