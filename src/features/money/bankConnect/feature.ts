import type { Feature } from '@/navigation/feature';
import { bankConnectSlice } from './bankConnectSlice';

export const bankConnect: Feature = {
  slices: {
    bankConnect: {
      ...bankConnectSlice,
      lateSagas: () => import('./bankConnectWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: { plaid: () => import('./plaidApi').then(({ plaidApi }) => plaidApi) },
  screens: {
    BankConnect: () => import('./BankConnect'),
    BankConnectPrivacyScreen: () => import('./BankConnectPrivacyScreen'),
    BankConnectSuccessScreen: () => import('./BankConnectSuccessScreen'),
    BankReconnectSuccessScreen: () => import('./BankReconnectSuccessScreen'),
    OpenBankReconnectScreen: () => import('./OpenBankReconnectScreen'),
  },
};
