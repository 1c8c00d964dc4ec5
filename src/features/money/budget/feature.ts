/*
 * Registers what the budget brings to the app: state, backend calls, screens, chat messages and
 * payloads. The two slices are imported directly and so are there as soon as this module is; the
 * rest stands behind functions that call import(), so a module is loaded when its entry is first
 * called. Sagas, APIs and payloads are named exports and are picked out with then, while screens
 * and messages hand over the whole module.
 */
import { INTERACTIVE_MESSAGE_TYPES as T } from '@/features/assistant/chat/messageClasses';
import type { Feature } from '@/navigation/feature';
import { budgetSlice } from './budgetSlice';
import { smartBudgetSlice } from './smartBudgetSlice';

/**
 * A screen or message added here needs a default export, as the drawers have. The bundler resolves
 * import() from a literal path, so the paths can't be put together from the keys.
 */
export const budget: Feature = {
  slices: {
    budget: {
      ...budgetSlice,
      // Added to a copy of the slice, which leaves the imported object as it is. The workers, and
      // what they import, stay out of the first load.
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
    // The keys are the names that navigation uses, such as Routes.LimitIntroScreen; renaming one
    // means changing its callers too.
    BudgetBreakdownScreen: () => import('./tab/BudgetBreakdownScreen'),
    BudgetBillsOverviewScreen: () => import('./overview/BudgetBillsOverviewScreen'),
    BudgetIncomeOverviewScreen: () => import('./overview/BudgetIncomeOverviewScreen'),
    LimitIntroScreen: () => import('./setUp/LimitIntroScreen'),
    BudgetSetLimitScreen: () => import('./setUp/BudgetSetLimitScreen'),
    BudgetSetLimitSuccessfulScreen: () => import('./setUp/BudgetSetLimitSuccessfulScreen'),
    BudgetAllSetScreen: () => import('./setUp/BudgetAllSetScreen'),
    BudgetNoIncomeScreen: () => import('./setUp/BudgetNoIncomeScreen'),
    BudgetUpsellScreen: () => import('./setUp/BudgetUpsellScreen'),
    UpsellSuccessfulScreen: () => import('./setUp/UpsellSuccessfulScreen'),
    BudgetSettingsDrawer: () => import('./drawers/BudgetSettingsDrawer'),
    BudgetSomethingWrongDrawer: () => import('./drawers/BudgetSomethingWrongDrawer'),
    UserFeedbackDrawer: () => import('./drawers/UserFeedbackDrawer'),
    DisableSmartBudgetDrawer: () => import('./drawers/DisableSmartBudgetDrawer'),
    // The upsell drawers come in pairs for bills, income and limit. Both of a pair draw the same
    // UpsellDrawer, but their buttons can lead to different places.
    BudgetBillsUpsellDrawer: () => import('./drawers/upsell/BudgetBillsUpsellDrawer'),
    BudgetBillsUpsellDrawerV2: () => import('./drawers/upsell/BudgetBillsUpsellDrawerV2'),
    BudgetIncomeUpsellDrawer: () => import('./drawers/upsell/BudgetIncomeUpsellDrawer'),
    BudgetIncomeUpsellDrawerV2: () => import('./drawers/upsell/BudgetIncomeUpsellDrawerV2'),
    BudgetLimitUpsellDrawer: () => import('./drawers/upsell/BudgetLimitUpsellDrawer'),
    BudgetLimitUpsellDrawerV2: () => import('./drawers/upsell/BudgetLimitUpsellDrawerV2'),
    // This drawer and the next take an optional height as a route parameter, which PreviewFrame
    // declares and uses.
    BudgetPreviewUpsellDrawer: () => import('./drawers/preview/BudgetPreviewUpsellDrawer'),
    BudgetPreviewReducedFrictionUpsellDrawer: () =>
      import('./drawers/preview/BudgetPreviewReducedFrictionUpsellDrawer'),
  },
  messages: {
    // Keys are the message types themselves, so the brackets are needed to use the constant's
    // value.
    [T.BUDGET_PROGRESS]: () => import('./messages/BudgetProgressInteractiveMessage'),
    [T.WEEKEND_SPENDING_CATEGORY_SETUP]: () =>
      import('./messages/WeekendSpendingCategorySetupInteractiveMessage'),
    [T.WEEKEND_SPENDING_SUMMARY]: () => import('./messages/WeekendSpendingSummaryInteractiveMessage'),
    spending_limit: () => import('./messages/TargetInteractiveMessage'),
  },
  payloads: () => import('./budgetPayloads').then(({ budgetPayloads }) => budgetPayloads),
};
