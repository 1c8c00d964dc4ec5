import { ChatFlowFeatures, ChatFlowMessageTypes } from '@/features/assistant/chat/chatFlows';
import { triggerChatFlowByMessageType } from '@/features/assistant/chat/state/actions';
import { useProfiledNavigation } from '@/navigation/navigationHooks';
import { type RouteName, Routes, sideways } from '@/navigation/routes';
import { useAppDispatch } from '@/state/hooks';
import { setHasBegunToChat, setIsOnboarding, setIsUpselling } from './registrationSlice';

const firstConversation = triggerChatFlowByMessageType.request({
  feature: ChatFlowFeatures.POST_BANK_CONNECT,
  messageType: ChatFlowMessageTypes.INITIAL_CHAT,
});

/** Ends the onboarding: the assistant begins the first conversation, and the tabs open. */
export function useGoToInitialChat(source: RouteName) {
  const dispatch = useAppDispatch();
  const { reset } = useProfiledNavigation();

  return () => {
    dispatch(setIsUpselling(false));
    dispatch(setIsOnboarding(false));
    dispatch(firstConversation);
    // Closing a page returns to the first of the stack: that must be the tabs, and no page of the sign-up.
    const tabs = { name: Routes.ScreenTabNavigator, params: sideways };
    reset({ source }, { index: 0, routes: [tabs] });
  };
}

type InitialScreen = { sourceRoute: RouteName; goToRoute: RouteName; goToRouteParams?: object };

/** As `useGoToInitialChat`, with a screen over the tabs. The paid tier's checklist is still part of the onboarding. */
export function useGoToInitialScreen({ sourceRoute, goToRoute, goToRouteParams }: InitialScreen) {
  const dispatch = useAppDispatch();
  const { reset } = useProfiledNavigation();

  return () => {
    if (goToRoute !== Routes.PlusOnboardingChecklistScreen) dispatch(setIsOnboarding(false));
    dispatch(setIsUpselling(false));
    dispatch(setHasBegunToChat(true));
    dispatch(firstConversation);
    reset(
      { source: sourceRoute },
      {
        index: 1,
        routes: [{ name: Routes.ScreenTabNavigator }, { name: goToRoute, params: goToRouteParams }],
      },
    );
  };
}
