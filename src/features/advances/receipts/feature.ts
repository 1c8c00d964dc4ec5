/*
 * Registers the receipts with the app: the slice is imported at once, while its sagas, the API and
 * both screens are loaded when their import functions are called.
 */
import type { Feature } from '@/navigation/feature';
import { receiptsSlice } from './receiptsSlice';

export const receipts: Feature = {
  slices: {
    receipts: {
      ...receiptsSlice,
      lateSagas: () => import('./receiptsWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: { receipts: () => import('./receiptsApi').then(({ receiptsApi }) => receiptsApi) },
  screens: {
    ReceiptDisbursementScreen: () => import('./ReceiptDisbursementScreen'),
    ReceiptRepaymentScreen: () => import('./ReceiptRepaymentScreen'),
  },
};
