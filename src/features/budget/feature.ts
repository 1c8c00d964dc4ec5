import type { Feature } from '@/navigation/feature';
import { budgetSlice } from './budgetSlice';
import { smartBudgetSlice } from './smartBudgetSlice';

export const budget: Feature = {
  slices: {
    budget: {
      ...budgetSlice,
      lateSagas: () => import('./budgetWorkers').then(({ rootSaga }) => rootSaga),
    },
    smartBudget: {
      ...smartBudgetSlice,
      lateSagas: () => import('./smartBudgetWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: {
    budget: () => import('./budgetApi').then(({ budgetApi }) => budgetApi),
    smartBudget: () => import('./smartBudgetApi').then(({ smartBudgetApi }) => smartBudgetApi),
  },
  screens: {
    BudgetBreakdownScreen: () => import('./tab/BudgetBreakdown'),
  },
};
