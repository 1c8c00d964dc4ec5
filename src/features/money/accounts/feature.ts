/*
 * Describes the accounts feature to the app: the reducer and its state are imported at once, while
 * the sagas, API, screen, section and payload readers wait behind dynamic imports until asked for.
 */
import type { Feature } from '@/navigation/feature';
import { accountsSlice } from './accountsSlice';

export const accounts: Feature = {
  slices: {
    accounts: {
      ...accountsSlice,
      lateSagas: () => import('./accountsWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: { accounts: () => import('./accountsApi').then(({ accountsApi }) => accountsApi) },
  screens: { AccountsScreen: () => import('./manage/AccountsScreen') },
  sections: { Accounts: () => import('./spendTab/Accounts') },
  payloads: () => import('./accountsPayloads').then(({ accountsPayloads }) => accountsPayloads),
};
