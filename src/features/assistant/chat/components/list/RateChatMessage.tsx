/*
 * Puts a small link under a message that asks to be rated, and opens the rating drawer with that
 * message's payload and id. For a payload of any other class it draws nothing, so a row can render
 * it without checking the class first.
 */
import { StyleSheet } from 'react-native';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { selectCurrentChatTheme } from '@/state/shared/selectors';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text } from '@/ui/text/Text';
import { fontSizes } from '@/ui/tokens/sharedStyles';
import type { ChatJsonPayload } from '../../api/messagePayload';
import { getChatStyles } from '../../chatStyles';
import { INTERACTIVE_MESSAGE_TYPES } from '../../messageClasses';

type Props = { jsonPayload: ChatJsonPayload; messageUuid: string };

/** Asks under an answer whether it was any use. */
export function RateChatMessage({ jsonPayload, messageUuid }: Props) {
  const navigation = useStackNavigation();
  // The link takes the colour of the quick replies in the current theme.
  const { color } = getChatStyles(useAppSelector(selectCurrentChatTheme)).quickReplies;
  // Has to stay below the hooks: React needs the same hooks on each render, even if the payload's
  // class changes.
  if (jsonPayload.class !== INTERACTIVE_MESSAGE_TYPES.CHAT_MESSAGE_RATING) return null;
  return (
    <Touchable
      accessibilityRole="button"
      onPress={() => navigation.navigate(Routes.MessageRatingDrawer, { jsonPayload, messageUuid })}
      reach={14}
      style={styles.link}
    >
      <Text size={fontSizes.xsmall} color={color}>
        {jsonPayload.requestText}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start', marginTop: 3, marginLeft: 10 } });
