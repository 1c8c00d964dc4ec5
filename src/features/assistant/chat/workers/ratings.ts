/*
 * Sends the user's ratings to the backend, each kind through its own request. Only sendZorbinTx
 * reports its outcome to the store; the other two leave the answer unread.
 */
import { call, put } from 'typed-redux-saga';
import { billsApi } from '@/features/money/bills/billsApi';
import { onEach, takeEvery } from '@/state/workers';
import { botResponseRatingsApi, chatApi } from '../api/chatApi';
import { patchBillZwiddleRating, sendBotResponseRating, sendZorbinTransaction } from '../state/actions';

/** The game goes on meanwhile; a card that could not be stored comes again when the message is opened later. */
function* sendZorbinTx({
  payload: { messageUuid, ...rating },
}: ReturnType<typeof sendZorbinTransaction.request>) {
  // The request carries the rating without messageUuid, which is needed only afterwards, to tell
  // the store which message the transaction belongs to.
  const { success } = yield* call(chatApi.sendZorbinTransaction, rating);
  // Renamed because success already holds the outcome of the request.
  const { success: sent, failure } = sendZorbinTransaction;
  yield* put(success ? sent({ messageUuid, transactionId: rating.transactionId }) : failure());
}

function* patchBillZwiddleRatingSaga({ payload }: ReturnType<typeof patchBillZwiddleRating>) {
  yield* call(billsApi.patchBillZwiddleRating, payload);
}

export function* ratingsWorker() {
  yield* onEach(sendZorbinTransaction.request, sendZorbinTx);
  yield* takeEvery(patchBillZwiddleRating, patchBillZwiddleRatingSaga);
  yield* takeEvery(sendBotResponseRating.request, ({ payload }) => botResponseRatingsApi.create(payload));
}
