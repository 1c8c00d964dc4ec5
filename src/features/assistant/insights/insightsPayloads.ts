/*
 * Reads the payload of a chat message that carries insight tiles, turning each raw entry into an
 * insight. The declaration at the end derives the chat's payload fields from this same object, so
 * a reader added here is typed there too.
 */
import { listOf, needed } from '@/api/fields';
import { type Raw, toRecord } from '@/api/records';
import type { FieldsOf } from '@/features/assistant/chat/api/messagePayload';
import { INTERACTIVE_MESSAGE_TYPES as T } from '@/features/assistant/chat/messageClasses';
import { transformRawInsight } from './insight';

export const insightsPayloads = {
  [T.INSIGHTS_TILES]: ({ insights }: Raw) => ({
    insights: needed(
      listOf(insights, insight => transformRawInsight(toRecord(insight))),
      'insights',
    ),
  }),
};

declare module '@/features/assistant/chat/api/messagePayload' {
  interface PayloadFields extends FieldsOf<typeof insightsPayloads> {}
}
