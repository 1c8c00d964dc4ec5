import type { Feature } from '@/navigation/feature';

/** Agreeing to pay, the card that pays, how it went, and when the next bill comes. */
export const plusBilling: Feature = {
  screens: {
    PlusOnboardingConfirmSubscriptionScreen: () =>
      import('./confirmation/PlusOnboardingConfirmSubscriptionScreen'),
    PlusOnboardingAddRecurringSubCardScreen: () => import('./card/PlusOnboardingAddRecurringSubCardScreen'),
    PlusOnboardingAddRecurringSubCardFailureScreen: () =>
      import('./card/PlusOnboardingAddRecurringSubCardFailureScreen'),
    PlusOnboardingSubscriptionFailureScreen: () =>
      import('./outcome/PlusOnboardingSubscriptionFailureScreen'),
    PlusOnboardingSubscriptionSuccessScreen: () =>
      import('./outcome/PlusOnboardingSubscriptionSuccessScreen'),
    PlusOnboardingSubscriptionWelcomeScreen: () =>
      import('./outcome/PlusOnboardingSubscriptionWelcomeScreen'),
    PlusEditBillingDateScreen: () => import('./billingDate/PlusEditBillingDateScreen'),
    PlusEditBillingCalendarDrawer: () => import('./billingDate/PlusEditBillingCalendarDrawer'),
    PlusEditBillingDateSuccessScreen: () => import('./billingDate/PlusEditBillingDateSuccessScreen'),
    PlusResubscribeUpsell: () => import('./resubscribe/PlusResubscribeUpsell'),
    DisconnectedPlusResubscribeUpsell: () => import('./resubscribe/DisconnectedPlusResubscribeUpsell'),
  },
};
