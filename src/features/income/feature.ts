/*
 * Describes the income feature: its slice, its screens and its API. The reducer and initial state
 * are imported right away, while sagas, screens and API sit behind functions with dynamic imports,
 * so their modules load only once these are called.
 */
import type { Feature } from '@/navigation/feature';
import { incomeSlice } from './incomeSlice';

export const income: Feature = {
  slices: {
    income: {
      ...incomeSlice,
      // Added to what the slice already has, its reducer, initial state and persist list. The
      // worker module has to export `rootSaga` under that name.
      lateSagas: () => import('./incomeWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  screens: {
    IncomeIntroScreen: () => import('./setUp/IncomeIntro'),
    IncomeIntroScreenNew: () => import('./setUp/IncomeIntroNew'),
    IncomeNotFoundScreen: () => import('./setUp/IncomeNotFound'),
    RecentIncomeScreen: () => import('./setUp/RecentIncome'),
    ConfirmPastIncomeScreen: () => import('./setUp/ConfirmPastIncome'),
    IncomeConfirmPaycheckScreen: () => import('./setUp/ConfirmPaycheck'),
    IncomeUnsuccessfulScreen: () => import('./setUp/IncomeUnsuccessful'),
    IncomeSuccessfulScreen: () => import('./setUp/IncomeSuccessful'),
    IncomeDoneScreen: () => import('./setUp/IncomeDone'),
    IncomeUnmatchedScreen: () => import('./setUp/IncomeUnmatched'),
    IncomeConfirmExistingScreen: () => import('./edit/IncomeConfirmExisting'),
    IncomeUpdateScreen: () => import('./edit/IncomeUpdateScreen'),
    DeleteIncomeDrawer: () => import('./edit/DeleteIncomeDrawer'),
  },
  api: { income: () => import('./incomeApi').then(({ incomeApi }) => incomeApi) },
};
