/*
 * Registers the state slice for addresses, and imports its workers and its API only when the
 * functions here are called.
 */
import type { Feature } from '@/navigation/feature';
import { addressesSlice } from './addressesSlice';

export const addresses: Feature = {
  slices: {
    addresses: {
      ...addressesSlice,
      lateSagas: () => import('./addressesWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: { addresses: () => import('./addressesApi').then(({ addressesApi }) => addressesApi) },
};
