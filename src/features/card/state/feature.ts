import type { Feature } from '@/navigation/feature';
import { creditBuilderCardSlice } from './cardSlice';

/** A card whose limit is what its holder has put aside for it. Paying it off each month builds their credit. */
export const creditBuilderCard: Feature = {
  slices: {
    creditBuilderCard: {
      ...creditBuilderCardSlice,
      lateSagas: () => import('./workers/cardWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: {
    creditBuilderCard: async () => {
      const [{ creditBuilderCardApi }, { signUpApi }] = await Promise.all([
        import('./cardApi'),
        import('./signUpApi'),
      ]);
      return { ...creditBuilderCardApi, ...signUpApi };
    },
  },
};
