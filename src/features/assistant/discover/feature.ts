/*
 * Registers the discover slice, API and two screens, using dynamic imports so that the sagas, the
 * API and the screens load only when asked for.
 */
import type { Feature } from '@/navigation/feature';
import { discoverSlice } from './discoverSlice';

export const discover: Feature = {
  slices: {
    discover: {
      ...discoverSlice,
      lateSagas: () => import('./discoverWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: { discover: () => import('./discoverApi').then(({ discoverApi }) => discoverApi) },
  screens: {
    DiscoverScreen: () => import('./DiscoverScreen'),
    PlusCashbackScreen: () => import('./CashBackScreen'),
  },
};
