/*
 * Reads the bills out of a swiping message in the chat, requiring the list and leaving the
 * position in it unset.
 */
import { listOf, needed } from '@/api/fields';
import type { Raw } from '@/api/records';
import type { FieldsOf } from '@/features/assistant/chat/api/messagePayload';
import { INTERACTIVE_MESSAGE_TYPES as T } from '@/features/assistant/chat/messageClasses';
import { transformRawBill } from './billRecord';

export const billsPayloads = {
  [T.BILL_ZWIDDLE]: ({ bills }: Raw) => ({
    bills: needed(listOf(bills, transformRawBill), 'bills'),
    currentIndex: undefined as number | undefined,
  }),
};

declare module '@/features/assistant/chat/api/messagePayload' {
  // Merges these fields into the chat's own payload type, so both stay in step.
  interface PayloadFields extends FieldsOf<typeof billsPayloads> {}
}
