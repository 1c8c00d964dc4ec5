/*
 * Lists the spending that a filter selects, grouped by category or by merchant, with each row's
 * share of the total. The rows and the total come from separate selectors over the same filter,
 * and `breakdownType` decides the grouping, the icons and the screen that a row opens. Nothing is
 * fetched here: the component shows what the store already holds.
 */
import { TransactionListHeaderWithTotal } from '@/features/money/transactions/components/listParts';
import { TransactionListItem } from '@/features/money/transactions/components/TransactionListItem';
import {
  SpendingBreakdownType,
  selectFilteredTransactions,
  selectSpendingBreakdown,
} from '@/features/money/transactions/state/selectors';
import type { BreakdownListItem } from '@/features/money/transactions/transactionGroups';
import { sumList, type TransactionFilter } from '@/features/money/transactions/transactionLists';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { HeadedList } from '@/ui/lists/HeadedList';
import type { Slot } from '@/ui/lists/slot';
import { isCategoryIcon } from '@/ui/pictures/TransactionIcon';
import { calculatePercentage } from '@/utils/money';

type Props = {
  /**
   * Without a title there is no header at all, and so no total either, whatever `hideTotal` says.
   */
  title?: string;
  filter: TransactionFilter;
  breakdownType: SpendingBreakdownType;
  /**
   * Affects the header only. The percentages are still worked out from the total.
   */
  hideTotal?: boolean;
  initialVisibleItems?: number;
  FooterTemplate?: Slot;
};

/** What each category or merchant took of the whole. A row leads to its transactions in the same period. */
export function SpendingBreakdown({
  title,
  filter,
  breakdownType,
  hideTotal,
  initialVisibleItems,
  FooterTemplate,
}: Props) {
  const navigation = useStackNavigation();
  // The shares of these rows need not add up to the whole. If they sum to 80 and another 20
  // belongs to no group, each row is measured against 100.
  const items = useAppSelector(state => selectSpendingBreakdown(state, filter, breakdownType));
  // Also of those that belong to no group.
  const total = useAppSelector(state => sumList(selectFilteredTransactions(state, filter)));
  const isByMerchant = breakdownType === SpendingBreakdownType.MERCHANT;

  // The whole filter is passed on with one id added, so the next screen keeps the same period and
  // the other conditions. The id goes under a different key for a merchant than for a category.
  const open = ({ drilldownId }: BreakdownListItem) =>
    isByMerchant
      ? navigation.navigate(Routes.MerchantScreen, { filter: { ...filter, merchantId: drilldownId } })
      : navigation.navigate(Routes.CategoryScreen, { filter: { ...filter, categoryId: drilldownId } });

  // By category, an icon that `isCategoryIcon` recognises is left out and `categoryId` is given
  // for the row to draw from, while another icon is passed through. By merchant it is the reverse:
  // the icon is always handed on and `categoryId` never is.
  return (
    <HeadedList
      data={items}
      initialVisibleItems={initialVisibleItems}
      HeaderTemplate={
        title ? (
          <TransactionListHeaderWithTotal notSticky title={title} total={hideTotal ? undefined : total} />
        ) : undefined
      }
      ItemTemplate={item => (
        <TransactionListItem
          title={item.title}
          subtitle={item.subtitle}
          amount={item.amount}
          // The app draws categories itself.
          icon={isCategoryIcon(item.icon) && !isByMerchant ? undefined : item.icon}
          categoryId={isByMerchant ? undefined : item.id}
          percentage={calculatePercentage(item.amount, total)}
          onPress={() => open(item)}
        />
      )}
      FooterTemplate={FooterTemplate}
    />
  );
}
