/*
 * Puts the transactions into a single section of the sticky list, which gives them one closing
 * footer. No header template is passed, so nothing sticks, and the rows get no `canOpen` and can't
 * be pressed.
 */
import { memoHelper } from '@/utils/memoHelper';
import type { Transaction } from '../transactionRecords';
import { DrilldownRow } from './DrilldownRow';
import { TransactionListSectionFooter } from './listParts';
import { StickyList } from './StickyList';

/** Transactions in the order given, without days. */
export const MerchantTransactionList = memoHelper(function MerchantTransactionList({
  data,
}: {
  data: Transaction[];
}) {
  return (
    <StickyList<Transaction, { data: Transaction[] }>
      data={[{ data }]}
      ItemTemplate={transaction => <DrilldownRow transaction={transaction} />}
      SectionFooterTemplate={TransactionListSectionFooter}
    />
  );
});
