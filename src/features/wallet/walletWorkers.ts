/*
 * Runs the wallet's server work: loading wallets, transactions and the verification status, making
 * a first deposit and cancelling a transfer. Requests arrive as actions in dataSaga, which hands
 * them to the workers above it. Deposit and cancellation don't take a failed answer at its word
 * but read the transaction list to see what happened. Both end by asking for fresh data through
 * the same request actions.
 */
import { call, delay, put } from 'typed-redux-saga';
import type { FailureKind } from '@/api/exchange';
import { fetching, settle } from '@/api/settle';
import { send, ToastType } from '@/features/notices/toasts';
import { getSavingsGoals } from '@/features/savings/savingsSlice';
import { navigateFrom, navigatorNavigate, pageInFront } from '@/navigation/navigationService';
import { Routes, sideways } from '@/navigation/routes';
import { untilFetched } from '@/state/fetches';
import { triggerHapticFeedback } from '@/state/shared/actions';
import { selectActiveScreen } from '@/state/shared/selectors';
import { briefly, on, onEach, onFirst, select, startAll } from '@/state/workers';
import { sharedStrings } from '@/utils/copy';
import { documentSaga } from './identity/documentWorkers';
import { setupSaga } from './setUp/setupWorkers';
import { walletApi } from './walletApi';
import { walletCopy } from './walletCopy';
import { WalletTransactionCategory, WalletTransactionStatus } from './walletEnums';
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
  if (!onSuccessGoToRoute) {
    // Nobody waits to be led on here, so the fetch may take as long as it needs.
    yield* fetchWalletsUntilThere(getWallets.request());
    return;
  }
  // Noted before the wait, since the user may have moved to another page by the time the answer
  // comes.
  const page = pageInFront();
  // When the short attempt brings nothing, a request without a payload is dispatched. It comes
  // back to onGetWallets, names no route and so takes the branch above, while this run goes
  // straight on to navigate.
  if (!(yield* briefly(fetchWallets)(request))) yield* put(getWallets.request());
  navigateFrom(page, onSuccessGoToRoute, sideways);
}

/**
 * Only dispatches the three requests; it does not wait for their answers.
 */
function* refresh() {
  yield* put(getWallets.request());
  yield* put(getWalletTransactions.request());
  yield* put(getDwollaVerificationStatus.request());
}

/**
 * Counts lists that were really read, not attempts.
 */
const LISTS = 3;
/**
 * In milliseconds, and waited before every read, the first included: a deposit that never shows up
 * takes at least 9 seconds to be given up.
 */
const PAUSE = 3000;
/** After any other failure the money may have moved all the same. */
const plainNo: (FailureKind | undefined)[] = ['refused', 'not_signed_in'];

/** Looks for a deposit that was not there before. A list that can't be had says nothing, and another one is read. */
function* hasArrived(amount: number, known: string[]) {
  // The loop header has no increment, because read goes up only once a list has come.
  for (let read = 0; read < LISTS; ) {
    yield* delay(PAUSE);
    const { data } = yield* call(walletApi.getWalletTransactions);
    if (!data) continue;
    read++;
    // With amount 50 and known ids a and b, an older deposit a of 50 is passed over, while a new
    // deposit c of 50 counts as the one looked for.
    const isIt = (each: (typeof data)[number]) =>
      each.category === WalletTransactionCategory.DEPOSIT &&
      each.amount === amount &&
      !known.includes(each.id);
    if (data.some(isIt)) return true;
  }
  return false;
}

function* onCreateDeposit({ payload: amount }: ReturnType<typeof createDeposit.request>) {
  // Must be taken before the call: ids collected afterwards could include the new deposit, and
  // hasArrived would then overlook it.
  const known = (yield* select(selectWalletTransactions)).map(({ id }) => id);
  const { success, kind } = yield* call(walletApi.createDeposit, amount);
  // The list is consulted only when the answer leaves doubt. A success or a plain refusal settles
  // it at once; a failure with no kind counts as doubtful.
  const isDone = success || (!plainNo.includes(kind) && (yield* hasArrived(amount, known)));
  yield* put(isDone ? createDeposit.success() : createDeposit.failure());
  if (!isDone) {
    yield* put(send({ text: sharedStrings.GENERIC_ERROR }));
    yield* put(triggerHapticFeedback('notificationError'));
  } else if ((yield* select(selectActiveScreen)) === Routes.WalletInaugurationDepositScreen) {
    // Reached only if the deposit screen is still the active one, as the search above can last
    // long enough for the user to leave it.
    navigatorNavigate(Routes.WalletInaugurationSuccessScreen, {
      amount,
      ...sideways,
    });
  } else {
    // Elsewhere in the app a toast brings the good news, without pulling the user away from where
    // they are.
    const text = walletCopy.WalletInaugurationDepositScreen.DONE;
    yield* put(send({ text, type: ToastType.success }));
  }
  // Runs after a failure too, so the lists are asked for again whatever the outcome.
  yield* refresh();
}

/** A transfer is cancelled once. When the answer says no, the list tells whether it was cancelled before. */
function* onCancel({ payload: cancelUrl }: ReturnType<typeof cancelWalletTransaction>) {
  // Looked up before the call to get hold of the id, by which the transfer is found again in the
  // fresh list.
  const transfer = (yield* select(selectWalletTransactions)).find(each => each.cancelUrl === cancelUrl);
  let { success } = yield* call(walletApi.cancelWalletTransaction, cancelUrl);
  if (!success) {
    const { data } = yield* call(walletApi.getWalletTransactions);
    const now = data?.find(({ id }) => id === transfer?.id);
    // If the list can't be had or the transfer isn't in it, the status is undefined and the
    // cancellation counts as failed.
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
 * Cancel URLs whose cancellation is under way, shared by all runs of onCancelOnce.
 */
const cancelling = new Set<string>();
function* onCancelOnce(request: ReturnType<typeof cancelWalletTransaction>) {
  if (cancelling.has(request.payload)) return;
  // Nothing yields between the check and this line, so two runs for the same URL can't both get
  // past it.
  cancelling.add(request.payload);
  try {
    yield* onCancel(request);
  } finally {
    // Also runs when onCancel throws or is stopped; otherwise that URL would be ignored until the
    // app restarts.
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
}

export function* rootSaga() {
  yield* startAll([setupSaga, documentSaga, dataSaga]);
}
