/*
 * Shows the transactions that match a filter under a header with the merchant, their total and the
 * period. The filter comes with the route and drives everything: it may trigger a request for
 * earlier transactions, and it selects from the store what the header and the list share. The
 * total therefore covers exactly the rows in the list.
 */
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppSelector } from '@/state/hooks';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Spacing } from '@/ui/tokens/spacing';
import { BillMerchantEdit } from '../bill/BillMerchantEdit';
import { DrilldownHeader } from '../components/DrilldownHeader';
import { DrilldownWrapper, HeaderPadding } from '../components/listParts';
import { MerchantTransactionList } from '../components/MerchantTransactionList';
import { selectFilteredTransactions, selectTransactionsLoading } from '../state/selectors';
import { getDateLabel, getTotal, type TransactionFilter } from '../transactionLists';
import { useEarlierTransactions } from '../useEarlierTransactions';

/**
 * Adds this screen's parameters to the shared route types, which lets ScreenProps type
 * route.params.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    MerchantScreen: { filter: TransactionFilter };
  }
}

/**
 * Kept outside the component so that the fallback is the same object at each render; a new one
 * would hand the selector a changed argument each time.
 */
const everything: TransactionFilter = {};

/** What was paid to one merchant in a period. */
export default function MerchantDrilldownScreen({ navigation, route }: ScreenProps<'MerchantScreen'>) {
  const filter = route.params?.filter ?? everything;
  useEarlierTransactions(filter);
  const transactions = useAppSelector(state => selectFilteredTransactions(state, filter));
  // Taken from the first match, so an empty list gives a blank title and no icon. The bill control
  // still shows then if the filter has a merchantId, since only a merchant marked as artificial
  // hides it.
  const merchant = transactions[0]?.merchant;
  return (
    <ScreenTemplate
      hasCloseButton
      noScrollView
      onClose={() => navigation.pop()}
      FixedHeader={
        <DrilldownHeader
          title={merchant?.name ?? ''}
          icon={merchant?.icon}
          total={getTotal(transactions)}
          date={getDateLabel(filter)}
        />
      }
    >
      <DrilldownWrapper isLoading={useAppSelector(selectTransactionsLoading)}>
        {filter.merchantId && !merchant?.isArtificial && (
          <View style={styles.bill}>
            <BillMerchantEdit merchantId={filter.merchantId} />
          </View>
        )}
        <HeaderPadding />
        <MerchantTransactionList data={transactions} />
      </DrilldownWrapper>
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({ bill: { paddingHorizontal: Spacing.S } });
