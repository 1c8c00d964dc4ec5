/*
 * Answers the subscription actions with backend calls and turns the results into success or
 * failure actions, log events and navigation. rootSaga binds each action to its handler. A
 * subscribe request runs in two steps: subscribeToPlus makes the call and dispatches the outcome,
 * and that outcome action, not a direct call, starts the handler that follows. After a success the
 * active subscription is loaded again before the app moves on; after a failure the reason picks an
 * experiment and the page to show. Leaving the flow without a subscription ends on the chat
 * screen.
 */
import { call, put, take } from 'typed-redux-saga';
import { AnalyticsStatusType } from '@/analytics/analyticsEnums';
import { AnalyticEvents, AnalyticFlow } from '@/analytics/analyticsEventNames';
import { logEventApiResponse, logEventDeprecated } from '@/analytics/analyticsLogging';
import { settle } from '@/api/settle';
import { MultivariateTests } from '@/config/experiments';
import { FeatureFlag } from '@/config/features';
import { ChatFlowFeatures } from '@/features/chat/chatFlows';
import { triggerChatFlowByMessageType } from '@/features/chat/state/actions';
import { selectisOnboarding, setIsOnboarding } from '@/features/registration/registrationSlice';
import {
  RegistrationFlowId,
  RegistrationFlowStageName,
} from '@/features/registrationFlow/registrationFlowIds';
import { selectRegistrationFlowStage } from '@/features/registrationFlow/registrationFlowSlice';
import { navigatorNavigate, navigatorReplace } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import {
  enterMultivariateTest,
  getEnvironmentVariables,
  triggerHapticFeedback,
} from '@/state/shared/actions';
import { selectHasFeatureFlag } from '@/state/shared/selectors';
import { briefly, on, onEach, onFirst, select } from '@/state/workers';
import * as actions from './subscriptionActions';
import { type MissingSubscription, subscriptionApi } from './subscriptionApi';
import { HandledSubscriptionFailureReason as Reason } from './subscriptionEnums';
import { selectActiveSubscriptionState } from './subscriptionSlice';

/** Only when the backend says that there is none does the stored subscription go: a lost answer is no cancellation. */
export function* getActiveSubscriptionState() {
  const { success, data, errors } = yield* call(subscriptionApi.getActiveState);
  if (success) {
    yield* put(actions.getActiveSubscriptionState.success(data));
    return;
  }
  // Read before the failure action below goes out, since that action drops the stored subscription
  // and the log event needs the earlier value.
  const previous = yield* select(selectActiveSubscriptionState);
  logEventApiResponse({
    name: 'getActiveSubscriptionState',
    statusType: AnalyticsStatusType.FAILED,
    extra: { usersPreviousSubscriptionState: previous, subscriptionStateChanged: previous !== undefined },
  });
  // Relies on errors being set whenever success is false, because isNone is read straight from it.
  if ((errors as MissingSubscription).isNone) yield* put(actions.getActiveSubscriptionState.failure());
}

/**
 * Follows the same rule as the active state: a failure that is not "none" dispatches nothing and
 * the store stays as it was. Code that waits for success or failure of this request must therefore
 * reckon with neither coming.
 */
function* getSubscriptionState() {
  const { success, data, errors } = yield* call(subscriptionApi.getState);
  if (success) yield* put(actions.getSubscriptionState.success(data));
  else if ((errors as MissingSubscription).isNone) yield* put(actions.getSubscriptionState.failure());
}

function* subscribeToPlus({ payload }: ReturnType<typeof actions.subscribeToPlus.request>) {
  const { subscriptionPlanName, userHasAgreedToMassACH, userHasAcceptedPrivacyNotice, onSuccessGoToRoute } =
    payload;
  logEventApiResponse({ name: 'plus_subscribe', statusType: AnalyticsStatusType.REQUEST });
  const { success, errors } = yield* call(
    subscriptionApi.subscribe,
    subscriptionPlanName,
    userHasAgreedToMassACH,
    userHasAcceptedPrivacyNotice,
  );
  const statusType = success ? AnalyticsStatusType.SUCCESS : AnalyticsStatusType.FAILED;
  logEventApiResponse({ name: success ? 'plus_subscribe_success' : 'plus_subscribe_failure', statusType });
  if (success) {
    // Dispatching does not wait for the variables to arrive, so the success action follows at
    // once.
    yield* put(getEnvironmentVariables.request());
    yield* put(actions.subscribeToPlus.success({ onSuccessGoToRoute }));
  } else {
    // The errors travel as data, from which subscribeToPlusFailure reads failureReason.
    yield* put(actions.subscribeToPlus.failure({ data: errors }));
  }
}

function* subscribeToPlusSuccess({ payload }: ReturnType<typeof actions.subscribeToPlus.success>) {
  const { onSuccessGoToRoute } = payload;
  logEventDeprecated(
    AnalyticEvents.PLUS_SUBSCRIBE_SUCCESS,
    { detail: 'API success', flow: AnalyticFlow.PLUS_SIGN_UP, onSuccessGoToRoute },
    true,
  );
  // Comes before the navigation, so that the refresh has had its turn when the next screen opens.
  yield* briefly(getActiveSubscriptionState)();
  // Without a route the subscription is still refreshed, but there is neither haptic feedback nor
  // a change of screen.
  if (!onSuccessGoToRoute) return;
  yield* put(triggerHapticFeedback('notificationSuccess'));
  navigatorReplace(onSuccessGoToRoute, { transitionDirection: 'horizontal' });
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
 * Narrows any value to a known reason. A missing reason gives false, as does text that the enum
 * does not hold.
 */
export const isAHandledSubscriptionError = (reason: unknown): reason is Reason =>
  Object.values(Reason).includes(reason as Reason);

/**
 * Waits for either outcome, so that a failed entry into the experiment also lets the caller go on
 * to its page.
 */
function* enterTest(test: MultivariateTests) {
  yield* put(enterMultivariateTest.request(test));
  yield* take([enterMultivariateTest.success.type, enterMultivariateTest.failure.type]);
}

function* subscribeToPlusFailure({ payload }: ReturnType<typeof actions.subscribeToPlus.failure>) {
  const reason = payload.data?.failureReason;
  logEventDeprecated(AnalyticEvents.PLUS_SUBSCRIBE_FAILURE, {
    detail: 'API failure',
    flow: AnalyticFlow.PLUS_SIGN_UP,
    failureReason: reason,
  });
  // The event above keeps the raw reason, while the page gets a known one. With no data at all,
  // reason is undefined, failureReason becomes DEFAULT, failureTests has no entry for it, and the
  // page opens without an experiment.
  const failureReason = isAHandledSubscriptionError(reason) ? reason : Reason.DEFAULT;
  const test = failureTests[failureReason];
  // The experiment is entered before the page opens, because it decides what that page says.
  if (test) yield* briefly(enterTest)(test);
  navigatorNavigate(Routes.PlusOnboardingSubscriptionFailureScreen, { failureReason });
}

/** Somebody leaves without a subscription: the assistant takes them from there. */
function* handleExitPlusFlow() {
  const stage = yield* select(
    selectRegistrationFlowStage,
    RegistrationFlowId.SALARY_ADVANCE_ONBOARDING_V2_MAIN_ACCOUNT,
    RegistrationFlowStageName.MAIN_ACCOUNT_CONFIRMATION,
  );
  // A stage that was not found counts as not completed, hence as not eligible.
  const isEligible = Boolean(stage?.completed);
  logEventDeprecated(AnalyticEvents.PLUS_SUBSCRIPTION_DROPPED_OUT, { isEligible });
  // Onboarding takes precedence: its flag is cleared and no chat flow is requested, even with the
  // feature flag on. The chat screen opens in each case.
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
  yield* onEach(
    actions.getSubscriptionPlans.request,
    settle(actions.getSubscriptionPlans, subscriptionApi.getSubscriptionPlans),
  );
  yield* onFirst(actions.subscribeToPlus.request, subscribeToPlus);
  yield* onEach(actions.subscribeToPlus.success, subscribeToPlusSuccess);
  // The handlers listen to the outcome actions themselves, so a success or failure dispatched from
  // elsewhere would run the same follow-up.
  yield* onEach(actions.subscribeToPlus.failure, subscribeToPlusFailure);
  yield* on(actions.exitPlusFlow, handleExitPlusFlow);
}
