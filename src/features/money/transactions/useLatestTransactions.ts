import { isCardOffer } from '@/features/money/accounts/spendTab/cardStack';
import { useAppSelector } from '@/state/hooks';
import { selectSectionedTransactionsWithLimit } from './state/selectors';
import { buildTransactionFilter, getTransactionsFilterObject } from './transactionLists';

const DEFAULT_TRANSACTIONS_FILTER_LIMIT = 100;

/** An account's latest transactions of the last twelve months, by day. Without an account, everything. */
export function useLatestTransactions(selectedId?: string) {
  // The offer of a card, which lies among the accounts, has no transactions of its own.
  const accountId = isCardOffer(selectedId) ? undefined : selectedId;
  // In whole days, which stay the same from one drawing to the next.
  const filter = { ...getTransactionsFilterObject(buildTransactionFilter()), accountId };
  return useAppSelector(state =>
    selectSectionedTransactionsWithLimit(state, filter, DEFAULT_TRANSACTIONS_FILTER_LIMIT),
  );
}
