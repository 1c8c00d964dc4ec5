/*
 * Hooks the salary advance reducer into the app and leaves its workers and API behind dynamic
 * imports until they are called for.
 */
import type { Feature } from '@/navigation/feature';
import { salaryAdvanceSlice } from './salaryAdvanceSlice';

export const salaryAdvance: Feature = {
  slices: {
    salaryAdvance: {
      ...salaryAdvanceSlice,
      lateSagas: () => import('./salaryAdvanceWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: { salaryAdvance: () => import('./salaryAdvanceApi').then(({ salaryAdvanceApi }) => salaryAdvanceApi) },
};
