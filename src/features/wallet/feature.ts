/*
 * Registers the wallet's slice at once, while its sagas and API are imported only when their
 * loaders are called.
 */
import type { Feature } from '@/navigation/feature';
import { walletSlice } from './walletSlice';

export const wallet: Feature = {
  slices: {
    wallet: {
      ...walletSlice,
      lateSagas: () => import('./walletWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: { wallet: () => import('./walletApi').then(({ walletApi }) => walletApi) },
};
