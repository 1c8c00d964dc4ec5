import type { Feature } from '@/navigation/feature';

/** How somebody gives their credit-builder card up, and gets the money that is on it. */
export const cardClosing: Feature = {
  screens: {
    CreditBuilderCardOffboardingAreYouSureScreen: () => import('./AreYouSureScreen'),
    CreditBuilderCardOffboardingInfoDrawer: () => import('./CreditBuilderCardOffboardingInfoDrawer'),
    CreditBuilderCardOffboardingChecklistScreen: () => import('./ChecklistScreen'),
    CreditBuilderCardOffboardingChooseAccountScreen: () => import('./ChooseAccountScreen'),
    CreditBuilderCardOffboardingReviewScreen: () => import('./ReviewYourDetails'),
    CreditBuilderCardOffboardingClosureSuccessScreen: () => import('./ClosureSuccessScreen'),
  },
};
