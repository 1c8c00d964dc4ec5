/*
 * Leads a user from a found income to a spending limit, starting with a spinner until the
 * candidate for the income is known. The drawer requests the candidate, and once it arrives its
 * flow picks the first question; from there the stages move on by themselves. The components above
 * the stage list only fill shared questions with the copy and the stages of this variant. If no
 * question fits, or the fetch fails with nothing found, the drawer closes.
 */
import { StyleSheet } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { getRecurringIncomeCandidate } from '@/features/money/income/incomeActions';
import { IncomeFlow } from '@/features/money/income/incomeEnums';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useFetch } from '@/state/fetches';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { MONTH_DAY_FORMAT_ABBREVIATED } from '@/utils/dates';
import { useOnChange } from '@/utils/hooks';
import { budgetCopy } from '../../budgetCopy';
import { BudgetStage, DrawerStage } from '../../budgetEnums';
import { ConfirmIncome } from './ConfirmIncome';
import { MultipleIncome, RegularPaycheck, SetupPaycheck } from './incomeQuestions';
import { PreviewFrame } from './PreviewFrame';
import { SetLimit } from './SetLimit';
import { Stage } from './Stage';
import { usePreviewDrawer } from './usePreviewDrawer';

const copy = budgetCopy[BudgetStage.PREVIEW];
const limitCopy = budgetCopy[BudgetStage.LIMIT_SETTING];
const { LOADING, SETUP_PAYCHECK_V2, LIMIT_V2, MULTIPLE_INCOME_V2, REGULAR_PAYCHECK, CONFIRM_INCOME_V2 } =
  DrawerStage;

/**
 * The stage shown until the effect below moves on. The null footer leaves it without buttons.
 */
const Loading = () => (
  <Stage footer={null}>
    <LoadingSpinner isAlternate style={styles.spinner} />
  </Stage>
);

/**
 * The first question for a user without any income found. A yes and a no are worded by the caller,
 * and the limit stage is passed in because each variant of the drawer has its own.
 */
const UpsellSetupPaycheckV2 = () => (
  <SetupPaycheck
    limitStage={LIMIT_V2}
    picture={{ name: ImageName.ROCKET_SHIP, width: 120, height: 77 }}
    title={copy.SETUP_PAYCHECK_TITLE_V2}
    text={copy.SETUP_PAYCHECK_TEXT_V2}
    lineHeight={32}
    button={copy.SETUP_PAYCHECK_BUTTON_V2}
    secondaryButton={copy.SETUP_PAYCHECK_SECONDARY_BUTTON_V2}
  />
);

const UpsellSetLimitV2 = () => (
  <SetLimit
    title={limitCopy.LIMIT_DRAWER_TITLE_V2}
    text={limitCopy.LIMIT_DRAWER_TEXT_V2}
    dateRange={limitCopy.LIMIT_DATE_RANGE_V2}
    including={limitCopy.INCLUDING_BILLS_V2}
    button={limitCopy.LIMIT_DRAWER_BUTTON_V2}
  />
);

/**
 * The question has two ways on: to the limit, or to the stage about a regular paycheck, which is
 * not among the first questions and is reached from here.
 */
const UpsellMultipleIncomeV2 = () => (
  <MultipleIncome
    limitStage={LIMIT_V2}
    noStage={REGULAR_PAYCHECK}
    title={copy.MULTIPLE_INCOME_DRAWER_TITLE_V2}
    text={copy.MULTIPLE_INCOME_DRAWER_TEXT_V2}
    lineHeight={32}
    button={copy.MULTIPLE_INCOME_DRAWER_BUTTON_V2}
    secondaryButton={copy.MULTIPLE_INCOME_DRAWER_SECONDARY_BUTTON_V2}
  />
);

const UpsellRegularPaycheck = () => <RegularPaycheck limitStage={LIMIT_V2} lineHeight={32} />;

/**
 * Unlike the other questions, this one is given no stage to go to. The short date format leaves
 * out the year.
 */
const UpsellConfirmMainIncomeV2 = () => (
  <ConfirmIncome
    title={copy.INCOME_DRAWER_TITLE_V2}
    subtitle={copy.INCOME_DRAWER_SUBTITLE_V2}
    lineHeight={32}
    dateFormat={MONTH_DAY_FORMAT_ABBREVIATED}
    button={copy.INCOME_DRAWER_BUTTON_V2}
    secondaryButton={copy.INCOME_DRAWER_SECONDARY_BUTTON_V2}
  />
);

/**
 * Each stage that goTo may be given in this drawer needs an entry here, including those named in
 * limitStage and noStage.
 */
const stages = [
  { stageKey: LOADING, Component: Loading },
  { stageKey: SETUP_PAYCHECK_V2, Component: UpsellSetupPaycheckV2 },
  { stageKey: LIMIT_V2, Component: UpsellSetLimitV2 },
  { stageKey: MULTIPLE_INCOME_V2, Component: UpsellMultipleIncomeV2 },
  { stageKey: REGULAR_PAYCHECK, Component: UpsellRegularPaycheck },
  { stageKey: CONFIRM_INCOME_V2, Component: UpsellConfirmMainIncomeV2 },
];

/**
 * Typed over the whole of IncomeFlow, so a new flow doesn't compile until it has a first question.
 */
const firstQuestions: Record<IncomeFlow, DrawerStage> = {
  [IncomeFlow.NONE]: SETUP_PAYCHECK_V2,
  [IncomeFlow.SINGLE]: CONFIRM_INCOME_V2,
  [IncomeFlow.MULTIPLE]: MULTIPLE_INCOME_V2,
};

type Props = ScreenProps<'BudgetPreviewReducedFrictionUpsellDrawer'>;

/** The same without an introduction: it begins with the question that fits what the backend has found. */
export default function BudgetPreviewReducedFrictionUpsellDrawer({ route }: Props) {
  const preview = usePreviewDrawer(LOADING);
  const { candidate, flow, goTo, close } = preview;

  // A refresh that brings the same income leaves the user where they are.
  const found = candidate && JSON.stringify(candidate);
  // Compares the candidate as a string: two fetches give different objects, but the same content
  // gives the same string and doesn't send the user back to the first question.
  useOnChange(() => {
    if (!found) return;
    logEventDeprecated(AnalyticEvents.BUDGET_UPSELL_REDUCED_FRICTION_FLOW, { flow });
    // The flow can still be unset although there is a candidate. Then there is no question to ask,
    // and the drawer closes instead of staying on the spinner.
    const question = flow && firstQuestions[flow];
    if (!question) {
      close();
      return;
    }
    goTo(question);
    // A single income logs two events, the flow and the candidate itself; the other flows log only
    // the first.
    if (flow === IncomeFlow.SINGLE) {
      logEventDeprecated(AnalyticEvents.BUDGET_UPSELL_FOUND_INCOME_CANDIDATE, { incomeCandidate: candidate });
    }
  }, [found]);

  const hasFailed = useFetch([getRecurringIncomeCandidate.request()]).state === 'failed';
  // Both values are watched, so it doesn't matter which changes last. A failed fetch closes the
  // drawer only if there is no candidate to go on with; otherwise the questions stay open.
  useOnChange(() => {
    if (hasFailed && !found) close();
  }, [hasFailed, found]);

  return <PreviewFrame preview={preview} stages={stages} route={route} />;
}

const styles = StyleSheet.create({ spinner: { width: 100, height: 100, alignSelf: 'center' } });
