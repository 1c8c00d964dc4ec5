/*
 * Runs the wallet's background work: loading its data, making the first deposit and cancelling
 * transactions. `rootSaga` starts this next to the set-up and document workers, and `dataSaga`
 * ties each action to its worker. Deposits and cancellations both end in `refresh`, which asks for
 * wallets, transactions and verification status again, so the lists come from the backend and
 * aren't patched here.
 */
import { call, put } from 'typed-redux-saga';
import { fetching, resuming, settle, telling } from '@/api/settle';
import { sayThatPaymentIsUnknown } from '@/features/advances/payments/paymentNotices';
import { getSavingsGoals } from '@/features/saving/savings/savingsSlice';
import { navigateFrom, navigatorNavigate, pageInFront } from '@/navigation/navigationService';
import { Routes, sideways } from '@/navigation/routes';
import { sayThatItFailed, send, ToastType } from '@/notices/toasts';
import { untilFetched } from '@/state/fetches';
import { triggerHapticFeedback } from '@/state/shared/actions';
import { selectActiveScreen } from '@/state/shared/selectors';
import { briefly, on, onEach, onFirst, select, startAll } from '@/state/workers';
import { documentSaga } from './identity/documentWorkers';
import { setupSaga } from './setUp/setupWorkers';
import { deposit, walletApi } from './walletApi';
import { walletCopy } from './walletCopy';
import { WalletTransactionStatus } from './walletEnums';
import {
  cancelWalletTransaction,
  createDeposit,
  getDwollaVerificationStatus,
  getWallets,
  getWalletTransactions,
  selectWalletTransactions,
  setDwollaVerificationStatus,
} from './walletSlice';

const fetchWallets = settle(getWallets, walletApi.getWallets);
const fetchWalletsUntilThere = untilFetched(fetchWallets);

/** Whoever is to be led on is not kept waiting by a backend that has nothing to say. */
function* onGetWallets(request: ReturnType<typeof getWallets.request>) {
  const { fetchGoals, onSuccessGoToRoute } = request.payload ?? {};
  if (fetchGoals) yield* put(getSavingsGoals.request());
  // Without a page to go to nobody is waiting, so this branch can keep at it until the wallets are
  // there.
  if (!onSuccessGoToRoute) {
    yield* fetchWalletsUntilThere(getWallets.request());
    return;
  }
  // Noted before the fetch, because the user may have moved to another page by the time it ends.
  const page = pageInFront();
  // If the brief try brings nothing, a request without payload is put. It takes the branch above,
  // so it goes on in the background and doesn't navigate a second time.
  if (!(yield* briefly(fetchWallets)(request))) yield* put(getWallets.request());
  navigateFrom(page, onSuccessGoToRoute, sideways);
}

/**
 * Only puts the requests and doesn't wait for their answers.
 */
function* refresh() {
  yield* put(getWallets.request());
  yield* put(getWalletTransactions.request());
  yield* put(getDwollaVerificationStatus.request());
}

function* onCreateDeposit({ payload: amount }: ReturnType<typeof createDeposit.request>) {
  yield* telling(deposit, tellOfDeposit(yield* call(deposit.pay, amount, amount), amount));
}

/**
 * Reached from a deposit just made and, through `resuming`, from one taken up again, so it can't
 * assume that the deposit screen is still open.
 */
function* tellOfDeposit({ success, kind }: Awaited<ReturnType<typeof deposit.pay>>, amount: number) {
  yield* put(success ? createDeposit.success() : createDeposit.failure());
  // With 'no_answer' the money may or may not have moved, so the user hears that the outcome is
  // unknown and not that it failed.
  if (!success) {
    yield* kind === 'no_answer' ? sayThatPaymentIsUnknown() : sayThatItFailed();
    yield* put(triggerHapticFeedback('notificationError'));
  } else if ((yield* select(selectActiveScreen)) === Routes.WalletInaugurationDepositScreen) {
    // Only somebody still on the deposit screen is taken to the success page. Anybody else gets a
    // toast and stays where they are.
    navigatorNavigate(Routes.WalletInaugurationSuccessScreen, { amount, ...sideways });
  } else {
    const text = walletCopy.WalletInaugurationDepositScreen.DONE;
    yield* put(send({ text, type: ToastType.success }));
  }
  yield* refresh();
}

/** A transfer is cancelled once. When the answer says no, the list tells whether it was cancelled before. */
function* onCancel({ payload: cancelUrl }: ReturnType<typeof cancelWalletTransaction>) {
  // Looked up before the call, while the stored transaction still carries this address. Its id is
  // what finds it again in the fresh list.
  const transfer = (yield* select(selectWalletTransactions)).find(each => each.cancelUrl === cancelUrl);
  let { success } = yield* call(walletApi.cancelWalletTransaction, cancelUrl);
  if (!success) {
    // Called directly and not through an action, because the answer is needed here to decide what
    // to say.
    const { data } = yield* call(walletApi.getWalletTransactions);
    const now = data?.find(({ id }) => id === transfer?.id);
    success = now?.status === WalletTransactionStatus.CANCELLED;
  }
  yield* refresh();
  yield* put(
    success
      ? send({ text: walletCopy.CANCEL_SUCCESS, type: ToastType.success })
      : send({ text: walletCopy.CANCEL_FAIL }),
  );
}

/**
 * The addresses being cancelled right now. It lives outside the generator so that all runs share
 * it.
 */
const cancelling = new Set<string>();
function* onCancelOnce(request: ReturnType<typeof cancelWalletTransaction>) {
  // A second tap on the same transaction is dropped while the first is under way; another
  // transaction has its own address and goes ahead.
  if (cancelling.has(request.payload)) return;
  cancelling.add(request.payload);
  try {
    yield* onCancel(request);
  } finally {
    // In `finally`, so the address is freed even if the worker throws or is stopped. Otherwise
    // that transaction couldn't be cancelled again in this run of the app.
    cancelling.delete(request.payload);
  }
}

function* dataSaga() {
  yield* on(
    getWalletTransactions.request,
    untilFetched(settle(getWalletTransactions, walletApi.getWalletTransactions)),
  );
  yield* on(
    getDwollaVerificationStatus.request,
    untilFetched(fetching(walletApi.getDwollaVerificationStatus, setDwollaVerificationStatus)),
  );
  yield* onEach(getWallets.request, onGetWallets);
  yield* onEach(cancelWalletTransaction, onCancelOnce);
  yield* onFirst(createDeposit.request, onCreateDeposit);
  yield* startAll([resuming(deposit, tellOfDeposit)]);
}

export function* rootSaga() {
  yield* startAll([setupSaga, documentSaga, dataSaga]);
}
