/*
 * Shows a dashboard card with at most three wallet transactions and opens the full history when
 * pressed. It requests nothing itself: both the rows and the visibility of the card come from the
 * store, so it appears once transactions are there.
 */
import { dashboardCopy } from '@/navigation/dashboardCopy';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { DashboardModule } from '@/ui/cards/Card';
import { CardHeader } from '@/ui/cards/CardHeader';
import { selectRecentWalletTransactions } from '../walletSelectors';
import { selectHasWalletTransactions } from '../walletSlice';
import { WalletTransactionList } from './WalletTransactionList';

const SHOWN = 3;

/** The latest movements of the wallet; a press opens all of them. */
export function RecentSavingsTransactions() {
  const navigation = useStackNavigation();
  const hasTransactions = useAppSelector(selectHasWalletTransactions);
  // The selector gets the limit, so the list below draws whatever it receives without cutting it.
  const transactions = useAppSelector(state => selectRecentWalletTransactions(state, SHOWN));
  return (
    <DashboardModule
      isVisible={hasTransactions}
      onPress={() => navigation.navigate(Routes.SavingsSummaryModal)}
    >
      <CardHeader header={dashboardCopy.RECENT_SAVINGS} />
      <WalletTransactionList value={transactions} />
    </DashboardModule>
  );
}
