/*
 * Reads the subscription plan out of a raw chat message. Its keys are turned to camel case first,
 * as transformRawSubscriptionPlan looks for names like payableAmount.
 */
import { hyphenatedObjectPropsToCamelCase } from '@/api/records';
import type { FieldsOf, Raw } from '@/features/chat/api/messagePayload';
import { INTERACTIVE_MESSAGE_TYPES as T } from '@/features/chat/messageClasses';
import { transformRawSubscriptionPlan } from './subscriptionPlan';

export const subscriptionPayloads = {
  [T.CREDIT_BUILDER_CARD_UPSELL_IMAGE]: ({ monthly_subscription_plan: plan }: Raw) => ({
    monthlySubscriptionPlan: plan
      ? transformRawSubscriptionPlan(hyphenatedObjectPropsToCamelCase(plan))
      : undefined,
  }),
};

declare module '@/features/chat/api/messagePayload' {
  // Derives the chat's field types from the reader above, so they follow its changes.
  interface PayloadFields extends FieldsOf<typeof subscriptionPayloads> {}
}
