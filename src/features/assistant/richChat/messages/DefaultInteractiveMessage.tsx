import { StyleSheet } from 'react-native';
import { DefaultChatMessage } from '@/features/assistant/chat/components/message/DefaultChatMessage';
import type { ChatMessageProps } from '@/features/assistant/chat/components/message/messageProps';

/** The assistant's bubble, as wide as the row: for more than a text. */
export const DefaultInteractiveMessage = (props: ChatMessageProps) => (
  <DefaultChatMessage {...props} wrapperStyles={styles.row} contentStyles={styles.bubble} />
);

const styles = StyleSheet.create({
  row: { alignItems: 'stretch', paddingRight: 10 },
  bubble: { flexGrow: 1, alignItems: 'stretch' },
});
