import type { SliceModule } from '@/navigation/feature';
import * as actions from './state/actions';
import { initialState, reducer, type TransactionsState } from './state/reducer';
import { storedTransactions } from './state/storedTransactions';

export const transactionsSlice = {
  actions,
  reducer,
  lateSagas: () => import('./state/workers').then(({ transactionsWorker }) => transactionsWorker),
  initialState,
  persist: storedTransactions,
} satisfies SliceModule<TransactionsState>;
