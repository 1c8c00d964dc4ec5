/*
 * Registers the screens and sections of the offers under their names, each with a function that
 * imports its module when called, so that the code of a page is not loaded before it is asked for.
 */
import type { Feature } from '@/navigation/feature';

/** What the plans offer, told to people who have none. */
export const plusUpsells: Feature = {
  screens: {
    PlusOnboardingUpsellScreen: () => import('./onboarding/PlusOnboardingUpsellScreen'),
    OnboardingSplitUpsellScreen: () => import('./onboarding/OnboardingSplitUpsellScreen'),
    DiscountedPlusScreen: () => import('./discount/DiscountedPlusScreen'),
    PlusUpsellScreen: () => import('./PlusUpsellScreen'),
  },
  sections: {
    BorrowTabUnsubscribed: () => import('./chooser/BorrowTabUnsubscribed'),
    BorrowTabUnsubscribedV2: () => import('./BorrowTabUnsubscribedV2'),
  },
};
