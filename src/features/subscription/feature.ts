/*
 * Registers the subscription state together with its screens, API and chat payloads. All but the
 * slice itself sit behind imports that run on demand.
 */
import type { Feature } from '@/navigation/feature';
import { subscriptionSlice } from './subscriptionSlice';

export const subscription: Feature = {
  slices: {
    subscription: {
      ...subscriptionSlice,
      // The spread keeps the slice's own sagas, so these workers come on top of them.
      lateSagas: () => import('./subscriptionWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  screens: {
    PlansComparisonDrawer: () => import('@/features/plusUpsells/PlansComparisonDrawer'),
    PlusMissingSubscriptionPaymentScreen: () =>
      import('@/features/plusBilling/PlusMissingSubscriptionPaymentScreen'),
  },
  api: { subscription: () => import('./subscriptionApi').then(({ subscriptionApi }) => subscriptionApi) },
  payloads: () => import('./subscriptionPayloads').then(({ subscriptionPayloads }) => subscriptionPayloads),
};
