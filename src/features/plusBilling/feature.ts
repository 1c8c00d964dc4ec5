import type { Feature } from '@/navigation/feature';

/** Agreeing to pay, the card that pays, how it went, and when the next bill comes. */
export const plusBilling: Feature = {
  screens: {
    PlusOnboardingConfirmSubscriptionScreen: () => import('./confirmation/PlusOnboardingConfirmSubscription'),
    PlusOnboardingSubscriptionFailureScreen: () => import('./outcome/PlusOnboardingSubscriptionFailure'),
    PlusOnboardingSubscriptionSuccessScreen: () => import('./outcome/PlusOnboardingSubscriptionSuccess'),
    PlusOnboardingSubscriptionWelcomeScreen: () => import('./outcome/PlusOnboardingSubscriptionWelcome'),
  },
};
