import { HandledIneligibleReasons, HandledLoanFailureReasons } from './salaryAdvanceEnums';

/** Somebody who has never repaid an advance. */
export const isLoanZeroUser = (paidLoanNumber?: number | null) => !paidLoanNumber;

const isOneOf =
  <Reason extends string>(reasons: Record<string, Reason>) =>
  (reason?: string): reason is Reason =>
    (Object.values(reasons) as string[]).includes(reason ?? '');

/** Whether a page of its own says why the answer is no. */
export const isAHandledIneligibleReason = isOneOf(HandledIneligibleReasons);
export const isAHandledLoanFailure = isOneOf(HandledLoanFailureReasons);
