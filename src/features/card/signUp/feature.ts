/*
 * Maps each sign-up route to a function that imports its module on demand, so a screen's code is
 * not loaded together with this table. Screens and sections are kept in separate maps but load the
 * same way. The screen names are also the ones under which screens declare their params in
 * RouteParams, so a rename has to be made in both places.
 */
import type { Feature } from '@/navigation/feature';

/** From “Finish setup” to a credit-builder card in the post. */
export const cardSignUp: Feature = {
  screens: {
    // The hub of the flow: the personal details form, the verifying modal and the SSN soft check
    // lead here on success, and the card intro sends people here who have skipped a step.
    CreditBuilderCardOnboardingChecklistScreen: () =>
      import('./checklist/CreditBuilderCardOnboardingChecklistScreen'),

    // Who they are, and what they can afford
    CreditBuilderCardOnboardingPersonalDetailsScreen: () =>
      import('./details/CreditBuilderCardOnboardingPersonalDetailsScreen'),
    // The verifying modal lists this route among the pages it removes after a success.
    CreditBuilderCardOnboardingPersonalDetailsSSNScreen: () =>
      import('./details/CreditBuilderCardOnboardingPersonalDetailsSSNScreen'),
    // Registered like any screen, though it lies over a form. It expects a request param that says
    // whose progress to watch.
    CreditBuilderCardOnboardingPersonalDetailsVerifyingModal: () =>
      import('./details/CreditBuilderCardOnboardingPersonalDetailsVerifyingModal'),
    // Saves through the user details update rather than through a card request, so it does not
    // pass by the verifying modal.
    CreditBuilderCardOnboardingSSNSoftCheck: () =>
      import('./details/CreditBuilderCardOnboardingSSNSoftCheck'),
    // Its texts are found in detailsCopy under this same route name.
    CreditBuilderCardOnboardingAffordabilityScreen: () =>
      import('./details/CreditBuilderCardOnboardingAffordabilityScreen'),
    CreditBuilderCardOnboardingPasscodeScreen: () =>
      import('./passcode/CreditBuilderCardOnboardingPasscodeScreen'),

    // The plan
    CreditBuilderCardOnboardingAddSubscriptionCardScreen: () =>
      import('./subscription/CreditBuilderCardOnboardingAddSubscriptionCardScreen'),
    CreditBuilderCardOnboardingUpdateSubscriptionCardScreen: () =>
      import('./subscription/CreditBuilderCardOnboardingUpdateSubscriptionCardScreen'),
    CreditBuilderCardOnboardingSubscribeScreen: () =>
      import('./subscription/CreditBuilderCardOnboardingSubscribeScreen'),
    CreditBuilderCardOnboardingSubscriptionCardSuccessScreen: () =>
      import('./subscription/CreditBuilderCardOnboardingSubscriptionCardSuccessScreen'),
    CreditBuilderCardOnboardingPaymentFailureScreen: () =>
      import('./subscription/CreditBuilderCardOnboardingPaymentFailureScreen'),

    // The first money on the card
    CreditBuilderCardOnboardingSetupCardIntroScreen: () =>
      import('./intro/CreditBuilderCardOnboardingSetupCardIntroScreen'),
    CreditBuilderCardOnboardingTopupAmountScreen: () =>
      import('./topup/CreditBuilderCardOnboardingTopupAmountScreen'),
    CreditBuilderCardOnboardingRecurringTopupAmountScreen: () =>
      import('./topup/CreditBuilderCardOnboardingRecurringTopupAmountScreen'),
    CreditBuilderCardOnboardingScheduleTopupScreen: () =>
      import('./topup/CreditBuilderCardOnboardingScheduleTopupScreen'),
    CreditBuilderCardOnboardingTopupFailureScreen: () =>
      import('./topup/CreditBuilderCardOnboardingTopupFailureScreen'),

    // The order
    CreditBuilderCardOnboardingCardHomeScreen: () =>
      import('./order/CreditBuilderCardOnboardingCardHomeScreen'),
    CreditBuilderCardOnboardingAddShippingAddressScreen: () =>
      import('./order/CreditBuilderCardOnboardingAddShippingAddressScreen'),
    // Paths are written out as literals in every entry because the bundler has to resolve each
    // import() ahead of time.
    CreditBuilderCardOnboardingLegalsScreen: () => import('./order/CreditBuilderCardOnboardingLegalsScreen'),
    CreditBuilderCardOnboardingSetupCardSuccessScreen: () =>
      import('./order/CreditBuilderCardOnboardingSetupCardSuccessScreen'),
    // The plain, V2 and bonus pages are separate routes with separate modules, so whoever
    // navigates picks one by name.
    CreditBuilderCardOnboardingSetupCardSuccessScreenV2: () =>
      import('./order/CreditBuilderCardOnboardingSetupCardSuccessScreenV2'),
    CreditBuilderCardOnboardingSetupCardSuccessWithBonusScreen: () =>
      import('./order/CreditBuilderCardOnboardingSetupCardSuccessWithBonusScreen'),

    // On its way
    CreditBuilderCardOnboardingCardShippedScreen: () =>
      import('./progress/CreditBuilderCardOnboardingCardShippedScreen'),
    CreditBuilderCardOnboardingCardDeliveredScreen: () =>
      import('./progress/CreditBuilderCardOnboardingCardDeliveredScreen'),
  },
  sections: {
    // Sections are looked up by these keys in their own map, so they are not among the screens
    // above.
    AdvanceCBCSignupIncentiveBanner: () => import('./banners/AdvanceCBCSignupIncentiveBanner'),
    CBCSignupIncentiveBanner: () => import('./banners/CBCSignupIncentiveBanner'),
  },
};
