/*
 * Sends the budget feature's requests to the backend and shapes what comes back. Each method of
 * budgetApi takes its address from betaBudgetsApiUrl, starts a request and hands it to endpoint
 * together with a function for the response. Reads turn the response into records or a drawer
 * name, while writes yield undefined, so a caller learns only whether they went through. Category
 * limits share one wire format, made by toTarget.
 */
import { buildApiPayload, endpoint } from '@/api/endpoint';
import { textOf } from '@/api/fields';
import { http } from '@/api/http';
import type { Document } from '@/api/records';
import type { BudgetCycleType } from '@/features/money/income/incomeEnums';
import type { LimitSubmission, WeekendSpendingTargets } from './budgetActions';
import { type UpsellDrawer, WeekendSpendingCategorySetupMessageMode } from './budgetEnums';
import { type CategoryLimit, transformLimitSetup, transformRawBudgets } from './budgetRecords';

/**
 * Both setup reads use this path: getLimitSetup adds the frequency as a query, and
 * getLimitSetupDetails sends none.
 */
const setupDetails = 'api/v2/beta_budgets/setup_details';

export const betaBudgetsApiUrl = {
  getBudgets: 'api/v2/beta_budgets',
  getLimitSetup: (frequency: BudgetCycleType) => `${setupDetails}?budget_type=${frequency}`,
  getLimitSetupDetails: setupDetails,
  getUpsellDrawer: 'api/v2/beta_budgets/upsell_drawer',
  setCategoryLimitAmounts: 'api/v1/beta_budget_targets',
  deleteBudget: 'api/v2/beta_budgets/remove_beta_budget',
  sendWeekendSpendingCategoryTargets: {
    new: 'api/v1/weekend_spending_category_targets',
    edit: 'api/v1/update_weekend_spending_category_targets',
  },
};

const toTarget = ({ categoryId, limit }: CategoryLimit) => ({
  transaction_category_id: categoryId,
  amount: limit,
});

export const budgetApi = {
  getBudgets: () => endpoint(http.get<Document>(betaBudgetsApiUrl.getBudgets), transformRawBudgets),

  /** A proposal for a limit. */
  getLimitSetup: ({ frequency }: { frequency: BudgetCycleType }) =>
    endpoint(http.get<{ data: object }>(betaBudgetsApiUrl.getLimitSetup(frequency)), ({ data }) =>
      transformLimitSetup(data, frequency),
    ),

  /** The same for the cycle that the backend finds fit. */
  getLimitSetupDetails: () =>
    endpoint(http.get<{ data: object }>(betaBudgetsApiUrl.getLimitSetupDetails), ({ data }) =>
      transformLimitSetup(data),
    ),

  getUpsellDrawer: () =>
    endpoint(http.get<{ data?: unknown }>(betaBudgetsApiUrl.getUpsellDrawer), ({ data }) =>
      textOf<UpsellDrawer>(data),
    ),

  // Only these four fields go to the backend; source, flow and onSettled of the submission stay in
  // the app. The category limits are sent even when hasCategoryLimits is false, so the flag has to
  // travel with them.
  setCategoryLimitAmounts: ({ amount, budgetType, hasCategoryLimits, categoryLimits }: LimitSubmission) =>
    endpoint(
      http.post(
        betaBudgetsApiUrl.setCategoryLimitAmounts,
        buildApiPayload({
          amount,
          budget_type: budgetType,
          category_target_limits: hasCategoryLimits,
          category_targets: categoryLimits.map(toTarget),
        }),
      ),
      () => undefined,
    ),

  deleteBudget: () => endpoint(http.delete(betaBudgetsApiUrl.deleteBudget), () => undefined),

  // The body runs in an async function so that endpoint is handed a promise in each case: the
  // throw for an unknown mode becomes a rejection instead of escaping to the caller at once.
  sendWeekendSpendingCategoryTargets: ({ categoryValues, mode }: WeekendSpendingTargets) =>
    endpoint(
      (async () => {
        const { NEW, EDIT } = WeekendSpendingCategorySetupMessageMode;
        // Turns the map into a list: { food: 50 } becomes one target with transaction_category_id
        // "food" and amount 50. An empty map gives an empty list, which is still sent.
        const targets = Object.entries<number>(categoryValues).map(([categoryId, limit]) =>
          toTarget({ categoryId, limit }),
        );
        const body = buildApiPayload({ category_targets: targets });
        const urls = betaBudgetsApiUrl.sendWeekendSpendingCategoryTargets;
        if (mode === NEW) return http.post(urls.new, body);
        if (mode === EDIT) return http.patch(urls.edit, body);
        throw new Error(`No way to send weekend targets as "${mode}"`);
      })(),
      () => undefined,
    ),
};
