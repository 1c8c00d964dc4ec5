/** A confirmed bill. */
export type Bill = {
  id: string;
  description: string;
  amount: number;
  displayAmount?: string;
  nextPaymentExpected?: string;
  icon?: string;
  schedule?: string;
  transactions?: unknown[];
  merchant?: Record<string, any>;
  unmatched?: boolean;
  unmatchedPostback?: string;
  isEditingDisabled?: boolean;
};

/** The chat hands over bills as they are sent, which is why one key is read in both spellings. */
export const transformRawBill = (bill: Record<string, any>): Bill => ({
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
  unmatchedPostback: bill.unmatchedPostback,
  isEditingDisabled: bill.editDisabled,
});
