import type { ComponentType } from 'react';
import { AnalyticEvents, logEventDeprecated } from '@/analytics/analyticsLogging';
import { IneligibleReason as Reason } from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import { selectIneligibleReason } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { useAppSelector } from '@/state/hooks';
import { useOnOpen } from '@/utils/hooks';
import * as failures from './eligibilityFailures';

/** The page of a reason. Some share one; all others have the one that says the least. */
const pages: Partial<Record<string, ComponentType>> = {
  [Reason.USER_HAS_LOAN_ACTIVE]: failures.UserHasActiveLoanScreen,
  [Reason.INSUFFICIENT_TRANSACTIONS_ON_LOGINS]: failures.InsufficientTransactionsOnLoginsScreen,
  [Reason.SELECTED_LOGIN_DISCONNECTED]: failures.SelectedLoginDisconnectedScreen,
  [Reason.CAN_NOT_FIND_ACCOUNT_FOR_USER]: failures.FailureCanNotFindAccountForUserScreen,
  [Reason.DUPLICATE_FUNDING_SOURCE_FINGERPRINT]: failures.DuplicateFingerprintOrActiveLoanScreen,
  [Reason.DUPLICATE_SYNAPSE_FI_CARD_FINGERPRINT]: failures.DuplicateFingerprintOrActiveLoanScreen,
  [Reason.ACTIVE_LOAN_ON_USER_DEVICES]: failures.DuplicateFingerprintOrActiveLoanScreen,
  [Reason.DELETED_USER_FUNDING_SOURCE_FINGERPRINT]: failures.DeletedUserFundingSourceFingerprintScreen,
  [Reason.USER_IS_FRAUD_BLOCKED]: failures.UserIsFraudBlockedScreen,
  [Reason.ELIGIBILITY_CLASSIFIER_NOT_AVAILABLE]: failures.EligibilityClassifierNotAvailableScreen,
  [Reason.STILL_ENRICHING_TRANSACTIONS]: failures.EligibilityClassifierNotAvailableScreen,
  [Reason.USER_HAS_LOAN_TOO_RECENTLY]: failures.LoanTooRecentOrMaxLoanLimitScreen,
  [Reason.USER_HAS_MULTIPLE_LOANS_TOO_RECENTLY]: failures.LoanTooRecentOrMaxLoanLimitScreen,
  [Reason.USER_HAS_REACHED_MAX_LOAN_LIMIT]: failures.LoanTooRecentOrMaxLoanLimitScreen,
  [Reason.ELIGIBILITY_PROBABILITY_BELOW_THRESHOLD]: failures.EligibilityProbabilityBelowThresholdScreen,
  [Reason.DIRECT_DEPOSITS_UNIT_STATUS_INVALID]: failures.DirectDepositRubyRulesGenericFailureScreen,
  [Reason.DIRECT_DEPOSITS_FENU_CARD_STATUS_INVALID]: failures.DirectDepositRubyRulesGenericFailureScreen,
  [Reason.DIRECT_DEPOSITS_MONTHLY_PAYMENTS_BELOW_MINIMUM]:
    failures.DirectDepositRubyRulesGenericFailureScreen,
  [Reason.DIRECT_DEPOSITS_LAST_PAYMENT_OVERDUE]: failures.DirectDepositRubyRulesGenericFailureScreen,
  [Reason.DIRECT_DEPOSITS_NEXT_PAYMENT_TOO_SOON]: failures.DirectDepositRubyRulesGenericFailureScreen,
  [Reason.DIRECT_DEPOSITS_STATUS_INVALID]: failures.DirectDepositRubyRulesGenericFailureScreen,
};

/** Why the user can't have an advance. */
export default function EligibilityFailureScreen() {
  const ineligibleReason = useAppSelector(selectIneligibleReason);
  useOnOpen(() => logEventDeprecated(AnalyticEvents.ELIGIBILITY_FAILURE_PAGE_LOAD, { ineligibleReason }));
  const Page = pages[ineligibleReason ?? ''] ?? failures.DefaultFailureScreen;
  return <Page />;
}
