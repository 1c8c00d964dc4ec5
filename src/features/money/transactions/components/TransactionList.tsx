/*
 * Shows a picture above a scrolling box of transactions, each with its day as the subtitle. The
 * rows get no `onPress`, so they are there to be read. Once after mounting, a timer scrolls the
 * box to its end.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Spacing } from '@/ui/tokens/spacing';
import { formatDate, MONTH_DAY_FORMAT } from '@/utils/dates';
import type { Transaction } from '../transactionRecords';
import { TransactionListItem } from './TransactionListItem';

type Props = {
  transactions: Pick<Transaction, 'id' | 'date' | 'icon' | 'description' | 'amount'>[];
  image: ImageName;
};

/** Transactions in the chat, in a small box that moves on to the last of them by itself. */
export default function TransactionList({ transactions, image }: Props) {
  const box = useRef<ScrollView>(null);
  // The empty dependencies make this run once per mount, so transactions that arrive later don't
  // scroll the box again. The cleanup stops the timer if the component goes away before it fires.
  useEffect(() => {
    const timer = setTimeout(() => box.current?.scrollToEnd(), AnimationDurations.second);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={styles.column}>
      <View style={styles.picture}>
        <Image name={image} width={150} height={100} />
      </View>
      <ScrollView ref={box} style={styles.box}>
        {transactions.map(({ id, description, date, icon, amount }) => (
          <TransactionListItem
            key={id}
            title={description}
            subtitle={formatDate(date, MONTH_DAY_FORMAT)}
            icon={icon}
            amount={Number.parseFloat(amount)}
            wrapperStyles={styles.row}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The negative margin lets the box reach 25 under the picture, and `zIndex` keeps the picture in
 * front. `maxHeight` lets a short list keep its own height. The transparent row replaces the white
 * of the shared row, so that the box's half-clear background shows through.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', marginBottom: Spacing.S },
  picture: { marginBottom: -25, zIndex: 1 },
  box: { width: '100%', maxHeight: 300, borderRadius: 20, backgroundColor: '#ffffff99' },
  row: { backgroundColor: 'transparent' },
});
