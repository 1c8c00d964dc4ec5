import type { SliceModule } from '@/navigation/feature';
import { storedWithList } from '@/state/storedList';
import { initialState, reducer, type TransactionsState } from './state/reducer';

export const transactionsSlice = {
  reducer,
  lateSagas: () => import('./state/workers').then(({ transactionsWorker }) => transactionsWorker),
  initialState,
  persist: storedWithList<TransactionsState>('data', [
    'pendingData',
    'categories',
    'merchants',
    'lastUpdatedAt',
    'knownFrom',
    'accountIds',
  ]),
} satisfies SliceModule<TransactionsState>;
