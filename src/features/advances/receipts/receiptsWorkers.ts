/*
 * Fetches a receipt whenever one is requested, and reports the outcome to the store, to analytics
 * and, on failure, to the user. One generic worker serves both kinds of receipt; rootSaga binds it
 * to each request action with its own endpoint, event and text. After a failure it waits before
 * showing the snackbar, and drops it if snackbars are dismissed meanwhile. The snackbar's button
 * sends the same request again, which starts the worker anew.
 */
import { call, delay, put, race, take } from 'typed-redux-saga';
import { AnalyticsStatusType } from '@/analytics/analyticsEnums';
import { AnalyticEvents, logEventApiResponse } from '@/analytics/analyticsLogging';
import type { ApiResponse } from '@/api/endpoint';
import { Routes } from '@/navigation/routes';
import { SnackbarType, snackbarShow, snackbarsDismiss } from '@/notices/snackbarsSlice';
import type { AsyncAction } from '@/state/actions';
import { onEach } from '@/state/workers';
import { type ReceiptResource, receiptsApi } from './receiptsApi';
import { receiptsCopy } from './receiptsCopy';
import { getDisbursementReceipt, getRepaymentReceipt } from './receiptsSlice';

const { REQUEST, SUCCESS, FAILED } = AnalyticsStatusType;
/** The spinner turns so long before it says that nothing comes. */
const PAUSE_BEFORE_TELLING = 3000;

/**
 * What differs between the two receipts. The shared type parameter ties the endpoint's answer to
 * the action that stores it.
 */
type Kind<Receipt> = {
  event: string;
  creator: AsyncAction<{ loanId: string }, ReceiptResource<Receipt>, unknown>;
  ask: (loanId: string) => Promise<ApiResponse<ReceiptResource<Receipt>>>;
  text: string;
};

const fetchReceipt = <Receipt>({ event: name, creator, ask, text }: Kind<Receipt>) =>
  function* ({ payload }: { payload: { loanId: string } }) {
    const { loanId } = payload;
    // Each run logs REQUEST and then either SUCCESS or FAILED under the same event name, with the
    // loan's id attached.
    const log = (statusType: AnalyticsStatusType) =>
      logEventApiResponse({ name, statusType, extra: { loanId } });
    log(REQUEST);
    const { data, errors } = yield* call(ask, loanId);
    // The presence of data alone decides on success; errors are looked at only when it is missing.
    if (data) {
      log(SUCCESS);
      yield* put(creator.success(data));
      return;
    }
    log(FAILED);
    // Sent before the pause, so the loading flag falls at once and only the message waits the 3000
    // ms.
    yield* put(creator.failure(errors));
    // The receipt's page takes its snackbars along as it goes: this one must not come after them.
    const { hasLeft } = yield* race({
      told: delay(PAUSE_BEFORE_TELLING),
      hasLeft: take(snackbarsDismiss.type),
    });
    // The race fills only the winner's key: hasLeft is the dismiss action if that came first, and
    // undefined if the delay ran out.
    if (hasLeft) return;
    // The button carries a ready-made request action for the same loan, and no time is set for the
    // snackbar to go by itself.
    yield* put(
      snackbarShow({
        text,
        type: SnackbarType.ERROR,
        autoDismissAfter: undefined,
        hasButton: true,
        onButtonPress: creator.request({ loanId }),
        atScreenBottom: true,
      }),
    );
  };

export function* rootSaga() {
  yield* onEach(
    getDisbursementReceipt.request,
    fetchReceipt({
      event: AnalyticEvents.RECEIPTS_GET_DISBURSEMENT,
      creator: getDisbursementReceipt,
      ask: receiptsApi.getDisbursementReceipt,
      text: receiptsCopy[Routes.ReceiptDisbursementScreen].SNACKBAR_LABEL,
    }),
  );
  // A separate listener with the repayment's own creator, so its result lands in the repayment
  // field of the loan.
  yield* onEach(
    getRepaymentReceipt.request,
    fetchReceipt({
      event: AnalyticEvents.RECEIPTS_GET_REPAYMENT,
      creator: getRepaymentReceipt,
      ask: receiptsApi.getRepaymentReceipt,
      text: receiptsCopy[Routes.ReceiptRepaymentScreen].SNACKBAR_LABEL,
    }),
  );
}
