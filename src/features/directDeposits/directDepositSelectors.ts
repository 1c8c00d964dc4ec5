import { action } from '@/state/actions';
import type { RootState } from '@/state/rootState';

// Nobody's pay comes to the app as long as it can't be sent there.

export type DirectDepositDetails = {
  status?: string;
  /** "YYYY-MM-DD" */
  nextPayDate?: string;
  nextPayDateIsEstimated?: boolean;
};

export const selectDirectDepositDetails = (_: RootState): DirectDepositDetails | undefined => undefined;
export const selectDirectDepositStatus = (state: RootState) => selectDirectDepositDetails(state)?.status;
/** None while there is nothing to show of the identity documents. */
export const selectDirectDepositKycStatus = (_: RootState): string | undefined => undefined;
export const selectCanShowGetPaidEarlyBanner = (_: RootState): boolean => false;
export const selectShouldResumeDirectDepositsManualSetup = (_: RootState): boolean => false;
export const selectCanShowDirectDepositsPendingBanner = (_: RootState): boolean => false;
export const selectCanShowDirectDepositsUpsellBanner = (_: RootState): boolean => false;

/** Whether the advance's card still says that it is repaid from the user's pay. */
export const selectIsSalaryAdvanceRepaymentTooltipVisible = (_: RootState): boolean => false;
export const setIsSalaryAdvanceRepaymentTooltipVisible = action<boolean>()(
  'SET_IS_SALARY_ADVANCE_REPAYMENT_TOOLTIP_VISIBLE',
);
