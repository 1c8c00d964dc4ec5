/*
 * Turns the backend's answers about wallets and their transactions into the records that the
 * wallet slice stores. Each exported transform hands `readList` a document together with the
 * function that converts one entry. Missing texts, numbers and flags mostly get a plain fallback
 * such as '', 0 or false, while a wallet's kind is demanded through `needed`. A transaction's sign
 * is worked out here from its direction.
 */
import { dateOf, flagOf, needed, numberOf, recordOf, textOf } from '@/api/fields';
import { type Document, type Raw, readList } from '@/api/records';
import type { RewardTransactionRecord } from '@/features/saving/rewards/rewardRecords';
import { transformRawRewardTransaction } from '@/features/saving/rewards/rewardTransforms';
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
  /**
   * The backend's own text, or '' when it sends none. Calculate with `amount`, which carries the
   * sign.
   */
  formattedAmount: string;
  description: string;
  type: string;
  /** A `WalletTransactionStatus`, or whatever else the backend has to say. */
  status: string;
  /** Only while it can still be cancelled. */
  cancelUrl?: string;
  receiptUrl?: string;
  /**
   * 'outgoing' makes `amount` negative. Anything else, '' included, counts as money coming in.
   */
  direction: string;
  rewardTransaction?: RewardTransactionRecord;
  category?: WalletTransactionCategory;
};

/** "IN-REVIEW" becomes "In-Review". */
const titleise = (text: string) => text.toLowerCase().replace(/(?:^|[\s-])\S/g, start => start.toUpperCase());

/** "$1,234.50" and "1234.5" alike. Only the direction tells of a sign. */
export function parseWalletTransactionFormattedAmount(text: string, direction: string): number {
  // Keeps digits and points only, so "$1,234.50" becomes "1234.50" and then 1234.5. A minus goes
  // too, so "-5" can't be negated twice. Text without digits gives NaN.
  const amount = Number.parseFloat(text.replace(/[^\d.]/g, ''));
  // Subtracting from 0 keeps an outgoing zero at 0, where a plain minus sign would give -0.
  return direction === 'outgoing' ? 0 - amount : amount;
}

const transformRawWallet = (raw: Raw): WalletRecord => ({
  currencyCode: textOf(raw.currency) ?? '',
  balance: numberOf(raw.balance) ?? 0,
  formattedBalance: textOf(raw.formattedBalance) ?? '',
  suspended: flagOf(raw.suspended) ?? false,
  active: flagOf(raw.active) ?? false,
  type: needed(textOf<WalletType>(raw.walletClass), 'kind'),
  dwollaConnectedBankAccountId: textOf(raw.dwollaConnectedBankAccountUuid),
});

/**
 * The status goes through `titleise` so that "CANCELLED" or "cancelled" equals
 * `WalletTransactionStatus.CANCELLED`, which the cancelling worker compares it with.
 */
function transformRawWalletTransaction(raw: Raw): WalletTransactionRecord {
  const direction = textOf(raw.direction) ?? '';
  const formattedAmount = textOf(raw.formattedAmount) ?? '';
  // `||` and not `??`, because a missing text has already become '' above. The raw amount then
  // goes through the same parser, so it gets its sign the same way.
  const amount = parseWalletTransactionFormattedAmount(formattedAmount || String(raw.amount), direction);
  const reward = recordOf(raw.rewardTransaction);
  return {
    id: textOf(raw.id) ?? '',
    createdAt: formatISODate(dateOf(raw.createdAt) ?? ''),
    amount: numberOf(amount) ?? 0,
    formattedAmount,
    description: textOf(raw.description) || textOf(raw.humanCategory) || '',
    type: textOf(raw.type) ?? '',
    status: titleise(textOf(raw.status) ?? ''),
    cancelUrl: textOf(raw.cancelUrl),
    receiptUrl: textOf(raw.receiptUrl),
    direction,
    rewardTransaction: reward && transformRawRewardTransaction(reward),
    category: textOf<WalletTransactionCategory>(raw.category),
  };
}

export const transformRawWallets = (document: Document) => readList(document, transformRawWallet);

export const transformRawWalletTransactions = (document: Document) =>
  readList(document, transformRawWalletTransaction);
