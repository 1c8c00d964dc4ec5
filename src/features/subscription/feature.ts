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
    PlansComparisonDrawer: () => import('./PlansComparisonDrawer'),
    PlusMissingSubscriptionPaymentScreen: () => import('./PlusMissingSubscriptionPayment'),
  },
  api: { subscription: () => import('./subscriptionApi').then(({ subscriptionApi }) => subscriptionApi) },
};
