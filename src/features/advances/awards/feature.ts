/*
 * Registers the awards slice and puts its saga and API behind dynamic imports, apart from the
 * slice.
 */
import type { Feature } from '@/navigation/feature';
import { awardsSlice } from './awardsSlice';

export const awards: Feature = {
  slices: {
    awards: {
      ...awardsSlice,
      lateSagas: () => import('./awardsWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: { awards: () => import('./awardsApi').then(({ awardsApi }) => awardsApi) },
};
