/*
 * Reads two kinds of chat message about the budget: one brings a list of categories, the other a
 * whole budget. Each raw part is put into camel case first, because the transforms of
 * budgetRecords read camel-case names.
 */
import { hyphenatedObjectPropsToCamelCase as camel } from '@/api/records';
import type { FieldsOf, Raw } from '@/features/chat/api/messagePayload';
import { INTERACTIVE_MESSAGE_TYPES as T } from '@/features/chat/messageClasses';
import type { WeekendSpendingCategorySetupMessageMode } from './budgetEnums';
import { transformRawBudget, transformRawCategoryList } from './budgetRecords';

export const budgetPayloads = {
  [T.WEEKEND_SPENDING_CATEGORY_SETUP]: (raw: Raw) => ({
    categoryList: transformRawCategoryList(camel(raw.category_list)),
    mode: raw.mode as WeekendSpendingCategorySetupMessageMode,
  }),
  // Throws if the budget lacks its start or end date.
  [T.BUDGET_PROGRESS]: ({ budget }: Raw) => ({ budget: transformRawBudget(camel(budget)) }),
};

declare module '@/features/chat/api/messagePayload' {
  interface PayloadFields extends FieldsOf<typeof budgetPayloads> {}
}
