type BillMerchant = { id: string; name?: string; icon?: string };

/** What the assistant is sent, to ask about a payment that did not match its bill. */
export type UnmatchedPostback = { text?: string; postback?: string };

export const toUnmatchedPostback = (
  raw?: UnmatchedPostback | string | null,
): UnmatchedPostback | undefined =>
  typeof raw === 'string' && raw ? { postback: raw } : (raw as UnmatchedPostback) || undefined;

/** As the backend sends it, with its names in camel case. */
export type RawBill = {
  id: string;
  description: string;
  amount: number;
  displayAmount?: string;
  display_amount?: string;
  nextPaymentExpected?: string;
  icon?: string;
  schedule?: string;
  transactions?: { id: string }[];
  merchant?: BillMerchant | null;
  unmatched?: boolean;
  unmatchedPostback?: UnmatchedPostback | string | null;
  editDisabled?: boolean;
};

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

/** The chat hands over bills as they are sent, which is why one key is read in both spellings. */
export const transformRawBill = (bill: RawBill): Bill => ({
  id: bill.id,
  description: bill.description,
  amount: bill.amount,
  displayAmount: bill.displayAmount || bill.display_amount,
  nextPaymentExpected: bill.nextPaymentExpected,
  icon: bill.icon,
  schedule: bill.schedule,
  transactions: bill.transactions,
  merchant: bill.merchant || undefined,
  unmatched: bill.unmatched,
  unmatchedPostback: toUnmatchedPostback(bill.unmatchedPostback),
  isEditingDisabled: bill.editDisabled,
});
