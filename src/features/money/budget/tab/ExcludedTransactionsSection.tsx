/*
 * Shows the total of the transactions excluded in this period and opens their list on a press. The
 * period from getPeriod feeds both the selector and the navigation filter, so the sum and the list
 * are asked for the same period. Without a total the section draws nothing.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { EXCLUDED_CATEGORY_ID } from '@/features/money/transactions/categoryTables';
import { CategoryIcon } from '@/features/money/transactions/components/CategoryIcon';
import { selectFilteredExcludedTransactionsTotal } from '@/features/money/transactions/state/selectors';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { CardHeader } from '@/ui/cards/CardHeader';
import { ListItem } from '@/ui/lists/ListItem';
import { Currency } from '@/ui/text/Currency';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { budgetCopy } from '../budgetCopy';
import { BudgetStage } from '../budgetEnums';
import { getPeriod } from '../budgetHelpers';
import type { Budget } from '../budgetRecords';
import { sectionStyles } from './sectionStyles';

const copy = budgetCopy[BudgetStage.BREAKDOWN];

/** What the user has taken out of the reckoning. */
export const ExcludedTransactionsSection = memo(function ExcludedTransactionsSection({
  budget,
}: {
  budget: Budget;
}) {
  const navigation = useStackNavigation();
  const period = getPeriod(budget);
  // The selector needs the period as a second argument, hence the inline function, which reads the
  // total again when the budget changes.
  const total = useAppSelector(state => selectFilteredExcludedTransactionsTotal(state, period));
  // Stands after the hooks, which React needs in the same order on each render. A total of 0
  // counts as nothing, so the header goes too.
  if (!total) return null;

  const open = () => {
    logEventDeprecated(AnalyticEvents.BUDGET_EXCLUDED_TRANSACTION_PRESSED);
    // Later spreads and fields win: categoryId would replace one of the same name in the period,
    // and the fields of sideways would replace those above it.
    navigation.navigate(Routes.CategoryScreen, {
      filter: { ...period, categoryId: EXCLUDED_CATEGORY_ID },
      showClassification: false,
      showExcluded: true,
      ...sideways,
    });
  };
  return (
    <View>
      <CardHeader header={copy.IGNORING} wrapperStyles={sectionStyles.header} />
      <Touchable accessibilityRole="button" onPress={open}>
        <ListItem
          Avatar={<CategoryIcon categoryId={EXCLUDED_CATEGORY_ID} size={36} />}
          Left={<Text weight={TextWeight.MEDIUM}>{copy.EXCLUDED}</Text>}
          Right={
            <Currency isSplitStyle amount={total} size={TextSize.BODY} fractionalSize={TextSize.CALLOUT} />
          }
          wrapperStyles={styles.row}
          containerStyles={styles.rowContent}
        />
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({ row: { height: 50 }, rowContent: { padding: 0 } });
