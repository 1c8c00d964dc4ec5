/*
 * Carries one request to link a card from its start to a settled end, as a saga. onLinkCard turns
 * the wanted purposes into two flags and starts run, which builds the provider entries, sends them
 * in one call, and then goes either to explainRefusal or to finish. A step gives up by throwing a
 * LinkFailure that holds the words for the user; the catch in onLinkCard turns it into the failure
 * action and the message. One AskingPage is made per request and handed down, so the later steps
 * deal with the same page. cardLinkEnded is put last, however the link ended.
 */
import { call, delay, put, take } from 'typed-redux-saga';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { toMessage } from '@/api/endpoint';
import { AsyncJobFailureReason } from '@/api/jobEnumerations';
import type { JobFailure } from '@/api/serverJobs';
import { telling } from '@/api/settle';
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import { getFailureReasonOrErrorMessage } from '@/features/advances/salaryAdvance/getFailureReasonOrErrorMessage';
import { setCardLinkingErrorCategory } from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { navigatorGoBack, navigatorNavigate, navigatorPop, returnTo } from '@/navigation/navigationService';
import { Routes, sideways } from '@/navigation/routes';
import { snackbarsDismiss } from '@/notices/snackbarsSlice';
import { enterTest } from '@/state/enterTest';
import { reportFault } from '@/state/faults';
import { selectIsInMultivariateTest } from '@/state/shared/selectors';
import { select } from '@/state/workers';
import { quietly } from '@/utils/quietly';
import { AskingPage } from '../askingPage';
import { cardLinkEnded, getPaymentMethods, linkBank, linkCard, postEncryptedCards } from '../paymentActions';
import { CardLinkingIntent, CardLinkPurpose, PaymentMethodProvider } from '../paymentEnums';
import { cardLink } from '../paymentsApi';
import { selectActiveSubscriptionCardChecks, selectActiveSubscriptionCardDetails } from '../paymentsSlice';
import type { LinkCardRequest } from './linkCardRequest';
import { extractProviderPublicKey, generateLinkCardPayload } from './linkPayloads';
import { warnOfPrepaidCard } from './prepaidWarning';
import {
  ERRORS,
  generateStripePayload,
  generateSynapsePayload,
  generateTabapayPayload,
  getPublicKeys,
  LinkFailure,
} from './providerEntries';

/** How long the good news is shown, in milliseconds. */
const SUCCESS_PAUSE = 2000;

/**
 * Both may be true at once. Both false is refused at the start of run.
 */
type Purposes = { subscription: boolean; salaryAdvance: boolean };
type LinkJobFailure = JobFailure & { errorCategory?: string };

const logFailure = (details: object) =>
  logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_LINK_CARD_FAILURE, { ...details });

/** What each provider is to be told of the card. */
function* buildEntries(purpose: Purposes, { cardData, encryptedCardId }: LinkCardRequest) {
  // A failed key request throws inside getPublicKeys, so the list is there from here on. Either
  // provider's key may still be missing from it and is then undefined.
  const keys = yield* getPublicKeys();
  const synapseKey = extractProviderPublicKey(PaymentMethodProvider.SYNAPSE, keys);
  const tabapayKey = extractProviderPublicKey(PaymentMethodProvider.TABAPAY, keys);
  // Advances can use the entered card or the id of a stored copy; with neither, no entry for
  // advances is built.
  const forAdvances = purpose.salaryAdvance && Boolean(cardData ?? encryptedCardId);

  // Only an entered card with a postal code gives a Stripe entry; a stored id does not. The other
  // two keys go along so that encrypted copies can be made for them in the same step.
  const stripe =
    purpose.subscription && cardData?.postalCode
      ? yield* generateStripePayload(cardData, synapseKey, tabapayKey)
      : undefined;
  // One key is enough: with a Synapse key and no Tabapay key the link goes on with the Synapse
  // entry alone.
  if (forAdvances && !synapseKey && !tabapayKey) {
    logFailure({ reason: 'Missing Cash Advance key', status: { sy: 'missing', t: 'missing' } });
    throw new LinkFailure(ERRORS.MISSING_SALARY_ADVANCE_KEY);
  }
  const source = { cardData, encryptedCardId };
  // Both generators throw when they cannot build an entry, so undefined afterwards means that the
  // key is absent or that nothing is built for advances.
  const synapse = forAdvances && synapseKey ? yield* generateSynapsePayload(synapseKey, source) : undefined;
  const tabapay = forAdvances && tabapayKey ? generateTabapayPayload(tabapayKey, source) : undefined;

  // Who asked for both is not told that all is well when only advances have got their card.
  if (purpose.subscription && forAdvances && !stripe) {
    // At least one of sy and t is true here, since a key was found and its generator did not
    // throw. An entered card without a postal code, wanted for both purposes, ends up here.
    const allRequiredPayloadsAvailable = { st: false, sy: Boolean(synapse), t: Boolean(tabapay) };
    logFailure({ purpose, reason: 'There is a missing provider payload', allRequiredPayloadsAvailable });
    throw new LinkFailure(ERRORS.PROVIDER_PAYLOADS_MISMATCH);
  }
  return { stripe, synapse, tabapay };
}

/**
 * Returns false on failure instead of throwing, so that a card already linked is not reported as
 * failed. The outcome actions carry no mark of their request: the first one to arrive ends the
 * wait.
 */
function* refreshPaymentMethods() {
  yield* put(getPaymentMethods.request());
  const { type } = yield* take([getPaymentMethods.success.type, getPaymentMethods.failure.type]);
  return type === getPaymentMethods.success.type;
}

/**
 * Asked twice, for the details sent along with the call and again in finish, so that both agree on
 * whether a bank link follows.
 */
const bringsBank = ({ salaryAdvance }: Purposes, { cardLinkIntent }: LinkCardRequest) =>
  salaryAdvance && cardLinkIntent === CardLinkingIntent.ADD_NEW;

/**
 * Unlike the refresh, a failure here throws and ends the whole request as failed, although the
 * card itself is linked. The flag is false because this throw already brings its own message.
 */
function* linkMainAccount() {
  yield* put(linkBank.request({ throwErrorOnFailure: false }));
  const { type } = yield* take([linkBank.success.type, linkBank.failure.type]);
  if (type === linkBank.failure.type) throw new LinkFailure(ERRORS.LINK_BANK_FAILURE);
}

/**
 * The callback is described by an action to put and the two action types to wait for. Without one
 * there is nothing to wait for, and that counts as success.
 */
function* followUp({ onCardLinkSuccessCallback: next }: LinkCardRequest) {
  if (!next) return true;
  yield* put(next.request);
  const { type } = yield* take([next.success, next.failure]);
  return type === next.success;
}

/** The card is linked: what else belongs to it, and the way on. */
function* finish(purpose: Purposes, request: LinkCardRequest, page: AskingPage) {
  // The card is linked, whether or not the list can be had.
  const isRefreshed = yield* refreshPaymentMethods();
  if (bringsBank(purpose, request)) yield* linkMainAccount();

  // Read only after the refresh, because the checks in the store describe the new card only then.
  // If the refresh failed they may belong to the card before it, hence isRefreshed in the next
  // condition.
  const checks = yield* select(selectActiveSubscriptionCardChecks);
  const isPrepaid = purpose.subscription && isRefreshed && checks?.cardTypePrepaid;
  const course = isPrepaid ? yield* warnOfPrepaidCard(request.presentCardTypeWarning, page) : 'ends well';
  // Leaves without linkCard.success or linkCard.failure; cardLinkEnded from onLinkCard is then the
  // only sign that this link is done.
  if (course === 'is over') return;

  const isFollowedUp = yield* followUp(request);
  if (!isFollowedUp) {
    logFailure({ purpose, reason: 'Card linking callback failure' });
    throw new LinkFailure(ERRORS.CARD_LINK_CALLBACK_FAILURE);
  }

  // The page is passed as context because follow is called as a detached method and would lose its
  // `this`.
  yield* call([page, page.follow], request.onSuccessCallback);
  yield* put(linkCard.success());
  // A label setting left undefined still shows the message; only an explicit false hides it. A
  // course of 'ends quietly' skips both the message and the pause.
  if (request.showSuccessSnackbar !== false && course === 'ends well') {
    yield* page.tell(request.onSuccessSnackbarLabel, true);
    yield* delay(SUCCESS_PAUSE);
  }
  const { onSuccessNavigation, onSuccessGoToRoute, onSuccessParams } = request;
  // The three steps are independent and run in this order, so a request may pop and then also go
  // to a route. `sideways` is spread last and wins over an entry of the same name in
  // onSuccessParams.
  page.leadOn(() => {
    if (onSuccessNavigation?.pop) navigatorPop();
    if (onSuccessNavigation?.goBack) navigatorGoBack();
    if (onSuccessGoToRoute) returnTo(onSuccessGoToRoute, { ...onSuccessParams, ...sideways });
  });
}

/** Returns true where the user is led to mend their address, and nothing is left to say. */
function* explainRefusal(
  purpose: Purposes,
  failure: LinkJobFailure | undefined,
  request: LinkCardRequest,
  page: AskingPage,
) {
  // A refusal without details leaves both fields undefined and falls through to the general
  // message.
  const { failureReason, errorCategory } = failure ?? {};
  const { TABAPAY_AVS_ERROR_SELF_RESOLVE_FLOW, PAYMENT_METHODS_CASH_ADVANCE_PREPAID_CARD_WARNING } =
    MultivariateTests;
  const { B_SIDE } = MultivariateTestBucket;
  if (failureReason === AsyncJobFailureReason.AVS_FAILED) {
    // The test is entered only once this refusal has happened, and before the user's side of it is
    // read.
    yield* enterTest(TABAPAY_AVS_ERROR_SELF_RESOLVE_FLOW);
    const canMendIt = yield* select(selectIsInMultivariateTest, TABAPAY_AVS_ERROR_SELF_RESOLVE_FLOW, B_SIDE);
    if (canMendIt && request.shouldHandleAvsErrors !== false && page.isInFront) {
      // This path returns instead of throwing, so it must do for itself what the catch in
      // onLinkCard does otherwise: run the failure callback and put the failure action, once each.
      quietly(() => request.onFailureCallback?.());
      yield* put(linkCard.failure());
      navigatorNavigate(Routes.AddressMismatchDrawer);
      return true;
    }
  }
  if (failureReason === AsyncJobFailureReason.CARD_IS_PREPAID) {
    yield* enterTest(PAYMENT_METHODS_CASH_ADVANCE_PREPAID_CARD_WARNING);
  }
  // Read for any refusal that gets this far, prepaid or not, because both the log and the choice
  // of words take it.
  const isInPrepaidTest = yield* select(
    selectIsInMultivariateTest,
    PAYMENT_METHODS_CASH_ADVANCE_PREPAID_CARD_WARNING,
    B_SIDE,
  );
  logFailure({
    purpose,
    reason: 'Card linking failed',
    failureReason,
    cardLinkingErrorCategory: errorCategory,
    isInPaymentMethodsCashAdvancePrepaidCardWarningBSide: isInPrepaidTest,
  });
  // Has to come before the throw, which ends this generator.
  yield* put(setCardLinkingErrorCategory(errorCategory));
  // The first argument stays undefined when there is no failure object, but becomes an empty list
  // when there is one without errors, so the helper can tell the two apart.
  throw new LinkFailure(
    getFailureReasonOrErrorMessage(
      failure && (failure.errors ?? []),
      failureReason,
      ERRORS.CARD_LINKING_FAILURE,
      isInPrepaidTest,
    ),
  );
}

/** A stored copy is one of the card that pays for the subscription. */
function* copiedCard({ encryptedCardId }: LinkCardRequest) {
  // The details are used only if the ids match; otherwise they would describe a different card
  // from the one being linked.
  const card = yield* select(selectActiveSubscriptionCardDetails);
  if (!card || card.encryptedCardId !== encryptedCardId) return undefined;
  const { last4Digits: last4, expiryMonth, expiryYear } = card;
  return { last4, expiryMonth, expiryYear };
}

function* run(purpose: Purposes, request: LinkCardRequest, page: AskingPage) {
  // Thrown within the try of onLinkCard, so a request without a purpose gets the same failure
  // action and message as other failures.
  if (!purpose.subscription && !purpose.salaryAdvance) {
    logFailure({ reason: 'No purpose provided' });
    throw new LinkFailure(ERRORS.MISSING_CARD_LINK_PURPOSE);
  }
  const { stripe, synapse, tabapay } = yield* buildEntries(purpose, request);
  const body = generateLinkCardPayload({
    stripePayload: stripe?.formattedStripePayload,
    synapsePayload: synapse,
    tabapayPayload: tabapay,
  });
  // `purposes` holds what was asked for, while those in `body` follow from the entries built. The
  // store is consulted only when no card was entered.
  const link = { body, purposes: purpose, card: request.cardData ?? (yield* copiedCard(request)) };
  const details = { successLabel: request.onSuccessSnackbarLabel, bringsBank: bringsBank(purpose, request) };
  const { success, data, errors, kind } = yield* call(cardLink.pay, link, details);
  // Without an answer it is open whether the card was linked, so this is told in its own words and
  // not explained as a refusal.
  if (kind === 'no_answer') throw new LinkFailure(ERRORS.LINK_UNKNOWN);
  if (!success) {
    // Either throws or has already put the failure action, so nothing may follow it here.
    yield* explainRefusal(purpose, errors, request, page);
    return;
  }
  logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_LINK_CARD_SUCCESS, { purpose });
  // Copies are stored only if the request wants it, the backend returned the linked card and a
  // Stripe entry was built. The rest pattern drops the entry and keeps the encrypted copies.
  // Nothing waits for the outcome of storing them.
  if (request.storeEncryptedCards && data?.stripe && stripe) {
    const { formattedStripePayload, ...copies } = stripe;
    yield* put(postEncryptedCards({ stripeLinkedCard: data.stripe, ...copies }));
  }
  yield* finish(purpose, request, page);
}

/** Links a card for the subscription, for advances or for both, and all that hangs on it. */
export function* onLinkCard({ payload: request }: ReturnType<typeof linkCard.request>) {
  const page = new AskingPage();
  // A request that names only SUBSCRIPTION gives { subscription: true, salaryAdvance: false }.
  const purpose = {
    subscription: request.cardLinkPurpose.includes(CardLinkPurpose.SUBSCRIPTION),
    salaryAdvance: request.cardLinkPurpose.includes(CardLinkPurpose.SALARY_ADVANCE),
  };
  logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_LINK_CARD_REQUEST, { purpose });
  // How the last try ended is no longer true.
  yield* put(snackbarsDismiss());
  try {
    yield* telling(cardLink, run(purpose, request, page));
  } catch (error) {
    // A LinkFailure is an expected end with words for the user. Anything else is reported as a
    // fault, and the user sees the default text, as also when toMessage yields nothing.
    if (!(error instanceof LinkFailure)) reportFault(error);
    logFailure({ purpose, reason: 'Error thrown' });
    quietly(() => request.onFailureCallback?.());
    yield* put(linkCard.failure());
    yield* page.tell((error instanceof LinkFailure && toMessage(error)) || ERRORS.DEFAULT);
  } finally {
    // In the finally block so that it also follows the early returns and a cancelled saga. After a
    // success it comes behind the pause and the navigation.
    yield* put(cardLinkEnded());
  }
}
