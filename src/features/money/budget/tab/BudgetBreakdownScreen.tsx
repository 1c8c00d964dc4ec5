/*
 * Puts the Budget tab together: it fetches the budgets, keeps track of which period is in view and
 * draws the head, charts and sections for it. useSelectedPeriod yields the index and the select
 * callback, which the charts receive and which also requests that period's transactions. One
 * motion object from usePeriodMotion ties the header colours, charts and pictures to the same
 * movement. Scroll permission lives in the outer screen, so that Breakdown, being memoised, is not
 * drawn again when a drag starts or ends.
 */
import { memo, useCallback, useMemo, useState } from 'react';
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { selectHasBills } from '@/features/money/bills/billsSlice';
import { UpcomingBillsSection } from '@/features/money/bills/cards/UpcomingBillsSection';
import { getTransactions } from '@/features/money/transactions/state/actions';
import { getTransactionsFilterObject } from '@/features/money/transactions/transactionLists';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes } from '@/navigation/routes';
import { useFetch } from '@/state/fetches';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Animated } from '@/ui/animation/css';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { Touchable } from '@/ui/buttons/Touchable';
import { LineIconMargin } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ErrorBlock } from '@/ui/notices/ErrorBlock';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { ScreenTemplateHeader } from '@/ui/templates/ScreenTemplateHeader';
import { Text } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { Spacing } from '@/ui/tokens/spacing';
import { sharedStrings } from '@/utils/copy';
import { untilDrawn } from '@/utils/untilDrawn';
import { getBudgets } from '../budgetActions';
import { budgetCopy } from '../budgetCopy';
import { BudgetKind, BudgetStage } from '../budgetEnums';
import { isJustSalaryAdvance } from '../budgetHelpers';
import type { Budget } from '../budgetRecords';
import {
  selectBudgetBanner,
  selectBudgets,
  selectChecklist,
  selectChecklistHasBills,
  selectChecklistHasIncome,
  selectHasAnswer,
  selectIsGraphVisible,
  selectIsLoading,
  selectShouldDisplayChecklist,
} from '../budgetSelectors';
import { getHeaderTheme, getHeaderTitle } from '../budgetVisualConstants';
import { Banner } from './Banner';
import { BreakdownHeader, CARD_CORNER } from './BreakdownHeader';
import { BudgetBreakdownIcon } from './BudgetBreakdownIcon';
import { BudgetTargetItems } from './BudgetTargetItems';
import { DaysLeftModule } from './DaysLeftModule';
import { ExcludedTransactionsSection } from './ExcludedTransactionsSection';
import { GainingSection } from './GainingSection';
import { HistoricalCoinCharts } from './HistoricalCoinCharts';
import { ProgressChecklist } from './ProgressChecklist';
import { usePeriodMotion } from './periodMotion';
import { SpendingSection } from './SpendingSection';
import { useBudgetFocus } from './useBudgetFocus';

// The parts below the graph are drawn anew for another period, not for a finger that begins to move.
const Bills = memo(UpcomingBillsSection);

/**
 * In a browser the page stays where it is while the charts follow a finger, as their touch action says. To be told so
 * again, it would restyle all that it holds, twice for each drag.
 */
const canScrollMeanwhile = Platform.OS === 'web';

/** The Budget tab: what may still be spent until payday, and what that comes from. */
export default function BudgetBreakdownScreen() {
  const budgets = useAppSelector(selectBudgets);
  const { index, select } = useSelectedPeriod(budgets);
  const [canScroll, setCanScroll] = useState(true);
  // With nothing chosen and no current budget, index is -1 and getHeaderTheme receives undefined,
  // so it has to cope with that.
  const { backgroundColor } = getHeaderTheme(budgets[index]);
  return (
    <ScreenTemplate
      style={{ backgroundColor }}
      lowerBackgroundColor={rebrandColors.white}
      scrollViewProps={{ scrollEnabled: canScroll }}
    >
      <Breakdown budgets={budgets} index={index} select={select} setCanScroll={setCanScroll} />
    </ScreenTemplate>
  );
}

type BreakdownProps = ReturnType<typeof useSelectedPeriod> & {
  budgets: readonly Budget[];
  /**
   * Must keep its identity between renders, as select must, or the memo around Breakdown would
   * redraw the page at each touch. The setter from useState does so by itself.
   */
  setCanScroll: (canScroll: boolean) => void;
};

/** What stands on the page. It is drawn anew for another period, not for a finger that begins to move. */
const Breakdown = memo(function Breakdown({ budgets, index, select, setCanScroll }: BreakdownProps) {
  const { width } = useWindowDimensions();
  const isRefreshing = useAppSelector(selectIsLoading);
  const isGraphVisible = useAppSelector(selectIsGraphVisible);
  const banner = useAppSelector(selectBudgetBanner);
  const checklist = useAppSelector(selectChecklist);
  // The checklist is passed on below with a non-null assertion, so this may be true only when
  // selectChecklist has one to give.
  const isSetUpLeft = useAppSelector(selectShouldDisplayChecklist);
  const hasAnswer = useAppSelector(selectHasAnswer);
  const hasIncome = useAppSelector(selectChecklistHasIncome);
  // Bills appear for a period that is not a previous one once they are set up. Before that they
  // appear if hasBills is false and the upcoming ones are just a salary advance. A previous period
  // shows none in either case.
  const areBillsSetUp = useAppSelector(selectChecklistHasBills);
  const hasBills = useAppSelector(selectHasBills);
  // A failure does not blank the page: budgets in the store are still drawn along with the error
  // block, whose text depends on whether there are some. askAgain is the retry behind that block.
  const { state, askAgain } = useFetch([getBudgets.request()]);
  // At a start the session comes first, which takes a while in a slow network.
  const isLoading = isRefreshing || (state === 'loading' && budgets.length === 0);

  // Undefined while index is -1, which is why the parts that need a budget are guarded below.
  const budget = budgets[index];

  const motion = usePeriodMotion();
  // On a phone this turns page scrolling off, so that dragging the charts does not move the page
  // too. In a browser it sets true over true, which changes no state and draws nothing anew.
  const stopScrolling = useCallback(() => setCanScroll(canScrollMeanwhile), [setCanScroll]);
  // Has to follow each stopScrolling, or the page would stay fixed on a phone after the finger
  // lifts.
  const goOnScrolling = useCallback(() => setCanScroll(true), [setCanScroll]);
  // measureGraph gets the layout of the days module and the charts together, as one view holds
  // both.
  const { measureGraph } = useBudgetFocus();

  const { backgroundColor } = getHeaderTheme(budget);
  return (
    <>
      <BreakdownHeader budgets={budgets} motion={motion} carouselWidth={width} style={{ backgroundColor }}>
        <ScreenTemplateHeader
          title={getHeaderTitle(budget)}
          Right={hasIncome && <BudgetSettingsButton />}
          isTransparent
          headerTitleStyle={styles.title}
        />
        <View onLayout={measureGraph}>
          {budget && <DaysLeftModule budget={budget} />}
          <HistoricalCoinCharts
            budgets={budgets}
            initialBudgetIndex={index}
            onSelect={select}
            onDown={stopScrolling}
            onUp={goOnScrolling}
            enableInteractions
            startAnimation={isGraphVisible}
            motion={motion}
            carouselWidth={width}
          />
        </View>
        <Animated.View aria-hidden={!isLoading} style={[styles.spinner, isLoading && styles.spinning]}>
          {isLoading && <LoadingSpinner style={styles.spinnerSize} />}
        </Animated.View>
      </BreakdownHeader>

      <View style={styles.card}>
        {budgets.length > 0 && (
          <BudgetBreakdownIcon budgets={budgets} index={index} motion={motion} carouselWidth={width} />
        )}
        {state === 'failed' && (
          <ErrorBlock
            msg={budgets.length > 0 ? sharedStrings.PARTLY_FETCHED : sharedStrings.NOT_FETCHED}
            onPress={askAgain}
            style={styles.failure}
          />
        )}
        {budget && <BudgetTargetItems budget={budget} />}
        {banner && <Banner key={banner.closeBannerReference ?? banner.copy} banner={banner} />}
        {isSetUpLeft && hasAnswer && <ProgressChecklist checklist={checklist!} />}
        {budget && areBillsShown(budget, { hasBills, areBillsSetUp }) && <Bills budget={budget} />}
        {budget && budget.kind !== BudgetKind.FUTURE && <SpendingSection budget={budget} />}
        {budget && <GainingSection budget={budget} />}
        {budget && <ExcludedTransactionsSection budget={budget} />}
        <BudgetFeedback />
      </View>
    </>
  );
});

/** Once they are set up. Before that, the repayment of a cash advance may be due all the same. */
const areBillsShown = (
  { kind, upcomingBills }: Budget,
  { hasBills, areBillsSetUp }: { hasBills: boolean; areBillsSetUp?: boolean },
) => kind !== BudgetKind.PREVIOUS && (areBillsSetUp || (!hasBills && isJustSalaryAdvance(upcomingBills)));

/** The current period, until the user moves to another one. New budgets lead back to it. */
function useSelectedPeriod(budgets: Budget[]) {
  const dispatch = useAppDispatch();
  // Holds the budgets array next to the index, because an index says nothing about another array.
  const [chosen, setChosen] = useState({ budgets, index: -1 });
  // Gives -1 when no budget is current, an empty list included; the page then finds no budget at
  // that index.
  const current = useMemo(() => budgets.findIndex(({ kind }) => kind === BudgetKind.CURRENT), [budgets]);
  // Changes just when the budgets do, which lets Breakdown's memo hold through a drag.
  const select = useCallback(
    (index: number) => {
      // An index outside the list changes nothing and requests nothing.
      const budget = budgets[index];
      if (!budget) return;
      // Set before the request, so the page turns to the new period without waiting for its
      // transactions.
      setChosen({ budgets, index });
      const { startDate: from, endDate: to } = budget;
      // The answer changes much of the page: the period itself comes first.
      untilDrawn().then(() => dispatch(getTransactions.request(getTransactionsFilterObject({ from, to }))));
    },
    [budgets, dispatch],
  );
  // Compares by identity. If the user picked index 2 and a fetch brings a new array, the choice no
  // longer counts and the current period shows, with no effect needed to reset it. A selector that
  // built a new array on each run would therefore undo the choice at once.
  const isChosen = chosen.budgets === budgets && chosen.index >= 0;
  return { index: isChosen ? chosen.index : current, select };
}

/**
 * Takes no props, so the memo leaves it alone when the period changes.
 */
const BudgetFeedback = memo(function BudgetFeedback() {
  const navigation = useStackNavigation();
  return (
    <Touchable
      accessibilityRole="button"
      onPress={() => navigation.navigate(Routes.UserFeedbackDrawer)}
      style={styles.feedback}
    >
      <Text color={rebrandColors.blue}>{budgetCopy[BudgetStage.BREAKDOWN].FEEDBACK_TEXT}</Text>
      <SVGComponent name={SVGName.QUESTION_MARK} width={26} height={26} />
    </Touchable>
  );
});

/**
 * Breakdown puts this in the header just when the checklist has income.
 */
const BudgetSettingsButton = memo(function BudgetSettingsButton() {
  const navigation = useStackNavigation();
  return (
    <ActionButton
      icon={{
        name: LineIconName.SETTINGS,
        margin: LineIconMargin.NONE,
        color: colorRoles.content.onColor,
      }}
      accessibilityLabel={budgetCopy[BudgetStage.SETTINGS].TITLE}
      onPress={() => navigation.navigate(Routes.BudgetSettingsDrawer)}
    />
  );
});

const SPINNER = 100;

/**
 * The card is pulled up by 30 over the head, whose bottom padding is 40, so 10 stay clear between
 * the head's content and the card. The spinner's view stays mounted at opacity 0, which gives the
 * transition a value to start from, and it takes no touches, so the charts under it can still be
 * dragged.
 */
const styles = StyleSheet.create({
  title: { color: rebrandColors.white, textTransform: 'uppercase' },
  spinner: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    opacity: 0,
    pointerEvents: 'none',
    transitionProperty: 'opacity',
    transitionDuration: AnimationDurations.standard,
  } as object,
  spinning: { opacity: 1 },
  spinnerSize: { width: SPINNER, height: SPINNER },
  card: {
    marginTop: -CARD_CORNER,
    paddingHorizontal: Spacing.S,
    paddingBottom: Spacing.L,
    borderTopLeftRadius: CARD_CORNER,
    borderTopRightRadius: CARD_CORNER,
    backgroundColor: rebrandColors.white,
  },
  failure: { marginTop: Spacing.S },
  feedback: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: Spacing.XXS,
    minHeight: 44,
    marginTop: Spacing.L,
  },
});
