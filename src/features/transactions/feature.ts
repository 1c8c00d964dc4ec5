import type { Feature } from '@/navigation/feature';
import { selectSelectedAccountId } from './state/selectors';
import { transactionsApi } from './transactionsApi';
import { transactionsSlice } from './transactionsSlice';

export const transactions: Feature = {
  slices: { transactions: transactionsSlice },
  api: { transactions: transactionsApi },
  facts: { selectSelectedAccountId },
};
