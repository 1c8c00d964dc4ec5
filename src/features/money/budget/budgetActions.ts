import type { BudgetCycleType, IncomeFlow } from '@/features/money/income/incomeEnums';
import { action, asyncAction } from '@/state/actions';
import type { DateArgument } from '@/utils/dates';
import type {
  ChecklistSteps,
  LimitCreationSource,
  UpsellDrawer,
  WeekendSpendingCategorySetupMessageMode,
} from './budgetEnums';
import type { BudgetsPayload, CategoryLimit, LimitSetup } from './budgetRecords';

/** Amounts by the ids of their categories. */
export type CategoryValues = Record<string, number>;
export type WeekendSpendingTargets = {
  categoryValues: CategoryValues;
  mode: WeekendSpendingCategorySetupMessageMode;
};

export type LimitSubmission = {
  amount: number;
  budgetType?: BudgetCycleType;
  hasCategoryLimits: boolean;
  categoryLimits: CategoryLimit[];
  source?: LimitCreationSource;
  /** How many incomes were found, when the limit is set in place of one. */
  flow?: IncomeFlow;
  /** Told whether the limit was saved, for whoever can go on only then. */
  onSettled?: (isSaved: boolean) => void;
};

export type LimitSetupRequest = {
  frequency: BudgetCycleType;
  source?: LimitCreationSource;
  /** The category whose limit is to be changed. */
  categoryId?: string;
};

export const getBudgets = asyncAction<undefined, { budgetsPayload: BudgetsPayload }>()(
  'GET_BUDGETS_REQUEST',
  'GET_BUDGETS_SUCCESS',
  'GET_BUDGETS_FAILED',
);
/** Opens the tab with them. */
export const getBudgetsAndNavigate = asyncAction<undefined, { budgetsPayload: BudgetsPayload }>()(
  'GET_BUDGETS_AND_NAVIGATE_REQUEST',
  'GET_BUDGETS_AND_NAVIGATE_SUCCESS',
  'GET_BUDGETS_AND_NAVIGATE_FAILED',
);
/** The income that the budget followed is gone. */
export const resetBudget = action()('RESET_BUDGET');
export const resetBudgetMaintainIncome = action()('RESET_BUDGET_MAINTAIN_INCOME');
export const deleteBudget = asyncAction<undefined, undefined, unknown>()(
  'DELETE_BUDGET_REQUEST',
  'DELETE_BUDGET_SUCCESS',
  'DELETE_BUDGET_FAILED',
);
export const openNextChecklistFlow = action<ChecklistSteps>()('OPEN_NEXT_CHECKLIST_FLOW');
/** Asks for a proposal, and opens the page on which the limit is set. */
export const getLimitSetup = asyncAction<
  LimitSetupRequest,
  { data: LimitSetup; navigationParams: LimitSetupRequest }
>()('GET_LIMIT_SETUP_REQUEST', 'GET_LIMIT_SETUP_SUCCESS', 'GET_LIMIT_SETUP_FAILED');
export const getLimitSetupDetails = asyncAction<undefined, LimitSetup>()(
  'GET_LIMIT_SETUP_DETAILS_REQUEST',
  'GET_LIMIT_SETUP_DETAILS_SUCCESS',
  'GET_LIMIT_SETUP_DETAILS_FAILED',
);
export const submitCategoryLimits = asyncAction<LimitSubmission, LimitSubmission, unknown>()(
  'SUBMIT_CATEGORY_LIMITS_REQUEST',
  'SUBMIT_CATEGORY_LIMITS_SUCCESS',
  'SUBMIT_CATEGORY_LIMITS_FAILED',
);
/** There is no income to set up. */
export const declineIncomeSetup = asyncAction<{ source?: LimitCreationSource }>()(
  'DECLINE_INCOME_SETUP_REQUEST',
  'DECLINE_INCOME_SETUP_SUCCESS',
  'DECLINE_INCOME_SETUP_FAILED',
);
/** Ticks the income off, and goes back to where the user came from. */
export const handleSetIncomeCheckbox = asyncAction()(
  'SET_INCOME_CHECKBOX_REQUEST',
  'SET_INCOME_CHECKBOX_SUCCESS',
  'SET_INCOME_CHECKBOX_FAILED',
);
/** The tab is being looked at: asks for the drawer that is due, if it is time to. */
export const logThenRequestUpsellDrawerStatus = action()('REQUEST_UPSELL_DRAWER_STATUS');
export const requestUpsellDrawerStatus = asyncAction<undefined, UpsellDrawer | null | undefined>()(
  'REQUEST_UPSELL_DRAWER_REQUEST',
  'REQUEST_UPSELL_DRAWER_SUCCESS',
  'REQUEST_UPSELL_DRAWER_FAILED',
);
export const setUpsellDrawerLastRequestedAt = action<DateArgument>()('SET_UPSELL_DRAWER_LAST_REQUESTED_AT');
/** Drawers clear it as they close. */
export const setUpsellDrawer = action<UpsellDrawer | null | undefined>()('SET_UPSELL_DRAWER');
export const closedUpsellDrawerFlowLog = asyncAction()(
  'CLOSED_UPSELL_DRAWER_FLOW_LOG_REQUEST',
  'CLOSED_UPSELL_DRAWER_FLOW_LOG_SUCCESS',
  'CLOSED_UPSELL_DRAWER_FLOW_LOG_FAILED',
);
export const dismissedUpsellCardFlowLog = asyncAction()(
  'DISMISSED_UPSELL_CARD_FLOW_LOG_REQUEST',
  'DISMISSED_UPSELL_CARD_FLOW_LOG_SUCCESS',
  'DISMISSED_UPSELL_CARD_FLOW_LOG_FAILED',
);
export const setLastCompletedChecklistItem = action<ChecklistSteps | null | undefined>()(
  'SET_LAST_COMPLETED_CHECKLIST_ITEM',
);
export const setHasClosedUnmatchedIncome = action()('SET_HAS_CLOSED_UNMATCHED_INCOME');
export const setIsGraphVisible = action<boolean>()('SET_IS_GRAPH_VISIBLE');
export const sendWeekendSpendingCategoryTargets = asyncAction<
  WeekendSpendingTargets & { messageUuid: string },
  { messageUuid: string }
>()(
  'SEND_WEEKEND_SPENDING_CATEGORY_TARGETS_REQUEST',
  'SEND_WEEKEND_SPENDING_CATEGORY_TARGETS_SUCCESS',
  'SEND_WEEKEND_SPENDING_CATEGORY_TARGETS_FAILED',
);
