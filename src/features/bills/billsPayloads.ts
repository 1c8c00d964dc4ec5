/*
 * Reads the bills of a BILL_ZWIDDLE chat message through transformRawBill, with currentIndex
 * undefined at first, and adds these fields to the chat's PayloadFields type.
 */
import type { FieldsOf, Raw } from '@/features/chat/api/messagePayload';
import { INTERACTIVE_MESSAGE_TYPES as T } from '@/features/chat/messageClasses';
import { type RawBill, transformRawBill } from './billRecord';

export const billsPayloads = {
  [T.BILL_ZWIDDLE]: ({ bills }: Raw) => ({
    bills: (bills as RawBill[]).map(transformRawBill),
    currentIndex: undefined as number | undefined,
  }),
};

declare module '@/features/chat/api/messagePayload' {
  interface PayloadFields extends FieldsOf<typeof billsPayloads> {}
}
