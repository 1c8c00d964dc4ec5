/*
 * Registers the bills state at once, and leaves its sagas and api to be imported on demand.
 */
import type { Feature } from '@/navigation/feature';
import { billsSlice } from './billsSlice';

export const bills: Feature = {
  slices: {
    bills: {
      ...billsSlice,
      lateSagas: () => import('./billsWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: { bills: () => import('./billsApi').then(({ billsApi }) => billsApi) },
};
