/*
 * Reads the banks and totals out of a raw chat message of the accounts type, and adds the
 * resulting fields to the chat's PayloadFields by declaration merging, so the two can't drift
 * apart.
 */
import { listOf, needed } from '@/api/fields';
import type { Raw } from '@/api/records';
import type { FieldsOf } from '@/features/assistant/chat/api/messagePayload';
import { INTERACTIVE_MESSAGE_TYPES as T } from '@/features/assistant/chat/messageClasses';
import { transformRawLogin, transformRawMeta } from './bankRecords';

export const accountsPayloads = {
  [T.ACCOUNTS]: ({ logins, meta }: Raw) => ({
    banks: needed(listOf(logins, transformRawLogin), 'banks'),
    meta: transformRawMeta(meta),
  }),
};

declare module '@/features/assistant/chat/api/messagePayload' {
  interface PayloadFields extends FieldsOf<typeof accountsPayloads> {}
}
