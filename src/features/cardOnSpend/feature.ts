/*
 * Registers this feature's screens and its section by name, each with a function that imports its
 * module. A drawer's module is not loaded from here until its function is called.
 */
import type { Feature } from '@/navigation/feature';

/** The credit-builder card where its holder looks first, and what leads others to it. */
export const cardOnSpend: Feature = {
  screens: {
    CreditBuilderCardAddLessCashDrawer: () => import('./drawers/CreditBuilderCardAddLessCashDrawer'),
    CreditBuilderCardInsufficientFundsErrorDrawer: () =>
      import('./drawers/CreditBuilderCardInsufficientFundsErrorDrawer'),
    // The key is the name that the screen is registered under; the module's own name may differ,
    // as it does here.
    CreditBuilderCardChoosePaymentMethodDrawer: () => import('./drawers/ChoosePaymentMethodDrawer'),
    CreditBuilderCardRecurringTopupPaymentOptionDrawer: () =>
      import('./drawers/RecurringTopupPaymentOptionDrawer'),
    CreditBuilderCardFinishLineDrawer: () => import('./drawers/CreditBuilderCardFinishLineDrawer'),
    CreditBuilderCardReissuanceFeeDrawer: () => import('./drawers/CreditBuilderCardReissuanceFeeDrawer'),
  },
  sections: {
    CreditBuilderCardUpsellExplainer: () => import('./offers/CreditBuilderCardUpsellExplainer'),
  },
};
