/*
 * Holds the requests for confirmed bills. The list is read from the recurring payments, whereas
 * creating, changing and deleting go to the bills path. Answers that bring bills pass through
 * transformRawBill; the other calls map theirs to undefined, so they hand over no data on success.
 */
import { buildApiPayload, endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import { deserializeJsonList, deserializeJsonObject } from '@/api/records';
import type { BillZwiddleSwipeRating } from '@/features/richChat/messageClasses';
import { type DateArgument, formatISODate } from '@/utils/dates';
import { transformRawBill } from './billRecord';

export type BillChange = {
  billId: string;
  amount?: number;
  nextPaymentExpected?: DateArgument;
  schedule?: string;
};

const bills = 'api/v1/bills';
/**
 * The id is encoded so that a character in it cannot alter the path: "a/b" becomes "a%2Fb".
 */
const oneBill = (id: string) => `${bills}/${encodeURIComponent(id)}`;

export const billsApi = {
  getBills: () =>
    endpoint(http.get<any>('api/v2/recurring/out'), document =>
      deserializeJsonList<Record<string, any>>(document, true).map(transformRawBill),
    ),
  /** The payments that make up the bill. */
  createBill: (transactions: readonly { id: string }[]) =>
    endpoint(http.post<any>(bills, { ids: transactions.map(({ id }) => id) }), document =>
      transformRawBill(deserializeJsonObject(document, true)),
    ),
  // The && keeps an absent date away from formatISODate, so an edit of the amount alone needs no
  // date.
  updateBill: ({ billId, amount, nextPaymentExpected, schedule }: BillChange) =>
    endpoint(
      http.patch(
        oneBill(billId),
        buildApiPayload({
          amount,
          next_payment_expected: nextPaymentExpected && formatISODate(nextPaymentExpected),
          schedule,
        }),
      ),
      () => undefined,
    ),
  deleteBill: (id: string) => endpoint(http.delete(oneBill(id)), () => undefined),
  patchBillZwiddleRating: ({ billId, rating }: { billId: string; rating: BillZwiddleSwipeRating }) =>
    endpoint(http.patch(oneBill(billId), buildApiPayload({ bill_zwiddle_rating: rating })), () => undefined),
};
