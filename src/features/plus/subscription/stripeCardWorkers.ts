/*
 * Links the card that pays for the plan, or lets another card pay, in four sagas. Each notes the
 * asking page before its first request, so that the way on can depend on it later. Once the
 * backend has answered, the outcome is dispatched first; vibration, message and next page come
 * after. The two recurring links share the steps that confirm and link an intent, and these write
 * their progress into one mutable object that ends up in the actions and the analytics.
 */
import { call, delay, put } from 'typed-redux-saga';
import { AnalyticEvents, AnalyticFlow } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import type { JobFailure } from '@/api/serverJobs';
import { AskingPage } from '@/features/advances/payments/askingPage';
import { postEncryptedCards } from '@/features/advances/payments/paymentActions';
import { paymentMethodsApi } from '@/features/advances/payments/paymentsApi';
import { getAsyncJobErrorMessage } from '@/features/advances/salaryAdvance/getAsyncJobErrorMessage';
import { navigatorNavigate, returnTo } from '@/navigation/navigationService';
import { type RouteName, Routes, sideways } from '@/navigation/routes';
import { snackbarsDismiss } from '@/notices/snackbarsSlice';
import { send, type ToastVariant } from '@/notices/toasts';
import { cardEntry } from '@/platform/cardEntry';
import { enterTest } from '@/state/enterTest';
import { triggerHapticFeedback } from '@/state/shared/actions';
import {
  handleConfirmAndLinkStripeCardError,
  handleLinkStripeCardError,
  isAHandledConfirmAndLinkStripeCardError,
  isAHandledLinkStripeCardError,
} from './stripeCardErrors';
import * as actions from './subscriptionActions';
import { subscriptionApi } from './subscriptionApi';
import { LinkStripeCardFailureReason } from './subscriptionEnums';
import { subscriptionSnackbarCopy } from './subscriptionSnackbarCopy';

const CARD_CONFIRMED = 'Card confirmed';
/** How long the good news is shown, in milliseconds. */
const SUCCESS_PAUSE = 2000;
const flow = AnalyticFlow.PLUS_SIGN_UP;
const SUCCESS = { detail: 'API success' };
const FAILURE = { detail: 'API failure' };

/** Whoever has left the page where they linked their card is led nowhere. */
const goOn = (page: AskingPage, go: typeof navigatorNavigate, route?: RouteName, params?: object) => {
  // Without a route the user stays where they are. `sideways` is spread last, so it wins over a
  // param of the same name.
  if (route) page.leadOn(() => go(route, { ...params, ...sideways }));
};
/**
 * Calling this or `fail` vibrates nothing yet: the effect runs when the saga delegates to it with
 * `yield*`.
 */
const succeed = () => put(triggerHapticFeedback('notificationSuccess'));
const fail = () => put(triggerHapticFeedback('notificationError'));

/** What a job's errors say, where it has no messages for the user. */
const reasonIn = (errors: JobFailure['errors']) =>
  getAsyncJobErrorMessage(errors, subscriptionSnackbarCopy.ERROR_ADDING_CARD);

export function* linkStripeCard({ payload }: ReturnType<typeof actions.linkStripeCard.request>) {
  const { addressPostalCode, onSuccessGoToRoute, onSuccessRouteParams = {}, flow: ownFlow } = payload;
  const page = new AskingPage();
  // Analytics and the backend get the sign-up flow as a fallback, whereas the actions carry
  // `ownFlow` as it came, so undefined stays undefined there.
  const way = ownFlow ?? flow;
  logEventDeprecated(AnalyticEvents.PLUS_LINK_STRIPE_REQUEST, { detail: 'API request start', flow: way });

  const result = yield* call(cardEntry.createPaymentMethod, addressPostalCode);
  // Ends by `stripeCardLinkEnded` instead of the failure action, and without a vibration. The
  // return also keeps `result.paymentMethod` from being read after an error.
  if (result.error) {
    logEventDeprecated(AnalyticEvents.CREATE_PAYMENT_METHOD_FAILURE, { ...FAILURE, result, flow: way });
    yield* showToast(handleLinkStripeCardError(LinkStripeCardFailureReason.EXCEPTION));
    yield* put(actions.stripeCardLinkEnded());
    return;
  }
  // The second argument is the place of a set-up intent's id, as `linkIntent` shows; a single card
  // has none.
  const { success, data, errors } = yield* call(
    subscriptionApi.linkStripeCard,
    result.paymentMethod.id,
    undefined,
    way,
  );
  if (success) {
    yield* put(
      actions.linkStripeCard.success({
        onSuccessGoToRoute,
        onSuccessRouteParams,
        linkedCard: data,
        flow: ownFlow,
      }),
    );
    logEventDeprecated(AnalyticEvents.PLUS_LINK_STRIPE_SUCCESS, { ...SUCCESS, flow: way });
    // A request without a route succeeds quietly: its action is dispatched, but nothing vibrates
    // and no page opens.
    if (onSuccessGoToRoute) yield* succeed();
    goOn(page, navigatorNavigate, onSuccessGoToRoute, onSuccessRouteParams);
    return;
  }
  yield* put(actions.linkStripeCard.failure({ data: errors, flow: ownFlow }));
  yield* fail();
  // With the default `isHandled` any reason will do. A failure without usable details gives
  // undefined, and then the stock text is shown.
  const toast = explainLink(errors) ?? handleLinkStripeCardError();
  logEventDeprecated(AnalyticEvents.PLUS_LINK_STRIPE_FAILURE, { ...FAILURE, flow: way, message: toast.text });
  yield* showToast(toast);
}

function* showToast({ toastVariant: variant, text }: { toastVariant: ToastVariant; text: string }) {
  yield* put(send({ variant, text }));
}

/** Nothing for a failure that says nothing of itself. */
function explainLink(failure?: JobFailure, isHandled: (reason: string) => boolean = () => true) {
  // Messages meant for the user come first, but need a reason that `isHandled` accepts. A reason
  // it turns down is not the end: `errors` may still supply the text, and only without those does
  // the caller get nothing.
  const { failureReason, friendlyErrorMessages, errors } = failure ?? {};
  if (failureReason && friendlyErrorMessages && isHandled(failureReason))
    return handleLinkStripeCardError(failureReason, friendlyErrorMessages);
  return errors && handleLinkStripeCardError(reasonIn(errors));
}

type Steps = actions.LoggingInfo;
type Intent = { id: string; paymentMethodId: string };

/** Has the card's processor confirm a set-up intent for the card in its field. Notes how far it came. */
function* confirmCard(postalCode: string, steps: Steps): Generator<any, Intent | undefined, any> {
  // Each flag is set to false before its call and to true once the answer is usable, so a missing
  // key means that the step was never reached. No client secret leaves just
  // `createStripeSetupIntentSuccess: false`; a card that the processor refuses leaves that one
  // true and `confirmSetupIntentSuccess: false`.
  steps.createStripeSetupIntentSuccess = false;
  const { data } = yield* call(paymentMethodsApi.createStripeSetupIntent);
  if (!data?.clientSecret) return undefined;
  steps.createStripeSetupIntentSuccess = true;

  steps.confirmSetupIntentSuccess = false;
  const { error, ...answer } = yield* call(cardEntry.confirmSetupIntent, data.clientSecret, postalCode);
  // An error leaves both ids undefined, so the one check below covers a refusal as well as an
  // answer that lacks an id.
  const { id, paymentMethodId } = error ? {} : (answer as { setupIntent: Partial<Intent> }).setupIntent;
  if (!id || !paymentMethodId) return undefined;
  steps.confirmSetupIntentSuccess = true;
  return { id, paymentMethodId };
}

/** The backend knows the intent by its id, which travels under another name. */
function* linkIntent({ id, paymentMethodId }: Intent, steps: Steps) {
  const answer = yield* call(subscriptionApi.linkStripeCard, paymentMethodId, id);
  // Noted for a refusal too. The key is absent when there was no intent to link.
  steps.linkRecurringStripeCardSuccess = answer.success;
  return answer;
}

export function* linkRecurringStripeCard({
  payload,
}: ReturnType<typeof actions.linkRecurringStripeCard.request>) {
  const { onSuccessGoToRoute, onFailureGoToRoute, onSuccessEnterTest, encryptedSynapseCardData } = payload;
  const page = new AskingPage();
  const steps: Steps = {};
  logEventDeprecated(AnalyticEvents.PLUS_LINK_RECURRING_STRIPE_CARD_REQUEST, {
    detail: 'API request start',
    flow,
  });
  const intent = yield* confirmCard(payload.addressPostalCode, steps);
  // Without a confirmed intent the backend is not asked to link anything, and `answer` stays
  // undefined.
  const answer = intent && (yield* linkIntent(intent, steps));
  const details = { requiredResponses: steps, flow };

  if (answer?.success) {
    if (onSuccessEnterTest) yield* enterTest(onSuccessEnterTest.payload);
    yield* put(postEncryptedCards({ stripeLinkedCard: answer.data, encryptedSynapseCardData }));
    yield* put(
      actions.linkRecurringStripeCard.success({
        loggingInfo: steps,
        onSuccessGoToRoute,
        linkedCard: answer.data,
      }),
    );
    yield* succeed();
    logEventDeprecated(AnalyticEvents.PLUS_LINK_RECURRING_STRIPE_CARD_SUCCESS, { ...SUCCESS, ...details });
    goOn(page, returnTo, onSuccessGoToRoute);
    return;
  }
  // Undefined when it already ended at the intent: `explainLink` then has nothing to tell, and the
  // failure route is taken.
  const failure: JobFailure | undefined = answer?.errors;
  yield* put(
    actions.linkRecurringStripeCard.failure({ loggingInfo: steps, onFailureGoToRoute, data: failure }),
  );
  yield* fail();
  const toast = explainLink(failure, isAHandledLinkStripeCardError);
  logEventDeprecated(AnalyticEvents.PLUS_LINK_RECURRING_STRIPE_CARD_FAILURE, {
    ...FAILURE,
    ...details,
    ...(toast && { message: toast.text }),
  });
  // Either a message or a new page, not both. Whoever is told something stays to try again; a
  // failure without words leads to `onFailureGoToRoute`, if the request named one.
  if (toast) yield* showToast(toast);
  else goOn(page, returnTo, onFailureGoToRoute);
}

export function* confirmAndLinkRecurringStripeCard({
  payload,
}: ReturnType<typeof actions.confirmAndLinkRecurringStripeCard.request>) {
  const { addressPostalCode, encryptedSynapseCardData, onSuccessGoToRoute, onSuccessParams } = payload;
  const { last4Digits, expiryMonth, expiryYear } = payload;
  const page = new AskingPage();
  const steps: Steps = {};
  // Takes away what an earlier try has said before this one asks anything.
  yield* put(snackbarsDismiss());
  logEventDeprecated(AnalyticEvents.PLUS_CONFIRM_AND_LINK_RECURRING_STRIPE_CARD_REQUEST, {
    detail: 'API request start',
    flow,
  });
  // The digits and the expiry are enough for this question. A card refused here gets no set-up
  // intent and does not reach the processor.
  const desired = yield* call(subscriptionApi.subscriptionCardDesirability, {
    last4Digits,
    expiryMonth,
    expiryYear,
  });
  steps.subscriptionCardDesirabilitySuccess = desired.success;
  const intent = desired.success ? yield* confirmCard(addressPostalCode, steps) : undefined;
  const answer = intent && (yield* linkIntent(intent, steps));
  const details = { requiredResponses: steps, flow };

  if (answer?.success) {
    yield* put(postEncryptedCards({ stripeLinkedCard: answer.data, encryptedSynapseCardData }));
    // The array form of `call` keeps `page` as `this` inside `follow`. The callback's turn comes
    // before the success action, so it must not count on the state that action leaves.
    yield* call([page, page.follow], payload.onSuccessCallback);
    yield* put(
      actions.confirmAndLinkRecurringStripeCard.success({
        loggingInfo: steps,
        onSuccessGoToRoute,
        onSuccessParams,
      }),
    );
    yield* succeed();
    logEventDeprecated(AnalyticEvents.PLUS_CONFIRM_AND_LINK_RECURRING_STRIPE_CARD_SUCCESS, {
      ...SUCCESS,
      ...details,
    });
    yield* page.tell(CARD_CONFIRMED, true);
    // Gives the message its 2 seconds on this page. By now the success action is out and only the
    // way on is waiting.
    yield* delay(SUCCESS_PAUSE);
    goOn(page, returnTo, onSuccessGoToRoute, onSuccessParams);
    return;
  }
  // Takes the errors of the step that refused: the desirability check or the link. A card that may
  // pay but got no confirmed intent leaves this undefined, which `explainConfirmation` answers
  // with the stock text.
  const failure: JobFailure | undefined = desired.success ? answer?.errors : desired.errors;
  yield* put(actions.confirmAndLinkRecurringStripeCard.failure({ loggingInfo: steps, data: failure }));
  yield* fail();
  // `told` holds the reason, the raw errors or nothing, and goes to analytics alone; the user sees
  // `text`.
  const { text, ...told } = explainConfirmation(failure);
  logEventDeprecated(AnalyticEvents.PLUS_CONFIRM_AND_LINK_RECURRING_STRIPE_CARD_FAILURE, {
    ...FAILURE,
    ...details,
    ...told,
    message: text,
  });
  yield* page.tell(text);
}

/**
 * Tries three sources in turn: the backend's messages for a reason in the enum, the text found in
 * the job's errors, the stock text. An empty list of messages counts as none. There is always a
 * text, so unlike `linkRecurringStripeCard` this link needs no failure route.
 */
function explainConfirmation({ failureReason, friendlyErrorMessages, errors }: JobFailure = {}) {
  if (
    failureReason &&
    friendlyErrorMessages?.length &&
    isAHandledConfirmAndLinkStripeCardError(failureReason)
  ) {
    const { text } = handleConfirmAndLinkStripeCardError(failureReason, friendlyErrorMessages);
    return { text, failureReason };
  }
  if (errors) return { text: handleConfirmAndLinkStripeCardError(reasonIn(errors)).text, errors };
  return { text: handleConfirmAndLinkStripeCardError().text };
}

/** A failure says nothing: the card that paid goes on paying. */
export function* changeDefaultStripeCard({
  payload,
}: ReturnType<typeof actions.changeDefaultStripeCard.request>) {
  const { id, onSuccessGoToRoute, onSuccessParams, skipSuccessScreen } = payload;
  const page = new AskingPage();
  const { success, data, errors } = yield* call(subscriptionApi.changeDefaultStripeCard, id);
  if (!success) {
    yield* put(actions.changeDefaultStripeCard.failure({ data: errors }));
    return;
  }
  yield* put(
    actions.changeDefaultStripeCard.success({
      onSuccessGoToRoute,
      onSuccessParams,
      linkedCard: data,
      skipSuccessScreen,
    }),
  );
  yield* succeed();
  // Skipping goes straight to the wanted page, or nowhere if none was named. Otherwise the success
  // screen opens in either case and receives that page and its params as params of its own.
  if (skipSuccessScreen) {
    goOn(page, navigatorNavigate, onSuccessGoToRoute, onSuccessParams);
    return;
  }
  goOn(page, navigatorNavigate, Routes.CreditBuilderCardOnboardingSubscriptionCardSuccessScreen, {
    onSuccessGoToRoute,
    onSuccessParams,
  });
}
