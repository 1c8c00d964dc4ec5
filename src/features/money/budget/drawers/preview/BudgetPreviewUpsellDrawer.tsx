/*
 * Introduces the budget with three reasons and then asks about the user's income on the way to a
 * limit. Nothing is decided until the button of the introduction is pressed: only then does the
 * flow pick the next stage. The other stages are shared questions, filled here with the copy,
 * sizes and next stages of this variant. The state behind them comes from the preview hooks, and
 * the frame shows whichever stage is active.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { IncomeFlow } from '@/features/money/income/incomeEnums';
import { selectIsLoading } from '@/features/money/income/incomeSelectors';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Bubble } from '@/ui/pictures/Bubble';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { isSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';
import { MONTH_DAY_YEAR_FORMAT } from '@/utils/dates';
import { budgetCopy } from '../../budgetCopy';
import { BudgetStage, DrawerStage } from '../../budgetEnums';
import { ConfirmIncome } from './ConfirmIncome';
import { MultipleIncome, RegularPaycheck } from './incomeQuestions';
import { PreviewFrame } from './PreviewFrame';
import { SetLimit } from './SetLimit';
import { Stage } from './Stage';
import { usePreview, usePreviewDrawer } from './usePreviewDrawer';

const copy = budgetCopy[BudgetStage.PREVIEW];
const limitCopy = budgetCopy[BudgetStage.LIMIT_SETTING];
/**
 * These stages are this drawer's own set. One that is named as a next stage below must also be in
 * the stage list.
 */
const { INTRO, CONFIRM_INCOME_TEST, MULTIPLE_INCOME, SETUP_PAYCHECK, LIMIT } = DrawerStage;

/**
 * Serves as the font size and line height of the title and as the size of the bubbles, so all
 * three shrink together on a small device.
 */
const HEADING = isSmallDevice ? TextSize.LARGE_TITLE : TextSize.PAGE_TITLE;
/**
 * Spread into the icon as its width and height. The small size is square, the larger one is wider
 * than it is high.
 */
const ICON = isSmallDevice ? { width: 27, height: 27 } : { width: 45, height: 35 };

/**
 * The icon is also the key of its row, so no two reasons may share one.
 */
const reasons = [
  { icon: SVGName.THUMBS_UP, text: copy.DRAWER_AFFORD },
  { icon: SVGName.WINGED_DOLLAR, text: copy.DRAWER_FACTOR },
  { icon: SVGName.PARTY, text: copy.DRAWER_GOAL },
];

/**
 * Takes no props: the candidate, the flow and the ways on all come from the hook.
 */
const UpsellIntroduction = () => {
  const { candidate, flow, goTo, close } = usePreview();
  // The income's loading state, shown on the button while the flow may not be known yet.
  const isLoading = useAppSelector(selectIsLoading);
  // Reads the flow at the time of the press, so an income found while the user was reading still
  // counts. It is logged before the choice, which also records a press that ends in closing.
  const begin = () => {
    logEventDeprecated(AnalyticEvents.BUDGET_UPSELL_FLOW, { flow });
    // Compared value by value, so a flow that isn't set matches none of the three and ends in
    // close.
    if (flow === IncomeFlow.NONE) goTo(SETUP_PAYCHECK);
    else if (flow === IncomeFlow.MULTIPLE) goTo(MULTIPLE_INCOME);
    else if (flow === IncomeFlow.SINGLE) {
      // Only a single income has a candidate to confirm, so only this branch logs one.
      goTo(CONFIRM_INCOME_TEST);
      logEventDeprecated(AnalyticEvents.BUDGET_UPSELL_FOUND_INCOME_CANDIDATE, { incomeCandidate: candidate });
    } else close();
  };
  return (
    <Stage hideClose footer={<Button label={copy.DRAWER_CTA} onPress={begin} isLoading={isLoading} />}>
      <Header centered uppercase size={HEADING} lineHeight={HEADING} weight={HeaderWeight.BOLD}>
        {copy.DRAWER_TITLE}
      </Header>
      {reasons.map(({ icon, text }) => (
        <View key={icon} style={styles.reason}>
          <Bubble size={HEADING} color={rebrandColors.purpleTint3}>
            <SVGComponent name={icon} {...ICON} />
          </Bubble>
          <Text size={TextSize.BODY} style={styles.text}>
            {text}
          </Text>
        </View>
      ))}
    </Stage>
  );
};

/**
 * Given no next stage, unlike the question about several incomes. Its date format includes the
 * year.
 */
const UpsellConfirmMainIncomeTest = () => (
  <ConfirmIncome
    title={copy.INCOME_DRAWER_TITLE_TEST}
    subtitle={copy.INCOME_DRAWER_SUBTITLE_TEST}
    lineHeight={50}
    dateFormat={MONTH_DAY_YEAR_FORMAT}
    button={copy.INCOME_DRAWER_BUTTON}
    secondaryButton={copy.INCOME_DRAWER_SECONDARY_BUTTON_TEST}
  />
);

/**
 * Goes on to the limit, or to the paycheck stage that also opens first when no income was found.
 */
const UpsellMultipleIncome = () => (
  <MultipleIncome
    limitStage={LIMIT}
    noStage={SETUP_PAYCHECK}
    title={copy.MULTIPLE_INCOME_DRAWER_TITLE}
    text={copy.MULTIPLE_INCOME_DRAWER_TEXT}
    lineHeight={40}
    button={copy.MULTIPLE_INCOME_DRAWER_BUTTON}
    secondaryButton={copy.MULTIPLE_INCOME_DRAWER_SECONDARY_BUTTON}
  />
);

/**
 * The setup stage shows the question about a regular paycheck, so users without an income and
 * those who come from the question above see the same one.
 */
const UpsellSetupPaycheck = () => <RegularPaycheck limitStage={LIMIT} lineHeight={40} />;

/**
 * The limit stage is where the other questions lead; it is given no further stage. This variant
 * passes no text.
 */
const UpsellSetLimit = () => (
  <SetLimit
    title={limitCopy.LIMIT_DRAWER_TITLE}
    dateRange={limitCopy.LIMIT_DATE_RANGE}
    including={limitCopy.INCLUDING_BILLS}
    button={limitCopy.LIMIT_DRAWER_BUTTON}
  />
);

/**
 * The order doesn't set the path: the first stage is INTRO because the hook below is given it, and
 * each later one is picked by its key.
 */
const stages = [
  { stageKey: INTRO, Component: UpsellIntroduction },
  { stageKey: CONFIRM_INCOME_TEST, Component: UpsellConfirmMainIncomeTest },
  { stageKey: MULTIPLE_INCOME, Component: UpsellMultipleIncome },
  { stageKey: SETUP_PAYCHECK, Component: UpsellSetupPaycheck },
  { stageKey: LIMIT, Component: UpsellSetLimit },
];

/** Leads whoever has no budget into one. */
export default function BudgetPreviewUpsellDrawer({ route }: ScreenProps<'BudgetPreviewUpsellDrawer'>) {
  // The hook is called once per render, and its result goes straight to the frame, as the drawer
  // itself needs nothing from it.
  return <PreviewFrame preview={usePreviewDrawer(INTRO)} stages={stages} route={route} />;
}

/**
 * The text takes the width that the bubble leaves, so a long reason wraps beside the icon instead
 * of running out of the row.
 */
const styles = StyleSheet.create({
  reason: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  text: { flex: 1 },
});
