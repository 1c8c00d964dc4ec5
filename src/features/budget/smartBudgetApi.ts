/*
 * Fetches the smart budgets with their category budgets, and deletes the current one. Each raw
 * record is rebuilt field by field into the shape that the slice declares, so fields not named
 * here never reach the state.
 */
import { endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import { type Document, deserializeJsonList, readEach } from '@/api/records';
import type { CategoryBudget, SmartBudget } from './smartBudgetSlice';

type RawCategoryBudget = Omit<CategoryBudget, 'transactionCategoryId'> & {
  /**
   * Either type is accepted here and turned into a string below: 12 and "12" both become "12", so
   * strict comparisons hold.
   */
  transactionCategoryId: string | number;
};
type RawSmartBudget = Omit<SmartBudget, 'categoryBudgets' | 'isCurrent'> & {
  categoryBudgets: RawCategoryBudget[];
  /**
   * Becomes isCurrent in the app's own record.
   */
  current: boolean;
};

const extractRawCategoryBudget = (raw: RawCategoryBudget): CategoryBudget => ({
  id: raw.id,
  amount: raw.amount,
  transactionCategoryId: raw.transactionCategoryId.toString(),
  name: raw.name,
  emoji: raw.emoji,
  icon: raw.icon,
  color: raw.color,
});

const extractRawSmartBudget = (raw: RawSmartBudget): SmartBudget => ({
  id: raw.id,
  amount: raw.amount,
  startDate: raw.startDate,
  endDate: raw.endDate,
  categoryBudgets: raw.categoryBudgets.map(extractRawCategoryBudget),
  isCurrent: raw.current,
});

export const smartBudgetApi = {
  getSmartBudgets: () =>
    endpoint(http.get<Document>('api/v1/smart_budgets?include=category_budgets'), document =>
      readEach(deserializeJsonList<RawSmartBudget>(document, true), extractRawSmartBudget),
    ),
  // Sends no id, as the path itself names the current budget.
  deleteSmartBudget: () =>
    endpoint(http.delete<unknown>('api/v1/smart_budgets/destroy_current_smart_budget')),
};
