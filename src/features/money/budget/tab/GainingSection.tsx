/*
 * Draws the income and the savings of one budget as two coloured cards, side by side. The section
 * takes the sums from the budget, decides which cards appear and where a press leads, and hands
 * each card a name, a sum and perhaps a handler; the card finds its colour, icon and title by that
 * name. Both handlers log an event and then carry the period of the budget to the next screen. A
 * future budget gets the income card alone, and that one can't be pressed.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { CategoryName } from '@/features/money/transactions/transactionRecords';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { Touchable } from '@/ui/buttons/Touchable';
import { CardHeader } from '@/ui/cards/CardHeader';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Currency } from '@/ui/text/Currency';
import { getHeadingFontFamily, Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { budgetCopy } from '../budgetCopy';
import { BreakdownTitle, BudgetKind, BudgetStage, BudgetTileName } from '../budgetEnums';
import { getPeriod } from '../budgetHelpers';
import type { Budget } from '../budgetRecords';
import { sectionStyles } from './sectionStyles';

/** What comes in, and what is put aside. */
export const GainingSection = memo(function GainingSection({ budget }: { budget: Budget }) {
  const navigation = useStackNavigation();
  const { moneyInTotal, spendingBreakdown } = budget;
  const isFuture = budget.kind === BudgetKind.FUTURE;
  // Undefined when the breakdown has no group with this title. The savings card is drawn all the
  // same, with a total of 0 and no subtitle.
  const savings = spendingBreakdown.find(({ title }) => title === BreakdownTitle.SAVING);

  const openIncome = () => {
    logEventDeprecated(AnalyticEvents.BUDGET_UPDATED_BREAKDOWN_OPEN_INCOME_OVERVIEW);
    // The period is spread straight into the params here, while openSavings nests it under filter,
    // beside the category. The two routes are given different shapes.
    navigation.navigate(Routes.BudgetIncomeOverviewScreen, { ...getPeriod(budget), ...sideways });
  };
  const openSavings = () => {
    logEventDeprecated(AnalyticEvents.BUDGET_UPDATED_BREAKDOWN_OPEN_SAVINGS_CATEGORY_SCREEN);
    const filter = { ...getPeriod(budget), categoryId: CategoryName.SAVINGS };
    navigation.navigate(Routes.CategoryScreen, { filter, moneyInTotal });
  };
  return (
    <View>
      <CardHeader header={budgetCopy[BudgetStage.BREAKDOWN].GAINING} wrapperStyles={sectionStyles.header} />
      <View style={styles.cards}>
        <GainingCard
          title={BudgetTileName.INCOME}
          total={moneyInTotal}
          onPress={isFuture ? undefined : openIncome}
        />
        {!isFuture && (
          <GainingCard
            title={BudgetTileName.SAVINGS}
            total={savings?.total ?? 0}
            subtitle={savings?.subtitle}
            onPress={openSavings}
          />
        )}
      </View>
    </View>
  );
});

/**
 * Keyed by the names that the section passes as titles. A card destructures its entry without a
 * check, so a name that is used there needs an entry here.
 */
const themes = {
  [BudgetTileName.INCOME]: {
    title: 'Income',
    backgroundColor: rebrandColors.litLavendar,
    icon: SVGName.MONEY_BAG,
  },
  [BudgetTileName.SAVINGS]: {
    title: 'Savings',
    backgroundColor: rebrandColors.bullishBlue,
    icon: SVGName.PIGGY_BANK,
  },
} as const;

type CardProps = { title: BudgetTileName; total: number; subtitle?: string; onPress?: () => void };

/**
 * Without onPress the card only informs: the touchable is disabled and also gives up the role of a
 * button, so that a screen reader doesn't announce a press that leads nowhere.
 */
function GainingCard({ title: name, total, subtitle, onPress }: CardProps) {
  const { title, backgroundColor, icon } = themes[name];
  return (
    <Touchable
      accessibilityRole={onPress && 'button'}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.card, { backgroundColor }]}
    >
      <SVGComponent name={icon} width={50} height={65} style={styles.icon} />
      <Header size={TextSize.SMALL_TITLE} weight={HeaderWeight.BOLD} color={rebrandColors.white}>
        {title}
      </Header>
      <Currency amount={total} decimalDigits={0} size={TextSize.LARGE_TITLE} currencyStyles={styles.total} />
      {Boolean(subtitle) && (
        <Text centered size={TextSize.FOOTNOTE} weight={TextWeight.SEMIBOLD} color={rebrandColors.white}>
          {subtitle}
        </Text>
      )}
    </Touchable>
  );
}

/** By which the icon stands above its card. */
const ABOVE = 20;

/**
 * The icon begins ABOVE points over its card, and the row keeps the same distance from the header,
 * so 45 of the icon's 65 points lie within the card. Two cards of 48% leave 4% between them; a
 * card that stands alone keeps its width and stays on the left.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', justifyContent: 'space-between', marginTop: ABOVE },
  card: {
    width: '48%',
    height: 160,
    paddingTop: Spacing.L,
    paddingHorizontal: Spacing.XXS,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { position: 'absolute', top: -ABOVE },
  total: { color: rebrandColors.white, fontFamily: getHeadingFontFamily(HeaderWeight.BOLD) },
});
