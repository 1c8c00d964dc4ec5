/*
 * Requests the wallet's transactions and shows them full screen, or a text when there are none.
 * The list takes its rows from the store by itself, so all that is read here is whether there are
 * any.
 */
import { StyleSheet, View } from 'react-native';
import { EmptyStateView } from '@/features/money/transactions/components/listParts';
import { useAppSelector } from '@/state/hooks';
import { Fetched } from '@/ui/notices/Fetched';
import { NAV_BAR_HEIGHT } from '@/ui/templates/measures';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { useSafeArea } from '@/ui/tokens/SafeArea';
import { walletCopy } from '../walletCopy';
import { getWalletTransactions, selectHasWalletTransactions } from '../walletSlice';
import { WalletTransactionsList } from './WalletTransactionsList';

/** The wallet's whole history. */
export default function SavingsSummaryModal() {
  const { top } = useSafeArea();
  // While this is false the child of Fetched is false as well, which leaves only the empty text to
  // show.
  const hasTransactions = useAppSelector(selectHasWalletTransactions);
  return (
    <ScreenTemplate templateType={TemplateTypes.FULLSCREEN} hasCloseButton>
      <View style={[styles.body, { paddingTop: top + NAV_BAR_HEIGHT }]}>
        <Fetched
          requests={[getWalletTransactions.request()]}
          empty={<EmptyStateView text={walletCopy.HISTORY.EMPTY} />}
        >
          {hasTransactions && (
            <View style={styles.list}>
              <WalletTransactionsList />
            </View>
          )}
        </Fetched>
      </View>
    </ScreenTemplate>
  );
}

/**
 * Both views have to fill the screen: a list that recycles its rows needs a bounded height to know
 * which of them are visible.
 */
const styles = StyleSheet.create({ body: { flex: 1 }, list: { flex: 1 } });
