/** Ids of the Spend tab's parts, which other features draw. */
export const testIds = {
  getPaidEarlyBanner: 'getPaidEarlyBanner',
  unavailableCard: 'unavailableCard',
  ddKycBannerSmall: 'ddKycBannerSmall',
  salaryAdvanceOnCardBanner: 'salaryAdvanceOnCardBanner',
  grocerySpendStreakCard: 'grocerySpendStreakCard',
} as const;
