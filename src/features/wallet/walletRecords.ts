/*
 * Turns the backend's wallets and wallet transactions into the records that the app uses. Each
 * list is deserialized from its document and then mapped item by item. On the way, amounts in text
 * become numbers, the direction gives them their sign, and null becomes undefined or a fallback.
 */
import { type Document, deserializeJsonList, readEach } from '@/api/records';
import type { RewardTransactionRecord } from '@/features/rewards/rewardRecords';
import {
  type RawRewardTransaction,
  transformRawRewardTransaction,
} from '@/features/rewards/rewardTransforms';
import { formatISODate } from '@/utils/dates';
import type { WalletTransactionCategory, WalletType } from './walletEnums';

export type WalletRecord = {
  currencyCode: string;
  balance: number;
  formattedBalance: string;
  suspended: boolean;
  active: boolean;
  type: WalletType;
  /** The bank account that it is filled from. */
  dwollaConnectedBankAccountId?: string;
};

export type WalletTransactionRecord = {
  id: string;
  /** "YYYY-MM-DD" on the user's calendar. */
  createdAt: string;
  /** Money out of the wallet is negative. */
  amount: number;
  formattedAmount: string;
  description: string;
  type: string;
  /** A `WalletTransactionStatus`, or whatever else the backend has to say. */
  status: string;
  /** Only while it can still be cancelled. */
  cancelUrl?: string;
  receiptUrl?: string;
  direction: string;
  rewardTransaction?: RewardTransactionRecord;
  category: WalletTransactionCategory;
};

type RawWallet = {
  currency: string;
  /**
   * Has to be a plain number such as "1234.50". It goes straight to `parseFloat`, which would stop
   * at the comma of "1,234.50" and give 1.
   */
  balance: string;
  formattedBalance: string;
  suspended: boolean;
  active: boolean;
  walletClass: WalletType;
  dwollaConnectedBankAccountUuid?: string | null;
};

type RawWalletTransaction = {
  id: string;
  createdAt: string;
  formattedAmount?: string | null;
  amount?: string | number | null;
  description?: string | null;
  humanCategory: string;
  type: string;
  status?: string | null;
  cancelUrl?: string | null;
  receiptUrl?: string | null;
  direction: string;
  rewardTransaction?: RawRewardTransaction | null;
  category: WalletTransactionCategory;
};

/** "IN-REVIEW" becomes "In-Review". */
const titleise = (text: string) => text.toLowerCase().replace(/(?:^|[\s-])\S/g, start => start.toUpperCase());

/** "$1,234.50" and "1234.5" alike. Only the direction tells of a sign. */
export function parseWalletTransactionFormattedAmount(text: string, direction: string): number {
  // Drops everything but digits and points, a minus included: "-$1,234.50" becomes "1234.50", then
  // 1234.5. Text without a digit gives NaN.
  const amount = Number.parseFloat(text.replace(/[^\d.]/g, ''));
  // Subtracting from 0 keeps an outgoing zero at 0, where a plain minus would give -0.
  return direction === 'outgoing' ? 0 - amount : amount;
}

const transformRawWallet = (raw: RawWallet): WalletRecord => ({
  currencyCode: raw.currency,
  balance: Number.parseFloat(raw.balance),
  formattedBalance: raw.formattedBalance,
  suspended: raw.suspended,
  active: raw.active,
  type: raw.walletClass,
  dwollaConnectedBankAccountId: raw.dwollaConnectedBankAccountUuid ?? undefined,
});

/**
 * Fallbacks with `||` also replace empty text: an empty `formattedAmount` makes the amount come
 * from `amount`, and an empty description gives way to `humanCategory`. Those with `??` replace
 * only null and undefined. A missing status ends as an empty string, and "pending" as "Pending".
 */
const transformRawWalletTransaction = (raw: RawWalletTransaction): WalletTransactionRecord => ({
  id: raw.id,
  createdAt: formatISODate(raw.createdAt),
  amount: parseWalletTransactionFormattedAmount(String(raw.formattedAmount || raw.amount), raw.direction),
  formattedAmount: raw.formattedAmount ?? '',
  description: raw.description || raw.humanCategory,
  type: raw.type,
  status: titleise(raw.status ?? ''),
  cancelUrl: raw.cancelUrl ?? undefined,
  receiptUrl: raw.receiptUrl ?? undefined,
  direction: raw.direction,
  rewardTransaction: raw.rewardTransaction ? transformRawRewardTransaction(raw.rewardTransaction) : undefined,
  category: raw.category,
});

export const transformRawWallets = (document: Document) =>
  readEach(deserializeJsonList<RawWallet>(document, true), transformRawWallet);

/**
 * `readEach` passes the raw items to the transform above, so a field added to the record has to be
 * filled there.
 */
export const transformRawWalletTransactions = (document: Document) =>
  readEach(deserializeJsonList<RawWalletTransaction>(document, true), transformRawWalletTransaction);
