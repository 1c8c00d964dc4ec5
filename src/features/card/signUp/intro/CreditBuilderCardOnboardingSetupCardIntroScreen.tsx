/*
 * Picks one of three intros for the card and, whichever is shown, checks that the earlier sign-up
 * steps are done. The check refetches the registration flow on every focus and leads away only on
 * a fresh answer. The header's back button and the device's back share one handler, which the
 * chosen intro receives as onBack.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import {
  useCBCRegistrationFlowId,
  useHasBuilderIncentivePostSubscription,
  useIsInAffordabilityPasscodeAfterSubscriptionTest,
  useSalaryAdvanceOnCardTest,
} from '@/features/card/state/cardHooks';
import { OnboardingEvent } from '@/features/card/state/onboardingEvents';
import { RegistrationFlowStageName as Stage } from '@/features/profile/stages/registrationFlowIds';
import {
  getRegistrationFlow,
  selectRegistrationFlow,
  selectRegistrationFlowIsLoading,
} from '@/features/profile/stages/registrationFlowSlice';
import { useHasCompletedStages } from '@/features/profile/stages/registrationFlowStageHooks';
import { type ScreenProps, useBackAs } from '@/navigation/navigationHooks';
import { type RouteName, Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useStepEvents } from '../useStepEvents';
import { withoutCard } from '../withoutCard';
import { BuilderIncentivePostSubscriptionTest } from './BuilderIncentivePostSubscriptionTest';
import { Control } from './Control';
import { SalaryAdvanceOnCardTest } from './SalaryAdvanceOnCardTest';

declare module '@/navigation/routes' {
  interface RouteParams {
    CreditBuilderCardOnboardingSetupCardIntroScreen: { onBackRoute?: RouteName };
  }
}

/**
 * Both have to be completed; one missing stage is enough to be led to the list.
 */
const earlierSteps = [Stage.AFFORDABILITY_DETAILS, Stage.PASSCODE];

/** Whoever has skipped a step is led to the list of them; whoever comes back from there without it, one page further. */
function useStepsBefore(navigation: ScreenProps['navigation']) {
  const dispatch = useAppDispatch();
  const registrationFlowId = useCBCRegistrationFlowId();
  const flow = useAppSelector(state => selectRegistrationFlow(state, registrationFlowId));
  const isAsking = useAppSelector(selectRegistrationFlowIsLoading);
  const areDone = useHasCompletedStages(registrationFlowId, earlierSteps);
  const isLater = useIsInAffordabilityPasscodeAfterSubscriptionTest();
  const isFocused = useIsFocused();
  // Lasts as long as the screen stays mounted, so a second visit with steps still open goes back
  // instead of bouncing to the list again.
  const [hasLedOn, setHasLedOn] = useState(false);
  const [hasAsked, setHasAsked] = useState(false);
  // The callback is memoized because useFocusEffect runs again whenever it gets a new function.
  // Without that, the state set inside would cause a render, a new function and another request,
  // over and over.
  useFocusEffect(
    useCallback(() => {
      dispatch(getRegistrationFlow.request({ registrationFlowId }));
      // Tells "not asked yet" from "answered", since isAsking is false in both cases. It is reset
      // on blur, so each focus waits for its own answer.
      setHasAsked(true);
      return () => setHasAsked(false);
    }, [dispatch, registrationFlowId]),
  );
  // An effect event reads the latest hasLedOn without making it a dependency. As a dependency,
  // setting it to true would rerun the effect and could call goBack right after navigating.
  const leadOn = useEffectEvent(() => {
    if (hasLedOn) navigation.goBack();
    else navigation.navigate(Routes.CreditBuilderCardOnboardingChecklistScreen, {});
    setHasLedOn(true);
  });
  // What was stored may be old: the step can have been done on another phone. The list has asked for itself.
  const isFresh = hasLedOn || (hasAsked && !isAsking);
  // An unknown flow leads nobody away, and neither does the test group whose steps come after
  // subscribing.
  const hasSkipped = isFresh && flow !== undefined && !areDone && !isLater;
  useEffect(() => {
    if (isFocused && hasSkipped) leadOn();
  }, [isFocused, hasSkipped]);
}

/** What the card is for, before it is ordered. */
export default withoutCard(function CreditBuilderCardOnboardingSetupCardIntroScreen({
  navigation,
  route: { params },
}: ScreenProps<'CreditBuilderCardOnboardingSetupCardIntroScreen'>) {
  const track = useStepEvents(OnboardingEvent.CBC_SETUP_CARD_INTRO_PAGE_LOAD);
  const { canSeeSalaryAdvanceOnCardFeature } = useSalaryAdvanceOnCardTest();
  const { hasIncentivePostSubscription, incentiveValuePostSubscription } =
    useHasBuilderIncentivePostSubscription();
  // Has to stand above the early returns below, as hooks must run in the same order on every
  // render.
  useStepsBefore(navigation);

  const goBack = () => {
    track(OnboardingEvent.CBC_SETUP_CARD_INTRO_BACK);
    // A caller may name the page to return to when the one beneath on the stack is not the right
    // one.
    if (params?.onBackRoute) navigation.navigate(params.onBackRoute);
    else navigation.goBack();
  };
  useBackAs(goBack);

  // The order sets the priority: whoever qualifies for the salary advance intro sees it even if
  // they also have an incentive.
  if (canSeeSalaryAdvanceOnCardFeature) return <SalaryAdvanceOnCardTest onBack={goBack} />;
  if (!hasIncentivePostSubscription) return <Control onBack={goBack} />;
  return (
    <BuilderIncentivePostSubscriptionTest incentiveValue={incentiveValuePostSubscription} onBack={goBack} />
  );
});
