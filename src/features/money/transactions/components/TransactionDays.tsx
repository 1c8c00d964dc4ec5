/*
 * Sorts the transactions, cuts them into days and hands the days to the sticky list, with a title
 * above each that stays while its rows pass. Callers may give the transactions in any order, since
 * the sorting happens here, before the cut.
 */
import { memoHelper } from '@/utils/memoHelper';
import { type DateSection, newestFirst, parseDateSectionedTransactionList } from '../transactionLists';
import type { Transaction } from '../transactionRecords';
import { DrilldownRow } from './DrilldownRow';
import { EmptyFooter, TransactionListHeader, TransactionListSectionFooter } from './listParts';
import { StickyList } from './StickyList';

type Props = {
  transactions: Transaction[];
  /**
   * Goes to the function that makes the sections, whose titles the headers show.
   */
  titleFormat?: string;
  /** Rows lead to the transactions' own pages. */
  canOpen?: boolean;
};

/** Transactions by day, the latest day first. */
export const TransactionDays = memoHelper(function TransactionDays({
  transactions,
  titleFormat,
  canOpen,
}: Props) {
  // Each day closes with the section footer; `EmptyFooter` stands once, after the last day.
  return (
    <StickyList<Transaction, DateSection<Transaction>>
      data={parseDateSectionedTransactionList(newestFirst(transactions), titleFormat)}
      ItemTemplate={transaction => <DrilldownRow transaction={transaction} canOpen={canOpen} />}
      SectionHeaderTemplate={({ section }) => <TransactionListHeader title={section.title} />}
      SectionFooterTemplate={TransactionListSectionFooter}
      FooterTemplate={<EmptyFooter />}
    />
  );
});
