/*
 * Runs the sagas behind the subscription actions: they fetch the state and the plans, take the
 * payment and lead the user on afterwards. rootSaga ties each action to its worker. A payment's
 * answer goes to tellOfPayment, which refreshes the stored subscription and moves on, or tells of
 * the failure; a resumed payment ends there as well. Each branch of it must put the success or
 * failure action of subscribeToPlus, since those lower the slice's busy flag.
 */
import { call, put } from 'typed-redux-saga';
import { AnalyticsStatusType } from '@/analytics/analyticsEnums';
import { AnalyticEvents, AnalyticFlow } from '@/analytics/analyticsEventNames';
import { logEventApiResponse, logEventDeprecated } from '@/analytics/analyticsLogging';
import type { JobFailure } from '@/api/serverJobs';
import { resuming, settle, telling } from '@/api/settle';
import { MultivariateTests } from '@/config/experiments';
import { FeatureFlag } from '@/config/features';
import { sayThatPaymentIsUnknown } from '@/features/advances/payments/paymentNotices';
import { ChatFlowFeatures } from '@/features/assistant/chat/chatFlows';
import { triggerChatFlowByMessageType } from '@/features/assistant/chat/state/actions';
import { RegistrationFlowId, RegistrationFlowStageName } from '@/features/profile/stages/registrationFlowIds';
import { selectRegistrationFlowStage } from '@/features/profile/stages/registrationFlowSlice';
import { selectisOnboarding, setIsOnboarding } from '@/features/wayIn/registration/registrationSlice';
import {
  findOpenRoute,
  navigatorNavigate,
  navigatorReplaceByKey,
  pageInFront,
} from '@/navigation/navigationService';
import { type RouteName, Routes, sideways } from '@/navigation/routes';
import { enterTest } from '@/state/enterTest';
import { untilFetched } from '@/state/fetches';
import { getEnvironmentVariables, triggerHapticFeedback } from '@/state/shared/actions';
import { selectHasFeatureFlag } from '@/state/shared/selectors';
import { briefly, on, onEach, onFirst, select, startAll } from '@/state/workers';
import {
  changeDefaultStripeCard,
  confirmAndLinkRecurringStripeCard,
  linkRecurringStripeCard,
  linkStripeCard,
} from './stripeCardWorkers';
import * as actions from './subscriptionActions';
import { type MissingSubscription, plusPayment, subscriptionApi } from './subscriptionApi';
import { HandledSubscriptionFailureReason as Reason } from './subscriptionEnums';
import { selectActiveSubscriptionState } from './subscriptionSlice';

/** Only when the backend says that there is none does the stored subscription go: a lost answer is no cancellation. */
export function* getActiveSubscriptionState() {
  const { success, data, errors } = yield* call(subscriptionApi.getActiveState);
  if (success) {
    yield* put(actions.getActiveSubscriptionState.success(data));
    return;
  }
  // Read before the failure action below is put: the reducer then clears the active state, and the
  // log would no longer know the previous one.
  const previous = yield* select(selectActiveSubscriptionState);
  logEventApiResponse({
    name: 'getActiveSubscriptionState',
    statusType: AnalyticsStatusType.FAILED,
    extra: { usersPreviousSubscriptionState: previous, subscriptionStateChanged: previous !== undefined },
  });
  if ((errors as MissingSubscription).isNone) yield* put(actions.getActiveSubscriptionState.failure());
}

/**
 * The same rule holds for the running or latest subscription: a failure without `isNone` puts no
 * action, so the record in the slice stays.
 */
function* getSubscriptionState() {
  const { success, data, errors } = yield* call(subscriptionApi.getState);
  if (success) yield* put(actions.getSubscriptionState.success(data));
  else if ((errors as MissingSubscription).isNone) yield* put(actions.getSubscriptionState.failure());
}

/** The experiments on what each failure's page says. */
const failureTests: Partial<Record<string, MultivariateTests>> = {
  [Reason.DO_NOT_HONOR]: MultivariateTests.PAYMENT_METHODS_SUBSCRIPTION_FAILURE_DO_NOT_HONOR,
  [Reason.INSUFFICIENT_FUNDS]: MultivariateTests.PAYMENT_METHODS_SUBSCRIPTION_FAILURE_INSUFFICIENT_FUNDS,
  [Reason.TRANSACTION_NOT_ALLOWED]:
    MultivariateTests.PAYMENT_METHODS_SUBSCRIPTION_FAILURE_TRANSACTIONS_NOT_ALLOWED,
  [Reason.TRY_AGAIN_LATER]: MultivariateTests.PAYMENT_METHODS_SUBSCRIPTION_FAILURE_TRY_AGAIN_LATER,
};

/**
 * Compares with the values, not the keys: 'insufficient_funds' passes, while 'INSUFFICIENT_FUNDS'
 * and undefined do not.
 */
export const isAHandledSubscriptionError = (reason: unknown): reason is Reason =>
  Object.values(Reason).includes(reason as Reason);

/**
 * Where the payment was asked for and where to go after it. The page is held by its name, since a
 * key would no longer match once the page has been closed and opened again.
 */
type Asker = { page?: RouteName; onSuccessGoToRoute?: RouteName };

/** The button stays busy until the page of the outcome is about to open: one press, one payment. */
function* subscribeToPlus({ payload }: ReturnType<typeof actions.subscribeToPlus.request>) {
  // Has to be read before the payment starts: the user may move on while it runs, and the page in
  // front would then be another one.
  const page = findOpenRoute(({ key }) => key === pageInFront())?.name;
  // The route only matters for navigation, so it is split off and travels in `asker`, apart from
  // the agreement that `send` turns into the request.
  const { onSuccessGoToRoute, ...agreement } = payload;
  logEventApiResponse({
    name: AnalyticEvents.PLUS_SUBSCRIBE_REQUEST,
    statusType: AnalyticsStatusType.REQUEST,
  });
  const asker: Asker = { page, onSuccessGoToRoute };
  // The inner `yield*` comes first: the payment is awaited, and only then is tellOfPayment called
  // with its answer. That call merely creates the generator, which is handed to `telling`.
  yield* telling(plusPayment, tellOfPayment(yield* call(plusPayment.pay, agreement, asker), asker));
}

function* tellOfPayment(
  answer: Awaited<ReturnType<typeof plusPayment.pay>>,
  { page, onSuccessGoToRoute }: Asker,
) {
  if (answer.success) {
    logEventApiResponse({
      name: AnalyticEvents.PLUS_SUBSCRIBE_SUCCESS,
      statusType: AnalyticsStatusType.SUCCESS,
    });
    yield* put(getEnvironmentVariables.request());
    // Comes before the success action and the change of page, so that the next page can find the
    // new subscription in the store. A failed refresh is dealt with inside
    // getActiveSubscriptionState and does not turn the payment into a failure.
    yield* briefly(getActiveSubscriptionState)();
    yield* subscribeToPlusSuccess(onSuccessGoToRoute, page);
    return;
  }
  logEventApiResponse({
    name: AnalyticEvents.PLUS_SUBSCRIBE_FAILURE,
    statusType: AnalyticsStatusType.FAILED,
  });
  // Without an answer nobody knows whether the payment was taken. The empty failure action only
  // ends the busy state, and the user hears that the outcome is unknown; the failure page would
  // claim more than is known.
  if (answer.kind === 'no_answer') {
    yield* put(actions.subscribeToPlus.failure({}));
    yield* sayThatPaymentIsUnknown();
  } else yield* subscribeToPlusFailure(answer.errors);
}

function* subscribeToPlusSuccess(onSuccessGoToRoute: RouteName | undefined, page: RouteName | undefined) {
  logEventDeprecated(
    AnalyticEvents.PLUS_SUBSCRIBE_SUCCESS,
    { detail: 'API success', flow: AnalyticFlow.PLUS_SIGN_UP, onSuccessGoToRoute },
    true,
  );
  // Put ahead of the check for a route, so the busy state also ends when there is no page to go
  // to.
  yield* put(actions.subscribeToPlus.success({ onSuccessGoToRoute }));
  if (!onSuccessGoToRoute) return;
  yield* put(triggerHapticFeedback('notificationSuccess'));
  // A page that offers what is paid for gives way, also where the user has opened it anew.
  const offer = findOpenRoute(({ name }) => name === page);
  // Replacing the offer keeps it from being found again on the way back. If `page` is undefined or
  // no longer open, nothing matches and the route is simply opened.
  if (offer) navigatorReplaceByKey(offer.key, onSuccessGoToRoute, sideways);
  else navigatorNavigate(onSuccessGoToRoute, sideways);
}

function* subscribeToPlusFailure(data?: JobFailure) {
  const reason = data?.failureReason;
  logEventDeprecated(AnalyticEvents.PLUS_SUBSCRIBE_FAILURE, {
    detail: 'API failure',
    flow: AnalyticFlow.PLUS_SIGN_UP,
    failureReason: reason,
  });
  // An unlisted reason, or none, becomes 'default', while 'try_again_later' keeps its name. The
  // log above has the reason as it came, so unlisted ones can still be seen there.
  const failureReason = isAHandledSubscriptionError(reason) ? reason : Reason.DEFAULT;
  const test = failureTests[failureReason];
  // Entered before the navigation because the test concerns what that page says. 'default' has no
  // entry in failureTests and enters none.
  if (test) yield* enterTest(test);
  yield* put(actions.subscribeToPlus.failure({ data }));
  navigatorNavigate(Routes.PlusOnboardingSubscriptionFailureScreen, { failureReason });
}

/** Somebody leaves without a subscription: the assistant takes them from there. */
function* handleExitPlusFlow() {
  const stage = yield* select(
    selectRegistrationFlowStage,
    RegistrationFlowId.SALARY_ADVANCE_ONBOARDING_V2_MAIN_ACCOUNT,
    RegistrationFlowStageName.MAIN_ACCOUNT_CONFIRMATION,
  );
  // A stage that is not there counts as not completed. The result picks the chat flow: completed
  // gives 'eligible_no_loan_journey', anything else 'plus_intent_no_eligibility_check'.
  const isEligible = Boolean(stage?.completed);
  logEventDeprecated(AnalyticEvents.PLUS_SUBSCRIPTION_DROPPED_OUT, { isEligible });
  // During onboarding the flag is only switched off and no chat flow is triggered from here,
  // whatever the feature flag says. The chat opens in either case.
  if (yield* select(selectisOnboarding)) {
    yield* put(setIsOnboarding(false));
  } else if (yield* select(selectHasFeatureFlag, FeatureFlag.PLUS_TRIGGER_CHAT_FLOW)) {
    const messageType = isEligible ? 'eligible_no_loan_journey' : 'plus_intent_no_eligibility_check';
    yield* put(triggerChatFlowByMessageType.request({ feature: ChatFlowFeatures.ONBOARDING, messageType }));
  }
  navigatorNavigate(Routes.ChatScreen);
}

export function* rootSaga() {
  yield* onEach(actions.getActiveSubscriptionState.request, getActiveSubscriptionState);
  yield* onEach(actions.getSubscriptionState.request, getSubscriptionState);
  yield* on(
    actions.getSubscriptionPlans.request,
    untilFetched(settle(actions.getSubscriptionPlans, subscriptionApi.getSubscriptionPlans)),
  );
  yield* onFirst(actions.subscribeToPlus.request, subscribeToPlus);
  // A payment taken up again is told of by the same function as a fresh one, with the same
  // refresh, actions and change of page.
  yield* startAll([resuming(plusPayment, tellOfPayment)]);
  yield* onEach(actions.linkStripeCard.request, linkStripeCard);
  yield* onEach(actions.linkRecurringStripeCard.request, linkRecurringStripeCard);
  yield* onEach(actions.confirmAndLinkRecurringStripeCard.request, confirmAndLinkRecurringStripeCard);
  yield* onEach(actions.changeDefaultStripeCard.request, changeDefaultStripeCard);
  yield* on(actions.exitPlusFlow, handleExitPlusFlow);
}
