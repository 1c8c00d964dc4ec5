/*
 * Registers the state, API, page and dashboard cards of the rewards feature; the slice is imported
 * at once, and the rest is loaded only when its function is called.
 */
import type { Feature } from '@/navigation/feature';
import { rewardsSlice } from './rewardsSlice';

export const rewards: Feature = {
  slices: {
    rewards: {
      ...rewardsSlice,
      lateSagas: () => import('./rewardsWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: { rewards: () => import('./rewardsApi').then(({ rewardsApi }) => rewardsApi) },
  screens: { OffersScreen: () => import('./offers/Offers') },
  sections: {
    // The cards are default exports, so the import is passed on as it is, without picking out a
    // name.
    CashbackModule: () => import('./cashback/CashbackModule'),
    CashbackUpsell: () => import('./cashback/CashbackUpsell'),
  },
};
