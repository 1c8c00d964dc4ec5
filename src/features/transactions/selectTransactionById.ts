import type { RootState } from '@/state/rootState';

/** A stored transaction. There are none as long as the app fetches none. */
export const selectTransactionById = (state: RootState, id: string) =>
  (state as unknown as { transactions: { data?: { id: string }[] } }).transactions.data?.find(
    transaction => transaction.id === id,
  );
