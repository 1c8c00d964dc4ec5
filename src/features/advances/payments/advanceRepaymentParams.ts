import type {
  SalaryAdvanceData,
  WalletTransaction,
} from '@/features/advances/salaryAdvance/salaryAdvanceRecords';

const copied = [
  'amount',
  'amountWithoutCents',
  'repaymentDate',
  'daysOverdue',
  'type',
  'totalOutstanding',
  'totalOutstandingFormatted',
  'express',
  'totalDisbursedWithFees',
  'totalDisbursedWithFeesFormatted',
  'expressFeeTransaction',
  'isLoanInPartialRepayment',
] as const;

/** What the page on which an advance is repaid shows. Its texts are the backend's own. */
export type AdvanceRepaymentParams = Pick<SalaryAdvanceData, (typeof copied)[number]> & {
  partialRepaymentDetails?: (Partial<WalletTransaction> & { amount?: string })[];
  isDirectDepositRepaymentMethod?: boolean;
};

declare module '@/navigation/routes' {
  interface RouteParams {
    PaymentMethodsAdvanceRepaymentScreen: AdvanceRepaymentParams;
  }
}

/** Of an open advance, no more than the page needs. */
export const extractSalaryAdvanceRepaymentParams = (
  loan: AdvanceRepaymentParams,
): AdvanceRepaymentParams => ({
  ...Object.fromEntries(copied.map(name => [name, loan[name]])),
  partialRepaymentDetails: loan.partialRepaymentDetails,
  isDirectDepositRepaymentMethod: loan.isDirectDepositRepaymentMethod,
});
