/*
 * Chooses which failure page to show from the loan failure reason in the store and renders it
 * without props, so every page reads what it needs for itself. The same reason goes to analytics
 * through useOnOpen. Pages come from the eligibility and the loan modules alike, and the table
 * here is what joins the two.
 */
import type { ComponentType } from 'react';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { LoanFailureReason as Reason } from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import { selectLoanFailureReason } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { useAppSelector } from '@/state/hooks';
import { useOnOpen } from '@/utils/hooks';
import { EligibilityProbabilityBelowThresholdScreen, UserHasActiveLoanScreen } from './eligibilityFailures';
import {
  CancelledOrLapsedSubscriptionScreen,
  DefaultLoanCreationFailureScreen,
  NoAccountScreen,
  SubscriptionPaymentPendingScreen,
} from './loanFailures';

/**
 * Partial makes a lookup possibly undefined, which forces the fallback below to exist.
 */
const pages: Partial<Record<string, ComponentType>> = {
  [Reason.USER_HAS_ACTIVE_LOAN]: UserHasActiveLoanScreen,
  [Reason.NO_ACCOUNT]: NoAccountScreen,
  [Reason.USER_IS_NOT_ELIGIBLE]: EligibilityProbabilityBelowThresholdScreen,
  [Reason.SUBSCRIPTION_PAYMENT_PENDING]: SubscriptionPaymentPendingScreen,
  [Reason.USER_DOESNT_HAVE_ACCESS_TO_SALARY_ADVANCE]: CancelledOrLapsedSubscriptionScreen,
};

/** Why an advance that was confirmed has not been made. */
export default function SalaryAdvanceFailureScreen() {
  const loanFailureReason = useAppSelector(selectLoanFailureReason);
  useOnOpen(() => logEventDeprecated(AnalyticEvents.SA_FAILURE_PAGE_LOAD, { loanFailureReason }));
  // A reason without an entry in pages gets the default screen, so a reason added elsewhere still
  // shows something.
  const Page = pages[loanFailureReason ?? ''] ?? DefaultLoanCreationFailureScreen;
  return <Page />;
}
