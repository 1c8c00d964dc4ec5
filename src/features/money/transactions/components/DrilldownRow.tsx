import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { isCategoryIcon } from '@/ui/pictures/TransactionIcon';
import { memoHelper } from '@/utils/memoHelper';
import type { Transaction } from '../transactionRecords';
import { TransactionListItem, type TransactionListItemProps } from './TransactionListItem';

type Props = Pick<TransactionListItemProps, 'currencyStyles' | 'wrapperStyles' | 'containerStyles'> & {
  transaction: Transaction;
  /** Leads to the transaction's own page. */
  canOpen?: boolean;
  /** Where transactions of several banks stand together. */
  showsProvider?: boolean;
};

/** A transaction below what it belongs to. Only a change of the transaction itself draws it anew. */
export const DrilldownRow = memoHelper(function DrilldownRow({
  transaction,
  canOpen,
  showsProvider,
  ...looks
}: Props) {
  const navigation = useStackNavigation();
  const { id, description, amount, icon, providerIcon, pending, category, merchant } = transaction;
  return (
    <TransactionListItem
      {...looks}
      title={description}
      amount={Number.parseFloat(amount)}
      // The app draws categories itself.
      icon={isCategoryIcon(icon) ? undefined : icon}
      categoryId={category?.id}
      providerIcon={showsProvider ? providerIcon : undefined}
      pending={pending}
      onPress={
        canOpen
          ? () => navigation.navigate(Routes.TransactionScreen, { id, merchantId: merchant?.id })
          : undefined
      }
    />
  );
});
