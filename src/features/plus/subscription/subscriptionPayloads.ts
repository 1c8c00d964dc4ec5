/*
 * Reads the subscription fields of assistant chat messages, by message type, and merges their
 * types into the chat's PayloadFields.
 */
import { recordOf } from '@/api/fields';
import { type Raw, toRecord } from '@/api/records';
import type { FieldsOf } from '@/features/assistant/chat/api/messagePayload';
import { INTERACTIVE_MESSAGE_TYPES as T } from '@/features/assistant/chat/messageClasses';
import { transformRawSubscriptionPlan } from './subscriptionPlan';

export const subscriptionPayloads = {
  // The transform runs only on a plan that recordOf accepts; otherwise it would yield a plan of
  // blank fields.
  [T.CREDIT_BUILDER_CARD_UPSELL_IMAGE]: ({ monthly_subscription_plan: plan }: Raw) => ({
    monthlySubscriptionPlan: recordOf(plan) && transformRawSubscriptionPlan(toRecord(plan)),
  }),
};

declare module '@/features/assistant/chat/api/messagePayload' {
  interface PayloadFields extends FieldsOf<typeof subscriptionPayloads> {}
}
