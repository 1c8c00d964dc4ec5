/*
 * Fetches the receipts for a loan's disbursement and for its repayment. Both calls build a URL
 * from the loan's id and run through getReceipt, which turns the hyphenated names of the answer
 * into camel case.
 */
import { endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import { hyphenatedObjectPropsToCamelCase, UnfitAnswer } from '@/api/records';
import type { DisbursementReceipt, RepaymentReceipt } from './receiptRecords';

/** The id is the loan's. */
export type ReceiptResource<Receipt> = { id: string; attributes: Receipt };

/**
 * The id is encoded so that it stays a single path segment: 'a/b' becomes 'a%2Fb'.
 */
const receiptsOf = (loanId: string) => `/api/v2/fenu_plus/loans/${encodeURIComponent(loanId)}`;
export const receiptsUrls = {
  disbursementReceipt: (loanId: string) => `${receiptsOf(loanId)}/disbursement_receipt_details`,
  repaymentReceipt: (loanId: string) => `${receiptsOf(loanId)}/repayment_receipt_details`,
};

/**
 * The caller names the Receipt type, and nothing compares the fields with it at run time.
 */
const getReceipt = <Receipt>(url: string) =>
  endpoint(
    http.get<{ data?: object }>(url),
    ({ data }): ReceiptResource<Receipt> => {
      // An answer without data is treated as an error, so callers never get an empty receipt.
      if (!data) throw new UnfitAnswer('The answer holds no receipt');
      return hyphenatedObjectPropsToCamelCase(data);
    },
    error => error,
  );

export const receiptsApi = {
  getDisbursementReceipt: (loanId: string) =>
    getReceipt<DisbursementReceipt>(receiptsUrls.disbursementReceipt(loanId)),
  getRepaymentReceipt: (loanId: string) =>
    getReceipt<RepaymentReceipt>(receiptsUrls.repaymentReceipt(loanId)),
};
