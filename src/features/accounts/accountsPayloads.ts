import type { FieldsOf, Raw } from '@/features/chat/api/messagePayload';
import { INTERACTIVE_MESSAGE_TYPES as T } from '@/features/chat/messageClasses';
import { transformRawLogins, transformRawMeta } from './bankRecords';

export const accountsPayloads = {
  [T.ACCOUNTS]: ({ logins, meta }: Raw) => ({
    banks: transformRawLogins(logins),
    meta: transformRawMeta(meta),
  }),
};

declare module '@/features/chat/api/messagePayload' {
  interface PayloadFields extends FieldsOf<typeof accountsPayloads> {}
}
