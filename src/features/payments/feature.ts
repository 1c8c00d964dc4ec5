/*
 * Registers payments with the app: its state slice, its screens and its API. Workers, screens and
 * API are given as functions around a dynamic import, so their modules load when the function is
 * called and not when this object is read.
 */
import type { Feature } from '@/navigation/feature';
import { paymentsSlice } from './paymentsSlice';

export const payments: Feature = {
  slices: {
    paymentMethods: {
      ...paymentsSlice,
      // Resolves to the saga itself and not to its module, as the API entry below does too.
      lateSagas: () => import('./paymentWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  screens: {
    CardLinkDrawer: () => import('./cardLinkDrawer/CardLinkDrawer'),
    PaymentMethodsAdvanceRepaymentScreen: () => import('./repayment/PaymentMethodsAdvanceRepayment'),
    PaymentMethodsSubscriptionCardTypeWarningScreen: () =>
      import('./screens/PaymentMethodsSubscriptionCardTypeWarning'),
    PaymentMethodsScreen: () => import('./screens/PaymentMethods'),
    PaymentMethodsCardDetailsScreen: () => import('./screens/PaymentMethodsCardDetails'),
    PaymentMethodsAccountDetailsScreen: () => import('./screens/PaymentMethodsAccountDetails'),
    LinkDebitCardScreen: () => import('./screens/LinkDebitCard'),
  },
  api: { paymentMethods: () => import('./paymentsApi').then(({ paymentMethodsApi }) => paymentMethodsApi) },
};
