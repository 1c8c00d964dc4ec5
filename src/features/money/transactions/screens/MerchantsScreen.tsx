/*
 * Lists the transactions that match the route's filter, under a fixed title with their total and
 * the period. It differs from a single merchant's screen in that it demands no merchant id and
 * offers no bill editor. The filter goes to the requests, the selector and the date label, and the
 * total follows from the selected list and the requests.
 */
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppSelector } from '@/state/hooks';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { DrilldownBody } from '../components/DrilldownBody';
import { MerchantsHeader } from '../components/DrilldownHeader';
import { EmptyStateView, HeaderPadding } from '../components/listParts';
import { MerchantTransactionList } from '../components/MerchantTransactionList';
import { transactionsDrilldownCopy as copy } from '../copy/transactionsCopy';
import { selectFilteredTransactions } from '../state/selectors';
import { getDateLabel, type TransactionFilter } from '../transactionLists';
import { usePeriodRequests, useTotal } from '../usePeriodRequests';

declare module '@/navigation/routes' {
  interface RouteParams {
    MerchantsScreen: { filter: TransactionFilter };
  }
}

/**
 * One object for all renders, so a missing filter doesn't give the selector a new argument each
 * time.
 */
const everything: TransactionFilter = {};

/** The transactions that the assistant talks about. */
export default function MerchantsScreen({ navigation, route }: ScreenProps<'MerchantsScreen'>) {
  const filter = route.params?.filter ?? everything;
  const requests = usePeriodRequests(filter);
  const transactions = useAppSelector(state => selectFilteredTransactions(state, filter));
  const total = useTotal(transactions, requests);
  // An empty list passes false as the child, so the header padding goes away with the list and
  // DrilldownBody has just the empty state to show.
  return (
    <ScreenTemplate
      hasCloseButton
      noScrollView
      onClose={() => navigation.pop()}
      FixedHeader={<MerchantsHeader title={copy.MERCHANTS} total={total} date={getDateLabel(filter)} />}
    >
      <DrilldownBody requests={requests} empty={<EmptyStateView text={copy.NO_TRANSACTIONS_TO_SHOW} />}>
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
