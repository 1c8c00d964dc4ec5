/*
 * Shows the current billing setup beside the suggested or chosen cycle, and saves that cycle when
 * the user confirms. What is rendered depends on the fetch and on the subscription's state: the
 * cards for an active one, a message where something stands in the way, an error block that can
 * ask again, or a spinner. The calendar drawer changes the selected cycle in the store, so a new
 * choice arrives here through a selector. The buttons that end the visit first check that the page
 * has focus.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents, CustomerIOEvent } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import {
  getBillingCyclePredictionsAndSubscription,
  saveBillingCycle,
} from '@/features/money/income/incomeActions';
import {
  selectAvailableBillingDates,
  selectIsLoading,
  selectIsSavingBillingCycle,
  selectPredictedBillingCycles,
  selectSelectedBillingCycle,
} from '@/features/money/income/incomeSelectors';
import { SubscriptionState } from '@/features/plus/subscription/subscriptionEnums';
import type { SubscriptionData } from '@/features/plus/subscription/subscriptionRecords';
import {
  selectActiveSubscriptionData,
  selectIsSubscriptionsLoading,
} from '@/features/plus/subscription/subscriptionSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { returnToTabs } from '@/navigation/navigationService';
import { type RouteName, sideways } from '@/navigation/routes';
import { useFetch } from '@/state/fetches';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { trackEventInCustomerIO } from '@/state/shared/actions';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { sharedStrings } from '@/utils/copy';
import { formatDate } from '@/utils/dates';
import { useOnChange, useOnOpen } from '@/utils/hooks';
import { plusBillingCopy } from '../plusBillingCopy';
import { PlusEditBillingCurrentSetUp, PlusEditBillingExistingSetUp, PlusEditBillingNewSetUp } from './SetUps';

declare module '@/navigation/routes' {
  interface RouteParams {
    PlusEditBillingDateScreen: {
      /** Takes the page's place once the new day is saved; without it, the assistant tells of it. */
      exitRoute?: RouteName;
      /** For whoever leaves it as it is: the tabs, where none is given. */
      changeLaterRoute?: RouteName;
    };
  }
}

const copy = plusBillingCopy.PlusEditBillingDateScreen;

/** Why there is no day to choose. */
function obstacleOf({ state, endAt }: SubscriptionData) {
  // States without words of their own, ACTIVE among them, give undefined, and the page then shows
  // no message. A new state that should block the choice needs a case here, as the page offers its
  // cards for ACTIVE alone.
  switch (state) {
    case SubscriptionState.ACTIVE_PENDING_CANCELLATION:
      // When endAt is missing it is passed on as it is, so formatDate never sees an empty value
      // and PAID_UNTIL has to cope with one.
      return copy.PAID_UNTIL(endAt && formatDate(endAt, 'Do MMMM'));
    case SubscriptionState.ACTIVE_PENDING_INITIAL_PAYMENT:
    case SubscriptionState.REACTIVATION_PAYMENT_PENDING:
      return copy.PAYMENT_PENDING;
    default:
      return undefined;
  }
}

/**
 * Built once, outside the component, so that useFetch is given the same array on every render.
 */
const requests = [getBillingCyclePredictionsAndSubscription.request()];

/** When the next bill comes, and a day that suits the user's pay better. */
export default function PlusEditBillingDateScreen({
  navigation,
  route: { params = {} },
}: ScreenProps<'PlusEditBillingDateScreen'>) {
  const { exitRoute, changeLaterRoute } = params;
  const dispatch = useAppDispatch();
  const subscription = useAppSelector(selectActiveSubscriptionData);
  // Left without a default, unlike in the drawer: a missing list means that there is no answer
  // yet, and the page-load event below waits for it.
  const predicted = useAppSelector(selectPredictedBillingCycles);
  const availableDates = useAppSelector(selectAvailableBillingDates);
  const cycle = useAppSelector(selectSelectedBillingCycle);
  const isSaving = useAppSelector(selectIsSavingBillingCycle);
  const isIncomeLoading = useAppSelector(selectIsLoading);
  const isSubscriptionLoading = useAppSelector(selectIsSubscriptionsLoading);
  const hasPredictions = Boolean(predicted?.length);
  // Within this component the name fetch means the status of the requests and hides the global
  // function.
  const { state: fetch, askAgain } = useFetch(requests);
  // The status alone isn't enough. Both loading flags must be down too, or the page could show
  // what an earlier answer left in the store while a new one is under way.
  const isKnown = fetch === 'fetched' && !isIncomeLoading && !isSubscriptionLoading;
  // A missing subscription makes this false. TypeScript also carries the check into the JSX, where
  // subscription is read without a question mark; that works because both are constants.
  const isReady = isKnown && subscription?.state === SubscriptionState.ACTIVE;
  // Holds the words to show, or something falsy when the answer isn't known, there is no
  // subscription or nothing stands in the way.
  const obstacle = isKnown && subscription && obstacleOf(subscription);

  useOnOpen(() => {
    dispatch(getBillingCyclePredictionsAndSubscription.request());
    dispatch(trackEventInCustomerIO({ name: CustomerIOEvent.VIEWED_PAGE_CUSTOM_BILLING_DATE }));
  });

  // Anew for what the backend has sent, not for each choice.
  useOnChange(() => {
    // An empty list of predictions passes, since an empty array is truthy, and is logged as 'New'.
    // Only a list or a subscription that is still missing holds the event back.
    if (!predicted || !subscription) return;
    logEventDeprecated(AnalyticEvents.PLUS_ONBOARDING_EDIT_PAGE_LOAD, {
      currentBillingCycleCreatedBy: subscription.hasBillingCycle ? 'User' : 'Fenu',
      hasPredictedBillingCycles: hasPredictions,
      ...(hasPredictions && { predictedBillingCycleDates: predicted.map(({ date }) => date).sort() }),
      setupTypePresented: hasPredictions ? 'Suggested' : 'New',
      calendarDatesPresented: availableDates,
      defaultSelectedBillingDate: cycle?.date,
      defaultSelectedBillingCycle: cycle?.description,
    });
  }, [predicted, subscription]);

  // Shared by the events for confirming and for leaving, so that both describe the selection with
  // the same keys. Without a cycle the date and the description are undefined.
  const choice = {
    hasDetectedIncome: hasPredictions,
    currentlySelectedBillingDate: cycle?.date,
    currentlySelectedBillingCycle: cycle?.description,
  };
  // A tap that arrives when another screen already has the focus is dropped, before anything is
  // logged or sent.
  const confirm = () => {
    if (!navigation.isFocused()) return;
    logEventDeprecated(AnalyticEvents.PLUS_ONBOARDING_EDIT_CHANGE_BILLING_CYCLE_PRESS, {
      hasSelectedBillingCycle: Boolean(cycle),
      ...choice,
    });
    // The cycle is saved by its id, not by its date. The exit route travels with the request,
    // because this component doesn't navigate by itself after saving.
    if (cycle) dispatch(saveBillingCycle.request({ dateSequenceId: cycle.id, exitRoute }));
  };
  // With a route given, the page gives up its place in the stack to it, so that going back doesn't
  // lead here again. Without one, everything above the tabs is left behind.
  const leave = () => {
    if (changeLaterRoute) navigation.replace(changeLaterRoute, sideways);
    else returnToTabs();
  };
  // Whether the user came by way of the welcome screen is judged by changeLaterRoute alone, so
  // passing that param from elsewhere changes what the event says.
  const changeLater = () => {
    if (!navigation.isFocused()) return;
    logEventDeprecated(AnalyticEvents.PLUS_ONBOARDING_EDIT_CHANGE_BILLING_CYCLE_LATER_PRESS, {
      hasComeViaWelcomeScreen: Boolean(changeLaterRoute),
      ...choice,
    });
    leave();
  };

  // The branches exclude one another: a failed fetch means that isKnown is false, so neither the
  // cards nor the message can hide the error block. The confirm button stays disabled without a
  // cycle, and also when the cycle falls on the day already set: with both at 2027-04-20 there
  // would be nothing to change.
  return (
    <ScreenTemplate hasBackButton contentContainerStyle={styles.content}>
      <Header centered uppercase weight={HeaderWeight.BOLD} size={TextSize.PAGE_TITLE} lineHeight={40}>
        {copy.TITLE}
      </Header>
      <Text centered lineHeight={20}>
        {copy.SUBTITLE}
      </Text>
      {isReady ? (
        <>
          <View style={styles.panel}>
            <PlusEditBillingCurrentSetUp subscription={subscription} />
            {cycle ? (
              <PlusEditBillingExistingSetUp cycle={cycle} isSuggested={hasPredictions} />
            ) : (
              <PlusEditBillingNewSetUp />
            )}
          </View>
          <View>
            <Button
              trackEvent
              label={copy.CONFIRM}
              disabled={!cycle || cycle.date === subscription.nextBillingAt}
              isLoading={isSaving}
              onPress={confirm}
            />
            <SecondaryButton trackEvent label={copy.CHANGE_LATER} onPress={changeLater} />
          </View>
        </>
      ) : obstacle ? (
        <>
          <View style={styles.panel}>
            <Text centered size={TextSize.BODY} lineHeight={24}>
              {obstacle}
            </Text>
          </View>
          <Button trackEvent label={copy.GOT_IT} onPress={() => navigation.isFocused() && leave()} />
        </>
      ) : fetch === 'failed' ? (
        <ErrorBlock msg={sharedStrings.NOT_FETCHED} onPress={askAgain} />
      ) : (
        <LoadingSpinner isAlternate style={styles.spinner} />
      )}
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  content: { gap: Spacing.S, paddingHorizontal: Spacing.S, paddingBottom: Spacing.L },
  panel: {
    gap: Spacing.S,
    padding: Spacing.XS,
    paddingBottom: Spacing.S,
    borderRadius: Radii.XL,
    backgroundColor: rebrandColors.trustyBlue,
  },
  spinner: { width: 100, height: 100, alignSelf: 'center', marginTop: Spacing.XL },
});
