/*
 * Turns the raw fields of two interactive chat messages, the weekend category setup and the budget
 * progress, into typed records, using the same transforms as the budget pages.
 */
import { needed, textOf } from '@/api/fields';
import { hyphenatedObjectPropsToCamelCase, type Raw, toRecord } from '@/api/records';
import type { FieldsOf } from '@/features/assistant/chat/api/messagePayload';
import { INTERACTIVE_MESSAGE_TYPES as T } from '@/features/assistant/chat/messageClasses';
import type { WeekendSpendingCategorySetupMessageMode } from './budgetEnums';
import { transformRawBudget, transformRawCategoryList } from './budgetRecords';

export const budgetPayloads = {
  [T.WEEKEND_SPENDING_CATEGORY_SETUP]: (raw: Raw) => ({
    categoryList: transformRawCategoryList(hyphenatedObjectPropsToCamelCase(raw.category_list)),
    mode: needed(textOf<WeekendSpendingCategorySetupMessageMode>(raw.mode), 'mode'),
  }),
  [T.BUDGET_PROGRESS]: ({ budget }: Raw) => ({ budget: transformRawBudget(toRecord(budget)) }),
};

/**
 * Merges these fields into the chat's own PayloadFields, so the types follow the parsers above
 * without being written twice.
 */
declare module '@/features/assistant/chat/api/messagePayload' {
  interface PayloadFields extends FieldsOf<typeof budgetPayloads> {}
}
