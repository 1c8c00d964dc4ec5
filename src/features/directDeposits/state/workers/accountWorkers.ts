/*
 * Carries out two requests: having pay early and closing the account. Both tell three outcomes
 * apart: a yes, a no, and no certain answer. The last one is put as a cancel, which sets the
 * request back to NONE, since a failure would say more than is known. How a payout went is told by
 * `tellOfPayout`, whether it was asked for just now or is taken up again.
 */
import { call, put } from 'typed-redux-saga';
import { isPlainNo } from '@/api/exchange';
import { resuming, telling } from '@/api/settle';
import { sayThatPaymentIsUnknown } from '@/features/advances/payments/paymentNotices';
import {
  setCreditBuilderCardCancellationState,
  setOffboardingChecklistItem,
} from '@/features/card/state/cardActions';
import {
  CreditBuilderCardCancellationState,
  CreditBuilderCardOffboardingItem,
} from '@/features/card/state/cardEnums';
import { getTransactions } from '@/features/money/transactions/state/actions';
import { getInitialTransactionObject } from '@/features/money/transactions/transactionLists';
import { findOpenRoute, navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { SnackbarType, snackbarShow } from '@/notices/snackbarsSlice';
import { send, ToastType } from '@/notices/toasts';
import { on, onFirst, startAll } from '@/state/workers';
import { ChecklistItemStatus } from '@/ui/cards/checklist';
import * as actions from '../directDepositsActions';
import { directDepositsApi as api, earlyPayout } from '../directDepositsApi';
import { directDepositsCopy } from '../directDepositsCopy';
import { DirectDepositsRequest } from '../directDepositsState';
import { failureOf, logging, untilAnswered } from './requests';

const logPayout = logging('get_paid_early');

/** The page shows how it went. Whoever has left it is told wherever they are, and finds it as new. */
function* tellElsewhere(toast: Parameters<typeof send>[0]) {
  // While the page is among the open routes, the request's standing is left for it to show.
  if (findOpenRoute(({ name }) => name === Routes.DirectDepositGetPaidEarlyScreen)) return;
  yield* put(send(toast));
  // Must come after the success or failure has been put, or that would overwrite NONE and a later
  // visit would find the old result.
  yield* put(actions.getPaidEarly.cancel());
  yield* put(actions.getAdvanceablePayments.request());
}

function* tellOfPayout({ success, errors, kind }: Awaited<ReturnType<typeof earlyPayout.pay>>) {
  if (success) {
    logPayout.success();
    yield* put(actions.getPaidEarly.success());
    yield* put(getTransactions.request(getInitialTransactionObject()));
    yield* put(actions.getDirectDepositsDetails.request());
    yield* tellElsewhere({ text: directDepositsCopy.PAID_EARLY, type: ToastType.success });
    return;
  }
  logPayout.failed(errors ?? {});
  if (kind === 'no_answer') {
    yield* put(actions.getPaidEarly.cancel());
    yield* sayThatPaymentIsUnknown();
    // A list that doesn't come would look like a payment that has failed.
    const { data: payments } = yield* call(api.getAdvanceablePayments);
    // Put straight as a success, with no request or failure around it, so when no list comes the
    // earlier one and its standing stay.
    if (payments) yield* put(actions.getAdvanceablePayments.success(payments));
    return;
  }
  yield* put(actions.getPaidEarly.failure(errors));
  yield* tellElsewhere({ text: directDepositsCopy.THAT_DIDNT_WORK_FAILURE });
}

function* onGetPaidEarly({ payload }: ReturnType<typeof actions.getPaidEarly.request>) {
  logPayout.request();
  // The payout is asked for and answered before `telling` is called. `tellOfPayout` then only
  // makes a generator, which does nothing until it is run.
  yield* telling(earlyPayout, tellOfPayout(yield* call(api.getPaidEarly, payload)));
}

/** How long a button stays busy, in milliseconds. */
const LONGEST_CLOSING = 60_000;
/** It may be closed all the same. */
const CLOSING_UNKNOWN =
  'We lost the connection, so we don’t know yet if your account is closed. Trying again can’t hurt';

const logClosing = logging('close_account');

function* onCloseAccount({ payload }: ReturnType<typeof actions.closeAccount.request>) {
  logClosing.request();
  const { success, kind } = yield* untilAnswered(() => api.closeAccount(payload), LONGEST_CLOSING);
  if (success) {
    logClosing.success();
    yield* put(actions.closeAccount.success());
    yield* put(
      setOffboardingChecklistItem({
        key: CreditBuilderCardOffboardingItem.ACKNOWLEDGE_TERMS,
        value: ChecklistItemStatus.COMPLETE,
      }),
    );
    yield* put(setCreditBuilderCardCancellationState(CreditBuilderCardCancellationState.STARTED));
    navigatorNavigate(Routes.CreditBuilderCardOffboardingClosureSuccessScreen);
    return;
  }
  logClosing.failed();
  // Only a plain no is shown as a failure. The cancel also empties the errors of an earlier try.
  if (!isPlainNo(kind)) {
    yield* put(actions.closeAccount.cancel());
    yield* put(snackbarShow({ text: CLOSING_UNKNOWN }));
    return;
  }
  // The key in it tells the reducer which request has failed.
  const failure = failureOf(DirectDepositsRequest.CLOSE_ACCOUNT, 'Failed to close account');
  yield* put(actions.closeAccount.failure(failure));
  yield* put(snackbarShow({ text: directDepositsCopy.THAT_DIDNT_WORK_FAILURE, type: SnackbarType.ERROR }));
}

/** What moves money. */
export function* accountSaga() {
  yield* onFirst(actions.getPaidEarly.request, onGetPaidEarly);
  // Whoever has left an unanswered closing may have chosen another account since. Closing twice does nothing twice.
  yield* on(actions.closeAccount.request, onCloseAccount);
  // Gets `tellOfPayout` itself, not a generator already made, so that function may rely on nothing
  // but the result it is given: `onGetPaidEarly` need not have run before it.
  yield* startAll([resuming(earlyPayout, tellOfPayout)]);
}
