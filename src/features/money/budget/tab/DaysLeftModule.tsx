/*
 * Shows the period's dates, a progress bar and the days left in one column. periodProgress
 * supplies both the percentage and the text, while an over-budget status switches the colours
 * here.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { budgetCopy } from '../budgetCopy';
import { BannerStatus } from '../budgetEnums';
import type { Budget } from '../budgetRecords';
import { daysLeftText, percentageGone } from './periodProgress';

const ALARM = '#AD000F';

/** Which days the period has, and how far it is. */
export const DaysLeftModule = memo(function DaysLeftModule({ budget }: { budget: Budget }) {
  // Recolours the bar, its handle and the pill's text together, so the warning does not rest on
  // one small part.
  const isOver = budget.bannerStatus === BannerStatus.OVER_BUDGET;
  // One object serves both bar and handle, so the two cannot differ in colour.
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
 * The track lets its overflow show, so that a handle taller than its height of 5 is not cut off.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: Spacing.XXS, marginBottom: Spacing.XS },
  // Keeps the words readable on the lighter colours of other periods.
  pill: { paddingHorizontal: Spacing.XXS, borderRadius: 10, backgroundColor: 'rgba(0, 0, 94, 0.5)' },
  bar: { width: 120 },
  track: { height: 5, overflow: 'visible', backgroundColor: 'rgba(255, 255, 255, 0.3)' },
});
