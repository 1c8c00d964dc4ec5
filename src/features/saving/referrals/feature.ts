/*
 * Hooks the referral state and screen into the app, with the workers, API and screen loaded
 * through dynamic imports when called for.
 */
import type { Feature } from '@/navigation/feature';
import { referralSlice } from './referralSlice';

export const referrals: Feature = {
  slices: {
    referral: {
      ...referralSlice,
      lateSagas: () => import('./referralWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: { referrals: () => import('./referralsApi').then(({ referralsApi }) => referralsApi) },
  screens: { ReferralsScreen: () => import('./ReferralsScreen') },
};
