/*
 * Shows a merchant's transactions grouped by day, headed by the transaction from which the user
 * came. The two route ids serve different ends: transactionId finds the header's title and icon,
 * merchantId the list. The screen only reads the store and sends no request itself.
 */
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppSelector } from '@/state/hooks';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { HistoryHeader } from '../components/DrilldownHeader';
import { DrilldownWrapper } from '../components/listParts';
import { TransactionDays } from '../components/TransactionDays';
import {
  selectMerchantTransactions,
  selectTransactionById,
  selectTransactionsLoading,
} from '../state/selectors';

/**
 * Both ids are needed for a full page, as neither is derived from the other here.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    TransactionHistoryScreen: { merchantId: string; transactionId: string };
  }
}

/**
 * Gives titles such as "Monday 3rd Mar 2025"; the history can span years, so the day alone would
 * be ambiguous.
 */
const DAY_WITH_YEAR = 'dddd Do MMM YYYY';

/** Everything that was ever paid to the merchant of a transaction. */
export default function TransactionHistoryScreen({ route }: ScreenProps<'TransactionHistoryScreen'>) {
  const { merchantId, transactionId = '' } = route.params ?? {};
  // Without a match the header is left out, while the list still shows. The header's total is a
  // count of transactions, not a sum of money.
  const transaction = useAppSelector(state => selectTransactionById(state, transactionId));
  const transactions = useAppSelector(state => selectMerchantTransactions(state, merchantId));
  return (
    <ScreenTemplate
      hasCloseButton
      noScrollView
      FixedHeader={
        transaction && (
          <HistoryHeader
            title={transaction.description}
            total={transactions.length}
            icon={transaction.icon}
          />
        )
      }
    >
      <DrilldownWrapper isLoading={useAppSelector(selectTransactionsLoading)}>
        <TransactionDays transactions={transactions} titleFormat={DAY_WITH_YEAR} />
      </DrilldownWrapper>
    </ScreenTemplate>
  );
}
