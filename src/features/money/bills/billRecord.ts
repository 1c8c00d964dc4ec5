import { dateOf, flagOf, listOf, numberOf, recordOf, textOf } from '@/api/fields';
import type { Raw } from '@/api/records';

type BillMerchant = { id: string; name?: string; icon?: string };

/** What the assistant is sent, to ask about a payment that did not match its bill. */
export type UnmatchedPostback = { text?: string; postback?: string };

/** Older backends send the words alone. */
export function toUnmatchedPostback(raw: unknown): UnmatchedPostback | undefined {
  const { text, postback } = recordOf(raw) ?? { postback: raw };
  const question = { text: textOf(text), postback: textOf(postback) };
  return question.text || question.postback ? question : undefined;
}

/** A confirmed bill. */
export type Bill = {
  id: string;
  description: string;
  amount: number;
  displayAmount?: string;
  /** "YYYY-MM-DD" */
  nextPaymentExpected?: string;
  icon?: string;
  schedule?: string;
  transactions?: { id: string }[];
  merchant?: BillMerchant;
  unmatched?: boolean;
  unmatchedPostback?: UnmatchedPostback;
  isEditingDisabled?: boolean;
};

/** What cards and forms need of a bill, whichever list it comes from. */
export type BillRow = Pick<
  Bill,
  | 'id'
  | 'description'
  | 'amount'
  | 'nextPaymentExpected'
  | 'icon'
  | 'schedule'
  | 'unmatchedPostback'
  | 'isEditingDisabled'
>;

const toMerchant = ({ id, name, icon }: Raw): BillMerchant => ({
  id: textOf(id) ?? '',
  name: textOf(name),
  icon: textOf(icon),
});

/** The chat hands over bills as they are sent, which is why one key is read in both spellings. */
export function transformRawBill(bill: Raw): Bill {
  const merchant = recordOf(bill.merchant);
  return {
    id: textOf(bill.id) ?? '',
    description: textOf(bill.description) ?? '',
    amount: numberOf(bill.amount) ?? 0,
    displayAmount: textOf(bill.displayAmount || bill.display_amount),
    nextPaymentExpected: dateOf(bill.nextPaymentExpected),
    icon: textOf(bill.icon),
    schedule: textOf(bill.schedule),
    transactions: listOf(bill.transactions, ({ id }) => ({ id: textOf(id) ?? '' })),
    merchant: merchant && toMerchant(merchant),
    unmatched: flagOf(bill.unmatched),
    unmatchedPostback: toUnmatchedPostback(bill.unmatchedPostback),
    isEditingDisabled: flagOf(bill.editDisabled),
  };
}
