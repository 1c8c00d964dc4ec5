import type { SliceModule } from '@/navigation/feature';
import { storedWithList } from '@/state/storedList';
import { AnimationDurations } from '@/ui/tokens/durations';
import { initialState, reducer, type TransactionsState } from './state/reducer';

export const transactionsSlice = {
  reducer,
  lateSagas: () => import('./state/workers').then(({ transactionsWorker }) => transactionsWorker),
  initialState,
  persist: {
    ...storedWithList<TransactionsState>('data', [
      'pendingData',
      'categories',
      'merchants',
      'lastUpdatedAt',
      'knownFrom',
      'accountIds',
    ]),
    // What is asked for again when it is lost can wait for the screen.
    throttle: AnimationDurations.standard,
  },
} satisfies SliceModule<TransactionsState>;
