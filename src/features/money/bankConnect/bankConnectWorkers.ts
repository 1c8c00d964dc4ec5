import { call, put, take } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import type { HttpError } from '@/api/exchange';
import { selectShowNotificationCenter } from '@/features/shell/notifications/center/notificationsCenterSlice';
import {
  findOpenRoute,
  navigateFrom,
  navigatorReplaceByKey,
  pageInFront,
} from '@/navigation/navigationService';
import { Routes, sideways } from '@/navigation/routes';
import { send, ToastType } from '@/notices/toasts';
import { bankLink } from '@/platform/bankLink';
import type { AnyAction } from '@/state/reducer';
import { setMultivariateTest } from '@/state/shared/actions';
import { dispatch } from '@/state/store';
import { currentVisit } from '@/state/visits';
import { briefly, on, onEach, select } from '@/state/workers';
import {
  selectAccountsFinishedSyncing,
  selectBanks,
  selectDisconnectedBanks,
} from '../accounts/accountSelectors';
import {
  forgetConnectingBank,
  forgetReconnectingBank,
  getAccounts,
  setConnectingBank,
  setReconnectingBank,
} from '../accounts/accountsSlice';
import { bankConnectCopy } from './bankConnectCopy';
import {
  BankConnectStage,
  connectBank,
  connectedBankCompleted,
  connectedBankExited,
  getAuthorisedPlaidToken,
  type Opening,
  onPlaidLinkExit,
  onPlaidLinkSuccess,
  reconnectBank,
  reconnectBankById,
  reconnectedBankCompleted,
  setBankConnectStage,
} from './bankConnectSlice';
import { PlaidIntent, plaidApi } from './plaidApi';
import { exitWithoutSecrets, withoutSecrets } from './withoutSecrets';

type Completion = ReturnType<typeof connectedBankCompleted.request>['payload'];

const cannotConnect = () =>
  send({ id: 'bank-connect-no-token-on-open', text: bankConnectCopy.ERROR_TOAST, type: ToastType.error });

function* openPlaidWidget(opening: Opening) {
  const { token, ...context } = opening;
  if (!token) {
    logEventDeprecated(AnalyticEvents.BANK_CONNECT_PLAID_NO_TOKEN_ON_OPEN, opening);
    yield* put(cannotConnect());
    return;
  }
  // The kit calls back long after this worker has ended, and maybe after its user has gone.
  const visit = currentVisit();
  const forWhoeverAsked = (result: AnyAction) => {
    if (visit === currentVisit()) dispatch(result);
  };
  bankLink.open({
    token,
    onSuccess: success => forWhoeverAsked(onPlaidLinkSuccess({ ...success, ...context, linkToken: token })),
    onExit: exit => forWhoeverAsked(onPlaidLinkExit({ ...exit, linkToken: token })),
  });
}

function* getToken() {
  const { success, data: token } = yield* call(plaidApi.getToken, PlaidIntent.DEFAULT);
  if (success) yield* put(getAuthorisedPlaidToken.success(token));
  else logEventDeprecated(AnalyticEvents.BANK_CONNECT_PLAID_NO_TOKEN);
}

function* onConnectBank({ payload }: ReturnType<typeof connectBank>) {
  const { plaidIntent, openModal, onSuccessGoToRoute } = payload ?? {};
  const { success, data: token } = yield* call(plaidApi.getToken, plaidIntent);
  if (!success) {
    logEventDeprecated(AnalyticEvents.BANK_CONNECT_PLAID_NO_TOKEN);
    yield* put(getAuthorisedPlaidToken.failure());
    yield* put(cannotConnect());
    // Somebody who signs up finds the way out there.
    if (openModal) yield* offerAnotherTry();
    return;
  }
  yield* put(getAuthorisedPlaidToken.success(token));
  yield* openPlaidWidget({ token, openModal, onSuccessGoToRoute });
}

function* onReconnectBankById({ payload: loginId }: ReturnType<typeof reconnectBankById>) {
  const bank = (yield* select(selectBanks)).find(({ id }) => id === loginId);
  if (bank) yield* put(reconnectBank(bank));
  else logEventDeprecated(AnalyticEvents.BANK_CONNECT_PLAID_NO_BANK);
}

function* onReconnectBank({ payload: bank }: ReturnType<typeof reconnectBank>) {
  if (bank.reconnectAsNewLogin) {
    logEventDeprecated(AnalyticEvents.BANK_CONNECT_PLAID_FAKE_RECONNECT, bank);
    yield* put(connectBank());
    return;
  }
  const { success, data: token, errors } = yield* call(plaidApi.getReconnectToken, bank.id);
  if (success) {
    yield* put(getAuthorisedPlaidToken.success(token));
    yield* openPlaidWidget({ token, loginIdForReconnect: bank.id, bank });
    return;
  }
  logEventDeprecated(AnalyticEvents.BANK_CONNECT_PLAID_NO_TOKEN, bank);
  if ((errors as HttpError).answer?.status === 404) {
    logEventDeprecated(AnalyticEvents.BANK_CONNECT_PLAID_FAKE_RECONNECT_BECAUSE_NOT_FOUND, bank);
    yield* put(connectBank());
  } else {
    yield* put(cannotConnect());
  }
}

function* onSuccessCallback({ payload }: ReturnType<typeof onPlaidLinkSuccess>) {
  const { metadata, loginIdForReconnect, bank, linkToken, openModal, onSuccessGoToRoute } = payload;
  logEventDeprecated(AnalyticEvents.BANK_CONNECT_PLAID_SUCCESS_CALLBACK, {
    ...withoutSecrets(payload),
    isReconnect: Boolean(bank),
  });
  if (loginIdForReconnect) {
    yield* put(
      reconnectedBankCompleted.request({ loginUuid: loginIdForReconnect, linkToken, onSuccessGoToRoute }),
    );
    if (bank) yield* put(setReconnectingBank(bank));
    return;
  }
  yield* put(connectedBankCompleted.request({ ...metadata, linkToken, openModal, onSuccessGoToRoute }));
  if (metadata.institution) yield* put(setConnectingBank(metadata.institution));
}

function* onExitCallback({ payload: exit }: ReturnType<typeof onPlaidLinkExit>) {
  const { metadata } = exit;
  if (metadata?.status) yield* put(setBankConnectStage({ stage: BankConnectStage.ERROR, metadata }));
  logEventDeprecated(AnalyticEvents.BANK_CONNECT_PLAID_EXIT, exitWithoutSecrets(exit));
  yield* put(connectedBankExited.request(exit));
}

function* connectBankExited({ payload: exit }: ReturnType<typeof connectedBankExited.request>) {
  if (!exit.error) return;
  const { success, errors } = yield* call(plaidApi.onError, exit);
  if (!success) yield* put(connectedBankExited.failure(errors));
}

/**
 * A phone sends again by itself what got no answer, and the second time is refused. The user's banks tell whether there
 * is a new one: nobody is to link it twice.
 */
function* hasNewBank(known: string[]) {
  yield* askForBanks();
  return (yield* select(selectBanks)).some(({ id }) => !known.includes(id));
}

function* askForBanks() {
  yield* put(getAccounts.request());
  yield* take([getAccounts.success.type, getAccounts.failure.type]);
}

function* isLost(loginId: string) {
  return (yield* select(selectDisconnectedBanks)).some(({ id }) => id === loginId);
}

/** Of a bank that was lost until now. */
function* isRepaired(loginId: string) {
  if (!(yield* isLost(loginId))) return false;
  yield* askForBanks();
  return !(yield* isLost(loginId));
}

function* connectBankCompleted({ payload: completion }: ReturnType<typeof connectedBankCompleted.request>) {
  const page = pageInFront();
  yield* put(setBankConnectStage({ stage: BankConnectStage.CONNECTING }));
  // As long as no list of them has come, none can be told to be new.
  const known =
    (yield* select(selectAccountsFinishedSyncing)) && (yield* select(selectBanks)).map(({ id }) => id);
  const { success, data: sides, errors } = yield* call(plaidApi.onSuccess, completion);
  if (!success && !(known && (yield* briefly(hasNewBank)(known)))) {
    const { message, answer } = errors as HttpError;
    logEventDeprecated(AnalyticEvents.BANK_CONNECT_FAILED, {
      error_message: message,
      bank_connect_error: (answer?.data as { error?: unknown } | undefined)?.error,
    });
    if (completion.institution) yield* put(forgetConnectingBank(completion.institution));
    yield* put(connectedBankCompleted.failure(errors));
    yield* put(cannotConnect());
    return;
  }
  if (sides) yield* put(setMultivariateTest(sides));
  yield* put(connectedBankCompleted.success(completion));
  yield* leadOn(page, completion);
}

/** The answer may take its time: whoever has left the page that waits for it stays where they are. */
function* leadOn(page: string | undefined, { openModal, onSuccessGoToRoute }: Completion) {
  if (onSuccessGoToRoute) navigateFrom(page, onSuccessGoToRoute, { isSalaryAdvanceJourney: true });
  else if (!openModal) yield* put(setBankConnectStage({ stage: BankConnectStage.FINISH }));
  else if (page && findOpenRoute(({ key }) => key === page)) {
    navigatorReplaceByKey(page, Routes.BankConnectSuccessScreen);
  }
}

function* onSuccessBankConnected({ payload: completion }: ReturnType<typeof connectedBankCompleted.success>) {
  logEventDeprecated(AnalyticEvents.BANK_CONNECT_PLAID_SUCCESS, withoutSecrets(completion));
  logEventDeprecated(AnalyticEvents.BANK_CONNECT_SUCCESS, { isMilestoneEvent: true }, true);
  yield* put(
    send({ id: 'bank-connect-success', text: bankConnectCopy.SUCCESS_TOAST, type: ToastType.success }),
  );
}

/** Nobody is left waiting for a login that doesn't come. */
function* offerAnotherTry() {
  yield* put(setBankConnectStage({ stage: BankConnectStage.ERROR }));
}

function* reconnectBankCompletedRequest({
  payload: { onSuccessGoToRoute, ...reconnection },
}: ReturnType<typeof reconnectedBankCompleted.request>) {
  const page = pageInFront();
  const { success: isTaken, errors } = yield* call(plaidApi.onReconnectSuccess, reconnection);
  const success = isTaken || (yield* briefly(isRepaired)(reconnection.loginUuid));
  if (onSuccessGoToRoute) navigateFrom(page, onSuccessGoToRoute, { isSalaryAdvanceJourney: true });
  if (success) {
    yield* put(reconnectedBankCompleted.success());
    if (yield* select(selectShowNotificationCenter)) {
      navigateFrom(page, Routes.NotificationsCenterScreen, sideways);
    }
    return;
  }
  yield* put(reconnectedBankCompleted.failure(errors));
  yield* put(forgetReconnectingBank({ id: reconnection.loginUuid }));
  yield* put(cannotConnect());
}

export function* rootSaga() {
  yield* onEach(connectedBankCompleted.request, connectBankCompleted);
  yield* onEach(connectedBankCompleted.success, onSuccessBankConnected);
  yield* onEach(connectedBankCompleted.failure, offerAnotherTry);
  yield* onEach(reconnectedBankCompleted.request, reconnectBankCompletedRequest);
  yield* onEach(connectedBankExited.request, connectBankExited);
  yield* onEach(onPlaidLinkExit, onExitCallback);
  yield* onEach(onPlaidLinkSuccess, onSuccessCallback);
  yield* on(reconnectBank, onReconnectBank);
  yield* on(reconnectBankById, onReconnectBankById);
  yield* on(getAuthorisedPlaidToken.request, getToken);
  yield* on(connectBank, onConnectBank);
}
