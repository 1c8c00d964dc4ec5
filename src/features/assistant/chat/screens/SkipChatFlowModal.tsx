/*
 * Asks for confirmation before the rest of a chat flow is skipped. The message comes in as a route
 * parameter, and its payload supplies both the words to show and the postback that does the
 * skipping. Confirming sends that postback to the assistant through the store, as something the
 * user says, and then closes the modal; the second button only logs and closes.
 */
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppDispatch } from '@/state/hooks';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { SVGName } from '@/ui/icons/SVGName';
import { AttentionModal } from '@/ui/templates/AttentionModal';
import { useOnOpen } from '@/utils/hooks';
import type { ChatMessageRecord } from '../chatMessage';
import { skipModalCopy } from '../components/header/skipModalCopy';
import { chatCopy } from '../copy/chatCopy';
import { sendMessage } from '../state/actions';

declare module '@/navigation/routes' {
  interface RouteParams {
    SkipChatFlowModal: { message: ChatMessageRecord };
  }
}

/** Makes sure that the user wants to leave the assistant's questions. */
export default function SkipChatFlowModal({ navigation, route }: ScreenProps<'SkipChatFlowModal'>) {
  const dispatch = useAppDispatch();
  // Both fallbacks to an empty object let a missing message end as undefined fields instead of a
  // thrown error.
  const { text: messageText, jsonPayload } = route.params?.message ?? {};
  const { skipChatFlowPostback, skipChatFlowConfirmationModal } = jsonPayload ?? {};
  const copy = skipModalCopy(skipChatFlowConfirmationModal);
  useLeaveUnless(copy && skipChatFlowPostback);

  // Seen once, when it opens.
  useOnOpen(() => {
    logEventDeprecated(AnalyticEvents.CHAT_SKIP_CHAT_FLOW_MODAL_SEEN, {
      skipChatFlowConfirmationModal,
      messageText,
    });
  });

  // This has to stay below the hooks, since React needs the same hooks in the same order on each
  // render.
  if (!copy || !skipChatFlowPostback) return null;
  const leave = (event: string) => {
    logEventDeprecated(event, { skipChatFlowPostback, messageText });
    navigation.goBack();
  };
  const onConfirm = () => {
    dispatch(sendMessage.request({ text: chatCopy.SKIP_ALL, postback: skipChatFlowPostback }));
    leave(AnalyticEvents.CHAT_SKIP_CHAT_FLOW_MODAL_CONFIRM);
  };
  return (
    <AttentionModal
      svgName={SVGName.CASHBACK}
      heading={copy.TITLE}
      subheading={copy.SUBTITLE}
      actionText={copy.CONFIRM_BUTTON}
      actionPress={onConfirm}
      secondaryActionText={copy.SECONDARY_BUTTON}
      secondaryActionPress={() => leave(AnalyticEvents.CHAT_SKIP_CHAT_FLOW_MODAL_GO_BACK)}
    />
  );
}
