/*
 * Converts the raw insights of a tiles message, camel-casing the keys of each one before
 * transformRawInsight reads it, and adds the type of the result to the chat's payload fields.
 */
import { hyphenatedObjectPropsToCamelCase } from '@/api/records';
import type { FieldsOf, Raw } from '@/features/chat/api/messagePayload';
import { INTERACTIVE_MESSAGE_TYPES as T } from '@/features/chat/messageClasses';
import { transformRawInsight } from './insight';

export const insightsPayloads = {
  [T.INSIGHTS_TILES]: ({ insights }: Raw) => ({
    insights: (insights as Raw[]).map(insight =>
      transformRawInsight(hyphenatedObjectPropsToCamelCase(insight)),
    ),
  }),
};

declare module '@/features/chat/api/messagePayload' {
  interface PayloadFields extends FieldsOf<typeof insightsPayloads> {}
}
