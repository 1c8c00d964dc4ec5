import type { Feature } from '@/navigation/feature';
import { incomeSlice } from './incomeSlice';

export const income: Feature = {
  slices: {
    income: {
      ...incomeSlice,
      lateSagas: () => import('./incomeWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: { income: () => import('./incomeApi').then(({ incomeApi }) => incomeApi) },
};
