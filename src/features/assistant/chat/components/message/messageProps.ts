import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { ChatThemeRecord } from '@/state/shared/sharedState';
import type { ChatJsonPayload } from '../../api/messagePayload';
import type { ChatMessagePosition, ChatMessageRecord } from '../../chatMessage';
import type { INTERACTIVE_MESSAGE_TYPES } from '../../messageClasses';

export type ChatMessageProps = ChatMessageRecord & {
  /** The message's place in its cluster. */
  position?: ChatMessagePosition;
  /** Drawn in a conversation that is part of another screen. */
  isInline?: boolean;
  /** Instead of the theme in force. */
  chatTheme?: ChatThemeRecord;
  /** Nothing answers to touches, e.g. in a picture that is shared. */
  preventInteraction?: boolean;
  /** Of the row, the bubble, the row again (the last word), and the text. */
  wrapperStyles?: StyleProp<ViewStyle>;
  contentStyles?: StyleProp<ViewStyle>;
  chatBubbleStyle?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  children?: ReactNode;
};

/** A message whose payload is of this class. */
export type InteractiveMessageProps<Class extends INTERACTIVE_MESSAGE_TYPES> = ChatMessageProps & {
  jsonPayload: Extract<ChatJsonPayload, { class: Class }>;
};
type InteractiveMessages = { [Class in INTERACTIVE_MESSAGE_TYPES]: InteractiveMessageProps<Class> };

declare module '@/navigation/feature' {
  interface MessageProps extends InteractiveMessages {}
}
