/*
 * Shows a line of blue text that opens the rating drawer for one message. Its wording comes from
 * that message's payload, and the same payload goes on to the drawer together with the uuid, so
 * the drawer knows what is rated.
 */
import { StyleSheet } from 'react-native';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import { fontSizes } from '@/ui/tokens/sharedStyles';
import type { ChatJsonPayload } from '../../api/messagePayload';

type Props = { jsonPayload: ChatJsonPayload; messageUuid: string };

/** Asks under an answer whether it was any use. */
export function RateChatMessage({ jsonPayload, messageUuid }: Props) {
  const navigation = useStackNavigation();
  // The cast only tells the compiler about `requestText`; nothing is drawn inside the text when
  // the payload has none.
  return (
    <Text
      accessibilityRole="button"
      size={fontSizes.xsmall}
      color={colors.blue}
      onPress={() => navigation.navigate(Routes.MessageRatingDrawer, { jsonPayload, messageUuid })}
      style={styles.link}
    >
      {(jsonPayload as { requestText?: string }).requestText}
    </Text>
  );
}

const styles = StyleSheet.create({ link: { marginTop: 3, marginLeft: 10 } });
