/*
 * Supplies the launch pad's first groups: the chat insight, Plus onboarding, eligibility checks
 * and salary advances. Loading the module only builds tuples and closures; nothing is dispatched
 * or opened until a button's launch function is called with a Launcher. A plain page goes through
 * opens, which gives up the launch pad's place, while buttons that need data in the store or built
 * on the press have a function of their own. Those mix dispatch with navigate or replace, and the
 * order of the calls differs between them.
 */
import {
  CheckingEligibilityScreenEntryEvents,
  PlusOnboardingChecklistEntryEvents,
} from '@/features/advances/salaryAdvance/eligibilityEntryEventEnums';
import {
  setJourneyEntryPoint,
  setSelectedAmount,
} from '@/features/advances/salaryAdvance/salaryAdvanceActions';
import { PayoutType } from '@/features/advances/salaryAdvance/salaryAdvanceEnums';
import { onInsightPress } from '@/features/assistant/chat/state/actions';
import { SubscriptionPlanName } from '@/features/plus/subscription/subscriptionEnums';
import { RegistrationFlowId } from '@/features/profile/stages/registrationFlowIds';
import { getRegistrationFlow } from '@/features/profile/stages/registrationFlowSlice';
import { Routes } from '@/navigation/routes';
import { createInsight } from './createInsight';
import { type Launcher, type LaunchpadGroup, leadsTo, opens } from './launcher';
import { launchpadCopy as copy } from './launchpadCopy';
import { buildAdvanceRepaymentData } from './samplePayments';

/**
 * Shared by two buttons, one under Plus onboarding and one under salary advance, so a change here
 * shows in both. The entry point names the launch pad itself as the origin, since no real page led
 * here.
 */
const openChecklist = opens(Routes.PlusOnboardingChecklistScreen, {
  entryPoint: {
    from: Routes.PawGateLaunchpad,
    event: PlusOnboardingChecklistEntryEvents.LAUNCHPAD_BUTTON_PRESS,
  },
});

/** As if one of the advance's cards had been pressed. */
const checkFrom =
  (event: CheckingEligibilityScreenEntryEvents, amount: number) =>
  ({ dispatch, navigate }: Launcher) => {
    // Both values are dispatched before navigating, so the store already holds them when the
    // eligibility screen first renders. With the calls the other way round, that screen could
    // start from the event and amount of an earlier press.
    dispatch(setJourneyEntryPoint(event));
    // The amount comes from the button: 20 for the available card, 30 for the unlockable one and
    // 40 for the locked one.
    dispatch(setSelectedAmount(amount));
    // This comes over the launch pad, so going back returns to it. The plain eligibility button
    // opens the same route with replace and leaves the store alone.
    navigate(Routes.CheckingEligibilityScreen, {});
  };

/**
 * Shared by the partial repayment and the express fee in the last button, so both carry the same
 * moment, 10:50:24.977 UTC on 10 March. The amounts there add up too: $30.00 outstanding, $20.00
 * repaid and the $3.99 fee make $53.99, the sample's default total with fees.
 */
const PAID_AT = '2023-03-10T04:50:24.977-06:00';

/**
 * In a group the name comes first and the buttons follow as label and launch function. The order
 * here is the order filterGroups returns, ahead of the card, deposit and other groups. Adding or
 * removing a button, or moving it between replace and navigate, changes the totals that the launch
 * pad's test expects.
 */
export const advanceGroups: LaunchpadGroup[] = [
  [
    copy.INSIGHTS,
    [
      copy.BILLS_INSIGHT,
      ({ navigate, dispatch }) => {
        // Navigation comes first here, unlike in checkFrom: the chat is asked for before the
        // insight is dispatched.
        navigate(Routes.ChatScreen);
        // The insight is created on the press and not on load, so pressing twice sends two
        // insights with different ids.
        dispatch(onInsightPress(createInsight()));
      },
    ],
  ],
  [
    copy.PLUS_ONBOARDING,
    [copy.SA_CHECKLIST, openChecklist],
    [copy.SA_MAIN_ACCOUNT_SELECTION, opens(Routes.PlusOnboardingSelectMainAccountScreen, {})],
    [
      copy.SA_LINK_DEBIT_CARD,
      ({ replace, dispatch }) => {
        // Replacing the launch pad doesn't stop the request below, as dispatch belongs to the
        // store and not to the page.
        replace(Routes.LinkDebitCardScreen);
        const registrationFlowId = RegistrationFlowId.SALARY_ADVANCE_HIGHER_ELIGIBILITY;
        // Asks for the registration flow of the higher-eligibility advance, which opens alone
        // couldn't do, as it only changes the route.
        dispatch(getRegistrationFlow.request({ registrationFlowId }));
      },
    ],
    [copy.SA_ADD_RECURRING_SUB_CARD, opens(Routes.PlusOnboardingAddRecurringSubCardScreen)],
    [copy.SA_ADD_RECURRING_SUB_CARD_FAILURE, opens(Routes.PlusOnboardingAddRecurringSubCardFailureScreen)],
    [
      copy.PLUS_ONBOARDING_CONFIRM_SUBSCRIPTION_SCREEN,
      opens(Routes.PlusOnboardingConfirmSubscriptionScreen, {
        selectedSubscriptionPlan: SubscriptionPlanName.PLUS_MONTHLY,
      }),
    ],
    [copy.VERIFY_INCOME, opens(Routes.PlusOnboardingVerifyIncomeScreen)],
    [copy.SA_SUBSCRIPTION_SUCCESS, opens(Routes.PlusOnboardingSubscriptionSuccessScreen)],
    [copy.SA_WELCOME, opens(Routes.PlusOnboardingSubscriptionWelcomeScreen)],
    [copy.SA_EDIT_BILLING_DATE, opens(Routes.PlusEditBillingDateScreen, {})],
    [copy.SA_EDIT_BILLING_DATE_SUCCESS, opens(Routes.PlusEditBillingDateSuccessScreen)],
    [copy.SA_KYC, opens(Routes.PlusOnboardingAboutYouScreen)],
    [copy.SA_PAYMENT_OVERDUE, opens(Routes.PlusMissingSubscriptionPaymentScreen)],
    [copy.SA_3_MONTH_DISCOUNT, opens(Routes.DiscountedPlusScreen)],
  ],
  [
    copy.PLUS_ELIGIBILITY,
    [copy.PLUS_CHECKING_ELIGIBILITY, opens(Routes.CheckingEligibilityScreen, {})],
    [copy.PLUS_ELIGIBILITY_SUCCESS, opens(Routes.EligibilitySuccessScreen, {})],
    [copy.PLUS_ELIGIBILITY_FAILURE, opens(Routes.EligibilityFailureScreen)],
    [copy.ELIGIBILITY_SHOW_YOUR_INCOME, opens(Routes.ShowYourIncomeScreen)],
    [copy.ELIGIBILITY_CHECKLIST, opens(Routes.EligibilityChecklistScreen)],
    [
      copy.ELIGIBILITY_CHECKLIST_CHAT,
      ({ dispatch, navigate }) => {
        // Without an event the entry point is set to undefined, which also clears one left by a
        // card button. The selected amount isn't touched: after the locked card's button, this one
        // leaves the 40 as it was.
        dispatch(setJourneyEntryPoint());
        navigate(Routes.CheckingEligibilityScreen, {});
      },
    ],
    [
      copy.ELIGIBILITY_CHECKLIST_AVAILABLE_CARD,
      checkFrom(CheckingEligibilityScreenEntryEvents.SALARY_ADVANCE_CAROUSEL_AVAILABLE_CARD_PRESS, 20),
    ],
    [
      copy.ELIGIBILITY_CHECKLIST_UNLOCKABLE_CARD,
      checkFrom(CheckingEligibilityScreenEntryEvents.SALARY_ADVANCE_CAROUSEL_UNLOCK_CARD_PRESS, 30),
    ],
    [
      copy.ELIGIBILITY_CHECKLIST_LOCKED_CARD,
      checkFrom(CheckingEligibilityScreenEntryEvents.SALARY_ADVANCE_CAROUSEL_LOCKED_CARD_PRESS, 40),
    ],
    [
      copy.ELIGIBILITY_CHECKLIST_JOURNEY_SUCCESS_SCREEN,
      opens(Routes.EligibilityChecklistJourneySuccessScreen),
    ],
    [copy.ELIGIBILITY_CHECKLIST_FAILURE_NO_OTHER_ACCOUNT, opens(Routes.IDontHaveAnotherAccountFailure)],
    [copy.ELIGIBILITY_CHECKLIST_FAILURE_ACH_LINK_FAILED, opens(Routes.ACHLinkFailureScreen)],
    [copy.ELIGIBILITY_CHECKLIST_FAILURE_NO_INCOME_FOUND, opens(Routes.NoIncomeFoundFailure)],
    [copy.LOCKED_AMOUNT_CPRESS_SCREEN, opens(Routes.LockedAmountPressScreen, { selectedAmount: 30 })],
  ],
  [
    copy.SALARY_ADVANCE,
    [copy.SA_FAILURE_SCREEN, opens(Routes.SalaryAdvanceFailureScreen)],
    [copy.SA_CARD_LINK_FAILURE_SCREEN, opens(Routes.SalaryAdvanceCardLinkingFailureScreen)],
    [copy.SA_ONBOARDING, opens(Routes.PlusOnboardingUpsellScreen)],
    [copy.SA_CHECKLIST, openChecklist],
    [copy.SA_AMOUNT_SCREEN, opens(Routes.SalaryAdvanceAmountScreen)],
    [copy.SA_PAYMENT_OPTIONS, opens(Routes.SalaryAdvancePaymentOptionsScreen, {})],
    [copy.SA_WHY_THIS_AMOUNT, opens(Routes.SalaryAdvanceWhyThisAmountDrawer)],
    [copy.SA_CONFIRM_REPAYMENT, opens(Routes.SalaryAdvanceConfirmRepaymentScreen)],
    [copy.SA_SUCCESS, opens(Routes.SalaryAdvanceSuccessScreen)],
    [copy.SA_SUCCESS_QC_VERSION, opens(Routes.SalaryAdvanceSuccessQuickCoverUpsellScreen)],
    [
      copy.SA_PAYMENT_CARD_SCREEN,
      opens(Routes.SalaryAdvancePaymentCardScreen, {
        selectedPayoutType: PayoutType.STANDARD,
        selectedRepaymentDate: '',
      }),
    ],
    [copy.PARTIAL_REPAY_DRAWER, leadsTo(Routes.PartialRepayExplanationDrawer)],
    [
      copy.SALARY_ADVANCE_REPAYMENT_SCREEN,
      ({ navigate }) => navigate(Routes.PaymentMethodsAdvanceRepaymentScreen, buildAdvanceRepaymentData()),
    ],
    [
      copy.SALARY_ADVANCE_REPAYMENT_SCREEN_WITH_PARTIAL_REPAYMENTS_AND_EXPRESS,
      ({ navigate }) =>
        navigate(
          Routes.PaymentMethodsAdvanceRepaymentScreen,
          buildAdvanceRepaymentData({
            totalOutstandingFormatted: '$30.00',
            partialRepaymentDetails: [{ createdAt: PAID_AT, amount: '$20.00' }],
            expressFeeTransaction: { createdAt: PAID_AT, amountFormatted: '$3.99' },
          }),
        ),
    ],
  ],
];
