import type { ComponentType } from 'react';
import { TransactionListHeader } from '@/features/money/transactions/components/listParts';
import { getHeaderIndices, RowTypes } from '@/features/money/transactions/transactionLists';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { RecyclingList } from '@/ui/lists/RecyclingList';
import type { WalletTransactionRecord } from '../walletRecords';
import { selectWalletTransactionsWithDateHeaders } from '../walletSelectors';
import { cancelWalletTransaction } from '../walletSlice';
import { ItemTemplate } from './WalletTransactionList';

/** All that ever went in and out of the wallet, by day. Rows that leave are used again. */
export function WalletTransactionsList({ Header }: { Header?: ComponentType }) {
  const rows = useAppSelector(selectWalletTransactionsWithDateHeaders);
  return (
    <RecyclingList
      data={rows}
      keyExtractor={({ id }) => id}
      getItemType={({ rowType }) => rowType}
      renderItem={({ item: row }) =>
        row.rowType === RowTypes.HEADER ? (
          <TransactionListHeader title={row.payload.title} />
        ) : (
          <Row transaction={row.payload} />
        )
      }
      stickyHeaderIndices={getHeaderIndices(rows)}
      ListHeaderComponent={Header}
      showsVerticalScrollIndicator={false}
    />
  );
}

/** The whole row is pressed: it cancels a transfer for as long as that can be done, and then shows its receipt. */
function Row({ transaction }: { transaction: WalletTransactionRecord }) {
  const dispatch = useAppDispatch();
  const { cancelUrl, receiptUrl } = transaction;
  const item = <ItemTemplate {...transaction} />;
  if (!cancelUrl && !receiptUrl) return item;
  const press = () =>
    dispatch(cancelUrl ? cancelWalletTransaction(cancelUrl) : openWebviewURL({ url: receiptUrl! }));
  return (
    <Touchable accessibilityRole="button" onPress={press}>
      {item}
    </Touchable>
  );
}
