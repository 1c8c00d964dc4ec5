/*
 * Registers the budget feature with its two slices, their sagas and apis, and its screens and
 * drawers. The reducers come with this module, while sagas, apis and screens sit behind functions
 * that import them when called, so their code can wait until it is needed.
 */
import type { Feature } from '@/navigation/feature';
import { budgetSlice } from './budgetSlice';
import { smartBudgetSlice } from './smartBudgetSlice';

export const budget: Feature = {
  slices: {
    budget: {
      ...budgetSlice,
      // A dynamic import resolves to the whole module, which is why the saga is picked out of it
      // by name.
      lateSagas: () => import('./budgetWorkers').then(({ rootSaga }) => rootSaga),
    },
    smartBudget: {
      ...smartBudgetSlice,
      lateSagas: () => import('./smartBudgetWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: {
    // As with the sagas, the loader gives the api object itself, not its module.
    budget: () => import('./budgetApi').then(({ budgetApi }) => budgetApi),
    smartBudget: () => import('./smartBudgetApi').then(({ smartBudgetApi }) => smartBudgetApi),
  },
  screens: {
    // Here the module is passed on whole, so the name of the screen's component does not matter;
    // LimitIntro, for one, is a default export. The paths are written out because Metro resolves
    // them when it bundles and cannot follow a computed one.
    BudgetBreakdownScreen: () => import('./tab/BudgetBreakdown'),
    BudgetBillsOverviewScreen: () => import('./overview/BudgetBillsOverview'),
    BudgetIncomeOverviewScreen: () => import('./overview/BudgetIncomeOverview'),
    LimitIntroScreen: () => import('./setUp/LimitIntro'),
    BudgetSetLimitScreen: () => import('./setUp/BudgetSetLimit'),
    BudgetSetLimitSuccessfulScreen: () => import('./setUp/BudgetSetLimitSuccessful'),
    BudgetAllSetScreen: () => import('./setUp/BudgetAllSet'),
    BudgetNoIncomeScreen: () => import('./setUp/BudgetNoIncome'),
    BudgetUpsellScreen: () => import('./setUp/BudgetUpsell'),
    UpsellSuccessfulScreen: () => import('./setUp/UpsellSuccessful'),
    BudgetSettingsDrawer: () => import('./drawers/BudgetSettings'),
    BudgetSomethingWrongDrawer: () => import('./drawers/BudgetSomethingWrongDrawer'),
    UserFeedbackDrawer: () => import('./drawers/UserFeedbackDrawer'),
    DisableSmartBudgetDrawer: () => import('./drawers/DisableSmartBudgetDrawer'),
    // Where a drawer has a V2, both are registered under names of their own, so either can be
    // opened.
    BudgetBillsUpsellDrawer: () => import('./drawers/upsell/BudgetBillsUpsellDrawer'),
    BudgetBillsUpsellDrawerV2: () => import('./drawers/upsell/BudgetBillsUpsellDrawerV2'),
    BudgetIncomeUpsellDrawer: () => import('./drawers/upsell/BudgetIncomeUpsellDrawer'),
    BudgetIncomeUpsellDrawerV2: () => import('./drawers/upsell/BudgetIncomeUpsellDrawerV2'),
    BudgetLimitUpsellDrawer: () => import('./drawers/upsell/BudgetLimitUpsellDrawer'),
    BudgetLimitUpsellDrawerV2: () => import('./drawers/upsell/BudgetLimitUpsellDrawerV2'),
    BudgetPreviewUpsellDrawer: () => import('./drawers/preview/BudgetPreviewUpsellDrawer'),
    BudgetPreviewReducedFrictionUpsellDrawer: () =>
      import('./drawers/preview/BudgetPreviewReducedFrictionUpsellDrawer'),
  },
};
