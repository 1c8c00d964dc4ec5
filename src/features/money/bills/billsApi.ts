/*
 * Turns each operation on bills into one HTTP request and its answer into the app's own records.
 * The workers call these functions and put the results into the store. `endpoint` pairs a request
 * with the function that reads its answer, and the field names are changed to the backend's
 * spelling here, so that callers need not know it. Changes to an existing bill give back no data;
 * callers fetch the bills again.
 */
import { buildApiPayload, endpoint, removal } from '@/api/endpoint';
import { flagOf } from '@/api/fields';
import { http } from '@/api/http';
import { type Document, deserializeJsonObject, readList } from '@/api/records';
import type { BillZwiddleSwipeRating } from '@/features/assistant/chat/messageClasses';
import { transformRawTransactions } from '@/features/money/transactions/transactionRecords';
import { type DateArgument, formatISODate } from '@/utils/dates';
import {
  type BillCandidate,
  transformBillCandidatesToPayload,
  transformRawBillCandidates,
} from './billCandidates';
import { transformRawBill } from './billRecord';

/**
 * All but the id may be left out, and what is left out is not sent.
 */
export type BillChange = {
  billId: string;
  amount?: number;
  nextPaymentExpected?: DateArgument;
  schedule?: string;
};

/** A transaction that the detector has missed, with what the user says of it. */
export type MissedBill = { id: string; amount: string; date?: string; schedule: string };

/**
 * A missed bill and a bill made of payments are posted to the same path. They differ in their
 * bodies: the first brings amount, date, schedule and source, the second only ids.
 */
export const billsApiUrls = {
  billCandidates: 'api/v1/smart_bill_candidates?high_intent=true',
  confirmBillCandidates: 'api/v1/smart_bills/create_multiple_bills',
  billCandidateTransactions: 'api/v1/transactions/bills_candidates_transactions',
  confirmMissedBillCandidate: 'api/v1/bills',
  getBills: 'api/v2/recurring/out',
  // Without an id, or with an empty one, this is the path of the collection. The id is encoded so
  // that its characters cannot change the path: 'a/b' gives 'api/v1/bills/a%2Fb'.
  baseBills: (id?: string) => `api/v1/bills${id ? `/${encodeURIComponent(id)}` : ''}`,
};

export const billsApi = {
  getBillCandidates: () =>
    endpoint(http.get<Document>(billsApiUrls.billCandidates), transformRawBillCandidates),

  /** Also sends those that the user took off the list. Answers whether the bills are complete. */
  confirmBillCandidates: (candidates: readonly BillCandidate[]) =>
    endpoint(
      http.post<{ meta?: { completed?: unknown } }>(billsApiUrls.confirmBillCandidates, {
        selected: transformBillCandidatesToPayload(candidates.filter(({ isRejected }) => !isRejected)),
        rejected: transformBillCandidatesToPayload(candidates.filter(({ isRejected }) => isRejected)),
      }),
      ({ meta }) => flagOf(meta?.completed),
    ),

  /** Payments that may be bills which the detector has missed. */
  getBillCandidateTransactions: () =>
    endpoint(http.get<Document>(billsApiUrls.billCandidateTransactions), transformRawTransactions),

  // The amount stays the text that the user typed. Without a date the field drops out of the JSON.
  confirmMissedBillCandidate: ({ id, amount, date, schedule }: MissedBill) =>
    endpoint(
      http.post<unknown>(billsApiUrls.confirmMissedBillCandidate, {
        ids: [id],
        amount,
        next_payment_expected: date,
        schedule,
        source: 'add_remaining_bills_page',
      }),
    ),

  getBills: () =>
    endpoint(http.get<Document>(billsApiUrls.getBills), document => readList(document, transformRawBill)),

  /** The payments that make up the bill. */
  createBill: (transactions: readonly { id: string }[]) =>
    endpoint(
      http.post<Document>(billsApiUrls.baseBills(), { ids: transactions.map(({ id }) => id) }),
      document => transformRawBill(deserializeJsonObject(document)),
    ),

  // Any form of date is brought to an ISO date first. An amount of 99 with 'monthly' and no date
  // sends `{ data: { attributes: { amount: 99, schedule: 'monthly' } } }`.
  updateBill: ({ billId, amount, nextPaymentExpected, schedule }: BillChange) =>
    endpoint(
      http.patch(
        billsApiUrls.baseBills(billId),
        buildApiPayload({
          amount,
          next_payment_expected: nextPaymentExpected ? formatISODate(nextPaymentExpected) : undefined,
          schedule,
        }),
      ),
      () => undefined,
    ),

  // Hands `removal` a function and not a running request, so that it is `removal` that sets the
  // request going.
  deleteBill: (id: string) => removal(() => http.delete(billsApiUrls.baseBills(id))),

  // Patches the same bill as `updateBill` does but sends the rating alone, so amount, date and
  // schedule stay out of it.
  patchBillZwiddleRating: ({ billId, rating }: { billId: string; rating: BillZwiddleSwipeRating }) =>
    endpoint(
      http.patch(billsApiUrls.baseBills(billId), buildApiPayload({ bill_zwiddle_rating: rating })),
      () => undefined,
    ),
};
