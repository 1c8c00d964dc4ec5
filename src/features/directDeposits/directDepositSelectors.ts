import type { RootState } from '@/state/rootState';

// Nobody's pay comes to the app as long as it can't be sent there.

export const selectDirectDepositStatus = (_: RootState): string | undefined => undefined;
/** None while there is nothing to show of the identity documents. */
export const selectDirectDepositKycStatus = (_: RootState): string | undefined => undefined;
export const selectCanShowGetPaidEarlyBanner = (_: RootState): boolean => false;
export const selectShouldResumeDirectDepositsManualSetup = (_: RootState): boolean => false;
export const selectCanShowDirectDepositsPendingBanner = (_: RootState): boolean => false;
export const selectCanShowDirectDepositsUpsellBanner = (_: RootState): boolean => false;
