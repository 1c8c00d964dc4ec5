/*
 * Registers the income feature with the app: its slice of state, its workers, its screens and its
 * API. Only the slice is imported at once. The rest sits behind functions that import a module
 * when called, so a page's code isn't loaded before it is needed.
 */
import type { Feature } from '@/navigation/feature';
import { incomeSlice } from './incomeSlice';

export const income: Feature = {
  slices: {
    income: {
      ...incomeSlice,
      // The module is loaded for its `rootSaga` alone, which has to stay a named export.
      lateSagas: () => import('./incomeWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  screens: {
    // The keys are the route names used for navigation, and drawers are listed among the screens.
    IncomeIntroScreen: () => import('./setUp/IncomeIntroScreen'),
    IncomeIntroScreenNew: () => import('./setUp/IncomeIntroScreenNew'),
    IncomeNotFoundScreen: () => import('./setUp/IncomeNotFoundScreen'),
    RecentIncomeScreen: () => import('./setUp/RecentIncomeScreen'),
    ConfirmPastIncomeScreen: () => import('./setUp/ConfirmPastIncomeScreen'),
    IncomeConfirmPaycheckScreen: () => import('./setUp/IncomeConfirmPaycheckScreen'),
    IncomeUnsuccessfulScreen: () => import('./setUp/IncomeUnsuccessfulScreen'),
    IncomeSuccessfulScreen: () => import('./setUp/IncomeSuccessfulScreen'),
    IncomeDoneScreen: () => import('./setUp/IncomeDoneScreen'),
    IncomeUnmatchedScreen: () => import('./setUp/IncomeUnmatchedScreen'),
    IncomeConfirmExistingScreen: () => import('./edit/IncomeConfirmExistingScreen'),
    IncomeUpdateScreen: () => import('./edit/IncomeUpdateScreen'),
    DeleteIncomeDrawer: () => import('./edit/DeleteIncomeDrawer'),
  },
  api: { income: () => import('./incomeApi').then(({ incomeApi }) => incomeApi) },
};
