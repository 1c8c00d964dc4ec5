/*
 * Defines what the advance repayment page is given and cuts a larger object down to just that. The
 * type picks its fields from the advance record and adds two optional ones of its own, and the
 * route table is extended with the same type, so navigation to the page is checked against it. The
 * function copies field by field, so whatever else the caller's object carries stays behind.
 */
import type { SalaryAdvanceData, WalletTransaction } from '@/features/salaryAdvance/salaryAdvanceRecords';

/** What the page on which an advance is repaid shows. Its texts are the backend's own. */
export type AdvanceRepaymentParams = Pick<
  SalaryAdvanceData,
  | 'amount'
  | 'amountWithoutCents'
  | 'repaymentDate'
  | 'daysOverdue'
  | 'type'
  | 'totalOutstanding'
  | 'totalOutstandingFormatted'
  | 'express'
  | 'totalDisbursedWithFees'
  | 'totalDisbursedWithFeesFormatted'
  | 'expressFeeTransaction'
  | 'isLoanInPartialRepayment'
> & {
  partialRepaymentDetails?: (Partial<WalletTransaction> & { amount?: string })[];
  isDirectDepositRepaymentMethod?: boolean;
};

/**
 * Merges into the shared route table, so this feature types its own route without an edit there.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    PaymentMethodsAdvanceRepaymentScreen: AdvanceRepaymentParams;
  }
}

/**
 * A new field has to be named in the type, in the destructuring and in the result. An optional one
 * left out of the result is dropped with no type error.
 */
export const extractSalaryAdvanceRepaymentParams = ({
  amount,
  amountWithoutCents,
  repaymentDate,
  daysOverdue,
  type,
  totalOutstanding,
  totalOutstandingFormatted,
  express,
  totalDisbursedWithFees,
  totalDisbursedWithFeesFormatted,
  expressFeeTransaction,
  partialRepaymentDetails,
  isLoanInPartialRepayment,
  isDirectDepositRepaymentMethod,
}: AdvanceRepaymentParams): AdvanceRepaymentParams => ({
  amount,
  amountWithoutCents,
  repaymentDate,
  daysOverdue,
  type,
  totalOutstanding,
  totalOutstandingFormatted,
  express,
  totalDisbursedWithFees,
  totalDisbursedWithFeesFormatted,
  expressFeeTransaction,
  partialRepaymentDetails,
  isLoanInPartialRepayment,
  isDirectDepositRepaymentMethod,
});
