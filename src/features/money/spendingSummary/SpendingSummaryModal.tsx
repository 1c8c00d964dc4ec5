/*
 * Shows the outgoing money of one month at a time, with a strip of months on top and a breakdown
 * below. When the strip settles on another month, `showMonth` requests its transactions and
 * switches the filter, and the breakdown then reads them from the store. The requests in state are
 * the ones whose progress is watched, so they must change together with the days.
 */
import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { EmptyStateView } from '@/features/money/transactions/components/listParts';
import { transactionsDrilldownCopy } from '@/features/money/transactions/copy/transactionsCopy';
import { getTransactions } from '@/features/money/transactions/state/actions';
import {
  SpendingBreakdownType,
  selectSpendingBreakdown,
} from '@/features/money/transactions/state/selectors';
import {
  generateMonthSwipeItems,
  getMonthlyTransactionsFilterObject,
} from '@/features/money/transactions/transactionLists';
import { TransactionType } from '@/features/money/transactions/transactionRecords';
import { latestTransactions } from '@/features/money/transactions/usePeriodRequests';
import { dashboardCopy } from '@/navigation/dashboardCopy';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useFetch } from '@/state/fetches';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { AnyAction } from '@/state/reducer';
import { Fetched } from '@/ui/notices/Fetched';
import { DashboardSpinner } from '@/ui/spinners/DashboardSpinner';
import type { ScrollProps } from '@/ui/templates/KeyboardViews';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Spacing } from '@/ui/tokens/spacing';
import { MonthSwiper } from './MonthSwiper';
import { SpendingBreakdown } from './SpendingBreakdown';

/**
 * Adds this screen's parameters to the shared route types, so that navigating to it is checked by
 * the compiler.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    SpendingSummaryModal: { breakdownType: string };
  }
}

/**
 * Two full years, so each month's name stands in the strip twice.
 */
const MONTHS = 24;

/** Where the money of a month went, by category or by merchant, back to two years ago. */
export default function SpendingSummaryModal({ route }: ScreenProps<'SpendingSummaryModal'>) {
  const dispatch = useAppDispatch();
  // Worked out once for each mounting. `showMonth` gets a bare index from the strip, so the list
  // must stay the same for as long as the strip shows it.
  const [months] = useState(() =>
    generateMonthSwipeItems(MONTHS).map(month => ({
      label: month.label,
      days: getMonthlyTransactionsFilterObject(month),
    })),
  );
  // The last month, because `MonthSwiper` also starts on its last item and does not report it. If
  // either starting point changed alone, the strip and the breakdown would disagree.
  const [days, setDays] = useState(months.at(-1)!.days);
  // Those of the current month come with the start of the app.
  const [requests, setRequests] = useState<readonly AnyAction[]>(latestTransactions);

  // Narrows only what is read from the store. The request in `showMonth` asks for the whole month,
  // whatever the type or the exclusion.
  const filter = { ...days, hideExcluded: true, transactionType: TransactionType.OUTGOING };
  // The parameter is a plain string and may be missing, so anything but the merchant value falls
  // back to categories.
  const isByMerchant = route.params?.breakdownType === SpendingBreakdownType.MERCHANT;
  const breakdownType = isByMerchant ? SpendingBreakdownType.MERCHANT : SpendingBreakdownType.CATEGORY;
  // Uses the same selector and filter as `SpendingBreakdown`, so the list is mounted just when it
  // has rows.
  const hasSpent = useAppSelector(state => selectSpendingBreakdown(state, filter, breakdownType).length > 0);
  // True while a month that already has rows in the store is being fetched again: the rows stay
  // visible and the spinner says that they may change.
  const isIncomplete = useFetch(requests).state === 'loading' && hasSpent;

  const page = useRef<ScrollView>(null);
  // The same action object is dispatched and kept, so that what is watched is what was sent. Each
  // settling sends a request, even for a month seen before. The page goes back to the top at once,
  // since the old position means nothing in another month's list.
  const showMonth = (index: number) => {
    const month = months[index]!.days;
    const request = getTransactions.request(month);
    dispatch(request);
    setRequests([request]);
    setDays(month);
    page.current?.scrollTo({ y: 0, animated: false });
  };
  return (
    <ScreenTemplate
      hasCloseButton
      FixedHeader={<MonthSwiper items={months} onSnap={showMonth} />}
      scrollViewProps={{ ref: page } as ScrollProps}
    >
      <DashboardSpinner isLoading={isIncomplete} />
      <Fetched
        requests={requests}
        empty={<EmptyStateView text={transactionsDrilldownCopy.NO_TRANSACTIONS_TO_SHOW} />}
      >
        {hasSpent && (
          <View style={styles.breakdown}>
            <SpendingBreakdown
              title={
                isByMerchant ? dashboardCopy.MERCHANT_BREAKDOWN_TITLE : dashboardCopy.CATEGORY_BREAKDOWN_TITLE
              }
              filter={filter}
              breakdownType={breakdownType}
            />
          </View>
        )}
      </Fetched>
    </ScreenTemplate>
  );
}

const styles = StyleSheet.create({
  breakdown: { paddingTop: Spacing.XXS },
});
