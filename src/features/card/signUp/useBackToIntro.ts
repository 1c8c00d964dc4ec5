/*
 * Builds one back handler for a page: it notes the step, runs the caller's own callback, then
 * navigates. The same function goes to useBackAs and to the caller, so both ways back do the same.
 */
import { useIsInAffordabilityPasscodeAfterSubscriptionTest } from '@/features/card/state/cardHooks';
import type { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { useBackAs, useStackNavigation } from '@/navigation/navigationHooks';
import { type ParamsOf, Routes, sideways } from '@/navigation/routes';
import { useStepEvents } from './useStepEvents';

const intro = Routes.CreditBuilderCardOnboardingSetupCardIntroScreen;

/** On one side of an experiment these steps come after the page that introduces the card: back leads there. */
export function useBackToIntro(
  event: OnboardingEvent,
  params: ParamsOf<typeof intro> = sideways,
  onBack?: () => void,
) {
  const navigation = useStackNavigation();
  const track = useStepEvents();
  const isAfterIntro = useIsInAffordabilityPasscodeAfterSubscriptionTest();
  const goBack = () => {
    track(event, { action: 'back' });
    onBack?.();
    // The side of the experiment decides, not the stack; elsewhere params go unused.
    if (isAfterIntro) navigation.navigate(intro, params);
    else navigation.goBack();
  };
  useBackAs(goBack);
  return goBack;
}
