/*
 * Draws the budget's status figures side by side. getBudgetStatusItem picks the items, with its
 * second argument true when neither income nor limit is set up, and itemViews maps each item's
 * ItemView to the component that draws it.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/state/hooks';
import { rebrandColors } from '@/ui/tokens/colors';
import type { Budget } from '../budgetRecords';
import { selectChecklistHasIncome, selectChecklistHasLimit } from '../budgetSelectors';
import { getBudgetStatusItem } from '../budgetVisualConstants';
import { itemViews } from './budgetHeaderItems';

/** What the user opens the tab for: what is left to spend, and what that makes a day. */
export const BudgetTargetItems = memo(function BudgetTargetItems({ budget }: { budget: Budget }) {
  const hasIncome = useAppSelector(selectChecklistHasIncome);
  const hasLimit = useAppSelector(selectChecklistHasLimit);
  const items = getBudgetStatusItem(budget, !hasIncome && !hasLimit);
  return (
    <View style={styles.row}>
      {items.map(({ ItemView, ...item }, index) => {
        // The rest of the item becomes the component's props, so each view must accept the fields
        // of the items that name it.
        const Item = itemViews[ItemView];
        return (
          <View key={ItemView + item.header} style={[styles.column, index > 0 && styles.divided]}>
            <Item {...item} />
          </View>
        );
      })}
    </View>
  );
});

/**
 * Each column takes half the width: two items fill the row, and one alone is centred.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  column: { width: '50%', height: 80 },
  divided: { borderLeftWidth: 1, borderLeftColor: rebrandColors.blackTint3 },
});
