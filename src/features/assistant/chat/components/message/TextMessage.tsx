/*
 * Draws the words of a message in the colour that suits its bubble: dark grey on an error,
 * otherwise the one for the speaker's side and theme.
 */
import { StyleSheet } from 'react-native';
import { colors } from '@/ui/tokens/colors';
import { scaledValue } from '@/utils/scaledValue';
import { getMessageSideStyles } from '../../messageHelpers';
import { ChatText } from './ChatText';
import type { ChatMessageProps } from './messageProps';

type Props = Pick<ChatMessageProps, 'text' | 'user' | 'error' | 'chatTheme' | 'textStyles'>;

/** What somebody said, with bold runs, and web addresses that open. */
export const TextMessage = ({ text, user, error, chatTheme, textStyles }: Props) => (
  <ChatText
    hasLinks
    text={text}
    size={15}
    lineHeight={20}
    color={error ? colors.darkGrey : getMessageSideStyles(user, chatTheme).color}
    style={[styles.text, textStyles]}
  />
);

/**
 * The bubble aligns its children to the right end. `alignSelf` overrides that for the text, so a
 * short one above wider buttons still begins at the left.
 */
const styles = StyleSheet.create({
  text: {
    maxWidth: '100%',
    paddingVertical: 14,
    paddingHorizontal: scaledValue(22),
    alignSelf: 'flex-start',
  },
});
