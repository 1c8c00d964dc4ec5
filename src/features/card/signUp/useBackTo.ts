import { useIsInAffordabilityPasscodeAfterSubscriptionTest } from '@/features/card/state/cardHooks';
import type { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { useBackAs, useStackNavigation } from '@/navigation/navigationHooks';
import { findOpenRoute } from '@/navigation/navigationService';
import { type RouteName, Routes } from '@/navigation/routes';
import { useStepEvents } from './useStepEvents';

/**
 * Back leads to a page that lies further down, and past those between. Whoever has come by another way goes one page
 * back: opened over this one, that page would lead back here, for ever.
 */
export function useBackTo(event: OnboardingEvent, page?: RouteName, onBack?: () => void) {
  const navigation = useStackNavigation();
  const track = useStepEvents();
  const goBack = () => {
    track(event, { action: 'back' });
    onBack?.();
    if (page && findOpenRoute(({ name }) => name === page)) navigation.navigate(page, {});
    else navigation.goBack();
  };
  useBackAs(goBack);
  return goBack;
}

/** On one side of an experiment these steps come after the page that introduces the card. */
export function useBackToIntro(event: OnboardingEvent, onBack?: () => void) {
  const isAfterIntro = useIsInAffordabilityPasscodeAfterSubscriptionTest();
  const intro = Routes.CreditBuilderCardOnboardingSetupCardIntroScreen;
  return useBackTo(event, isAfterIntro ? intro : undefined, onBack);
}
