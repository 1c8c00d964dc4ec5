/*
 * Carries out three requests about the billing date: proposing days to choose from, turning a
 * picked day into a billing cycle, and saving the chosen cycle. They meet in the store, where
 * saving reads the cycle that was selected before. Each worker notes the page or drawer in front
 * before it waits for the backend, so that a late answer acts on the one that asked. Whatever the
 * outcome, a success or failure action is put in the end.
 */
import { call, put } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { makeSure } from '@/api/makeSure';
import { ChatFlowFeatures, ChatFlowMessageTypes } from '@/features/assistant/chat/chatFlows';
import { triggerChatFlowByMessageType } from '@/features/assistant/chat/state/actions';
import { getActiveSubscriptionState } from '@/features/plus/subscription/subscriptionActions';
import { type MissingSubscription, subscriptionApi } from '@/features/plus/subscription/subscriptionApi';
import { SubscriptionState } from '@/features/plus/subscription/subscriptionEnums';
import {
  findOpenRoute,
  navigatorRemove,
  navigatorReplace,
  onceInFront,
  pageInFront,
  returnToTabs,
} from '@/navigation/navigationService';
import { type RouteName, Routes } from '@/navigation/routes';
import { sayThatItFailed, sayWhyNot, send, ToastVariant } from '@/notices/toasts';
import { untilFetched } from '@/state/fetches';
import { on, select } from '@/state/workers';
import {
  getBillingCyclePredictionsAndSubscription,
  saveBillingCycle,
  selectBillingCycle,
} from './incomeActions';
import { incomeApi } from './incomeApi';
import type { SelectedBillingCycle } from './incomeRecords';
import { selectSelectedBillingCycle } from './incomeSelectors';

const SAVE_BILLING_CYCLE_FAILURE = 'That didn’t work — try updating your billing date later';

const {
  ACTIVE,
  ACTIVE_PENDING_CANCELLATION,
  ACTIVE_PENDING_INITIAL_PAYMENT,
  REACTIVATION_PAYMENT_PENDING,
  NO_SUBSCRIPTION,
  NOT_ACTIVE,
  CANCELLED,
  GRACE_PERIOD_CANCELLED,
  LAPSED,
} = SubscriptionState;
/** Nothing is overdue: there is no bill at all. */
const hasNone: (string | undefined)[] = [
  NO_SUBSCRIPTION,
  NOT_ACTIVE,
  CANCELLED,
  GRACE_PERIOD_CANCELLED,
  LAPSED,
];
/** Whoever leaves has paid until then, and a payment that is on its way isn't missing. */
const isPaid: (string | undefined)[] = [
  ACTIVE,
  ACTIVE_PENDING_CANCELLATION,
  ACTIVE_PENDING_INITIAL_PAYMENT,
  REACTIVATION_PAYMENT_PENDING,
];

const logRequest = (event: string) => logEventDeprecated(event, { detail: 'API request start' });
const logAnswer = (event: string, outcome: 'success' | 'failure', requiredResponses: object) =>
  logEventDeprecated(event, { detail: `API ${outcome}`, requiredResponses });

/** Puts a route in the place of the page that asked. */
const replaceFrom = (page: string | undefined, route: RouteName) =>
  onceInFront(page, () => navigatorReplace(route));

/** The days to choose from. They can't be changed while a payment is overdue. */
function* getPredictions(page: string | undefined) {
  logRequest(AnalyticEvents.PLUS_GET_BILLING_CYCLE_PREDICTIONS_AND_SUBSCRIPTION_REQUEST);
  // Both questions go out at once, and neither answer is used before both are there. A failed one
  // shows as missing `data`.
  const [{ data: predictions }, { data: subscription, errors }] = yield* call(() =>
    Promise.all([incomeApi.getBillingCyclePredictions(), subscriptionApi.getActiveState()]),
  );
  // A lost answer is no cancellation.
  const isNone = Boolean((errors as MissingSubscription | undefined)?.isNone);
  // Only a definite "none" is put as a failure of the subscription. After a lost answer the store
  // keeps the subscription it had.
  if (isNone) yield* put(getActiveSubscriptionState.failure());
  if (!predictions || !subscription) {
    logAnswer(AnalyticEvents.PLUS_GET_BILLING_CYCLE_PREDICTIONS_AND_SUBSCRIPTION_FAILURE, 'failure', {
      billingCyclePredictionsFailure: !predictions,
      subscriptionFailure: !subscription,
    });
    if (isNone) replaceFrom(page, Routes.PlusOnboardingChecklistScreen);
    yield* put(getBillingCyclePredictionsAndSubscription.failure());
    // True when it is certain that there is no subscription, false when an answer was lost.
    // `untilFetched` receives this result.
    return isNone;
  }
  logAnswer(AnalyticEvents.PLUS_GET_BILLING_CYCLE_PREDICTIONS_AND_SUBSCRIPTION_SUCCESS, 'success', {
    billingCyclePredictionsSuccess: true,
    subscriptionSuccess: true,
  });
  // A state in neither list counts as overdue, so `pending_lapse` leads to the payment page. A new
  // state has to be added to one of the lists if it should not.
  if (hasNone.includes(subscription.state)) {
    replaceFrom(page, Routes.PlusOnboardingChecklistScreen);
  } else if (!isPaid.includes(subscription.state)) {
    replaceFrom(page, Routes.PlusMissingSubscriptionPaymentScreen);
  }
  // The answers are stored even when the user is being led to another page.
  yield* put(getBillingCyclePredictionsAndSubscription.success(predictions));
  yield* put(getActiveSubscriptionState.success(subscription));
  return true;
}

function* onGetPredictions(request: ReturnType<typeof getBillingCyclePredictionsAndSubscription.request>) {
  // However often it is asked again, it leads on from the page that needs it, and from no other.
  const page = pageInFront();
  yield* untilFetched(() => getPredictions(page))(request);
}

/** A day picked in the calendar closes it. */
function* onSelect({ payload: day }: ReturnType<typeof selectBillingCycle.request>) {
  // Looked up before the call, so that what is removed later is the drawer in which the day was
  // picked, by its key.
  const calendar = findOpenRoute(({ name }) => name === Routes.PlusEditBillingCalendarDrawer);
  logRequest(AnalyticEvents.PLUS_SELECT_BILLING_CYCLE_REQUEST);
  const { data: cycle } = yield* call(incomeApi.dateToBillingCycle, day);
  if (!cycle) {
    logAnswer(AnalyticEvents.PLUS_SELECT_BILLING_CYCLE_FAILURE, 'failure', {
      dateToBillingCycleFailure: true,
    });
    // The calendar stays open after a failure, and another day can be picked.
    yield* put(selectBillingCycle.failure());
    yield* sayThatItFailed();
    return;
  }
  logAnswer(AnalyticEvents.PLUS_SELECT_BILLING_CYCLE_SUCCESS, 'success', { dateToBillingCycleSuccess: true });
  navigatorRemove(calendar?.key);
  yield* put(selectBillingCycle.success(cycle));
}

function* onSave({ payload: { dateSequenceId, exitRoute } }: ReturnType<typeof saveBillingCycle.request>) {
  const page = pageInFront();
  logRequest(AnalyticEvents.PLUS_SAVE_BILLING_CYCLE_REQUEST);
  // Read before the request, because the check below compares the subscription with what was
  // chosen at this moment.
  const chosen = yield* select(selectSelectedBillingCycle);
  // If the outcome of the save is in doubt, the second function settles it: when the
  // subscription's next bill falls on the chosen date, the chosen cycle stands in for the answer.
  // That check knows only the selected cycle, so `dateSequenceId` must be the id of that same
  // cycle.
  const { data: cycle, kind } = yield* call(
    makeSure<SelectedBillingCycle>,
    () => incomeApi.saveBillingCycle(dateSequenceId),
    async () => {
      const { data: subscription } = await subscriptionApi.getActiveState();
      return subscription && subscription.nextBillingAt === chosen?.date && chosen;
    },
    true,
  );
  if (!cycle) {
    logAnswer(AnalyticEvents.PLUS_SAVE_BILLING_CYCLE_FAILURE, 'failure', { saveBillingCycleFailure: true });
    // No answer gets the general message for its kind, while any other failure gets the text about
    // the billing date.
    if (kind === 'no_answer') yield* sayWhyNot(kind);
    else yield* put(send({ text: SAVE_BILLING_CYCLE_FAILURE, variant: ToastVariant.V2 }));
    yield* put(saveBillingCycle.failure());
    return;
  }
  logAnswer(AnalyticEvents.PLUS_SAVE_BILLING_CYCLE_SUCCESS, 'success', { saveBillingCycleSuccess: true });
  // Without an exit route the save ends in the chat: the message is requested, and the user goes
  // back to the tabs.
  if (!exitRoute) {
    yield* put(
      triggerChatFlowByMessageType.request({
        feature: ChatFlowFeatures.SUBSCRIPTION,
        messageType: ChatFlowMessageTypes.NEW_USER_INCOME_ALIGNMENT_SUCCESS,
      }),
    );
  }
  if (exitRoute) replaceFrom(page, exitRoute);
  else onceInFront(page, returnToTabs);
  yield* put(saveBillingCycle.success(cycle));
  // The stored subscription still has the old billing date, so it is asked for again.
  yield* put(getActiveSubscriptionState.request());
}

export function* billingCycleWorker() {
  yield* on(getBillingCyclePredictionsAndSubscription.request, onGetPredictions);
  yield* on(selectBillingCycle.request, onSelect);
  yield* on(saveBillingCycle.request, onSave);
}
