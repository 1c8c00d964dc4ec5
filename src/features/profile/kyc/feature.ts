import type { Feature } from '@/navigation/feature';
import { documentPhotosSlice } from './documents/documentPhotosSlice';
import { kycSlice } from './kycSlice';

/** The details that a product asks of somebody before it lets them in, and the photos of their documents. */
export const kyc: Feature = {
  slices: {
    kyc: { ...kycSlice, lateSagas: () => import('./kycWorkers').then(({ rootSaga }) => rootSaga) },
    documentPhotos: {
      ...documentPhotosSlice,
      lateSagas: () => import('./documents/documentPhotoWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: { kyc: () => import('./kycApi').then(({ kycApi }) => kycApi) },
};
