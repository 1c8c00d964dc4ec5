/*
 * Registers the billing screens under their route names. Each entry is a function around a dynamic
 * import, so a screen's module is asked for when the function is called, not when this one loads.
 */
import type { Feature } from '@/navigation/feature';

/** Agreeing to pay, the card that pays, how it went, and when the next bill comes. */
export const plusBilling: Feature = {
  screens: {
    // The keys are what navigation uses and have to match the route names, whereas the paths may
    // change freely with the folders.
    PlusOnboardingConfirmSubscriptionScreen: () => import('./confirmation/PlusOnboardingConfirmSubscription'),
    PlusOnboardingAddRecurringSubCardScreen: () => import('./card/PlusOnboardingAddRecurringSubCard'),
    PlusOnboardingAddRecurringSubCardFailureScreen: () =>
      import('./card/PlusOnboardingAddRecurringSubCardFailure'),
    PlusOnboardingSubscriptionFailureScreen: () => import('./outcome/PlusOnboardingSubscriptionFailure'),
    PlusOnboardingSubscriptionSuccessScreen: () => import('./outcome/PlusOnboardingSubscriptionSuccess'),
    PlusOnboardingSubscriptionWelcomeScreen: () => import('./outcome/PlusOnboardingSubscriptionWelcome'),
    PlusEditBillingDateScreen: () => import('./billingDate/PlusEditBillingDate'),
    PlusEditBillingCalendarDrawer: () => import('./billingDate/PlusEditBillingCalendarDrawer'),
    PlusEditBillingDateSuccessScreen: () => import('./billingDate/PlusEditBillingDateSuccess'),
    // Key and module differ in name here: this route loads the `Connected` module, and the
    // `Disconnected` one has its own route below.
    PlusResubscribeUpsell: () => import('./resubscribe/ConnectedPlusResubscribeUpsell'),
    DisconnectedPlusResubscribeUpsell: () => import('./resubscribe/DisconnectedPlusResubscribeUpsell'),
  },
};
