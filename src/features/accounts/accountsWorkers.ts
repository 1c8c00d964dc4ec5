import { call, delay, put } from 'typed-redux-saga';
import { forOneUser } from '@/features/chat/workers/forOneUser';
import { send, ToastType } from '@/features/notifications/toasts';
import { isAuthenticatedUser } from '@/state/shared/selectors';
import { select, takeLatest } from '@/state/workers';
import { accountsApi } from './accountsApi';
import {
  checkForTransactions,
  deleteAccount,
  deleteLogin,
  getAccounts,
  getMainAccount,
  identifyMainAccount,
  showAccountVisibility,
  updateMainAccount,
} from './accountsSlice';

/** Between two looks at banks that are importing, in milliseconds. */
const IMPORT_POLL_INTERVAL = 3000;

/** Keeps the stored banks when a fetch fails. */
function* onGetAccounts() {
  if (!(yield* select(isAuthenticatedUser))) return;
  const { data } = yield* call(accountsApi.getLogins);
  if (data) yield* put(getAccounts.success(data));
}

function* onGetMainAccount() {
  const { data: account } = yield* call(accountsApi.getMainAccount);
  if (account) yield* put(getMainAccount.success(account.id));
}

function* onIdentifyMainAccount({ payload }: ReturnType<typeof identifyMainAccount.request>) {
  const { data: account } = yield* call(accountsApi.identifyMainAccount);
  if (account) {
    yield* put(identifyMainAccount.success(account.id));
    payload?.onSuccessCallback?.();
  } else {
    yield* put(identifyMainAccount.failure());
    yield* put(send({ text: 'Something went wrong, try again..', type: ToastType.error }));
  }
}

function* onShowAccountVisibility({ payload }: ReturnType<typeof showAccountVisibility.request>) {
  const { success, data: account, errors } = yield* call(accountsApi.toggleAccount, payload);
  if (!success) yield* put(showAccountVisibility.failure(errors));
  if (!account) return;
  yield* put(showAccountVisibility.success(account));
  yield* put(getAccounts.request());
}

function* onDeleteAccount({ payload }: ReturnType<typeof deleteAccount.request>) {
  const { success } = yield* call(accountsApi.deleteAccount, payload);
  yield* put(success ? deleteAccount.success(true) : deleteAccount.failure(false));
}

function* onDeleteLogin({ payload }: ReturnType<typeof deleteLogin.request>) {
  const answer = yield* call(accountsApi.deleteLogin, payload);
  yield* put(answer.success ? deleteLogin.success(answer) : deleteLogin.failure(answer));
}

function* onUpdateMainAccount({ payload }: ReturnType<typeof updateMainAccount.request>) {
  const { data: account } = yield* call(accountsApi.updateMainAccount, payload);
  if (!account) return;
  yield* put(updateMainAccount.success(account.id));
  yield* put(getMainAccount.request());
}

/** An answer without a list tells nothing: the next one may. A failure ends the wait, so that nobody is held up. */
function* onCheckForTransactions() {
  for (;;) {
    const { success, data: answer } = yield* call(accountsApi.getLoginsData);
    const logins: { attributes?: Record<string, unknown> }[] | undefined = answer?.data;
    const isImporting = logins?.some(({ attributes }) => attributes?.['display-status'] === 'importing');
    if (!success || isImporting === false) break;
    yield* delay(IMPORT_POLL_INTERVAL);
  }
  yield* put(checkForTransactions.success());
}

export function* rootSaga() {
  yield* takeLatest(getAccounts.request, forOneUser(onGetAccounts));
  yield* takeLatest(getMainAccount.request, forOneUser(onGetMainAccount));
  yield* takeLatest(identifyMainAccount.request, forOneUser(onIdentifyMainAccount));
  yield* takeLatest(showAccountVisibility.request, forOneUser(onShowAccountVisibility));
  yield* takeLatest(deleteAccount.request, forOneUser(onDeleteAccount));
  yield* takeLatest(deleteLogin.request, forOneUser(onDeleteLogin));
  yield* takeLatest(updateMainAccount.request, forOneUser(onUpdateMainAccount));
  yield* takeLatest(checkForTransactions.request, forOneUser(onCheckForTransactions));
}
