/*
 * Sums up the payments to one merchant in four rows: a pressable title with a chevron, then the
 * count, the average and the total. The figures are worked out from the given transactions on each
 * render, so nothing here needs to be kept in step with the list.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Currency } from '@/ui/text/Currency';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { transactionsDrilldownCopy as copy } from '../copy/transactionsCopy';
import { countPayments, getTotal } from '../transactionLists';
import type { Transaction } from '../transactionRecords';

type Props = { merchantTransactions: Transaction[]; onPress: () => void };

/** What was paid to the merchant altogether. Numbers that are not known, or nothing, leave their places empty. */
export function History({ merchantTransactions, onPress }: Props) {
  const count = countPayments(merchantTransactions);
  const total = getTotal(merchantTransactions);
  // Three payments that total 90 give 30. With no payments and a total of 0 this is NaN, which
  // never shows, because the average is drawn on the condition that the total is above 0.
  // Comparing with `> 0` also yields false instead of a bare 0, which React Native can't render
  // outside a text.
  const average = total / count;
  return (
    <View style={styles.block}>
      <Touchable accessibilityRole="button" onPress={onPress}>
        <HistoryRow title={copy.HISTORY_TITLE}>
          <SVGComponent name={SVGName.CHEVRON} width={10} height={16} fillColor={rebrandColors.black} />
        </HistoryRow>
      </Touchable>
      <HistoryRow title={copy.TRANSACTIONS_COUNT}>
        {count > 0 && <Text size={TextSize.BODY}>{count}</Text>}
      </HistoryRow>
      <HistoryRow title={copy.AVERAGE_SPEND}>
        {total > 0 && <Currency amount={average} size={TextSize.BODY} />}
      </HistoryRow>
      <HistoryRow title={copy.TOTAL_SPENT}>
        {total > 0 && <Currency amount={total} size={TextSize.BODY} />}
      </HistoryRow>
    </View>
  );
}

/**
 * The title stays when `children` is false, and the row keeps its height, so the block doesn't
 * jump when figures appear.
 */
const HistoryRow = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Text size={TextSize.BODY} weight={TextWeight.BOLD}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  block: { marginTop: 12 },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
