/*
 * Maps the names of the card's money screens to functions that import them, so a screen's module
 * is loaded when its function is called and not with this map. The keys have to match the route
 * names used for navigation. The options screen also names the two deposit sections that its
 * banner may draw.
 */
import type { Feature } from '@/navigation/feature';
import { withSections } from '@/navigation/joinedFeatures';

/** Money that is put on the card: at once or again and again, from a debit card or a bank. */
export const cardMoney: Feature = {
  screens: {
    CreditBuilderCardAddMoneyOptionsScreen: withSections(
      () => import('./options/AddMoneyOptionsScreen'),
      ['DirectDepositKycBanner', 'DirectDepositPendingBanner'],
    ),
    CreditBuilderCardACHSetupScreen: () => import('./options/ACHSetupScreen'),
    CreditBuilderCardACHSetupSuccess: () => import('./options/ACHSetupSuccessScreen'),
    CreditBuilderCardAddMoneyScreen: () => import('./topup/AddMoneyScreen'),
    CreditBuilderCardAddMoneySuccessScreen: () => import('./topup/AddMoneySuccessScreen'),
    CreditBuilderCardAddMoneyIncentiveUnlockedSuccessScreen: () =>
      import('./topup/CreditBuilderCardAddMoneyIncentiveUnlockedSuccessScreen'),
    // Saving a regular payment leads from here to the success screen, and cancelling it to the
    // cancelled one.
    CreditBuilderCardRecurringPaymentSetupScreen: () => import('./recurring/RecurringPaymentSetupScreen'),
    CreditBuilderCardRecurringPaymentSuccessScreen: () =>
      import('./recurring/RecurringPaymentSetupSuccessScreen'),
    CreditBuilderCardRecurringPaymentCancelledScreen: () =>
      import('./recurring/RecurringPaymentCancelledScreen'),
  },
};
