import { useEffect } from 'react';
import { useAppDispatch } from '@/state/hooks';
import { formatISODate } from '@/utils/dates';
import { getTransactions } from './state/actions';
import { getInitialTransactionObject, type TransactionFilter } from './transactionLists';

/** A year of a busy account. */
const pageSize = 1000;

/**
 * Asks for what lies before the months that the app always has: else a page about last summer, to which the assistant
 * leads, would say that there was nothing.
 */
export function useEarlierTransactions({ from, to }: TransactionFilter, isMissing = true) {
  const dispatch = useAppDispatch();
  const firstKnownDay = getInitialTransactionObject().from;
  const firstDay = from && to ? formatISODate(from) : '';
  const lastDay = firstDay ? formatISODate(to!) : '';

  useEffect(() => {
    if (!isMissing || !firstDay || firstDay >= firstKnownDay) return;
    const [end] = [lastDay, firstKnownDay].sort();
    dispatch(getTransactions.request({ from: firstDay, to: end, pageSize }));
  }, [dispatch, isMissing, firstDay, lastDay, firstKnownDay]);
}
