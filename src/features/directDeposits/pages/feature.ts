/*
 * Registers the direct deposit screens and banners by name, pairing each name with a function that
 * imports its module. Because the imports sit inside functions, loading this table does not load
 * the pages; a module loads when its function is first called. Most entries resolve to the module
 * as it is, so the page has to be its default export.
 */
import type { Feature } from '@/navigation/feature';

/** How pay gets to the card: the set-up with its outcomes, and what shows how it stands. */
export const directDepositPages: Feature = {
  screens: {
    // The set-up
    DirectDepositPerksScreen: () => import('./setUp/DirectDepositPerksScreen'),
    // The key and the module's file name differ by an s, so a search for one does not find the
    // other.
    DirectDepositHowItWorksScreen: () => import('./setUp/DirectDepositsHowItWorksScreen'),
    DirectDepositReviewYourDetailsScreen: () => import('./setUp/DirectDepositReviewYourDetailsScreen'),
    DirectDepositLoadingModal: () => import('./setUp/DirectDepositLoadingModal'),
    DirectDepositSuccessScreen: () => import('./setUp/DirectDepositSuccessScreen'),
    // SetupFailures holds two screens under their own names, so each entry picks one and wraps it
    // as a default export, the shape the other entries resolve to.
    DirectDepositErrorScreen: () =>
      import('./setUp/SetupFailures').then(({ DirectDepositErrorScreen }) => ({
        default: DirectDepositErrorScreen,
      })),
    DirectDepositKYCFailedScreen: () =>
      import('./setUp/SetupFailures').then(({ DirectDepositKYCFailedScreen }) => ({
        default: DirectDepositKYCFailedScreen,
      })),

    // Afterwards
    DirectDepositManageOptionsScreen: () => import('./manage/DirectDepositManageOptionsScreen'),
    DirectDepositEditScreen: () => import('./manage/DirectDepositEditScreen'),
    DirectDepositStatementsScreen: () => import('./manage/DirectDepositStatementsScreen'),
    DirectDepositsInfoDrawer: () => import('./manage/DirectDepositsInfoDrawer'),
    DirectDepositAdvanceExplainedScreen: () => import('./manage/DirectDepositAdvanceExplainedScreen'),
    DirectDepositSalaryAdvanceBoostBlockedDrawer: () =>
      import('./manage/DirectDepositSalaryAdvanceBoostBlockedDrawer'),
  },
  sections: {
    DirectDepositUpsellBanner: () => import('./banners/DirectDepositUpsellBanner'),
    DirectDepositResumeManualSetupBanner: () => import('./banners/DirectDepositResumeManualSetupBanner'),
    DirectDepositPendingBanner: () => import('./banners/DirectDepositPendingBanner'),
  },
};
