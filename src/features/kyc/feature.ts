import type { Feature } from '@/navigation/feature';
import { kycSlice } from './kycSlice';

/** The details that a product asks of somebody before it lets them in. */
export const kyc: Feature = {
  slices: {
    kyc: { ...kycSlice, lateSagas: () => import('./kycWorkers').then(({ rootSaga }) => rootSaga) },
  },
  api: { kyc: () => import('./kycApi').then(({ kycApi }) => kycApi) },
};
