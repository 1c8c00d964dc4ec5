import type { Feature } from '@/navigation/feature';
import { paymentsSlice } from './paymentsSlice';

export const payments: Feature = {
  slices: {
    paymentMethods: {
      ...paymentsSlice,
      lateSagas: () => import('./paymentWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  screens: {
    CardLinkDrawer: () => import('./cardLinkDrawer/CardLinkDrawer'),
  },
  api: { paymentMethods: () => import('./paymentsApi').then(({ paymentMethodsApi }) => paymentMethodsApi) },
};
