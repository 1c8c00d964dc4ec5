import type { Feature } from '@/navigation/feature';
import { directDepositsSlice } from './directDepositsSlice';

/** Wages that go to the card’s account, where they are money to spend: all of them, or a part. */
export const directDeposits: Feature = {
  slices: {
    directDeposits: {
      ...directDepositsSlice,
      lateSagas: () => import('./workers/directDepositsWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: {
    directDeposits: () => import('./directDepositsApi').then(({ directDepositsApi }) => directDepositsApi),
  },
};
