/*
 * Shows a budget's dates, a progress bar and a line on the days left. Two helpers turn the
 * budget's kind and day into the words and the percentage, while the banner status alone decides
 * the colours.
 */
import { differenceInCalendarDays } from 'date-fns';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { readDate } from '@/utils/dates';
import { calculatePercentage } from '@/utils/money';
import { budgetCopy } from '../budgetCopy';
import { BannerStatus, BudgetKind, BudgetStage } from '../budgetEnums';
import type { Budget } from '../budgetRecords';

const copy = budgetCopy[BudgetStage.BREAKDOWN];

const ALARM = '#AD000F';

/**
 * A past period has a fixed text and a future one names its start date. Only what is left, neither
 * past nor future, uses daysLeft.
 */
function daysLeftText({ kind, startDate, daysLeft }: Budget): string {
  if (kind === BudgetKind.PREVIOUS) return copy.DAYS_LEFT_PAST_BUDGET;
  return kind === BudgetKind.FUTURE ? copy.DAYS_LEFT_AFTER_BUDGET(startDate) : copy.DAYS_LEFT(daysLeft);
}

function percentageGone({ kind, startDate, endDate, dayNumber }: Budget): number {
  // A period that hasn't begun shows an empty bar, whatever its dayNumber says.
  if (kind === BudgetKind.FUTURE) return 0;
  // Counts the days that are over, not the one under way. From 1 to 30 June the difference is 29
  // days: day 1 gives 0 of 29, and day 30 gives 29 of 29.
  return calculatePercentage(
    dayNumber - 1,
    differenceInCalendarDays(readDate(endDate), readDate(startDate)),
    100,
  );
}

/** Which days the period has, and how far it is. */
export const DaysLeftModule = memo(function DaysLeftModule({ budget }: { budget: Budget }) {
  const isOver = budget.bannerStatus === BannerStatus.OVER_BUDGET;
  // Shared by the bar and its handle, so that both change colour together.
  const fill = { backgroundColor: isOver ? ALARM : rebrandColors.greenTint1 };
  return (
    <View testID="budget_days" style={styles.column}>
      <Text size={TextSize.BODY} color={rebrandColors.white}>
        {budgetCopy.DATE_RANGE_STRING(budget.startDate, budget.endDate)}
      </Text>
      <ProgressBar
        animated
        showBarHandle
        percentageCompleted={percentageGone(budget)}
        wrapperStyles={styles.bar}
        backgroundBarStyle={styles.track}
        progressBarStyle={fill}
        barHandleStyle={fill}
      />
      <View style={styles.pill}>
        <Text size={TextSize.FOOTNOTE} color={isOver ? rebrandColors.white : rebrandColors.green}>
          {daysLeftText(budget)}
        </Text>
      </View>
    </View>
  );
});

/**
 * The track is 5 high and lets its contents spill over, so that a taller handle isn't cut off.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: Spacing.XXS, marginBottom: Spacing.XS },
  // Keeps the words readable on the lighter colours of other periods.
  pill: { paddingHorizontal: Spacing.XXS, borderRadius: 10, backgroundColor: 'rgba(0, 0, 94, 0.5)' },
  bar: { width: 120 },
  track: { height: 5, overflow: 'visible', backgroundColor: 'rgba(255, 255, 255, 0.3)' },
});
