/*
 * Registers the savings slice, and brings in its workers and API through dynamic imports when they
 * are asked for.
 */
import type { Feature } from '@/navigation/feature';
import { savingsSlice } from './savingsSlice';

export const savings: Feature = {
  slices: {
    savings: {
      ...savingsSlice,
      lateSagas: () => import('./savingsWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: { savings: () => import('./savingsApi').then(({ savingsApi }) => savingsApi) },
};
