/*
 * Sells the card's subscription and then opens its account, and tells how each went. Both payments
 * end in one of three ways: paid, refused with errors, or unknown because no answer came. A
 * success refreshes the configuration before the next page opens and the page with the offer is
 * removed. The subscription first waits for the user's transactions to be imported and may be
 * refused here without any payment call. The tellers are shared between the live requests and
 * resuming, so they take what they need from the outcome and the order, not from the page.
 */
import { call, delay, put, race, take } from 'typed-redux-saga';
import { AsyncJobErrorType, AsyncJobFailureReason } from '@/api/jobEnumerations';
import { resuming, telling } from '@/api/settle';
import { FlowType, RequestState } from '@/config/enumerations';
import { sayThatPaymentIsUnknown } from '@/features/advances/payments/paymentNotices';
import { checkForTransactions } from '@/features/money/accounts/accountsSlice';
import {
  findOpenRoute,
  navigatorNavigate,
  navigatorRemoveWhere,
  pageInFront,
} from '@/navigation/navigationService';
import { type RouteName, Routes, sideways } from '@/navigation/routes';
import { send } from '@/notices/toasts';
import { platformUtils } from '@/state/deviceInformation';
import { getEnvironmentVariables } from '@/state/shared/actions';
import { briefly, onFirst, select, startAll } from '@/state/workers';
import * as actions from '../cardActions';
import { selectCanUseAddToWalletFeature, selectDeviceHasNativeWallet } from '../cardSelectors';
import { CreditBuilderCardRequest, type RequestError } from '../cardState';
import { OnboardingEvent } from '../onboardingEvents';
import { cardAccount, cardSubscription, toRequestErrors } from '../signUpApi';
import { setRequest } from './requests';
import { track } from './signUpTracking';

const { NONE, PROCESSING, SUCCESSFUL } = RequestState;
const { SUBSCRIBE, CREATE_ACCOUNT } = CreditBuilderCardRequest;
const { CBC_SUBSCRIBE_SUBMIT, CBC_SETUP_CARD_SUBMIT } = OnboardingEvent;

const NOT_ORDERED = 'Your card isn’t ordered yet, and no money has moved. Have another go';

/** What the user may use hangs on what they have paid for. */
const refreshConfiguration = briefly(function* () {
  yield* put(getEnvironmentVariables.request());
  // Either answer ends the wait, so a failed refresh doesn't stop a paid order from being shown.
  yield* take([getEnvironmentVariables.success.type, getEnvironmentVariables.failure.type]);
});

/** What has become of money shows wherever the user is. The page that offered it goes: nobody pays there again. */
function showPaid(offer: RouteName, route: RouteName, params: object) {
  // The new page opens before the offer is taken away. The offer is found by name, so this works
  // whatever page is in front when the outcome arrives.
  navigatorNavigate(route, params);
  navigatorRemoveWhere(({ name }) => name === offer);
}

function* sayThatNobodyKnows(request: CreditBuilderCardRequest) {
  // The state goes back to NONE, and neither a success nor a failure action is put: claiming
  // either could be untrue, and a failure would invite a second payment.
  yield* setRequest(request, NONE);
  yield* sayThatPaymentIsUnknown();
}

/** In milliseconds. A bank may take hours to tell its transactions. */
const LONGEST_IMPORT = 120_000;

/**
 * Only a success ends this wait. A failed import leaves it waiting until the delay in onSubscribe
 * wins the race.
 */
function* untilImported() {
  yield* put(checkForTransactions.request());
  yield* take(checkForTransactions.success.type);
}

function* onSubscribe({ payload }: ReturnType<typeof actions.subscribe.request>) {
  const page = pageInFront();
  yield* setRequest(SUBSCRIBE, PROCESSING);
  // The race cancels whichever side loses. A delay that runs out yields true, so isTooLate is true
  // after 120,000 ms, which is two minutes, and undefined when the import came first. The page is
  // checked before isTooLate, so someone who has left sees no failure page either.
  const { isTooLate } = yield* race({
    imported: call(untilImported),
    isTooLate: delay(LONGEST_IMPORT),
  });
  // Whoever has turned away in the meantime doesn't pay by surprise.
  if (pageInFront() !== page) yield* setRequest(SUBSCRIBE, NONE);
  else if (!isTooLate) {
    yield* telling(cardSubscription, tellOfSubscription(yield* call(cardSubscription.pay, payload)));
  } else {
    // Nothing has been charged at this point. The error is built by hand so that a wait that took
    // too long follows the same path as a refusal from the payment call.
    const reason = AsyncJobFailureReason.INSUFFICIENT_TRANSACTIONS_ON_LOGINS;
    yield* refuseSubscription([{ type: AsyncJobErrorType.NORMAL, reason }]);
  }
}

function* tellOfSubscription(outcome: Awaited<ReturnType<typeof cardSubscription.pay>>) {
  if (outcome.success) {
    yield* put(actions.subscribe.success());
    // This waits for the configuration, so the setup page doesn't open while the old one is still
    // being replaced.
    yield* refreshConfiguration();
    yield* track(CBC_SUBSCRIBE_SUBMIT, FlowType.SUCCESS);
    yield* setRequest(SUBSCRIBE, SUCCESSFUL);
    showPaid(
      Routes.CreditBuilderCardOnboardingSubscribeScreen,
      Routes.CreditBuilderCardOnboardingSetupCardIntroScreen,
      { onBackRoute: Routes.CreditBuilderCardOnboardingChecklistScreen },
    );
  } else if (outcome.kind === 'no_answer') yield* sayThatNobodyKnows(SUBSCRIBE);
  else yield* refuseSubscription(toRequestErrors(outcome));
}

/**
 * Serves both the import that took too long and a refused payment. The errors travel in the
 * failure action, put before the page opens, since the page isn't given them as parameters.
 */
function* refuseSubscription(errors: RequestError[]) {
  yield* track(CBC_SUBSCRIBE_SUBMIT, FlowType.FAIL, { errors });
  yield* put(actions.subscribe.failure({ request: SUBSCRIBE, errors }));
  navigatorNavigate(Routes.CreditBuilderCardOnboardingPaymentFailureScreen, sideways);
}

type Order = ReturnType<typeof actions.createAccount.request>['payload'];

function* onCreateAccount({ payload }: ReturnType<typeof actions.createAccount.request>) {
  yield* setRequest(CREATE_ACCOUNT, PROCESSING);
  // The order is handed to pay twice: as the request, and as the second argument, which has the
  // same shape as the second parameter of tellOfAccount. Keep the two in step.
  yield* telling(cardAccount, tellOfAccount(yield* call(cardAccount.pay, payload, payload), payload));
}

function* tellOfAccount(result: Awaited<ReturnType<typeof cardAccount.pay>>, order: Order) {
  // The new names are the keys that the tracking events below use.
  const { topupAmount, scheduledDate: scheduled_date, topupFrequency: frequency } = order;
  if (result.success) {
    const { isEligibleForBonus, incentiveValue } = order;
    yield* track(CBC_SETUP_CARD_SUBMIT, FlowType.SUCCESS, {
      amount: topupAmount,
      scheduled_date,
      frequency,
      result,
    });
    // The page that follows tells where the card is on its way to.
    yield* put(actions.getCreditBuilderCardShippingDetails.request());
    yield* put(actions.getCreditBuilderCardDetails.request());
    yield* refreshConfiguration();
    yield* put(actions.createAccount.success({ isEligibleForBonus, incentiveValue }));
    yield* setRequest(CREATE_ACCOUNT, SUCCESSFUL);
    // The incentive counts only for those eligible. With isEligibleForBonus false and
    // incentiveValue 50, showCard gets undefined and shows no bonus.
    yield* showCard(isEligibleForBonus ? incentiveValue : undefined);
  } else if (result.kind === 'no_answer') yield* sayThatNobodyKnows(CREATE_ACCOUNT);
  else {
    const errors = toRequestErrors(result);
    yield* track(CBC_SETUP_CARD_SUBMIT, FlowType.FAIL, { topupAmount, scheduled_date, frequency, errors });
    // Where the errors go depends on whether the legals page is still open. If it is, they go into
    // the failure action; if not, a toast speaks for them and the action carries an empty list.
    const legals = findOpenRoute(({ name }) => name === Routes.CreditBuilderCardOnboardingLegalsScreen);
    if (!legals) yield* put(send({ text: NOT_ORDERED }));
    // The legals say why, or lead to what mends it.
    yield* put(actions.createAccount.failure({ request: CREATE_ACCOUNT, errors: legals ? errors : [] }));
  }
}

/**
 * The wallet feature is asked about first, so its page wins over the bonus page and receives the
 * incentive as a parameter, which may be undefined.
 */
function* showCard(incentiveValue?: number) {
  const offer = Routes.CreditBuilderCardOnboardingLegalsScreen;
  if (yield* select(selectCanUseAddToWalletFeature)) {
    // Off iOS the && stops before the selector is read, so the parameter is false there.
    const hasNativeWallet = platformUtils.isIOS() && Boolean(yield* select(selectDeviceHasNativeWallet));
    const params = { hasNativeWallet, incentiveValue };
    showPaid(offer, Routes.CreditBuilderCardOnboardingSetupCardSuccessScreenV2, params);
  } else if (incentiveValue !== undefined) {
    // The comparison is with undefined, so an incentive of 0 still leads to the bonus page.
    const params = { ...sideways, incentiveValue };
    showPaid(offer, Routes.CreditBuilderCardOnboardingSetupCardSuccessWithBonusScreen, params);
  } else showPaid(offer, Routes.CreditBuilderCardOnboardingSetupCardSuccessScreen, sideways);
}

export function* orderSaga() {
  yield* onFirst(actions.subscribe.request, onSubscribe);
  yield* onFirst(actions.createAccount.request, onCreateAccount);
  // An outcome that arrives this way runs through the same tellers, with the same tracking,
  // actions and pages as a live one.
  yield* startAll([resuming(cardSubscription, tellOfSubscription), resuming(cardAccount, tellOfAccount)]);
}
