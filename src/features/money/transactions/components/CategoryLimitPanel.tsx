/*
 * Shows the limit of one category and starts the request that leads to its setup. Budget,
 * categories and loading state come from the store; the parent gives just the id. A press
 * dispatches `getLimitSetup.request` with the current budget's cycle and that id, and while the
 * budget state is loading the panel is disabled and covered by a spinner.
 */
import { StyleSheet, View } from 'react-native';
import { getLimitSetup } from '@/features/money/budget/budgetActions';
import {
  selectCategoryBudgets,
  selectCurrentBudgetWithDefault,
  selectHasCategoryLimits,
  selectIsLoading,
} from '@/features/money/budget/budgetSelectors';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { categoryCopy as copy } from '../copy/transactionsCopy';
import { CategoryListLimitItemContent } from './CategoryBreakdownListitem';

/** How much of its limit in the current budget a category has used; a press leads to where the limit is set. */
export function CategoryLimitPanel({ categoryId }: { categoryId?: string }) {
  const dispatch = useAppDispatch();
  const hasLimits = useAppSelector(selectHasCategoryLimits);
  // Undefined when the budget has no such category, or when no id was given.
  const category = useAppSelector(selectCategoryBudgets).find(({ id }) => id === categoryId);
  const frequency = useAppSelector(state => selectCurrentBudgetWithDefault(state).cycleType);
  const isLoading = useAppSelector(selectIsLoading);
  // An absent category gives NaN, and a target of null or 0 gives 0, so each of them hides the
  // panel. The return stands after the hooks, which must run in the same order on each render, and
  // `category!` below relies on it.
  if (!hasLimits || !Number(category?.target)) return null;

  return (
    <Touchable
      accessibilityRole="button"
      disabled={isLoading}
      onPress={() => dispatch(getLimitSetup.request({ frequency, categoryId }))}
      style={styles.panel}
    >
      <Text size={TextSize.FOOTNOTE} weight={TextWeight.BOLD} color={rebrandColors.blue} style={styles.edit}>
        {copy.EDIT}
      </Text>
      <CategoryListLimitItemContent category={category!} title={copy.SPENDING_LIMIT} />
      {isLoading && (
        <View style={styles.cover}>
          <LoadingSpinner isAlternate style={styles.spinner} />
        </View>
      )}
    </Touchable>
  );
}

/**
 * `cover` lies over the whole panel without taking part in its layout, so the content doesn't move
 * when the spinner comes or goes.
 */
const styles = StyleSheet.create({
  panel: { marginTop: 20, padding: Spacing.S, borderRadius: 12, backgroundColor: rebrandColors.trustyBlue },
  edit: { alignSelf: 'flex-end', marginBottom: Spacing.XXXS },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  spinner: { width: 40, height: 40 },
});
