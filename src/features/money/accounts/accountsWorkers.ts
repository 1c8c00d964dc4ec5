import { call, delay, put, race, take } from 'typed-redux-saga';
import { insisting } from '@/api/settle';
import { forgetAccounts } from '@/features/money/transactions/state/actions';
import { selectKnownAccountIds } from '@/features/money/transactions/state/selectors';
import { sayThatItFailed, send, ToastType } from '@/notices/toasts';
import { untilFetched } from '@/state/fetches';
import { isAuthenticatedUser } from '@/state/shared/selectors';
import { on, onEach, select } from '@/state/workers';
import { selectAccounts } from './accountSelectors';
import { accountsApi } from './accountsApi';
import { accountsCopy } from './accountsCopy';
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
import type { BankLogin } from './bankRecords';

/** Between two looks at banks that are importing, in milliseconds. */
const IMPORT_POLL_INTERVAL = 3000;

/** Keeps the stored banks when a fetch fails. A visitor has none. */
function* onGetAccounts() {
  if (!(yield* select(isAuthenticatedUser))) return true;
  const { data } = yield* call(accountsApi.getLogins);
  if (data) yield* put(getAccounts.success(data));
  return Boolean(data);
}

/** Whoever has linked no bank has none: that is an answer, too. */
function* onGetMainAccount() {
  const { success, data: account } = yield* call(accountsApi.getMainAccount);
  if (account) yield* put(getMainAccount.success(account.id));
  return success;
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
  const { success, data: account, errors } = yield* call(insisting(accountsApi.toggleAccount), payload);
  if (!success) {
    yield* put(showAccountVisibility.failure(errors));
    yield* sayThatItFailed();
  } else if (account) yield* put(showAccountVisibility.success(account));
  else return;
  // Also takes back what was refused.
  yield* put(getAccounts.request());
}

function* onDeleteAccount({ payload }: ReturnType<typeof deleteAccount.request>) {
  const { success } = yield* call(accountsApi.deleteAccount, payload);
  const isGone = success || (yield* hasGone(({ accounts }) => accounts.some(({ id }) => id === payload.id)));
  yield* put(isGone ? deleteAccount.success(true) : deleteAccount.failure(false));
  if (isGone) yield* forget([payload.id]);
}

/** What is removed takes its transactions along, and changes the totals. */
function* forget(accountIds: string[]) {
  yield* put(forgetAccounts(accountIds));
  yield* put(getAccounts.request());
}

function* onDeleteLogin({ payload }: ReturnType<typeof deleteLogin.request>) {
  const answer = yield* call(accountsApi.deleteLogin, payload);
  const isGone = answer.success || (yield* hasGone(({ id }) => id === payload.id));
  yield* put(isGone ? deleteLogin.success(answer) : deleteLogin.failure(answer));
  if (!isGone) return;
  // The bank has left the store already, and its accounts with it.
  const left = (yield* select(selectAccounts)).map(({ id }) => id);
  const known = (yield* select(selectKnownAccountIds)) ?? [];
  yield* forget(known.filter(id => !left.includes(id)));
}

/** For the list after a removal that went wrong, in milliseconds. */
const LONGEST_LOOK = 5000;

/**
 * A removal without a good answer may have been made all the same: the list tells. It also brings back what the backend
 * has kept. Nobody is to believe that their data are gone while they aren't.
 */
function* hasGone(isWhatWasToGo: (bank: BankLogin) => boolean) {
  yield* put(getAccounts.request());
  const { answer } = yield* race({ answer: take(getAccounts.success), late: delay(LONGEST_LOOK) });
  if (answer && !answer.payload.banks.some(isWhatWasToGo)) return true;
  yield* put(send({ text: accountsCopy.REMOVE_FAILED, type: ToastType.error }));
  return false;
}

function* onUpdateMainAccount({ payload }: ReturnType<typeof updateMainAccount.request>) {
  const { data: account } = yield* call(accountsApi.updateMainAccount, payload);
  if (account) yield* put(updateMainAccount.success(account.id));
  // A lost answer says nothing: the user's choice stands until the backend has told which account holds.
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
  yield* on(getMainAccount.request, untilFetched(onGetMainAccount));
  yield* on(identifyMainAccount.request, onIdentifyMainAccount);
  yield* onEach(showAccountVisibility.request, onShowAccountVisibility);
  yield* onEach(deleteAccount.request, onDeleteAccount);
  yield* onEach(deleteLogin.request, onDeleteLogin);
  yield* on(updateMainAccount.request, onUpdateMainAccount);
  yield* on(checkForTransactions.request, onCheckForTransactions);
}
