/*
 * Draws a budget category as a pressable row in one of two shapes, chosen by `hasCategoryLimits`.
 * Without limits the name stands on the left and the amount on the right. With limits the left
 * slot carries everything, namely name, spent and limit as text, and a progress bar, so the right
 * slot stays empty. That second shape is exported too, because the limit panel shows it outside a
 * row and under a title of its own.
 */
import { StyleSheet, View } from 'react-native';
import { budgetCopy } from '@/features/money/budget/budgetCopy';
import type { BudgetCategory } from '@/features/money/budget/budgetRecords';
import { Touchable } from '@/ui/buttons/Touchable';
import { ListItem } from '@/ui/lists/ListItem';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { Currency } from '@/ui/text/Currency';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { calculatePercentage, decimalIfLessThanOne } from '@/utils/money';
import { CategoryIcon } from './CategoryIcon';

type Props = { category: BudgetCategory; onPress: () => void; hasCategoryLimits?: boolean };

/** What was spent on a category in a budget's period; where categories have limits, with how much is left. */
export const CategoryBreakdownListitem = ({ category, onPress, hasCategoryLimits }: Props) => (
  <Touchable accessibilityRole="button" onPress={onPress}>
    <ListItem
      Avatar={<CategoryIcon categoryId={category.id} size={36} />}
      Left={
        hasCategoryLimits ? (
          <CategoryListLimitItemContent category={category} />
        ) : (
          <Text numberOfLines={1} weight={TextWeight.MEDIUM}>
            {category.name}
          </Text>
        )
      }
      Right={
        hasCategoryLimits ? undefined : (
          <Currency isSplitStyle amount={category.amount} size={TextSize.BODY} fractionalSize={14} />
        )
      }
      wrapperStyles={styles.row}
      containerStyles={styles.rowContent}
    />
  </Touchable>
);

/**
 * `title` replaces the category's name, for places where the page already says which category is
 * meant.
 */
type LimitProps = { category: BudgetCategory; title?: string };

/** How much of a category's limit is spent. */
export function CategoryListLimitItemContent({ category, title }: LimitProps) {
  const { name, amount, target } = category;
  // An absent target counts as 0 here, whether undefined or null, but the text below tells the two
  // apart: undefined leaves the limit out ("$13"), while null is written as a limit of zero ("$13
  // / $0").
  const limit = Number(target ?? 0);
  // Not capped: 150 spent of 100 gives 150, and a limit of 0 gives 0. The bar turns red from
  // exactly 100, so a category that has just used up its limit is red already.
  const percentage = calculatePercentage(amount, limit);
  return (
    <View style={styles.limit}>
      <View style={styles.line}>
        <Text numberOfLines={1} weight={TextWeight.MEDIUM} style={styles.name}>
          {title ?? name}
        </Text>
        <Text hasRichText>
          {budgetCopy.CATEGORY_TOTAL(
            decimalIfLessThanOne(amount),
            target === undefined ? undefined : decimalIfLessThanOne(limit),
          )}
        </Text>
      </View>
      <ProgressBar
        animated
        percentageCompleted={percentage}
        backgroundBarStyle={[styles.track, !limit && styles.emptyTrack]}
        progressBarStyle={percentage >= 100 && styles.spent}
      />
    </View>
  );
}

/**
 * `name` may shrink so that a long name is cut to its one line and the amounts beside it keep
 * their room. `emptyTrack` is added to `track` and changes its colour where the limit is 0.
 */
const styles = StyleSheet.create({
  row: { height: 50, marginVertical: 6 },
  rowContent: { padding: 0 },
  limit: { gap: Spacing.XXS },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.XS },
  name: { flexShrink: 1 },
  track: { height: 4 },
  emptyTrack: { backgroundColor: rebrandColors.blackTint3 },
  spent: { backgroundColor: rebrandColors.red },
});
