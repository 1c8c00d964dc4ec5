/*
 * Fetches and deletes budgets of the older kind, and turns the raw records into the types of the
 * slice. Missing required fields get defaults, so that readers needn't check for them.
 */
import { endpoint } from '@/api/endpoint';
import { dateOf, flagOf, listOf, numberOf, textOf } from '@/api/fields';
import { http } from '@/api/http';
import { type Document, type Raw, readList } from '@/api/records';
import type { CategoryBudget, SmartBudget } from './smartBudgetSlice';

/**
 * A missing id or name becomes an empty string and a missing amount 0, whereas emoji, icon and
 * color stay undefined.
 */
const extractRawCategoryBudget = (raw: Raw): CategoryBudget => ({
  id: textOf(raw.id) ?? '',
  amount: numberOf(raw.amount) ?? 0,
  transactionCategoryId: textOf(raw.transactionCategoryId) ?? '',
  name: textOf(raw.name) ?? '',
  emoji: textOf(raw.emoji),
  icon: textOf(raw.icon),
  color: textOf(raw.color),
});

const extractRawSmartBudget = (raw: Raw): SmartBudget => ({
  id: textOf(raw.id) ?? '',
  amount: numberOf(raw.amount) ?? 0,
  startDate: dateOf(raw.startDate) ?? '',
  endDate: dateOf(raw.endDate) ?? '',
  categoryBudgets: listOf(raw.categoryBudgets, extractRawCategoryBudget) ?? [],
  isCurrent: flagOf(raw.current) ?? false,
});

export const smartBudgetApi = {
  getSmartBudgets: () =>
    endpoint(http.get<Document>('api/v1/smart_budgets?include=category_budgets'), document =>
      readList(document, extractRawSmartBudget),
    ),
  // Sends no id: the path itself names the current budget as the one to go.
  deleteSmartBudget: () =>
    endpoint(http.delete<unknown>('api/v1/smart_budgets/destroy_current_smart_budget')),
};
