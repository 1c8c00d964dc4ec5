/*
 * Lists the transactions with a merchant without a period filter, under a header taken from the
 * transaction that the user came from. The request and the list go by merchantId, the header by
 * transactionId, so the list can appear even if that transaction isn't found.
 */
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppSelector } from '@/state/hooks';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { DrilldownBody } from '../components/DrilldownBody';
import { HistoryHeader } from '../components/DrilldownHeader';
import { EmptyStateView } from '../components/listParts';
import { TransactionDays } from '../components/TransactionDays';
import { transactionsDrilldownCopy } from '../copy/transactionsCopy';
import { getMerchantTransactions } from '../state/actions';
import { selectMerchantTransactions, selectTransactionById } from '../state/selectors';
import { countPayments } from '../transactionLists';

declare module '@/navigation/routes' {
  interface RouteParams {
    TransactionHistoryScreen: { merchantId: string; transactionId: string };
  }
}

/**
 * Includes the year because the list isn't held to one period, and the same day and month can come
 * up in several years.
 */
const DAY_WITH_YEAR = 'dddd Do MMM YYYY';

/** Everything that was ever paid to the merchant of a transaction. */
export default function TransactionHistoryScreen({ route }: ScreenProps<'TransactionHistoryScreen'>) {
  // Missing params become empty strings, so the selectors get a string in any case.
  const { merchantId = '', transactionId = '' } = route.params ?? {};
  useLeaveUnless(merchantId);
  const transaction = useAppSelector(state => selectTransactionById(state, transactionId));
  const transactions = useAppSelector(state => selectMerchantTransactions(state, merchantId));
  // The header's total is a count of payments, not a sum of money. No onClose is passed, so
  // closing is left to ScreenTemplate.
  return (
    <ScreenTemplate
      hasCloseButton
      noScrollView
      FixedHeader={
        transaction && (
          <HistoryHeader
            title={transaction.description}
            total={countPayments(transactions)}
            icon={transaction.icon}
          />
        )
      }
    >
      <DrilldownBody
        requests={[getMerchantTransactions.request({ merchantId })]}
        empty={<EmptyStateView text={transactionsDrilldownCopy.NO_TRANSACTIONS_TO_SHOW} />}
      >
        {transactions.length > 0 && (
          <TransactionDays transactions={transactions} titleFormat={DAY_WITH_YEAR} />
        )}
      </DrilldownBody>
    </ScreenTemplate>
  );
}
