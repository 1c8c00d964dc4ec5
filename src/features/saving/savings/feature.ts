/*
 * Registers the savings slice, API and screens under the names the rest of the app uses for them.
 * The slice is imported at once, while sagas, API and screens sit behind dynamic imports.
 */
import type { Feature } from '@/navigation/feature';
import { savingsSlice } from './savingsSlice';

export const savings: Feature = {
  slices: {
    savings: {
      ...savingsSlice,
      // Stands after the spread, so it wins over a field of the same name in the slice.
      lateSagas: () => import('./savingsWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: { savings: () => import('./savingsApi').then(({ savingsApi }) => savingsApi) },
  screens: {
    SelectGoalModal: () => import('./goal/SelectGoalModal'),
    ViewGoalModal: () => import('./goal/ViewGoalModal'),
    EditGoalModal: () => import('./goal/EditGoalModal'),
    SelectGoalImageModal: () => import('./goal/SelectGoalImageModal'),
    EditAutoSaveRulesModal: () => import('./stashtips/EditAutoSaveRulesModal'),
    EditAutoSaveRuleModal: () => import('./stashtips/EditAutoSaveRuleModal'),
    SelectMerchantModal: () => import('./stashtips/SelectMerchantModal'),
  },
};
