import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { WebReferral } from '@/config/enumerations';
import { PlusOnboardingChecklistEntryEvents } from '@/features/advances/salaryAdvance/eligibilityEntryEventEnums';
import {
  selectisOnboarding,
  setIsOnboarding,
  setIsUpselling,
} from '@/features/wayIn/registration/registrationSlice';
import { useGoToInitialChat } from '@/features/wayIn/registration/useGoToInitialScreen';
import { type StackNavigation, useStackNavigation } from '@/navigation/navigationHooks';
import { findOpenRoute } from '@/navigation/navigationService';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

const areTabsOpen = () => Boolean(findOpenRoute(({ name }) => name === Routes.ScreenTabNavigator));

/** Whoever signs in without a plan has nothing under the offer: pages that close later would return to it for ever. */
function layTabsBeneath(navigation: StackNavigation) {
  if (areTabsOpen()) return;
  const { routes, index, ...state } = navigation.getState();
  navigation.reset({
    ...state,
    index: index + 1,
    routes: [{ name: Routes.ScreenTabNavigator }, ...routes],
  } as never);
}

/** What follows from taking the plan, and from staying without one. */
export function usePlanChoice() {
  const navigation = useStackNavigation();
  const dispatch = useAppDispatch();
  const isOnboarding = useAppSelector(selectisOnboarding);
  const goToInitialChat = useGoToInitialChat(Routes.OnboardingSplitUpsellScreen);

  // A second tap comes when the page is already leaving.
  const takePlus = () => {
    if (!navigation.isFocused()) return;
    logEventDeprecated(AnalyticEvents.PLUS_UPSELL_TAPPED_SUBSCRIBE);
    dispatch(setIsUpselling(false));
    dispatch(setIsOnboarding(false));
    logEventDeprecated(AnalyticEvents.OPEN_SALARY_ADVANCE_ONBOARDING, { ref: WebReferral.PLUS_UPSELL_MODAL });
    layTabsBeneath(navigation);
    navigation.navigate(Routes.PlusOnboardingChecklistScreen, {
      entryPoint: {
        from: Routes.PlusOnboardingUpsellScreen,
        event: PlusOnboardingChecklistEntryEvents.PLUS_UPSELL_BUTTON_PRESS,
      },
    });
  };

  const stayFree = () => {
    if (!navigation.isFocused()) return;
    logEventDeprecated(AnalyticEvents.PLUS_UPSELL_TAPPED_FREE);
    // While it is set, this offer stands in the way to every bank.
    dispatch(setIsUpselling(false));
    if (isOnboarding) goToInitialChat();
    else if (areTabsOpen()) navigation.navigate(Routes.ScreenTabNavigator, sideways);
    else navigation.replace(Routes.ScreenTabNavigator, sideways);
  };

  return { takePlus, stayFree };
}
