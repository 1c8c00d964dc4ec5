/*
 * Flattens day sections into one list of rows, a title followed by its transactions, and draws
 * them in a recycling list. Scroll handling and the list's header come from the caller.
 */
import type { FlashListProps } from '@shopify/flash-list';
import { useMemo } from 'react';
import { RecyclingList } from '@/ui/lists/RecyclingList';
import { TransactionListingSectionHeader, TransactionRow } from '../components/TransactionRow';
import type { TitledSection } from '../transactionLists';
import type { Transaction } from '../transactionRecords';

/**
 * The optional undefined transaction on the title variant lets a plain check of that field tell
 * the two apart.
 */
type Row =
  { key: string; title: string; transaction?: undefined } | { key: string; transaction: Transaction };

/**
 * Two sections with 2 and 3 transactions become 7 rows, in the order given.
 */
const toRows = (sections: TitledSection[]): Row[] =>
  sections.flatMap(({ title, data }) => [
    // A day can have a section of what is pending, and another one.
    { key: `${title} ${data[0]?.id}`, title },
    ...data.map(transaction => ({ key: transaction.id, transaction })),
  ]);

type Props = { sections: TitledSection[] } & Pick<
  FlashListProps<Row>,
  'contentContainerStyle' | 'ListHeaderComponent' | 'onScroll' | 'scrollEnabled'
>;

export function TransactionListing({ sections, ...list }: Props) {
  const rows = useMemo(() => toRows(sections), [sections]);
  // The caller's props are spread first, so they can't override the ones set here. Separate item
  // types keep titles and transactions from being recycled into each other.
  return (
    <RecyclingList
      {...list}
      data={rows}
      keyExtractor={({ key }) => key}
      getItemType={({ transaction }) => (transaction ? 'transaction' : 'day')}
      renderItem={({ item }) =>
        item.transaction ? (
          <TransactionRow transaction={item.transaction} />
        ) : (
          <TransactionListingSectionHeader title={item.title} />
        )
      }
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
    />
  );
}
