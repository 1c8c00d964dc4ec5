/*
 * Draws wallet transactions as rows, both for the short list in a card and for the long history,
 * which uses ItemTemplate directly. A row takes the fields of its record as props and only
 * displays them. The cancel and receipt labels are plain text; in the history, the press is
 * handled by a wrapper around the whole row.
 */
import { StyleSheet, View } from 'react-native';
import { TRANSACTION_LIST_ITEM_HEIGHT } from '@/features/money/transactions/components/listMetrics';
import {
  getRewardTransactionDescription,
  getWalletTransactionIcons,
} from '@/features/saving/rewards/rewardTransaction';
import { List } from '@/ui/lists/List';
import { ListItem } from '@/ui/lists/ListItem';
import { TransactionIconLocal } from '@/ui/pictures/TransactionIcon';
import { Currency } from '@/ui/text/Currency';
import { Text, TextSize } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { walletCopy } from '../walletCopy';
import { WalletTransactionStatus } from '../walletEnums';
import type { WalletTransactionRecord } from '../walletRecords';

/**
 * The record's fields are spread in next to the flag, so a row is written as one element with the
 * transaction spread into it.
 */
type ItemProps = WalletTransactionRecord & {
  /** Neither its reward nor what can be done with it. */
  hideControls?: boolean;
};

/**
 * Handed to Currency as a function of the amount: 12.5 gets a plus and -12.5 a minus. The green
 * colour further down uses the same test, so plus and green go together.
 */
const signOf = (amount: number) => (amount > 0 ? '+' : '-');

/** One movement of money into the wallet, or out of it. */
export function ItemTemplate({ hideControls, ...transaction }: ItemProps) {
  // With hideControls taken off, what remains is the plain record, which the icon lookup below
  // receives whole.
  const { description, amount, status, rewardTransaction, cancelUrl, receiptUrl } = transaction;
  // Any status other than SUCCEEDED fades the row to half its opacity and prints the status under
  // the amount.
  const isSettled = status === WalletTransactionStatus.SUCCEEDED;
  // Undefined for a movement without a reward, and the reward line is then left out.
  const reward = rewardTransaction && getRewardTransactionDescription(rewardTransaction);
  return (
    <ListItem
      wrapperStyles={[styles.row, !isSettled && styles.pending]}
      Avatar={<TransactionIconLocal {...getWalletTransactionIcons(transaction)} />}
      Left={
        <View>
          <Text numberOfLines={1}>{description}</Text>
          {!hideControls && (
            <View style={styles.controls}>
              {Boolean(reward) && (
                <Text size={TextSize.FOOTNOTE} color={rebrandColors.grey} numberOfLines={1}>
                  {reward}
                </Text>
              )}
              {cancelUrl && <Control>{walletCopy.HISTORY.CANCEL}</Control>}
              {receiptUrl && <Control>{walletCopy.HISTORY.RECEIPT}</Control>}
            </View>
          )}
        </View>
      }
      Right={
        <View style={styles.right}>
          <Currency
            isSplitStyle
            showZeros
            amount={amount}
            prefix={signOf}
            currencyStyles={[styles.amount, amount > 0 && styles.income]}
          />
          {!isSettled && (
            <Text size={TextSize.FOOTNOTE} color={rebrandColors.grey}>
              {status}
            </Text>
          )}
        </View>
      }
    />
  );
}

/**
 * Blue like a link, yet without a press handler of its own. A row with both urls shows both
 * labels, while a press in the history cancels first.
 */
const Control = ({ children }: { children: string }) => (
  <Text size={TextSize.FOOTNOTE} color={rebrandColors.blue}>
    {children}
  </Text>
);

/**
 * The flag counts for the whole list; when it is left out, the controls are shown.
 */
type ListProps = { value: WalletTransactionRecord[]; hideControls?: boolean };

/** A few of them, for cards. */
export const WalletTransactionList = ({ value, hideControls }: ListProps) => (
  <List
    data={value}
    ItemTemplate={transaction => <ItemTemplate {...transaction} hideControls={hideControls} />}
  />
);

/**
 * The row height is fixed, so longer content doesn't stretch it; that is why the description and
 * the reward are held to one line.
 */
const styles = StyleSheet.create({
  row: { height: TRANSACTION_LIST_ITEM_HEIGHT, backgroundColor: colors.white },
  pending: { opacity: 0.5 },
  controls: { flexDirection: 'row', gap: Spacing.XXS, marginTop: 2 },
  right: { alignItems: 'flex-end' },
  amount: { fontWeight: '500' },
  income: { color: colors.greenText },
});
