/*
 * Draws a single transaction as a pressable line: picture, description with a smaller second line,
 * and amount. The row reads the transaction once and hands it whole to the helpers below, which
 * choose the picture and the second line from its category, icon and codes. A decline code takes
 * the place of the usual second line. A press opens the transaction's own screen with its id and,
 * where there is one, the merchant's id. The heading for a group of rows is kept here too and
 * shares the style sheet.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import TransactionIcon, {
  DirectDepositIcon,
  FenuCardIcon,
  isCategoryIcon,
  TransactionAssetsIcon,
} from '@/ui/pictures/TransactionIcon';
import { Currency } from '@/ui/text/Currency';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { sharedStrings } from '@/utils/copy';
import { memoHelper } from '@/utils/memoHelper';
import {
  getTransactionSecondaryText,
  hasCustomMerchantIcon,
  isCreditBuilderCardPaymentCategory,
  isHighlightedInternalCategory,
  isRefundTransaction,
} from '../transactionCodes';
import { InternalCategory, type Transaction } from '../transactionRecords';
import { CategoryIcon } from './CategoryIcon';

const testIds = { listItem: 'transaction-list-item' } as const;

type Props = { transaction: Transaction };

/** One transaction of an account. Only a change of the transaction itself draws it anew. */
export const TransactionRow = memoHelper(function TransactionRow({ transaction }: Props) {
  const navigation = useStackNavigation();
  // A pending transaction can't be opened: the flag disables the press, takes away the button
  // role, greys the amount and is passed on to the pictures as isGreyscale.
  const { id, merchant, pending, description, internalCategory, declineCode } = transaction;
  // The record holds its amount as text, while the sign checks here and in the prefix need a
  // number: "12.50" becomes 12.5, which gets a plus.
  const amount = Number.parseFloat(transaction.amount);
  const isHighlighted = isHighlightedInternalCategory(internalCategory);
  // Highlighted categories have a tinted background instead of green figures. A highlighted 20
  // still shows its plus, since the prefix looks at the sign alone.
  const isIncome = amount > 0 && !isHighlighted;

  return (
    <TouchableOpacity
      testID={testIds.listItem}
      accessibilityRole={pending ? undefined : 'button'}
      activeOpacity={0.5}
      disabled={pending}
      onPress={() => navigation.navigate(Routes.TransactionScreen, { id, merchantId: merchant?.id })}
      style={[styles.row, isHighlighted && styles.highlighted]}
    >
      <Avatar transaction={transaction} />
      <View style={styles.texts}>
        <Text size={TextSize.BODY} numberOfLines={1}>
          {description}
        </Text>
        {declineCode ? <DeclineReason code={declineCode} /> : <SecondLine transaction={transaction} />}
      </View>
      {!isCreditBuilderCardPaymentCategory(internalCategory) && (
        <Currency
          isSplitStyle
          showZeros
          amount={amount}
          prefix={value => (value > 0 ? '+' : '')}
          currencyStyles={[isIncome && styles.income, pending && styles.pending]}
        />
      )}
    </TouchableOpacity>
  );
});

/**
 * The order of the checks matters: the internal category decides first, then a category icon, and
 * the general picture is what remains. There the transaction's own icon goes before the
 * merchant's.
 */
function Avatar({ transaction }: Props) {
  const { internalCategory, icon, merchant, category, pending: isGreyscale } = transaction;
  if (internalCategory === InternalCategory.FENU_CARD_DIRECT_DEPOSIT) {
    return <DirectDepositIcon isGreyscale={isGreyscale} />;
  }
  if (internalCategory === InternalCategory.FENU_CARD_SALARY_ADVANCE) {
    return <FenuCardIcon isGreyscale={isGreyscale} />;
  }
  if (hasCustomMerchantIcon(internalCategory)) return <TransactionAssetsIcon isGreyscale={isGreyscale} />;
  if (isCategoryIcon(icon)) return <CategoryIcon categoryId={category?.id} style={styles.avatar} />;
  return (
    <TransactionIcon primarySrc={icon || merchant?.icon} isGreyscale={isGreyscale} style={styles.avatar} />
  );
}

/**
 * Some codes mean that the money came back. Those read as refunded in quiet grey, the others name
 * the code's reason in red.
 */
const DeclineReason = ({ code }: { code: string }) =>
  isRefundTransaction(code) ? (
    <Text size={TextSize.FOOTNOTE} color={rebrandColors.grey} style={styles.secondLine}>
      {sharedStrings.REFUNDED}
    </Text>
  ) : (
    <Text size={TextSize.FOOTNOTE} color={rebrandColors.reallyRed} style={styles.secondLine}>
      {sharedStrings.templates.DECLINED(code)}
    </Text>
  );

/**
 * Null instead of an empty text leaves no gap, so the description alone is centred in the row.
 */
function SecondLine({ transaction }: Props) {
  const text = getTransactionSecondaryText(transaction);
  if (!text) return null;
  return (
    <Text size={TextSize.FOOTNOTE} color={rebrandColors.grey} numberOfLines={1} style={styles.secondLine}>
      {text}
    </Text>
  );
}

export const TransactionListingSectionHeader = ({ title }: { title: string }) => (
  <View style={styles.header}>
    <Text size={TextSize.FOOTNOTE} color={rebrandColors.grey} accessibilityRole="header">
      {title}
    </Text>
  </View>
);

/**
 * The highlight's radius of 28 is half the minimum height of 56, which gives round ends. In the
 * amount's style list pending comes after income, so a pending credit is grey, not green.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    marginBottom: Spacing.XXXS,
    paddingLeft: Spacing.XXS,
    paddingRight: Spacing.S,
    flexDirection: 'row',
    alignItems: 'center',
  },
  highlighted: { backgroundColor: rebrandColors.greenTint3, borderRadius: 28 },
  avatar: { marginRight: Spacing.S },
  texts: { flex: 1, marginRight: Spacing.XS },
  secondLine: { marginTop: 3 },
  income: { color: rebrandColors.positiveGreen },
  pending: { color: rebrandColors.blackTint1 },
  header: { paddingVertical: Spacing.XS, paddingLeft: Spacing.XXS, backgroundColor: rebrandColors.white },
});
