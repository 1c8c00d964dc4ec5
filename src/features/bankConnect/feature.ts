/*
 * Joins the bank link's state, its saga and its api into one feature, all imported with this
 * module.
 */
import type { Feature } from '@/navigation/feature';
import { bankConnectSlice } from './bankConnectSlice';
import { rootSaga } from './bankConnectWorkers';
import { plaidApi } from './plaidApi';

export const bankConnect: Feature = {
  slices: { bankConnect: { ...bankConnectSlice, sagas: rootSaga } },
  api: { plaid: plaidApi },
};
