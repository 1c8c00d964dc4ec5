/*
 * Registers the screens of the advance request as a table from route name to loader. Each value is
 * a function around import(), so a screen's module is requested when its loader is called and not
 * when this table is read. The keys have to match the names used with Routes when navigating. The
 * paths are written out as literals because the bundler resolves import() at build time.
 */
import type { Feature } from '@/navigation/feature';

/** The way from an amount to the money, with all its ends. */
export const advanceRequest: Feature = {
  screens: {
    CheckingEligibilityScreen: () => import('./eligibility/CheckingEligibilityScreen'),
    EligibilitySuccessScreen: () => import('./eligibility/EligibilitySuccessScreen'),
    EligibilityChecklistScreen: () => import('./eligibility/EligibilityChecklistScreen'),
    EligibilityChecklistJourneySuccessScreen: () =>
      import('./eligibility/EligibilityChecklistJourneySuccessScreen'),
    ShowYourIncomeScreen: () => import('./eligibility/ShowYourIncomeScreen'),
    IDontHaveAnotherAccountFailure: () => import('./eligibility/IDontHaveAnotherAccountFailure'),
    LockedAmountPressScreen: () => import('./eligibility/LockedAmountPressScreen'),

    // The options screen links to the two drawers that explain a figure: the one for the amount
    // from AmountCardHeader, the one for the express fee from PayoutTypeSelection. Renaming a key
    // here breaks those links.
    SalaryAdvanceAmountScreen: () => import('./amount/SalaryAdvanceAmountScreen'),
    SalaryAdvanceWhyThisAmountDrawer: () => import('./amount/SalaryAdvanceWhyThisAmountDrawer'),
    SalaryAdvancePaymentOptionsScreen: () => import('./options/SalaryAdvancePaymentOptionsScreen'),
    PartialRepayExplanationDrawer: () => import('./card/PartialRepayExplanationDrawer'),
    CardInputDrawer: () => import('./card/CardInputDrawer'),
    SalaryAdvanceConfirmRepaymentScreen: () => import('./confirmation/SalaryAdvanceConfirmRepaymentScreen'),
    SalaryAdvanceWhyThisExpressFeeDrawer: () => import('./confirmation/SalaryAdvanceWhyThisExpressFeeDrawer'),

    SalaryAdvanceSuccessScreen: () => import('./outcome/SalaryAdvanceSuccessScreen'),
    SalaryAdvanceSuccessV2: () => import('./outcome/SalaryAdvanceSuccessV2'),
    SalaryAdvanceSuccessQuickCoverUpsellScreen: () =>
      import('./outcome/SalaryAdvanceSuccessQuickCoverUpsellScreen'),
    SalaryAdvanceRetriableFailureScreen: () => import('./outcome/SalaryAdvanceRetriableFailureScreen'),
    AddressMismatchDrawer: () => import('./outcome/AddressMismatchDrawer'),
    SalaryAdvanceUpdateAddressDrawer: () => import('./outcome/SalaryAdvanceUpdateAddressDrawer'),

    EligibilityFailureScreen: () => import('./failures/EligibilityFailureScreen'),
    DefaultFailureScreen: () => import('./failures/DefaultFailureScreen'),
    ACHLinkFailureScreen: () => import('./failures/ACHLinkFailureScreen'),
    NoIncomeFoundFailure: () => import('./failures/NoIncomeFoundFailure'),
    // One route for many loan failures: the screen picks the page from the store. A page such as
    // NoAccountScreen therefore has no entry in this table and cannot be navigated to by name.
    SalaryAdvanceFailureScreen: () => import('./failures/SalaryAdvanceFailureScreen'),
    DefaultLoanCreationFailureScreen: () => import('./failures/DefaultLoanCreationFailureScreen'),
    // The module behind this path just passes on a component from loanFailures as its default
    // export, which gives the page a route of its own.
    SubscriptionPaymentPendingScreen: () => import('./failures/SubscriptionPaymentPendingScreen'),
    SalaryAdvanceCardLinkingFailureScreen: () => import('./failures/SalaryAdvanceCardLinkingFailureScreen'),
    // Takes an optional subscriptionState as a route parameter, declared in the screen's own
    // module, and shows its default text without one.
    SubscriptionNotActiveCatchEarlyScreen: () => import('./failures/SubscriptionNotActiveCatchEarlyScreen'),
    CardLinkACHErrorScreen: () => import('./failures/CardLinkACHErrorScreen'),
  },
};
