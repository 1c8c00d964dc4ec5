/*
 * Lists the transactions with one merchant, under a header with the merchant's name, icon, total
 * and period. The merchant isn't looked up separately; its details come from the first transaction
 * found, so the header fills in once the list does. The same filter goes to the requests, the
 * selector and the date label.
 */
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppSelector } from '@/state/hooks';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Spacing } from '@/ui/tokens/spacing';
import { BillMerchantEdit } from '../bill/BillMerchantEdit';
import { DrilldownBody } from '../components/DrilldownBody';
import { DrilldownHeader } from '../components/DrilldownHeader';
import { EmptyStateView, HeaderPadding } from '../components/listParts';
import { MerchantTransactionList } from '../components/MerchantTransactionList';
import { transactionsDrilldownCopy } from '../copy/transactionsCopy';
import { selectFilteredTransactions } from '../state/selectors';
import { getDateLabel, type TransactionFilter } from '../transactionLists';
import { usePeriodRequests, useTotal } from '../usePeriodRequests';

declare module '@/navigation/routes' {
  interface RouteParams {
    MerchantScreen: { filter: TransactionFilter };
  }
}

/**
 * Shared by all renders, so the selector sees the same object when the route has no filter.
 */
const everything: TransactionFilter = {};

/** What was paid to one merchant in a period. */
export default function MerchantScreen({ navigation, route }: ScreenProps<'MerchantScreen'>) {
  const filter = route.params?.filter ?? everything;
  // The hook runs on each render, before anything is returned. The code below doesn't count on it
  // and checks merchantId again before it uses it.
  useLeaveUnless(filter.merchantId);
  const requests = usePeriodRequests(filter);
  const transactions = useAppSelector(state => selectFilteredTransactions(state, filter));
  // Undefined for an empty list, which leaves the title empty and the icon out.
  const merchant = transactions[0]?.merchant;
  const total = useTotal(transactions, requests);
  // The bill editor needs an id, but not a loaded merchant: with no transactions yet, isArtificial
  // is undefined and the editor shows. It goes away if the merchant then turns out to be
  // artificial.
  return (
    <ScreenTemplate
      hasCloseButton
      noScrollView
      onClose={() => navigation.pop()}
      FixedHeader={
        <DrilldownHeader
          title={merchant?.name ?? ''}
          icon={merchant?.icon}
          total={total}
          date={getDateLabel(filter)}
        />
      }
    >
      {filter.merchantId && !merchant?.isArtificial && (
        <View style={styles.bill}>
          <BillMerchantEdit merchantId={filter.merchantId} />
        </View>
      )}
      <DrilldownBody
        requests={requests}
        empty={<EmptyStateView text={transactionsDrilldownCopy.NO_TRANSACTIONS_TO_SHOW} />}
      >
        {transactions.length > 0 && (
          <>
            <HeaderPadding />
            <MerchantTransactionList data={transactions} />
          </>
        )}
      </DrilldownBody>
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({ bill: { paddingHorizontal: Spacing.S } });
