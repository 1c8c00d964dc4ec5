/*
 * Shows a long list of transactions under the balance of the bank accounts and extends it
 * backwards month by month. The filter in the store decides which rows exist: nearing the end
 * moves its start back and requests the added month, whose records then reach the list through the
 * selector. Scrolling writes to the store as well, namely the day at the top and the month around
 * it. The list itself is mounted only after its container has been laid out.
 */
import { endOfMonth, startOfMonth, subMonths } from 'date-fns';
import { useMemo, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  selectBankAccountsBalance,
  selectHasBanks,
  selectHasNoBanks,
} from '@/features/money/accounts/accountSelectors';
import { selectNextScheduledIncome } from '@/features/money/income/incomeSelectors';
import { dashboardCopy } from '@/navigation/dashboardCopy';
import { useFetch } from '@/state/fetches';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { RecyclingList } from '@/ui/lists/RecyclingList';
import { Fetched } from '@/ui/notices/Fetched';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Currency } from '@/ui/text/Currency';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { readDate } from '@/utils/dates';
import { DrilldownRow } from '../components/DrilldownRow';
import { FetchedRows } from '../components/FetchedRows';
import { TRANSACTION_LIST_ITEM_HEIGHT } from '../components/listMetrics';
import { EmptyFooter, TransactionListHeaderWithTotal } from '../components/listParts';
import {
  getTransactions,
  setActiveDate,
  setRunningBalanceFilter,
  setTransactionFilter,
} from '../state/actions';
import { selectTransactionsFilter, selectTransactionsWithDateHeaders } from '../state/selectors';
import { getHeaderIndices, getTransactionsFilterObject, RowTypes } from '../transactionLists';
import { latestTransactions, pendingTransactions } from '../usePeriodRequests';

/** How near the end of the list may come before another month is asked for, in points. */
const AHEAD = TRANSACTION_LIST_ITEM_HEIGHT * 30;
/**
 * Built once for the module, so the failure check and the notice above the list look at the same
 * requests.
 */
const listed = [...latestTransactions, ...pendingTransactions];

/** All transactions, a month more whenever the end comes near. */
export default function TransactionsModal() {
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  const rows = useAppSelector(selectTransactionsWithDateHeaders);
  const filter = useAppSelector(selectTransactionsFilter);
  // The end of a list without a height is always near.
  const [hasSize, setHasSize] = useState(false);
  // Sticky headers are given by position, so they have to be worked out again whenever rows are
  // added. The selector returns the identical array while its rows are equal, which keeps this
  // from running on every render.
  const headers = useMemo(() => getHeaderIndices(rows), [rows]);
  // One complaint is enough.
  const hasGap = useFetch(listed).state === 'failed';
  // Holds only the request of the month added last, for the footer to follow; it is empty until
  // the end has come near once.
  const [lastMonth, setLastMonth] = useState<ReturnType<typeof getTransactions.request>[]>([]);

  const addMonth = () => {
    // A filter that starts on 1 March gives 1 February here. The end stays where it was, so the
    // list grows instead of moving on to another month.
    const from = startOfMonth(subMonths(readDate(filter.from), 1));
    // The filter is widened before the request goes out, so rows of that month that are already
    // stored show at once and new ones fall inside it on arrival.
    dispatch(setTransactionFilter({ from, to: filter.to }));
    // Only the added month is asked for: from 1 February this runs to the end of February, not to
    // the end of the filter.
    const request = getTransactions.request(getTransactionsFilterObject({ from, to: endOfMonth(from) }));
    dispatch(request);
    setLastMonth([request]);
  };

  // The list keeps the first function that it is given.
  const onTop = useRef((index: number, date: string) => {
    // As the first closure is kept for good, it may use only its arguments and `dispatch`. Reading
    // `filter` or `rows` in here would give the values of the first render.
    const day = readDate(date);
    dispatch(setActiveDate({ activeDate: date, isTop: index === 0 }));
    // The whole month around the day: 14 May gives 1 to 31 May.
    dispatch(setRunningBalanceFilter({ from: startOfMonth(day), to: endOfMonth(day) }));
  }).current;

  // The threshold counts in list heights, hence the division: 1800 points ahead in a window of 900
  // would give 2. Refreshing asks for the whole filtered range again, not just the last month.
  // After a failure of the listed requests the footer gets none, so it does not repeat the notice.
  return (
    <ScreenTemplate hasCloseButton noScrollView FixedHeader={<Balance />}>
      <FetchedRows requests={listed} hasRows={rows.length > 0} />
      <View style={styles.list} onLayout={() => setHasSize(true)}>
        {hasSize && (
          <RecyclingList
            data={rows}
            keyExtractor={({ id }) => id}
            getItemType={({ rowType }) => rowType}
            renderItem={({ item }) =>
              item.rowType === RowTypes.ITEM ? (
                <DrilldownRow transaction={item.payload} canOpen showsProvider />
              ) : (
                <TransactionListHeaderWithTotal title={item.payload.title} total={item.payload.total} />
              )
            }
            stickyHeaderIndices={headers}
            // Not in the middle of the list's own drawing.
            onEndReached={() => setTimeout(addMonth)}
            onEndReachedThreshold={AHEAD / height}
            onRefresh={() =>
              dispatch(
                getTransactions.request(getTransactionsFilterObject({ from: filter.from, to: filter.to })),
              )
            }
            refreshing={false}
            onViewableItemsChanged={({ viewableItems: [first] }) => {
              // The comparison with null lets index 0 through, which is what marks the list's own
              // top. With nothing in view `first` is undefined and the store keeps its last day.
              if (first?.index != null) onTop(first.index, first.item.payload.date);
            }}
            ListFooterComponent={<Fetched requests={hasGap ? [] : lastMonth} empty={<EmptyFooter />} />}
            showsVerticalScrollIndicator={false}
          />
        )}
      </View>
    </ScreenTemplate>
  );
}

/** What all bank accounts hold together. */
function Balance() {
  const payday = useAppSelector(selectNextScheduledIncome);
  // As long as neither selector holds, it is not known whether there are banks, and `Currency`
  // gets undefined instead of a sum that could be mistaken for a real balance.
  const isKnown = useAppSelector(state => selectHasBanks(state) || selectHasNoBanks(state));
  const balance = useAppSelector(selectBankAccountsBalance);
  return (
    <View style={styles.balance}>
      <Text centered size={TextSize.FOOTNOTE} weight={TextWeight.MEDIUM} color={rebrandColors.grey}>
        {dashboardCopy.YOUR_BALANCE}
      </Text>
      <Currency
        isSplitStyle
        showNegative
        showZeros
        amount={isKnown ? balance : undefined}
        size={46}
        fractionalSize={34}
        currencyStyles={{ fontWeight: '500' }}
      />
      {payday && <Text>{dashboardCopy.templates.PAYDAY_IN(payday)}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  balance: { alignItems: 'center', paddingBottom: 15, backgroundColor: rebrandColors.white },
});
