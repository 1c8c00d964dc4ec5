import { useMemo } from 'react';
import { selectFetch, useFetch } from '@/state/fetches';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { formatISODate } from '@/utils/dates';
import { useOnChange } from '@/utils/hooks';
import { getPendingTransactions, getTransactions, getTransactionsSinceLastUpdated } from './state/actions';
import { selectKnownFrom } from './state/selectors';
import { getTotal, type TransactionFilter } from './transactionLists';
import type { Transaction } from './transactionRecords';

/** What is asked for at each start, and whenever the user comes back to the app. */
export const latestTransactions = [getTransactionsSinceLastUpdated()];
/** For lists that have what is pending in them, too. */
export const pendingTransactions = [getPendingTransactions.request()];

/**
 * What a page about a period needs. Days before those that the app has are asked for: else a page about last summer, to
 * which the assistant leads, would say that there was nothing.
 */
export function usePeriodRequests({ from, to }: TransactionFilter) {
  const dispatch = useAppDispatch();
  const knownFrom = useAppSelector(selectKnownFrom);
  const [firstDay = '', lastDay = ''] = from && to ? [formatISODate(from), formatISODate(to)].sort() : [];
  const [end = ''] = [lastDay, knownFrom].sort();

  const earlier = useMemo(
    () => (firstDay && firstDay < knownFrom ? [getTransactions.request({ from: firstDay, to: end })] : []),
    [firstDay, end, knownFrom],
  );
  const isFetched = useAppSelector(state => selectFetch(state, earlier) === 'fetched');
  useOnChange(() => {
    if (!isFetched) for (const request of earlier) dispatch(request);
  }, [isFetched, earlier]);

  return [...latestTransactions, ...earlier];
}

/** What the transactions of a page come to. As long as none have come, nobody knows. */
export function useTotal(
  transactions: readonly Transaction[],
  requests: ReturnType<typeof usePeriodRequests>,
) {
  const isFetched = useFetch(requests).state === 'fetched';
  return isFetched || transactions.length > 0 ? getTotal(transactions) : undefined;
}
