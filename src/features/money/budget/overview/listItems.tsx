/*
 * Supplies the section heading and the rows that the budget pages share. Scheduled items and
 * received transactions are each turned into the props of one common row, which adapts them to the
 * general transaction row. On the way their amounts are parsed to numbers and their dates
 * formatted as text.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { TransactionListItem } from '@/features/money/transactions/components/TransactionListItem';
import type { PostedTransaction } from '@/features/money/transactions/transactionRecords';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { isCategoryIcon } from '@/ui/pictures/TransactionIcon';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { formatDate } from '@/utils/dates';

type SectionProps = {
  title: string;
  subtitle?: string;
  /**
   * Takes effect only together with a subtitle, since that line is otherwise left out.
   */
  subtitleStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
};

/** Rows under a heading. */
export const PageSection = ({ title, subtitle, subtitleStyle, children }: SectionProps) => (
  <View style={styles.section}>
    <Text size={TextSize.HEADLINE} weight={TextWeight.BOLD} accessibilityRole="header">
      {title}
    </Text>
    {subtitle && (
      <Text size={TextSize.BODY} style={subtitleStyle}>
        {subtitle}
      </Text>
    )}
    <View>{children}</View>
  </View>
);

/**
 * The date is display text and ends up as the row's subtitle: both wrappers below format it before
 * they pass it on.
 */
type ItemProps = {
  categoryId?: string;
  date?: string;
  description: string;
  amount: number;
  icon?: string;
  isLoading?: boolean;
  onPress?: () => void;
};

/** A row for anything that comes in or goes out. Pictures of categories are drawn by the app itself. */
export const BudgetListItem = ({ description, date, icon, ...row }: ItemProps) => (
  <TransactionListItem
    {...row}
    title={description}
    subtitle={date}
    icon={isCategoryIcon(icon) ? undefined : icon}
    currencyStyles={styles.amount}
    containerStyles={styles.item}
  />
);

/**
 * The item is typed by the few fields that the row reads, so different records fit without
 * conversion. Its amount may be a number or a string; going through String and parseFloat treats
 * both alike, so 40 and '40.00' both give 40.
 */
type ScheduledProps = Pick<ItemProps, 'categoryId' | 'isLoading' | 'onPress'> & {
  /** A bill, or an income. */
  item: { description: string; amount: number | string; nextPaymentExpected?: string; icon?: string };
  /**
   * For lists that already show the day above their rows.
   */
  hideDate?: boolean;
};

/** What is paid regularly, with the day on which it is next due. */
export const ScheduledListItem = ({ item, hideDate, ...row }: ScheduledProps) => (
  <BudgetListItem
    {...row}
    description={item.description}
    icon={item.icon}
    amount={Number.parseFloat(String(item.amount))}
    date={hideDate || !item.nextPaymentExpected ? undefined : formatDate(item.nextPaymentExpected)}
  />
);

/** Money that has come in. */
export function IncomeListItem({ transaction }: { transaction: PostedTransaction }) {
  const navigation = useStackNavigation();
  // The amount is text in a posted transaction, so it is parsed below: '12.50' becomes 12.5.
  const { id, merchant, category, description, icon, amount, date } = transaction;
  // Without a merchant onPress stays undefined, because the screen that it opens is given the
  // merchant's id next to the transaction's.
  return (
    <BudgetListItem
      categoryId={category?.id}
      description={description}
      icon={icon}
      amount={Number.parseFloat(amount)}
      date={formatDate(date)}
      onPress={
        merchant && (() => navigation.navigate(Routes.TransactionScreen, { id, merchantId: merchant.id }))
      }
    />
  );
}

const styles = StyleSheet.create({
  section: { gap: Spacing.XS, marginTop: Spacing.XS },
  item: { paddingHorizontal: 0, paddingVertical: 6 },
  amount: { color: rebrandColors.black },
});
