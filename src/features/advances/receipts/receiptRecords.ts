/**
 * Defines the values and record shapes that the receipt screens and the API reader share.
 * Constants are plain objects with literal types, and the two receipts extend one common base.
 * Amounts stay strings here; the screens turn them into numbers.
 */
export const ReceiptProductType = {
  CASH_ADVANCE: 'cash-advance',
  SUBSCRIPTION: 'subscription',
  EXPRESS_FEE: 'express-fee',
} as const;
export const ReceiptPaymentType = { REPAYMENT: 'repayment', DISBURSEMENT: 'disbursement' } as const;

/** Through whom the money went. */
export const ReceiptPaymentProvider = { SYNAPSE_FI: 'synapse_fi', TABAPAY: 'tabapay' } as const;
export type ReceiptPaymentProvider = (typeof ReceiptPaymentProvider)[keyof typeof ReceiptPaymentProvider];
/**
 * Keyed by the provider constant's names, not its values; satisfies makes a provider without a
 * friendly name a compile error.
 */
export const ReceiptPaymentProviderFriendlyName = {
  SYNAPSE_FI: 'Synapse',
  TABAPAY: 'Tabapay',
} as const satisfies Record<keyof typeof ReceiptPaymentProvider, string>;

export const ReceiptPaymentState = {
  PAID: 'paid',
  DISBURSEMENT_FAILED: 'disbursement_failed',
  WRITTEN_OFF: 'written_off',
} as const;

/** What the money went to, or came from. */
export const ReceiptPaymentSourceType = {
  CARD: 'CARD',
  BANK: 'BANK',
  DIRECT_DEPOSIT: 'DIRECT_DEPOSIT',
} as const;

type Receipt = {
  amount: string;
  /** A `ReceiptPaymentSourceType`. */
  paymentSourceType: string;
  transactionTimestamp?: string | null;
};
export type DisbursementReceipt = Receipt & {
  /** What it cost to have the money at once. */
  additionalFee?: string;
  transactionId?: string | null;
  provider?: string;
};
export type RepaymentReceipt = Receipt & {
  cardNetwork?: string;
  cardLast4Digits?: string;
  accountName?: string;
  approvalCode?: string | null;
};

/**
 * Goes from value to key and from key to friendly name. A value that matches nothing leaves an
 * empty list, whose first item is undefined.
 */
export const getProviderFriendlyName = (provider?: string): string | undefined =>
  Object.entries(ReceiptPaymentProvider)
    .filter(([, value]) => value === provider)
    .map(([key]) => ReceiptPaymentProviderFriendlyName[key as keyof typeof ReceiptPaymentProvider])[0];
