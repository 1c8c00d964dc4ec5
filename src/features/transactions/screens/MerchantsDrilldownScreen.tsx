/*
 * Lists the transactions that match the route's filter, under a fixed title rather than one
 * merchant's name. The hook first sees to it that days before the known months are asked for; what
 * arrives in the store then reaches the list through the selector. Header total and rows come from
 * that same selection.
 */
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppSelector } from '@/state/hooks';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { MerchantsHeader } from '../components/DrilldownHeader';
import { DrilldownWrapper, HeaderPadding } from '../components/listParts';
import { MerchantTransactionList } from '../components/MerchantTransactionList';
import { transactionsDrilldownCopy } from '../copy/transactionsCopy';
import { selectFilteredTransactions, selectTransactionsLoading } from '../state/selectors';
import { getDateLabel, getTotal, type TransactionFilter } from '../transactionLists';
import { useEarlierTransactions } from '../useEarlierTransactions';

/**
 * Declared beside the screen, so the parameter type and its use change together.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    MerchantsScreen: { filter: TransactionFilter };
  }
}

/**
 * One shared object for the case without parameters, which keeps the selector's argument stable
 * between renders.
 */
const everything: TransactionFilter = {};

/** The transactions that the assistant talks about. */
export default function MerchantsDrilldownScreen({ navigation, route }: ScreenProps<'MerchantsScreen'>) {
  const filter = route.params?.filter ?? everything;
  useEarlierTransactions(filter);
  // No match gives an empty list, and the header then totals that empty list.
  const transactions = useAppSelector(state => selectFilteredTransactions(state, filter));
  return (
    <ScreenTemplate
      hasCloseButton
      noScrollView
      onClose={() => navigation.pop()}
      FixedHeader={
        <MerchantsHeader
          title={transactionsDrilldownCopy.MERCHANTS}
          total={getTotal(transactions)}
          date={getDateLabel(filter)}
        />
      }
    >
      <DrilldownWrapper isLoading={useAppSelector(selectTransactionsLoading)}>
        <HeaderPadding />
        <MerchantTransactionList data={transactions} />
      </DrilldownWrapper>
    </ScreenTemplate>
  );
}
