import type { Feature } from '@/navigation/feature';
import { paymentsSlice } from './paymentsSlice';

export const payments: Feature = {
  slices: {
    paymentMethods: {
      ...paymentsSlice,
      lateSagas: () => import('./paymentWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: { paymentMethods: () => import('./paymentsApi').then(({ paymentMethodsApi }) => paymentMethodsApi) },
};
