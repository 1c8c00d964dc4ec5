/*
 * Maps a message of the flow to a chat bubble, with its buttons inside at the bottom. Styles are
 * put in order of rising priority: the user's look, the space for the position, then the message's
 * own colour, which therefore replaces even the user's blue. A button's completion goes straight
 * up to the caller.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { IChatMessageUser } from '@/features/assistant/chat/chatMessage';
import { ChatBubblePosition, ChatBubbleSelector } from '@/ui/bubbles/ChatBubble';
import { rebrandColors } from '@/ui/tokens/colors';
import { ChatButton } from './ChatButton';
import type { FlowMessage } from './richChatFlow';

type Props = { message: FlowMessage<'chat_bubble'>; onActionCompleted: (toNode?: string | null) => void };

/** What somebody says in a flow. */
export function FlowBubble({ message, onActionCompleted }: Props) {
  // The position has two uses: the user's bubble is always drawn as a top one, but the space
  // around it still follows the position given.
  const { user, text, position = ChatBubblePosition.TOP, textColor, backgroundColor } = message;
  const isHeader = Boolean(message.isHeader);
  const buttons = message.buttons ?? [];
  const isUser = user === IChatMessageUser.USER;
  return (
    <ChatBubbleSelector
      isUser={isUser}
      text={text ?? ''}
      isHeader={isHeader}
      position={isUser ? ChatBubblePosition.TOP : position}
      style={[isUser && styles.user, spaces[position], backgroundColor ? { backgroundColor } : undefined]}
      textStyle={[isHeader && styles.header, textColor ? { color: textColor } : undefined]}
    >
      {buttons.length > 0 && (
        <View style={styles.buttons}>
          {buttons.map((button, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two buttons may read the same
            <ChatButton key={index} button={button} onActionCompleted={onActionCompleted} />
          ))}
        </View>
      )}
    </ChatBubbleSelector>
  );
}

/**
 * Bubbles of one group stand close together: only the first has space above and the last below,
 * and a lone one has both.
 */
const spaces: Record<ChatBubblePosition, ViewStyle> = {
  top: { marginTop: 12 },
  middle: {},
  bottom: { marginBottom: 12 },
  solo: { marginTop: 12, marginBottom: 12 },
};

const styles = StyleSheet.create({
  user: { marginVertical: 12, borderWidth: 0, backgroundColor: rebrandColors.blue },
  header: { paddingTop: 8, lineHeight: 36, textTransform: 'uppercase' },
  // From edge to edge of the bubble, whose padding they take up
  buttons: { alignSelf: 'stretch', marginTop: 16, marginHorizontal: -24, marginBottom: -16 },
});
