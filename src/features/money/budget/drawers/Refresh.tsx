/*
 * Tells how long ago the budget was fetched and requests it again when pressed. The time of the
 * fetch and the loading state come from the store, so the label and the icon also follow fetches
 * begun elsewhere. Only the current time is kept here, since the label has to grow older without
 * any change in the store.
 */
import { formatDistance } from 'date-fns';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Clip } from '@/ui/animation/Clip';
import { Touchable } from '@/ui/buttons/Touchable';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Spacing } from '@/ui/tokens/spacing';
import { getCurrentDate } from '@/utils/clock';
import { readDate } from '@/utils/dates';
import { useInterval } from '@/utils/hooks';
import { getBudgets } from '../budgetActions';
import { budgetCopy } from '../budgetCopy';
import { selectIsLoading, selectLastRequestedBudget } from '../budgetSelectors';

/**
 * Starts and ends in the same position, as 360 degrees look like 0. The icon gets this motion only
 * while the budget is loading.
 */
const turn = {
  keyframes: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  duration: AnimationDurations.normal,
};

/** Says how old the budget is, and fetches it anew. */
export function Refresh() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectIsLoading);
  const fetchedAt = useAppSelector(selectLastRequestedBudget);
  // Passed as a function, so React calls it for the first render only. The effect below moves it
  // along with each fetch: with now still at 10:00 and a fetch at 10:05, formatDistance would say
  // five minutes for a budget that has just arrived, as it ignores which date is later.
  const [now, setNow] = useState(getCurrentDate);
  // Setting a new time renders the label again, which is all that makes it age.
  useInterval(() => setNow(getCurrentDate()), AnimationDurations.ages);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new budget is new at once
  useEffect(() => setNow(getCurrentDate()), [fetchedAt]);

  // The reply isn't handled here: it shows up through the selectors above. Before any fetch there
  // is no time to show, and the label falls back to the plain refresh text.
  const refresh = () => {
    dispatch(getBudgets.request());
    logEventDeprecated(AnalyticEvents.BUDGET_REFRESH);
  };
  return (
    <Touchable accessibilityRole="button" onPress={refresh} style={styles.row}>
      <Clip motion={isLoading ? turn : undefined}>
        <SVGComponent name={SVGName.REFRESH} width={14} height={14} fillColor={rebrandColors.black} />
      </Clip>
      <Text>
        {fetchedAt ? budgetCopy.LAST_UPDATED(formatDistance(readDate(fetchedAt), now)) : budgetCopy.REFRESH}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: Spacing.XXS,
    minHeight: 44,
    paddingHorizontal: Spacing.S,
  },
});
