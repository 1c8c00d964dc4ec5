/*
 * Turns the stages of the registration flow into the items of the checklist, each with its status,
 * its texts and the route it leads to. Three experiments change the first and the third step.
 * Nothing is stored here: the items are built anew on each render from the flow and the
 * experiments, so a step shows as done once the flow says so.
 */
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import type { RegistrationFlow } from '@/features/profile/stages/registrationFlowApi';
import { RegistrationFlowStageName as Stage } from '@/features/profile/stages/registrationFlowIds';
import { getStageStatus } from '@/features/profile/stages/registrationFlowStageHelpers';
import { type RouteName, Routes } from '@/navigation/routes';
import { useIsInMultivariateTest } from '@/state/featureHooks';
import { type ChecklistItem, ChecklistItemStatus } from '@/ui/cards/checklist';
import { plusOnboardingCopy } from '../plusOnboardingCopy';

const { MAIN_ACCOUNT, PLUS, KYC, TAKE_LOAN } =
  plusOnboardingCopy.PlusOnboardingChecklistScreen.CHECKLIST_STEPS;
const { AUTO_DEFINE_MAIN_ACCOUNT, PLUS_ONBOARDING_INCOME_VERIFICATION, PLUS_ONBOARDING_KYC_API_INTEGRATION } =
  MultivariateTests;
const { B_SIDE } = MultivariateTestBucket;

/** The four steps to the first advance, as far as the backend knows that they have been done. */
export function useBuildPlusOnboardingChecklistItems(flow?: RegistrationFlow): ChecklistItem[] {
  const isShownIncome = useIsInMultivariateTest(PLUS_ONBOARDING_INCOME_VERIFICATION, B_SIDE);
  const isMainAccountAutomatic = useIsInMultivariateTest(AUTO_DEFINE_MAIN_ACCOUNT, B_SIDE);
  const isNumberSettled = useIsInMultivariateTest(PLUS_ONBOARDING_KYC_API_INTEGRATION, B_SIDE);

  // One line within a step: its status is that of a single stage, and the params go along when it
  // is pressed.
  const part = (stage: Stage, onPressGoToRoute: RouteName, routeParams?: object) => ({
    status: getStageStatus(flow, stage),
    onPressGoToRoute,
    routeParams,
  });
  // Without a status of its own a step is incomplete as soon as one part is. An empty list would
  // therefore count as complete, which is why the main account, having no parts, passes its status
  // in.
  const step = (
    key: string,
    copy: typeof PLUS,
    subItems: ChecklistItem['subItems'],
    status = subItems.some(subItem => subItem.status === ChecklistItemStatus.INCOMPLETE)
      ? ChecklistItemStatus.INCOMPLETE
      : ChecklistItemStatus.COMPLETE,
  ): ChecklistItem => {
    // Title and subtitle both depend on this, so the texts can't disagree with the status.
    const isComplete = status === ChecklistItemStatus.COMPLETE;
    return { key, title: copy.TITLE(isComplete), subtitle: copy.SUBTITLE(isComplete), status, subItems };
  };

  // The order is the one shown, and gives the step numbers in the log. The three parts of the
  // advance share one stage, so they turn complete together. The phone check is told to lead back
  // to the checklist, and locks the number on one side of its experiment.
  return [
    {
      ...step(
        'main_account',
        MAIN_ACCOUNT,
        [],
        getStageStatus(flow, Stage.ELIGIBILITY_AND_MAIN_ACCOUNT_CONFIRMATION),
      ),
      isAlwaysPressable: isMainAccountAutomatic,
      onPressGoToRoute: isShownIncome
        ? Routes.PlusOnboardingVerifyIncomeScreen
        : Routes.PlusOnboardingSelectMainAccountScreen,
    },
    step('plus', PLUS, [
      part(Stage.PAYMENT_DETAILS, Routes.PlusOnboardingAddRecurringSubCardScreen),
      part(Stage.SUBSCRIPTION, Routes.PlusOnboardingConfirmSubscriptionScreen),
    ]),
    step('personal_details', KYC, [
      part(Stage.USER_DETAILS, Routes.PlusOnboardingAboutYouScreen),
      part(Stage.KYC_CHECK, Routes.VerifyPhoneNumberScreen, {
        onSuccessGoToRoute: Routes.PlusOnboardingChecklistScreen,
        phoneNumberEditingDisabled: isNumberSettled,
      }),
    ]),
    step('salary_advance', TAKE_LOAN, [
      part(Stage.TAKE_LOAN, Routes.SalaryAdvanceAmountScreen),
      part(Stage.TAKE_LOAN, Routes.SalaryAdvancePaymentOptionsScreen),
      part(Stage.TAKE_LOAN, Routes.SalaryAdvanceConfirmRepaymentScreen),
    ]),
  ];
}
