/*
 * Registers the state and the pages of this feature with the app. The slice is imported directly,
 * while each page sits behind a function and is loaded when that function is called.
 */
import type { Feature } from '@/navigation/feature';
import { plusOnboardingSlice } from './plusOnboardingSlice';

/** The checklist that leads to the paid plan, and its steps. */
export const plusOnboarding: Feature = {
  slices: { plusOnboarding: plusOnboardingSlice },
  screens: {
    PlusOnboardingChecklistScreen: () => import('./checklist/PlusOnboardingChecklistScreen'),

    // Keep the paths as plain strings: the bundler has to find them without running the code.
    PlusOnboardingSelectMainAccountScreen: () =>
      import('./mainAccount/PlusOnboardingSelectMainAccountScreen'),
    PlusOnboardingSelectMainAccountConfirmationDrawer: () =>
      import('./mainAccount/PlusOnboardingSelectMainAccountConfirmationDrawer'),
    PlusOnboardingVerifyIncomeScreen: () => import('./income/PlusOnboardingVerifyIncomeScreen'),
    PlusOnboardingVerifyIncomeContinueWithoutIncomeModal: () =>
      import('./income/PlusOnboardingVerifyIncomeContinueWithoutIncomeModal'),

    PlusOnboardingAboutYouScreen: () => import('./details/PlusOnboardingAboutYouScreen'),
    PlusOnboardingAddressScreen: () => import('./details/PlusOnboardingAddressScreen'),
  },
};
