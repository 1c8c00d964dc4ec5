/*
 * Fetches a receipt for a loan and turns the raw answer into a typed record. Both calls share
 * getReceipt, which unwraps the data envelope and leaves the attributes to the reader for that
 * kind of receipt. The readers pick fields one by one, so anything else in the answer is dropped.
 */
import { endpoint } from '@/api/endpoint';
import { dateOf, decimalOf, needed, recordOf, textOf } from '@/api/fields';
import { http } from '@/api/http';
import { type Raw, toRecord } from '@/api/records';
import type { DisbursementReceipt, RepaymentReceipt } from './receiptRecords';

/** The id is the loan's. */
export type ReceiptResource<Receipt> = { id: string; attributes: Receipt };

/**
 * The id is encoded so that it stays one path segment: 'a/b' becomes 'a%2Fb'.
 */
const receiptsOf = (loanId: string) => `/api/v2/fenu_plus/loans/${encodeURIComponent(loanId)}`;
export const receiptsUrls = {
  disbursementReceipt: (loanId: string) => `${receiptsOf(loanId)}/disbursement_receipt_details`,
  repaymentReceipt: (loanId: string) => `${receiptsOf(loanId)}/repayment_receipt_details`,
};

const getReceipt = <Receipt>(url: string, toReceipt: (raw: Raw) => Receipt) =>
  endpoint(
    http.get<{ data?: unknown }>(url),
    ({ data }): ReceiptResource<Receipt> => {
      const { id, attributes } = toRecord(data);
      // The attributes are marked as needed, whereas a missing id is replaced by a fallback.
      return { id: textOf(id) ?? '', attributes: toReceipt(needed(recordOf(attributes), 'receipt')) };
    },
    error => error,
  );

/**
 * The amount is the one field here that is required; without it there is no receipt to show.
 */
const readCommon = (raw: Raw) => ({
  amount: needed(decimalOf(raw.amount), 'amount'),
  paymentSourceType: textOf(raw.paymentSourceType) ?? '',
  transactionTimestamp: dateOf(raw.transactionTimestamp),
});

const toDisbursement = (raw: Raw): DisbursementReceipt => ({
  ...readCommon(raw),
  additionalFee: decimalOf(raw.additionalFee),
  transactionId: textOf(raw.transactionId),
  provider: textOf(raw.provider),
});

const toRepayment = (raw: Raw): RepaymentReceipt => ({
  ...readCommon(raw),
  cardNetwork: textOf(raw.cardNetwork),
  cardLast4Digits: textOf(raw.cardLast4Digits),
  accountName: textOf(raw.accountName),
  approvalCode: textOf(raw.approvalCode),
});

export const receiptsApi = {
  getDisbursementReceipt: (loanId: string) =>
    getReceipt(receiptsUrls.disbursementReceipt(loanId), toDisbursement),
  getRepaymentReceipt: (loanId: string) => getReceipt(receiptsUrls.repaymentReceipt(loanId), toRepayment),
};
