/*
 * Groups transactions by day and draws a heading and a row for each of them. It keeps no state: a
 * press hands the whole transaction back to the caller, who may pass its id in again as busyId to
 * show that row as loading. The days appear in the order of the keys that groupItemsByDate
 * returns, as nothing is sorted here.
 */
import { StyleSheet, View } from 'react-native';
import { TransactionListItem } from '@/features/money/transactions/components/TransactionListItem';
import type { PostedTransaction } from '@/features/money/transactions/transactionRecords';
import { isCategoryIcon } from '@/ui/pictures/TransactionIcon';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { formatDate, groupItemsByDate } from '@/utils/dates';

type Props = {
  transactions: readonly PostedTransaction[];
  /**
   * Puts the category name under each title; without it the rows have no subtitle.
   */
  hasCategories?: boolean;
  onPress: (transaction: PostedTransaction) => void;
  /** The one that was pressed, as long as that has led nowhere. */
  busyId?: string;
};

/** Transactions to choose from, under the days on which they were made. */
export const DatedTransactions = ({ transactions, hasCategories, onPress, busyId }: Props) => (
  <View style={styles.list}>
    {Object.entries(groupItemsByDate(transactions)).map(([date, group]) => (
      <View key={date}>
        <Text color={rebrandColors.blackTint1} accessibilityRole="header" style={styles.date}>
          {formatDate(date)}
        </Text>
        {group.map(transaction => (
          <TransactionListItem
            key={transaction.id}
            title={transaction.description}
            subtitle={hasCategories ? transaction.category.name : undefined}
            amount={Number.parseFloat(transaction.amount)}
            icon={isCategoryIcon(transaction.icon) ? undefined : transaction.icon}
            categoryId={transaction.category.id}
            currencyStyles={styles.amount}
            isLoading={transaction.id === busyId}
            onPress={() => onPress(transaction)}
          />
        ))}
      </View>
    ))}
  </View>
);

/**
 * The colour for amounts is the same in each row, whether money came in or went out.
 */
const styles = StyleSheet.create({
  list: { gap: Spacing.XS },
  date: { marginHorizontal: Spacing.S },
  amount: { color: rebrandColors.black },
});
