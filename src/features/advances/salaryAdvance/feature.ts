/*
 * Registers the salary advance feature with the app: its state slice, its API, its screens and the
 * sections that other screens can embed. Only the slice is imported directly; the rest sits behind
 * functions with a dynamic import, so that code is loaded when first asked for.
 */
import type { Feature } from '@/navigation/feature';
import { withSections } from '@/navigation/joinedFeatures';
import { salaryAdvanceSlice } from './salaryAdvanceSlice';

export const salaryAdvance: Feature = {
  slices: {
    salaryAdvance: {
      ...salaryAdvanceSlice,
      // Stands after the spread, so it is added to the slice's own fields and would win over one
      // of the same name. The loader unwraps `rootSaga`, where the screens hand over the whole
      // module.
      lateSagas: () => import('./workers/salaryAdvanceWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: { salaryAdvance: () => import('./salaryAdvanceApi').then(({ salaryAdvanceApi }) => salaryAdvanceApi) },
  screens: {
    PlusSalaryAdvanceScreen: withSections(
      () => import('./tab/SalaryAdvanceScreen'),
      [
        'BorrowTabUnsubscribedV2',
        'DirectDepositKycBannerSmall',
        'DirectDepositResumeManualSetupBanner',
        'DirectDepositPendingBanner',
        'DirectDepositUpsellBanner',
        'AdvanceCBCSignupIncentiveBanner',
        'CBCSignupIncentiveBanner',
      ],
    ),
    BorrowInstallmentLoanScreen: () => import('./history/BorrowInstallmentLoanScreen'),
    SalaryAdvanceHistoryModal: () => import('./history/SalaryAdvanceHistoryModal'),
    BadgesCompleteModal: () => import('./badges/BadgesCompleteModal'),
    BadgesAndChallengesDrawer: () => import('./badges/BadgesAndChallengesDrawer'),
    SpotChallengeDrawer: () => import('./badges/SpotChallengeDrawer'),
    SpotLockedDrawer: () => import('./badges/SpotLockedDrawer'),
  },
  sections: {
    SpendScreenActiveLoan: () => import('./tab/SpendScreenActiveLoan'),
    SalaryAdvanceOnCardUpsellBanner: () => import('./tab/SalaryAdvanceOnCardUpsellBanner'),
  },
};
