/*
 * Shows the spending groups of a budget as a row of cards that snaps into place, and under it the
 * categories of one group. The index of the settled card ties the two together: a swipe reports a
 * new index, the index picks the group, and the list is drawn from that. Savings are filtered out
 * first, so the index counts just the cards in the row.
 */
import { memo, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useSettledPage } from '@/features/assistant/richChat/pictures/useSettledPage';
import { CategoryBreakdownListitem } from '@/features/money/transactions/components/CategoryBreakdownListitem';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { CardHeader } from '@/ui/cards/CardHeader';
import { Spacing } from '@/ui/tokens/spacing';
import { budgetCopy } from '../budgetCopy';
import { BreakdownTitle, BudgetStage } from '../budgetEnums';
import { getPeriod } from '../budgetHelpers';
import type { Budget, SpendingBreakdownGroup } from '../budgetRecords';
import { SpendingBreakdownCard } from './SpendingBreakdownCard';
import { sectionStyles } from './sectionStyles';

/** Of the window. The neighbours of a card peek in at its sides. */
const CARD_SHARE = 0.8;

/** Where the money went: a card for each group, and under it what the group is made of. */
export const SpendingSection = memo(function SpendingSection({ budget }: { budget: Budget }) {
  const { width } = useWindowDimensions();
  // Also the distance of snapping and the base of the side padding. In a window of 400 a card is
  // 320 wide and the padding 40, which centres the first card and leaves 40 points for the next to
  // show in.
  const cardWidth = Math.round(width * CARD_SHARE);
  const groups = budget.spendingBreakdown.filter(({ title }) => title !== BreakdownTitle.SAVING);
  // Corrected while rendering rather than in an effect, so that no frame without a list is shown.
  // Going from two groups to one turns 1 into 0. The test for more than 0 is needed when there are
  // no groups: without it the state would be set on each render, without end.
  const [settledOn, setSettledOn] = useState(0);
  // Where another period has fewer cards the last one comes into view, and stays there.
  if (settledOn > 0 && settledOn >= groups.length) setSettledOn(Math.max(0, groups.length - 1));
  const group = groups[settledOn];
  const settled = useSettledPage(cardWidth, index => {
    setSettledOn(index);
    logEventDeprecated(AnalyticEvents.BUDGET_UPDATED_BREAKDOWN_CAROUSEL_SWIPED);
  });
  return (
    <View>
      <CardHeader header={budgetCopy[BudgetStage.BREAKDOWN].SPENDING} wrapperStyles={sectionStyles.header} />
      <ScrollView
        {...settled}
        horizontal
        showsHorizontalScrollIndicator={false}
        decelerationRate="fast"
        snapToInterval={cardWidth}
        contentContainerStyle={{ paddingHorizontal: (width - cardWidth) / 2 }}
        style={styles.cards}
      >
        {groups.map(each => (
          <SpendingBreakdownCard key={each.title} breakdown={each} width={cardWidth} />
        ))}
      </ScrollView>
      {group && <CategoryList breakdown={group} budget={budget} />}
    </View>
  );
});

type ListProps = { breakdown: SpendingBreakdownGroup; budget: Budget };

/**
 * Once a budget has limits for categories, those without a target, or with a target of 0, are left
 * out. Otherwise the whole group is listed.
 */
function CategoryList({ breakdown, budget }: ListProps) {
  const navigation = useStackNavigation();
  const { hasCategoryLimits, moneyInTotal } = budget;
  const open = (categoryId: string) => {
    logEventDeprecated(AnalyticEvents.BUDGET_UPDATED_BREAKDOWN_CATEGORY_CLICKED, { categoryId });
    navigation.navigate(Routes.CategoryScreen, {
      ...sideways,
      filter: { ...getPeriod(budget), categoryId },
      showClassification: true,
      moneyInTotal,
    });
  };
  return (
    <View style={styles.list}>
      {breakdown.categoryList
        .filter(({ target }) => !hasCategoryLimits || target)
        .map(category => (
          <CategoryBreakdownListitem
            key={category.id}
            category={category}
            hasCategoryLimits={hasCategoryLimits}
            onPress={() => open(category.id)}
          />
        ))}
    </View>
  );
}

/**
 * The side padding of the row is reckoned from the full window, so the negative margin has to undo
 * the inset around it exactly, or the cards would rest off centre.
 */
const styles = StyleSheet.create({
  // From edge to edge of the window.
  cards: { marginHorizontal: -Spacing.S },
  list: { marginTop: Spacing.S },
});
