import type { SliceModule } from '@/navigation/feature';
import { initialState, reducer, type TransactionsState } from './state/reducer';
import { storedTransactions } from './state/storedTransactions';

export const transactionsSlice = {
  reducer,
  lateSagas: () => import('./state/workers').then(({ transactionsWorker }) => transactionsWorker),
  initialState,
  persist: storedTransactions,
} satisfies SliceModule<TransactionsState>;
