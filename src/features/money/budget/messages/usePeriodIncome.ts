/*
 * Adds up the income transactions of the budget's selected date range, with excluded ones left
 * out, for use in React components.
 */
import { isValid } from 'date-fns';
import { selectFilteredTransactions } from '@/features/money/transactions/state/selectors';
import { sumList } from '@/features/money/transactions/transactionLists';
import { TransactionType } from '@/features/money/transactions/transactionRecords';
import { useAppSelector } from '@/state/hooks';
import { selectDateRange } from '../budgetSelectors';

/** What has come in during the budget's period; nothing as long as there is none. */
export function usePeriodIncome(): number | undefined {
  const { from, to } = useAppSelector(selectDateRange);
  const incomes = useAppSelector(state =>
    selectFilteredTransactions(state, {
      transactionType: TransactionType.INCOME,
      from,
      to,
      hideExcluded: true,
    }),
  );
  // A valid period without income still goes through sumList; undefined is kept for a from or to
  // that is no valid date.
  return isValid(from) && isValid(to) ? sumList(incomes) : undefined;
}
