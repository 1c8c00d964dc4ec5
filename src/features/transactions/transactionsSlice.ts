import type { SliceModule } from '@/navigation/feature';
import * as actions from './state/actions';
import { initialState, reducer, type TransactionsState } from './state/reducer';
import { storedTransactions } from './state/storedTransactions';
import { transactionsWorker } from './state/workers';

export const transactionsSlice = {
  actions,
  reducer,
  sagas: transactionsWorker,
  initialState,
  persist: storedTransactions,
} satisfies SliceModule<TransactionsState>;
