/*
 * Lists the transactions that match the route's filter, below a header with the account's bank,
 * name and balance. The filter drives the selectors and the period requests alike, so what is
 * fetched and what is shown belong together. DrilldownBody receives the requests and the empty
 * state, and the list is its child only when there is something to list.
 */
import type { ComponentType } from 'react';
import { selectAccount } from '@/features/money/accounts/accountSelectors';
import { accountsCopy } from '@/features/money/accounts/accountsCopy';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppSelector } from '@/state/hooks';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { DrilldownBody } from '../components/DrilldownBody';
import { DrilldownHeader } from '../components/DrilldownHeader';
import { EmptyStateView } from '../components/listParts';
import { TransactionDays } from '../components/TransactionDays';
import { selectFilteredPendingTransactions, selectFilteredTransactions } from '../state/selectors';
import type { TransactionFilter } from '../transactionLists';
import { pendingTransactions, usePeriodRequests } from '../usePeriodRequests';

declare module '@/navigation/routes' {
  interface RouteParams {
    /**
     * ForcedHeader replaces the account's header; showPending adds pending transactions to both
     * the requests and the list.
     */
    AccountScreen: { filter: TransactionFilter; ForcedHeader?: ComponentType; showPending?: boolean };
  }
}

/**
 * Kept outside the component so that the fallback is the same object on each render; the selectors
 * take it as an argument.
 */
const everything: TransactionFilter = {};

/** What happened on one account. */
export default function AccountScreen({ navigation, route }: ScreenProps<'AccountScreen'>) {
  const { filter = everything, ForcedHeader, showPending } = route.params ?? {};
  const posted = useAppSelector(state => selectFilteredTransactions(state, filter));
  const pending = useAppSelector(state => selectFilteredPendingTransactions(state, filter));
  const account = useAppSelector(state => selectAccount(state, filter.accountId));
  // The hook is called unconditionally, as hooks must be; only the pending requests depend on the
  // flag.
  const requests = [...usePeriodRequests(filter), ...(showPending ? pendingTransactions : [])];
  // Pending ones go in front. Without showPending they are still selected above, but not used.
  const transactions = showPending ? [...pending, ...posted] : posted;

  // Stays undefined until the account is found. The total is the account's balance, not a sum of
  // the listed transactions.
  const header = account && (
    <DrilldownHeader
      title={account.bankName}
      subtitle={account.name}
      total={account.balance}
      prefix
      icon={account.bankIcon}
    />
  );

  return (
    <ScreenTemplate
      hasCloseButton
      noScrollView
      onClose={() => navigation.pop()}
      FixedHeader={ForcedHeader ? <ForcedHeader /> : header}
    >
      <DrilldownBody requests={requests} empty={<EmptyStateView text={accountsCopy.EMPTY} />}>
        {transactions.length > 0 && <TransactionDays transactions={transactions} canOpen />}
      </DrilldownBody>
    </ScreenTemplate>
  );
}
