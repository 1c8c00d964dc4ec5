/*
 * Runs the wallet set-up behind its pages: it picks the page to open, creates the payments user,
 * links a bank account and reports what fails. Pages dispatch request actions, the workers call
 * the wallet API, and the answers go back as actions on the wallet slice. The verification status
 * is the thread through it all, as it decides the next page both on opening and after a submit.
 * Workers that wait note the page in front before they do, and hand it to the navigation helpers
 * afterwards. Where an answer gets lost, the server's state is asked for before failure is
 * declared.
 */
import { call, put, take } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { getCreditBuilderCardTopupSources } from '@/features/card/state/cardActions';
import { UserDetailsUpdateFlow, updateUserDetails } from '@/features/profile/user/userDetailsUpdate';
import { selectIsUSUser } from '@/features/profile/user/userSlice';
import {
  navigateFrom,
  navigatorNavigate,
  navigatorRemove,
  navigatorReplace,
  onceInFront,
  pageInFront,
  returnTo,
} from '@/navigation/navigationService';
import { type RouteName, Routes, sideways } from '@/navigation/routes';
import { externalLinks, externalURL } from '@/notices/externalLinks';
import { sayThatItFailed, send, ToastType } from '@/notices/toasts';
import { openWebviewURL } from '@/notices/webview';
import { triggerHapticFeedback } from '@/state/shared/actions';
import { briefly, on, onEach, onFirst, select } from '@/state/workers';
import { walletApi } from '../walletApi';
import { walletCopy } from '../walletCopy';
import { DwollaVerificationStatus, WalletSetupStage } from '../walletEnums';
import {
  getWallets,
  linkBankToDwolla,
  openWalletOnboarding,
  selectDwollaVerificationStatus,
  selectIsWalletKnown,
  selectSSN,
  selectUserHasActiveWallet,
  setDwollaVerificationStatus,
  setWalletSetupStage,
  submitCreateDwollaUser,
} from '../walletSlice';
import { dwollaVerificationStatusText } from '../walletStatusText';

/**
 * The payload key is left out altogether when nothing is given, since spreading false adds no
 * keys. A payload of null is still logged.
 */
const logFailure = (stage: WalletSetupStage, payload?: unknown) =>
  logEventDeprecated(AnalyticEvents.WALLET_ONBOARDING, {
    stage,
    action: 'failed',
    ...(payload !== undefined && { payload }),
  });

function* sayThatDetailsFailed() {
  yield* put(send({ text: walletCopy.SUBMIT_DETAILS_ERRORS }));
  yield* put(triggerHapticFeedback('notificationError'));
}

/** Where the set-up goes on, by what the payments company thinks of the user. */
export function dwollaVerificationStateToSetupPage({
  dwollaVerificationStatus,
  hasWallet = false,
}: {
  dwollaVerificationStatus?: DwollaVerificationStatus;
  hasWallet?: boolean;
}): RouteName {
  switch (dwollaVerificationStatus) {
    case DwollaVerificationStatus.VERIFIED:
      // A verified user still needs a bank account to fill the wallet from, so the finish page is
      // for those who already have a wallet.
      return hasWallet ? Routes.WalletSetupFinishScreen : Routes.WalletSetupLinkBankScreen;
    case DwollaVerificationStatus.RETRY:
      return Routes.WalletSetupRetryScreen;
    case DwollaVerificationStatus.DOCUMENT:
      return Routes.WalletSetupKYCScreen;
    // Takes in an unknown status as well as SUBMITTED and SUSPENDED. For the last two,
    // sayWhyItBeginsAnew adds a message.
    default:
      return Routes.WalletSetupStartScreen;
  }
}

/** For them the set-up begins anew: it says why. */
function* sayWhyItBeginsAnew(status?: DwollaVerificationStatus) {
  const isSubmitted = status === DwollaVerificationStatus.SUBMITTED;
  // Past this line the status is one of two values. All others, undefined included, leave without
  // a message.
  if (!isSubmitted && status !== DwollaVerificationStatus.SUSPENDED) return;
  const text = dwollaVerificationStatusText(false)[status].title;
  yield* put(send({ text, type: isSubmitted ? ToastType.success : ToastType.error }));
}

/** Nobody with a wallet is asked for their details because the answers are late. */
const waitForAnswers = briefly(function* () {
  // Checks again after each action, because one of them alone need not make the wallet known. When
  // it is known from the start, nothing is waited for.
  while (!(yield* select(selectIsWalletKnown))) {
    yield* take([getWallets.success.type, setDwollaVerificationStatus.type]);
  }
});

function* onOpenWalletOnboarding({ payload: pageWithWallet }: ReturnType<typeof openWalletOnboarding>) {
  // Read before the wait below, so that navigateFrom gets the page on which the user asked, even
  // if they have moved on since.
  const page = pageInFront();
  const isUSUser = yield* select(selectIsUSUser);
  logEventDeprecated(AnalyticEvents.WALLET_ONBOARDING_PRESS, { isUSUser });
  if (!isUSUser) {
    yield* put(openWebviewURL({ url: externalLinks(externalURL.CREATE_WALLET) }));
    return;
  }
  yield* waitForAnswers();
  // That nothing is known doesn't mean that there is no wallet.
  if (!(yield* select(selectIsWalletKnown))) {
    yield* sayThatItFailed();
    return;
  }
  const dwollaVerificationStatus = yield* select(selectDwollaVerificationStatus);
  const hasWallet = yield* select(selectUserHasActiveWallet);
  // Without a page to go to, a user with a wallet falls through to the choice by status: VERIFIED
  // then gives the finish page.
  if (hasWallet && pageWithWallet) {
    navigateFrom(page, pageWithWallet);
    return;
  }
  navigateFrom(page, dwollaVerificationStateToSetupPage({ dwollaVerificationStatus, hasWallet }));
  yield* sayWhyItBeginsAnew(dwollaVerificationStatus);
}

function* onUserDetailsFailure({ payload }: ReturnType<typeof updateUserDetails.failure>) {
  // The same failure action serves other flows of user details, which must not cause a wallet
  // message.
  if (payload?.flow !== UserDetailsUpdateFlow.WALLET_SETUP) return;
  logFailure(WalletSetupStage.ABOUT_YOU, payload);
  yield* sayThatDetailsFailed();
}

/** Without an answer, a new state of the user's is the answer. */
function* askForStatus(held?: DwollaVerificationStatus) {
  const { data } = yield* call(walletApi.getDwollaVerificationStatus);
  // An unchanged status proves nothing about the submit, so it counts as no answer. Held RETRY and
  // fetched RETRY give undefined; held RETRY and fetched DOCUMENT give DOCUMENT.
  return data === held ? undefined : data;
}

function* onSubmitCreateDwollaUser() {
  const page = pageInFront();
  const held = yield* select(selectDwollaVerificationStatus);
  const ssn = yield* select(selectSSN);
  const { data, kind } = yield* call(walletApi.createDwollaUser, ssn);
  // Three cases: an answer with a status is used as it is, a refusal is final, and anything else
  // may have gone through unheard, so the status is fetched and compared with the one held before
  // the call.
  const status = data ?? (kind === 'refused' ? undefined : yield* askForStatus(held));
  if (!status) {
    yield* put(submitCreateDwollaUser.failure());
    logFailure(WalletSetupStage.SSN_LAST_4);
    yield* sayThatDetailsFailed();
    return;
  }
  // Stored before moving on, because the pages of the set-up read it: useDetailsSubmit, for one,
  // picks its next route by it.
  yield* put(setDwollaVerificationStatus(status));
  yield* put(submitCreateDwollaUser.success());
  // hasWallet keeps its default of false here, so VERIFIED leads to linking a bank.
  const next = dwollaVerificationStateToSetupPage({ dwollaVerificationStatus: status });
  navigateFrom(page, next, sideways);
  yield* sayWhyItBeginsAnew(status);
}

type BankLink = ReturnType<typeof linkBankToDwolla.request>['payload'];

/** Hands the user back to where they wanted an account for. */
function* goOn({ onSuccessGoToRoute: route }: BankLink, page?: string) {
  if (route === Routes.WalletSettingsScreen) {
    // The settings page lies underneath already, so taking the linking page away is enough to
    // return to it.
    navigatorRemove(page);
    yield* put(send({ text: walletCopy.PAYMENT_ACCOUNT_UPDATED, type: ToastType.success }));
    return;
  }
  const isForCard =
    route === Routes.CreditBuilderCardACHSetupSuccess ||
    route === Routes.CreditBuilderCardRecurringPaymentSetupScreen;
  // The new account is to appear among the card's top-up sources, so they are requested before the
  // user is sent on.
  if (isForCard) yield* put(getCreditBuilderCardTopupSources.request());
  // The route is opened inside the callback, which leaves the moment to onceInFront. The recurring
  // payment page is tested before the general card case, as isForCard is true for it too.
  onceInFront(page, () => {
    if (route === Routes.CreditBuilderCardRecurringPaymentSetupScreen) {
      // Whoever only switches to their bank returns to what they have entered.
      returnTo(route, { ...sideways, topupSource: 'ach' });
    } else if (route === Routes.CheckingEligibilityScreen) {
      navigatorReplace(route, { ...sideways, isSalaryAdvanceJourneyEnd: true });
    } else if (isForCard) navigatorReplace(route, sideways);
    else navigatorNavigate(route, sideways);
  });
}

/** The answer may have got lost, and the account be linked all the same. */
function* isLinked(accountId: string) {
  // A failed call leaves no data, and the empty default then makes the answer false: the link
  // counts as failed.
  const { data = [] } = yield* call(walletApi.getWallets);
  return data.some(wallet => wallet.dwollaConnectedBankAccountId === accountId);
}

function* onLinkBank({ payload }: ReturnType<typeof linkBankToDwolla.request>) {
  const page = pageInFront();
  const { accountId, noWalletRequirement, isSalaryAdvanceJourney } = payload;
  const link = noWalletRequirement
    ? walletApi.linkBankToDwollaNoWalletRequirement
    : walletApi.linkBankToDwolla;
  const { success, data: status, errors, kind } = yield* call(link, accountId);
  // Only a link through a wallet can be looked up afterwards, since isLinked searches the list of
  // wallets. A refusal is an answer, so it isn't looked up either.
  const isLost = !success && !noWalletRequirement && kind !== 'refused';
  // The lookup runs only when the first answer was lost; after a plain success or a refusal no
  // second call is made.
  if (success || (isLost && (yield* isLinked(accountId)))) {
    // A link confirmed by the lookup may come without a status, and the stored one is then left
    // alone.
    if (status) yield* put(setDwollaVerificationStatus(status));
    yield* put(getWallets.request());
    yield* put(linkBankToDwolla.success());
    yield* goOn(payload, page);
    return;
  }
  // The failure page needs both an error from the server and the salary advance journey. In other
  // cases a toast shows the server's message, or the general text when that is missing or empty.
  if (errors && isSalaryAdvanceJourney) navigateFrom(page, Routes.ACHLinkFailureScreen, sideways);
  else yield* put(send({ text: errors?.errorMessage || walletCopy.SUBMIT_DETAILS_ERRORS }));
  yield* put(linkBankToDwolla.failure());
  logFailure(WalletSetupStage.LINK_BANK);
  yield* put(triggerHapticFeedback('notificationError'));
}

function* onStageChange({ payload: stage }: ReturnType<typeof setWalletSetupStage>) {
  logEventDeprecated(AnalyticEvents.WALLET_SETUP_STAGE_CHANGE, { stage });
  yield* put(triggerHapticFeedback('impactLight'));
}

/**
 * Binds each action to its worker. A worker that isn't started from here does not react to its
 * action.
 */
export function* setupSaga() {
  yield* on(openWalletOnboarding, onOpenWalletOnboarding);
  yield* onEach(updateUserDetails.failure, onUserDetailsFailure);
  yield* onFirst(linkBankToDwolla.request, onLinkBank);
  yield* onFirst(submitCreateDwollaUser.request, onSubmitCreateDwollaUser);
  yield* onEach(setWalletSetupStage, onStageChange);
}
