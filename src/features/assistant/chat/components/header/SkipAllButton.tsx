/*
 * Shows a button that ends the assistant's current flow, either at once or by way of a modal. The
 * message's payload decides: it holds the postback to send and perhaps the id of a modal.
 * skipModalCopy tells whether there are texts for that id, and only then does the modal open;
 * otherwise the request goes straight to the store.
 */
import { StyleSheet } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import { sharedStyles } from '@/ui/tokens/sharedStyles';
import type { ChatMessageRecord } from '../../chatMessage';
import { chatCopy } from '../../copy/chatCopy';
import { sendMessage } from '../../state/actions';
import { skipModalCopy } from './skipModalCopy';

/** Leaves the questions that the assistant is asking. */
export function SkipAllButton({ message }: { message: ChatMessageRecord }) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  // Both come from the message that was passed in, so the caller has to pass the one whose flow is
  // to be skipped.
  const { skipChatFlowPostback: postback, skipChatFlowConfirmationModal: modal } = message.jsonPayload;

  const skip = () => {
    logEventDeprecated(AnalyticEvents.CHAT_TAPPED_SKIP_ALL, { postback });
    // An id that is absent or has no texts counts as no modal, so the flow is skipped without
    // asking. With a modal nothing is sent from here: it gets the whole message, postback
    // included.
    if (skipModalCopy(modal)) navigation.navigate(Routes.SkipChatFlowModal, { message });
    else dispatch(sendMessage.request({ text: chatCopy.SKIP_ALL, postback }));
  };
  return (
    <Touchable accessibilityRole="button" onPress={skip} reach={6} style={styles.button}>
      <Text size={TextSize.CALLOUT} weight={TextWeight.SEMIBOLD} color={colors.blue}>
        {chatCopy.SKIP_ALL}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // Below the buttons of the header, on a ground of its own: the conversation passes under it.
  button: {
    position: 'absolute',
    top: 56,
    right: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: colors.white,
    ...sharedStyles.shadow.chatInputShadow,
  },
});
