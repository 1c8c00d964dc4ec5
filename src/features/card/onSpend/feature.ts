/*
 * Registers this feature's screens and sections under the names by which the rest of the app asks
 * for them. Each entry is a function around a dynamic `import()`, so reading this table loads none
 * of the modules; calling an entry starts the loading and returns a promise. The key is what
 * counts for navigation, and the path may be named differently.
 */
import type { Feature } from '@/navigation/feature';

/** The credit-builder card where its holder looks first, and what leads others to it. */
export const cardOnSpend: Feature = {
  screens: {
    CreditBuilderCardAddLessCashDrawer: () => import('./drawers/CreditBuilderCardAddLessCashDrawer'),
    CreditBuilderCardInsufficientFundsErrorDrawer: () =>
      import('./drawers/CreditBuilderCardInsufficientFundsErrorDrawer'),
    // The file drops the key's prefix here and in the next entry, so a search for the route's name
    // won't find the file.
    CreditBuilderCardChoosePaymentMethodDrawer: () => import('./drawers/ChoosePaymentMethodDrawer'),
    CreditBuilderCardRecurringTopupPaymentOptionDrawer: () =>
      import('./drawers/RecurringTopupPaymentOptionDrawer'),
    CreditBuilderCardFinishLineDrawer: () => import('./drawers/CreditBuilderCardFinishLineDrawer'),
    CreditBuilderCardReissuanceFeeDrawer: () => import('./drawers/CreditBuilderCardReissuanceFeeDrawer'),
    CreditBuilderCardCashbackDrawerActive: () => import('./cashback/CreditBuilderCardCashbackDrawerActive'),
    CreditBuilderCardCashbackDrawerOnboarding: () =>
      import('./cashback/CreditBuilderCardCashbackDrawerOnboarding'),
    // The key must match the one that the drawer's own file adds to `RouteParams`.
    CardEducationDrawer: () => import('./education/CardEducationDrawer'),
    CreditBuilderCardSpendTabTutorialScreen: () => import('./tutorial/CreditBuilderSpendTabTutorialScreen'),
    CreditBuilderNoSubscriptionTutorialScreen: () =>
      import('./tutorial/CreditBuilderNoSubscriptionTutorialScreen'),
  },
  sections: {
    CreditBuilderCardUpsellExplainer: () => import('./offers/CreditBuilderCardUpsellExplainer'),
    CardShippingStatus: () => import('./shipping/CardShippingStatus'),
    // Loads a default export that takes `onPress` from outside, so what a tap does is left to
    // whoever shows the section.
    SetPin: () => import('./notices/SetPinNotice'),
    GrocerySpendStreakCard: () => import('./challenge/GrocerySpendStreakCard'),
    WallOfFame: () => import('./challenge/WallOfFame'),
    CreditBuilderTipInfoPanel: () => import('./tips/CreditBuilderTipInfoPanel'),
  },
};
