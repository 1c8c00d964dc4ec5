/*
 * Registers the Spend screen with a lazy import and names the sections it draws from other
 * features. A name that `choosePieces` can return belongs in these lists; the tip panel is here
 * because the screen draws it directly.
 */
import type { Feature } from '@/navigation/feature';
import { withSections } from '@/navigation/joinedFeatures';

export const spend: Feature = {
  screens: {
    SpendScreen: withSections(
      () => import('./SpendScreen'),
      [
        'CreditBuilderCardUpsellExplainer',
        'SalaryAdvanceOnCardUpsellBanner',
        'DirectDepositKycBannerSmall',
        'GetPaidEarlyBanner',
        'DirectDepositResumeManualSetupBanner',
        'DirectDepositPendingBanner',
        'DirectDepositUpsellBanner',
        'CardShippingStatus',
        'SetPin',
        'GrocerySpendStreakCard',
        'TransactionsWindow',
        'SpendScreenActiveLoan',
        'WallOfFame',
        'CreditBuilderTipInfoPanel',
      ],
      ['Accounts'],
    ),
  },
};
