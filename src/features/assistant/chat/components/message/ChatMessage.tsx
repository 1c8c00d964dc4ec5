import { type ComponentType, memo } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Tones } from '@/config/enumerations';
import { HandedMessage } from '@/navigation/HandedMessage';
import { useAppSelector } from '@/state/hooks';
import { selectCurrentChatTheme } from '@/state/shared/selectors';
import { LoadingElement, LoadingElementWhite, styles as typingStyles } from '@/ui/spinners/ChatTyping';
import { ErrorBoundary, ErrorBoundaryComponentKey } from '@/ui/templates/ErrorBoundary';
import { colors } from '@/ui/tokens/colors';
import { isHexColor, lightOrDark } from '@/ui/tokens/colorUtils';
import { chatConfig } from '../../chatConfig';
import { ChatMessageType } from '../../chatMessage';
import { getMessageSideStyles } from '../../messageHelpers';
import { CarouselMessage } from './CarouselMessage';
import { DefaultChatMessage } from './DefaultChatMessage';
import { ImageMessageWrapper } from './ImageMessage';
import { ListMessage } from './ListMessage';
import type { ChatMessageProps } from './messageProps';
import { TextMessage } from './TextMessage';

const NOT_UNDERSTOOD = "I'm unable to understand this 😖";

const inBubble = (Content: ComponentType<ChatMessageProps>) => (props: ChatMessageProps) => (
  <DefaultChatMessage {...props}>
    <Content {...props} />
  </DefaultChatMessage>
);

const SpinnerMessage = () => (
  <View style={styles.spinner}>
    <ActivityIndicator color={colors.blue} />
  </View>
);

/** Dots that show on the bubble. */
const TypingMessage = ({ user, chatTheme }: ChatMessageProps) => (
  <View style={typingStyles.animation}>
    {isLight(getMessageSideStyles(user, chatTheme).color) ? <LoadingElementWhite /> : <LoadingElement />}
  </View>
);
const isLight = (color: string) => isHexColor(color) && lightOrDark(color) === Tones.LIGHT;

const TextBubble = inBubble(TextMessage);
const Unknown = (props: ChatMessageProps) => <TextBubble {...props} text={NOT_UNDERSTOOD} />;

/** Drawn by whichever feature knows its class. */
const InteractiveMessage = (props: ChatMessageProps) => (
  <HandedMessage name={props.jsonPayload.class} message={props} fallback={<TextBubble {...props} />} />
);

const components: Record<ChatMessageType, ComponentType<ChatMessageProps>> = {
  [ChatMessageType.TEXT]: TextBubble,
  [ChatMessageType.IMAGE]: inBubble(ImageMessageWrapper),
  [ChatMessageType.VIDEO]: inBubble(ImageMessageWrapper),
  [ChatMessageType.LIST]: inBubble(ListMessage),
  [ChatMessageType.CAROUSEL]: CarouselMessage,
  [ChatMessageType.TYPING]: inBubble(TypingMessage),
  [ChatMessageType.SPINNER]: inBubble(SpinnerMessage),
  [ChatMessageType.INTERACTIVE]: InteractiveMessage,
  [ChatMessageType.UNKNOWN]: Unknown,
  [ChatMessageType.IMAGE_AND_TEXT]: Unknown,
};

/** Draws any message. One of a kind that this version doesn't know says so. */
export const ChatMessage = memo(function ChatMessage(props: ChatMessageProps) {
  const currentTheme = useAppSelector(selectCurrentChatTheme);
  const Component = components[props.type] ?? Unknown;
  const message = <Component {...props} chatTheme={props.chatTheme ?? currentTheme} />;
  // Texts come and go with the rows of the list, which are used again.
  if (props.type === ChatMessageType.TEXT) return message;
  // What else a message may hold of its own is nothing to the next one in its row. One that can't be drawn costs only
  // itself, not the conversation.
  return (
    <ErrorBoundary
      key={props.uuid}
      componentKey={ErrorBoundaryComponentKey.MESSAGE}
      Fallback={() => <Unknown {...props} />}
    >
      {message}
    </ErrorBoundary>
  );
});

const styles = StyleSheet.create({
  spinner: {
    width: chatConfig.typingWidth,
    height: chatConfig.typingHeight,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
