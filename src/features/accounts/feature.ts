/*
 * Registers the accounts slice together with its saga, its API, and a Spend tab section behind a
 * dynamic import.
 */
import type { Feature } from '@/navigation/feature';
import { accountsApi } from './accountsApi';
import { accountsSlice } from './accountsSlice';
import { rootSaga } from './accountsWorkers';

export const accounts: Feature = {
  slices: { accounts: { ...accountsSlice, sagas: rootSaga } },
  api: { accounts: accountsApi },
  sections: { Accounts: () => import('./spendTab/Accounts') },
};
