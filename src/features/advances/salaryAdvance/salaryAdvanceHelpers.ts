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

/** Whether a check has brought a higher advance. Where one of the two isn't known, nothing is claimed. */
export const isMoreThanBefore = (before?: number | null, now?: number | null) =>
  Boolean(before && now && before < now);
