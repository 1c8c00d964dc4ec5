import type { SliceModule } from '@/navigation/feature';
import { AnimationDurations } from '@/ui/tokens/durations';
import { initialState, reducer, type TransactionsState } from './state/reducer';

export const transactionsSlice = {
  reducer,
  lateSagas: () => import('./state/workers').then(({ transactionsWorker }) => transactionsWorker),
  initialState,
  persist: {
    whitelist: ['data', 'pendingData', 'categories', 'merchants', 'lastUpdatedAt', 'knownFrom', 'accountIds'],
    longList: { field: 'data', timeOf: ({ date }) => date },
    // What is asked for again when it is lost can wait for the screen.
    throttle: AnimationDurations.standard,
  },
} satisfies SliceModule<TransactionsState>;
