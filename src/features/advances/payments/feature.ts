/*
 * Describes the payments feature to the app: its state, its screens and its API. The slice is
 * imported at once, while the rest stands behind dynamic imports, which load a module when its
 * function is called.
 */
import type { Feature } from '@/navigation/feature';
import { paymentsSlice } from './paymentsSlice';

export const payments: Feature = {
  slices: {
    paymentMethods: {
      ...paymentsSlice,
      // Picks the root saga out of its module, since the import yields the whole module.
      lateSagas: () => import('./paymentWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  screens: {
    // The key is the route name that navigation uses, so renaming one means changing its callers
    // and its entry in RouteParams too.
    CardLinkDrawer: () => import('./cardLinkDrawer/CardLinkDrawer'),
    PaymentMethodsAdvanceRepaymentScreen: () => import('./repayment/PaymentMethodsAdvanceRepaymentScreen'),
    PaymentMethodsSubscriptionCardTypeWarningScreen: () =>
      import('./screens/PaymentMethodsSubscriptionCardTypeWarningScreen'),
    PaymentMethodsScreen: () => import('./screens/PaymentMethodsScreen'),
    PaymentMethodsCardDetailsScreen: () => import('./screens/PaymentMethodsCardDetailsScreen'),
    PaymentMethodsAccountDetailsScreen: () => import('./screens/PaymentMethodsAccountDetailsScreen'),
    LinkDebitCardScreen: () => import('./screens/LinkDebitCardScreen'),
  },
  api: { paymentMethods: () => import('./paymentsApi').then(({ paymentMethodsApi }) => paymentMethodsApi) },
};
