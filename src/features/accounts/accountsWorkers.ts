import { call, delay, put } from 'typed-redux-saga';
import { fetching } from '@/api/settle';
import { send, ToastType } from '@/features/notices/toasts';
import { forgetAccounts } from '@/features/transactions/state/actions';
import { selectKnownAccountIds } from '@/features/transactions/state/selectors';
import { untilFetched } from '@/state/fetches';
import { isAuthenticatedUser } from '@/state/shared/selectors';
import { on, onEach, select } from '@/state/workers';
import { accountsApi } from './accountsApi';
import {
  checkForTransactions,
  deleteAccount,
  deleteLogin,
  getAccounts,
  getMainAccount,
  identifyMainAccount,
  selectAccounts,
  showAccountVisibility,
  updateMainAccount,
} from './accountsSlice';

/** Between two looks at banks that are importing, in milliseconds. */
const IMPORT_POLL_INTERVAL = 3000;

/** Keeps the stored banks when a fetch fails. A visitor has none. */
function* onGetAccounts() {
  if (!(yield* select(isAuthenticatedUser))) return true;
  const { data } = yield* call(accountsApi.getLogins);
  if (data) yield* put(getAccounts.success(data));
  return Boolean(data);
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
  if (success) yield* forget([payload.id]);
}

/** What is removed takes its transactions along, and changes the totals. */
function* forget(accountIds: string[]) {
  yield* put(forgetAccounts(accountIds));
  yield* put(getAccounts.request());
}

function* onDeleteLogin({ payload }: ReturnType<typeof deleteLogin.request>) {
  const answer = yield* call(accountsApi.deleteLogin, payload);
  yield* put(answer.success ? deleteLogin.success(answer) : deleteLogin.failure(answer));
  if (!answer.success) return;
  // The bank has left the store already, and its accounts with it.
  const left = (yield* select(selectAccounts)).map(({ id }) => id);
  const known = (yield* select(selectKnownAccountIds)) ?? [];
  yield* forget(known.filter(id => !left.includes(id)));
}

function* onUpdateMainAccount({ payload }: ReturnType<typeof updateMainAccount.request>) {
  const { data: account } = yield* call(accountsApi.updateMainAccount, payload);
  if (!account) {
    yield* put(updateMainAccount.failure());
    return;
  }
  yield* put(updateMainAccount.success(account.id));
  yield* put(getMainAccount.request());
}

/** An answer without a list tells nothing: the next one may. A failure ends the wait, so that nobody is held up. */
function* onCheckForTransactions() {
  for (;;) {
    const { success, data: answer } = yield* call(accountsApi.getLoginsData);
    const logins = Array.isArray(answer?.data) ? answer.data : undefined;
    const isImporting = logins?.some(({ attributes }) => attributes?.['display-status'] === 'importing');
    if (!success || isImporting === false) break;
    yield* delay(IMPORT_POLL_INTERVAL);
  }
  yield* put(checkForTransactions.success());
}

export function* rootSaga() {
  yield* on(getAccounts.request, untilFetched(onGetAccounts));
  yield* on(
    getMainAccount.request,
    fetching(accountsApi.getMainAccount, ({ id }) => getMainAccount.success(id)),
  );
  yield* on(identifyMainAccount.request, onIdentifyMainAccount);
  yield* onEach(showAccountVisibility.request, onShowAccountVisibility);
  yield* onEach(deleteAccount.request, onDeleteAccount);
  yield* onEach(deleteLogin.request, onDeleteLogin);
  yield* on(updateMainAccount.request, onUpdateMainAccount);
  yield* on(checkForTransactions.request, onCheckForTransactions);
}
