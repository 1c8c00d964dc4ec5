/*
 * Guards the way into the cash-advance journey by the state of the subscription. The hook returns
 * a function to call at the moment of entry: an active subscriber goes on, a subscriber in another
 * state gets a failure page chosen by an experiment, and somebody without a subscription goes to
 * the onboarding checklist. Its own moves replace the current page, so going back doesn't land on
 * the page that asked.
 */
import { useRoute } from '@react-navigation/native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEvent, logEventDeprecated } from '@/analytics/analyticsLogging';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { SubscriptionStatesUnterminated } from '@/features/plus/subscription/subscriptionEnums';
import { selectSubscriptionState } from '@/features/plus/subscription/subscriptionSlice';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { type RouteName, Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { enterMultivariateTestWithCallback } from '@/state/shared/actions';

const { ACTIVE, ACTIVE_PENDING_CANCELLATION, ACTIVE_PENDING_INITIAL_PAYMENT, ACTIVE_PENDING_LAPSE } =
  SubscriptionStatesUnterminated;

const ENTRY_POINT = 'use_check_subscription_hook';

/** Lets only subscribers into the cash-advance journey; the others are told what keeps them out. */
export function useCheckSubscriptionBeforeEnteringSAJourney() {
  const subscription = useAppSelector(selectSubscriptionState);
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const currentRoute = useRoute().name;

  // The shared sideways params are spread last, so they win over a param of the same name.
  const replace = (route: RouteName, params?: object) =>
    navigation.replace(route, { ...params, ...sideways });

  const explainState = () => {
    // Only used on the B side. A state without a page of its own ends on the same general page
    // that the A side shows.
    switch (subscription) {
      case ACTIVE_PENDING_CANCELLATION:
      case ACTIVE_PENDING_LAPSE:
        return replace(Routes.SubscriptionNotActiveCatchEarlyScreen, { subscriptionState: subscription });
      case ACTIVE_PENDING_INITIAL_PAYMENT:
        return replace(Routes.SubscriptionPaymentPendingScreen);
      default:
        return replace(Routes.DefaultFailureScreen);
    }
  };

  // Both sides log the same event and differ only in this flag, which keeps them comparable.
  const logSide = (userIsSpecificSubscriptionStateBSide: boolean) =>
    logEvent({
      component: 'useCheckSubscriptionBeforeEnteringSAJourneyHook',
      extra: { userIsSpecificSubscriptionStateBSide, subscription },
    });

  // The component name is used only in the event for a refused entry.
  return (component: string, onActive?: () => void) => {
    if (subscription === ACTIVE) {
      logEventDeprecated(AnalyticEvents.SA_FLOW_ENTRY_GUARD_USER_SENT_TO_CHECKING_ELIGIBILITY);
      // A given callback takes over completely: the eligibility check is then not opened from
      // here.
      if (onActive) onActive();
      else
        replace(Routes.CheckingEligibilityScreen, { onSuccessGoToRoute: Routes.SalaryAdvanceAmountScreen });
    } else if (subscription) {
      logEventDeprecated(AnalyticEvents.SA_FLOW_ENTRY_GUARD_USER_SENT_TO_FAILURE_SCREEN_NO_ACTIVE_SUB, {
        component,
        subscription,
      });
      // Nothing moves yet at this point. The page changes only when the callback of the user's
      // bucket is run, and each callback logs its side before it leaves.
      dispatch(
        enterMultivariateTestWithCallback.request({
          multivariateTest: MultivariateTests.SPECIFIC_SUBSCRIPTION_STATE_ERRORS,
          callbacks: {
            [MultivariateTestBucket.A_SIDE]: () => {
              logSide(false);
              replace(Routes.DefaultFailureScreen);
            },
            [MultivariateTestBucket.B_SIDE]: () => {
              logSide(true);
              explainState();
            },
          },
        }),
      );
    } else if (currentRoute !== Routes.PlusOnboardingChecklistScreen) {
      // Reached only from other pages: on the checklist itself the call does nothing, so the page
      // isn't replaced by a fresh copy of itself.
      replace(Routes.PlusOnboardingChecklistScreen, {
        entryPoint: { from: ENTRY_POINT, event: ENTRY_POINT },
      });
    }
  };
}
