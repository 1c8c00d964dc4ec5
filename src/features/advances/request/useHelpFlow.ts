import { ChatFlowFeatures, type ChatFlowMessageTypes } from '@/features/assistant/chat/chatFlows';
import { triggerChatFlowByMessageType } from '@/features/assistant/chat/state/actions';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';

/** Leads into the chat, where the assistant explains something, if there is a conversation for it. */
export function useHelpFlow(
  messageType?: ChatFlowMessageTypes,
  feature: ChatFlowFeatures = ChatFlowFeatures.HELP,
) {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  return () => {
    if (messageType) dispatch(triggerChatFlowByMessageType.request({ feature, messageType }));
    navigation.navigate(Routes.ChatScreen);
  };
}
