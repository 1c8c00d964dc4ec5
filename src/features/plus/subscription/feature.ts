/*
 * Declares what the subscription brings to the app: its slice is loaded with this module, while
 * the sagas, screens, API and payloads wait behind dynamic imports until their functions are
 * called.
 */
import type { Feature } from '@/navigation/feature';
import { subscriptionSlice } from './subscriptionSlice';

export const subscription: Feature = {
  slices: {
    subscription: {
      ...subscriptionSlice,
      lateSagas: () => import('./subscriptionWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  screens: {
    PlansComparisonDrawer: () => import('@/features/plus/upsells/PlansComparisonDrawer'),
    PlusMissingSubscriptionPaymentScreen: () =>
      import('@/features/plus/billing/PlusMissingSubscriptionPaymentScreen'),
  },
  api: { subscription: () => import('./subscriptionApi').then(({ subscriptionApi }) => subscriptionApi) },
  payloads: () => import('./subscriptionPayloads').then(({ subscriptionPayloads }) => subscriptionPayloads),
};
