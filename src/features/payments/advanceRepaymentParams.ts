import type { SalaryAdvanceData } from '@/features/salaryAdvance/salaryAdvanceRecords';

type Advance = SalaryAdvanceData & { isDirectDepositRepaymentMethod?: boolean };

/** What the repayment's page is told of the advance. */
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
}: Advance) => ({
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
export type AdvanceRepaymentParams = ReturnType<typeof extractSalaryAdvanceRepaymentParams>;
