/*
 * Runs the background work behind payment methods: fetching them, sending encrypted card copies,
 * linking a bank or a card, and repaying an advance. rootSaga binds a handler to its action; a
 * handler calls the API, puts the success or failure action that the payments slice listens to,
 * and tells the user where somebody should know. Repayments and card links also have a teller that
 * rootSaga hands to `resuming`, for outcomes that the page which asked is no longer there to hear.
 * The order of the puts matters in several places, since the slice derives its busy and repaid
 * flags from it.
 */
import { call, delay, fork, put, take } from 'typed-redux-saga';
import { AnalyticsStatusType } from '@/analytics/analyticsEnums';
import { AnalyticEvents, logEventApiResponse, logEventDeprecated } from '@/analytics/analyticsLogging';
import { resuming, telling } from '@/api/settle';
import { getFailureReasonOrErrorMessage } from '@/features/advances/salaryAdvance/getFailureReasonOrErrorMessage';
import {
  getSalaryAdvanceData,
  setSalaryAdvanceIsLoading,
} from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { selectMainAccountId } from '@/features/money/accounts/accountSelectors';
import { getMainAccount } from '@/features/money/accounts/accountsSlice';
import { navigatorRemoveWhere } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { SnackbarType, snackbarShow, snackbarsDismiss } from '@/notices/snackbarsSlice';
import { untilFetched } from '@/state/fetches';
import { briefly, onEach, onFirst, select, startAll } from '@/state/workers';
import { quietly } from '@/utils/quietly';
import { AskingPage } from './askingPage';
import {
  copiedProviders,
  generateEncryptedCardsPayload,
  generateLinkBankPayload,
} from './linking/linkPayloads';
import {
  cardLinkEnded,
  getPaymentMethods,
  linkBank,
  linkCard,
  postEncryptedCards,
  repayAdvance,
} from './paymentActions';
import {
  checkCardErrors,
  checkSalaryAdvanceCardUsability,
  checkSubscriptionCardForSalaryAdvanceCompatibility,
  checkSubscriptionCardStorageMethod,
} from './paymentCardChecks';
import { CardLinkingIntent } from './paymentEnums';
import { paymentMethodsCopy } from './paymentMethodsCopy';
import type { PaymentMethodsData } from './paymentRecords';
import { cardLink, paymentMethodsApi, repayment } from './paymentsApi';

/** Says of each card whether it can serve advances. */
function judged({ salaryAdvance, subscription }: PaymentMethodsData): PaymentMethodsData {
  // Undefined when there is no subscription card or it came without checks; the check functions
  // below are given that as it is.
  const { checks } = subscription.activeCard;
  // Copies every level that it adds to, so the fetched data is left unchanged. Without a card for
  // advances the salaryAdvance key is left out altogether rather than set to undefined.
  return {
    ...(salaryAdvance && {
      salaryAdvance: {
        ...salaryAdvance,
        activeCard: {
          ...salaryAdvance.activeCard,
          usability: {
            usable: checkSalaryAdvanceCardUsability(salaryAdvance.activeCard.checks),
            error: checkCardErrors(salaryAdvance.activeCard.checks),
          },
        },
      },
    }),
    subscription: {
      ...subscription,
      activeCard: {
        ...subscription.activeCard,
        compatibility: {
          salaryAdvance: {
            compatible: checkSubscriptionCardForSalaryAdvanceCompatibility(checks),
            storageMethod: checkSubscriptionCardStorageMethod(checks),
            error: checkCardErrors(checks),
          },
        },
      },
    },
  };
}

/** What is stored stays when the fetch fails. */
function* onGetPaymentMethods() {
  const { success, data, errors } = yield* call(paymentMethodsApi.getPaymentMethods);
  yield* put(success ? getPaymentMethods.success(judged(data)) : getPaymentMethods.failure(errors));
  // Handed back to untilFetched, which wraps this saga in rootSaga.
  return success;
}

/** Nobody waits for it: without the copies the card only has to be entered again for advances. */
function* onPostEncryptedCards({ payload: copies }: ReturnType<typeof postEncryptedCards>) {
  logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_ENCRYPTED_CARDS_REQUEST, {
    availableProviders: copiedProviders(copies),
  });
  yield* call(paymentMethodsApi.postEncryptedCards, generateEncryptedCardsPayload(copies));
  // Marks the end of the request, not its success: the result of the call is not looked at.
  logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_ENCRYPTED_CARDS_COMPLETE);
}

const WENT_WRONG = 'Something went wrong. Please try again';

/**
 * The order decides the slice's isLoading: the request raises it and the failure right behind
 * lowers it, so the flag is down although the fetch may still be running.
 */
function* noteBankFailure(details: object) {
  logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_LINK_BANK_FAILURE, { ...details });
  yield* put(getPaymentMethods.request());
  yield* put(linkBank.failure());
}

function* onLinkBank({ payload }: ReturnType<typeof linkBank.request>) {
  const mainAccountId = yield* select(selectMainAccountId);
  logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_LINK_BANK_REQUEST);
  yield* put(setSalaryAdvanceIsLoading(true));
  // The selector may yield null, whereas the payload takes only a string or nothing.
  const body = generateLinkBankPayload({ mainAccountId: mainAccountId ?? undefined });
  const { success, errors } = yield* call(paymentMethodsApi.linkBank, body);
  yield* put(setSalaryAdvanceIsLoading(false));
  if (success) {
    logEventDeprecated(AnalyticEvents.PAYMENT_METHODS_LINK_BANK_SUCCESS);
    yield* put(linkBank.success());
    return;
  }
  yield* noteBankFailure({ reason: 'Link bank failure', failureReason: errors?.failureReason });
  // Only an explicit false keeps the failure quiet. A request without a payload, or without the
  // flag, goes on to the second entry and the snackbar.
  if (payload?.throwErrorOnFailure === false) return;
  // Where nobody else tells of it, the reports know it by two entries.
  yield* noteBankFailure({ reason: 'Error thrown' });
  yield* put(snackbarShow({ text: WENT_WRONG, type: SnackbarType.ERROR }));
}

/** How long the good news is shown, in milliseconds. */
const SUCCESS_PAUSE = 3000;

/**
 * Waits for either ending, so a failed read of the advance does not keep the repayment's good news
 * waiting.
 */
const refreshAdvance = briefly(function* () {
  yield* put(getSalaryAdvanceData.request());
  yield* take([getSalaryAdvanceData.success.type, getSalaryAdvanceData.failure.type]);
});

const { PAYMENT_COMPLETE, PAYMENT_FAILED, PAYMENT_UNKNOWN } =
  paymentMethodsCopy.PaymentMethodsAdvanceRepaymentScreen;

/**
 * Both may be missing, as when no page of this run has asked; AskingPage.gone then takes the
 * page's place.
 */
type Asking = { page?: AskingPage; onSuccessCallback?: () => unknown };

/** Nothing but the payment itself says how it went: what follows it may fail without a word. */
function* tellOfRepayment(
  { success, errors, kind }: Awaited<ReturnType<typeof repayment.pay>>,
  { page = AskingPage.gone, onSuccessCallback }: Asking = {},
) {
  // Where the backend gave no reason, the kind of failure is logged instead, for example
  // 'no_answer'.
  logEventApiResponse({
    name: 'payment_methods_cash_advance_trigger_repayment',
    statusType: success ? AnalyticsStatusType.SUCCESS : AnalyticsStatusType.FAILED,
    ...(!success && { extra: { failureReason: errors?.failureReason ?? kind } }),
  });
  if (!success) {
    yield* put(repayAdvance.failure(errors));
    // The store gets a failure in either case, which frees the button, but without an answer the
    // money may have moved, so the text must not claim that the payment failed.
    yield* page.tell(kind === 'no_answer' ? PAYMENT_UNKNOWN : PAYMENT_FAILED);
    return;
  }
  // Has to come before the success action. The slice takes back isAdvanceRepaid when a record
  // arrives that shows an open advance, so a record still saying 'active' would undo the mark if
  // it were read afterwards.
  yield* refreshAdvance();
  yield* put(repayAdvance.success());
  yield* call([page, page.follow], onSuccessCallback);
  yield* page.tell(PAYMENT_COMPLETE, true);
  // By now the message is out. What follows the pause only clears the page away and has nothing
  // more to say about the payment.
  repayment.told();
  yield* delay(SUCCESS_PAUSE);
  // It may have been opened anew meanwhile: nothing is owed there any more.
  navigatorRemoveWhere(({ name }) => name === Routes.PaymentMethodsAdvanceRepaymentScreen);
}

function* onRepayAdvance({ payload }: ReturnType<typeof repayAdvance.request>) {
  // The callback is split off because the remaining params go into the request body.
  const { onSuccessCallback, ...params } = payload;
  const page = new AskingPage();
  // Clears messages of an earlier attempt, so that an old failure doesn't stand beside the new
  // outcome.
  yield* put(snackbarsDismiss());
  const outcome = yield* call(repayment.pay, params);
  yield* telling(repayment, tellOfRepayment(outcome, { page, onSuccessCallback }));
}

/** At its start the app doesn't know the main account yet. */
function* linkBankOnceKnown() {
  // Waits only if the id is missing. If the account were already loaded, its success action might
  // have passed and the wait might not end.
  if (!(yield* select(selectMainAccountId))) yield* take(getMainAccount.success.type);
  yield* put(linkBank.request({ throwErrorOnFailure: false }));
}

/** Of a card that an earlier run of the app has sent. */
function* tellOfCard(
  { success, errors, kind }: Awaited<ReturnType<typeof cardLink.pay>>,
  { successLabel, bringsBank }: { successLabel?: string; bringsBank: boolean },
) {
  // Asked for after a failure too: without an answer the card may have been linked all the same,
  // and the fresh list shows it.
  yield* put(getPaymentMethods.request());
  // Forked because it may have to wait for the main account, which must not delay the message
  // about the card.
  if (success && bringsBank) yield* fork(linkBankOnceKnown);
  const { SUCCESS, ERRORS } = paymentMethodsCopy.CardLinkDrawer[CardLinkingIntent.ADD_NEW];
  const failure =
    kind === 'no_answer'
      ? ERRORS.LINK_UNKNOWN
      : getFailureReasonOrErrorMessage(errors?.errors, errors?.failureReason, ERRORS.CARD_LINKING_FAILURE);
  yield* AskingPage.gone.tell(success ? (successLabel ?? SUCCESS) : failure, success);
}

/** Encryption weighs too much for every start of the app. */
function* onLinkCard(request: ReturnType<typeof linkCard.request>) {
  // A module that cannot be loaded becomes undefined here, so the request still ends through the
  // failure path below instead of throwing.
  const linking = yield* call(() => import('./linking/linkCardWorker').catch(() => undefined));
  if (linking) {
    yield* linking.onLinkCard(request);
    return;
  }
  quietly(() => request.payload.onFailureCallback?.());
  yield* put(linkCard.failure());
  // Needed besides the failure action, which lowers only isLoading: without it isLinkingCard would
  // stay true and the button would stay busy.
  yield* put(cardLinkEnded());
  yield* put(snackbarShow({ text: WENT_WRONG, type: SnackbarType.ERROR }));
}

export function* rootSaga() {
  yield* onEach(postEncryptedCards, onPostEncryptedCards);
  yield* onEach(linkCard.request, onLinkCard);
  yield* onEach(linkBank.request, onLinkBank);
  yield* onEach(getPaymentMethods.request, untilFetched(onGetPaymentMethods));
  // Differs from the handlers above on purpose: a second press must not start a second run, as
  // that could ask for the same money twice.
  yield* onFirst(repayAdvance.request, onRepayAdvance);
  // Comes last because the tellers put requests of their own, such as getPaymentMethods and
  // linkBank, and those need their handlers in place.
  yield* startAll([resuming(repayment, tellOfRepayment), resuming(cardLink, tellOfCard)]);
}
