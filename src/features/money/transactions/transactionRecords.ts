import { dateOf, decimalOf, flagOf, recordOf, textOf } from '@/api/fields';
import { type Document, deserializeJsonObject, type Raw, readList, UnfitAnswer } from '@/api/records';
import { randomness } from '@/platform/randomness';
import { getCurrentDate } from '@/utils/clock';
import { formatISODate } from '@/utils/dates';

export const TransactionType = { INCOME: 'income', OUTGOING: 'debit' } as const;
export type TransactionType = (typeof TransactionType)[keyof typeof TransactionType];

export const CategoryType = { DEFAULT: 'default_category', CUSTOM: 'custom_category' } as const;
export type CategoryType = (typeof CategoryType)[keyof typeof CategoryType];

/** Any other code is the reason for which a payment was declined. */
export const DeclineCodes = { REFUNDED: 'refunded' } as const;

/** Movements of money on the app's own card. */
export const InternalCategory = {
  FENU_CARD_TOP_UP: 'fenu_card_top_up',
  /** A statement paid off by hand. */
  FENU_CARD_STATEMENT_CARD: 'fenu_card_statement_card',
  FENU_CARD_STATEMENT_SECURED_CARD: 'fenu_card_statement_secured_card',
  FENU_CARD_CASHBACK_TOP_UP: 'fenu_card_cashback_top_up',
  FENU_CARD_DIRECT_DEPOSIT: 'fenu_card_direct_deposit',
  FENU_CARD_SALARY_ADVANCE: 'fenu_card_salary_advance',
} as const;
export type InternalCategory = (typeof InternalCategory)[keyof typeof InternalCategory];

/** The ids of the categories that everybody has. */
export const CategoryName = {
  BANK_CHARGES: '1',
  EXCLUDED: '2',
  BILLS: '3',
  CASH: '4',
  EATING_OUT: '5',
  ENTERTAINMENT: '6',
  EXPENSES: '7',
  GENERAL: '8',
  GROCERIES: '9',
  HOLIDAYS: '10',
  INCOME: '11',
  SALARY: '12',
  SHOPPING: '13',
  TRANSFER_OUT: '14',
  TRANSPORT: '15',
  RECURRING_INCOME: '16',
  SAVINGS: '17',
  LOANS: '18',
} as const;
export type CategoryName = (typeof CategoryName)[keyof typeof CategoryName];

export type TransactionCategory = {
  id: string;
  icon: string;
  name: string;
  direction?: TransactionType;
  type?: CategoryType;
  /** Of a custom category: the look that the user chose. */
  emoji?: string;
  color?: string;
  essential: boolean;
};

export type Merchant = {
  id: string;
  name: string;
  icon: string;
  /** Made up here, for a transaction that the backend knows no merchant of. */
  isArtificial?: boolean;
};

type Movement = {
  id: string;
  type: TransactionType;
  description: string;
  /** A decimal number; money in is positive. */
  amount: string;
  formattedAmount: string;
  icon?: string;
  /** The picture of the bank. */
  providerIcon?: string;
  /** "YYYY-MM-DD" */
  date: string;
  accountId?: string;
  internalCategory?: InternalCategory;
};

export type PostedTransaction = Movement & {
  pending?: undefined;
  category: TransactionCategory;
  merchant: Merchant;
  billId?: string;
  declineCode?: string;
  recurringIncomeId?: string;
};
/** A payment that the bank has not settled yet. */
export type PendingTransaction = Movement & {
  pending: true;
  category?: undefined;
  merchant?: undefined;
  billId?: undefined;
  declineCode?: undefined;
  recurringIncomeId?: undefined;
};
export type Transaction = PostedTransaction | PendingTransaction;

const transformRawCategory = (raw: Raw): TransactionCategory => ({
  id: textOf(raw.id) ?? '',
  icon: textOf(raw.icon) ?? '',
  name: textOf(raw.name) ?? '',
  direction: textOf<TransactionType>(raw.direction),
  type: textOf<CategoryType>(raw.type),
  emoji: textOf(raw.emoji),
  color: textOf(raw.color),
  essential: flagOf(raw.essential) ?? false,
});

export const transformRawCategories = (document: Document) => readList(document, transformRawCategory);

export const transformSingleRawCategory = (document: Document) =>
  transformRawCategory(deserializeJsonObject(document));

/** By description. Ids of one run of the app mean nothing to the next. */
const generalMerchantIds = new Map<string, string>();

/** Payments with the same description share their merchant. */
export function createGeneralMerchant({
  description,
  category,
}: {
  description: string;
  category?: Pick<TransactionCategory, 'icon'>;
}): Merchant {
  const id = generalMerchantIds.get(description) ?? randomness.uuid();
  generalMerchantIds.set(description, id);
  return { id, name: description, icon: category?.icon ?? '', isArtificial: true };
}

/** What all movements have, whatever their names are otherwise. A payment that names no amount moves nothing. */
const readMovement = (raw: Raw) => {
  const amount = decimalOf(raw.amount) ?? '0';
  return {
    id: textOf(raw.id) ?? '',
    type:
      textOf<TransactionType>(raw.displayGroup) ??
      (Number(amount) > 0 ? TransactionType.INCOME : TransactionType.OUTGOING),
    amount,
    formattedAmount: textOf(raw.formattedAmount) ?? '',
    icon: textOf(raw.icon),
    providerIcon: textOf(raw.providerIcon),
    internalCategory: textOf<InternalCategory>(raw.internalCategory),
  };
};

/** Takes a record whose names are in camel case, with related records in their places. */
export function transformRawTransaction(raw: Raw): PostedTransaction {
  const rawCategory = recordOf(raw.transactionCategory);
  if (!rawCategory) throw new UnfitAnswer(`The payment ${raw.id} has no category`);
  const category = transformRawCategory(rawCategory);
  const description = textOf(raw.fullDescription) ?? '';
  const merchant = recordOf(raw.merchant);
  return {
    ...readMovement(raw),
    description,
    date: dateOf(raw.correctedMadeOn) ?? '',
    category,
    accountId: textOf(recordOf(raw.account)?.id),
    billId: textOf(raw.billId),
    declineCode: textOf(raw.declineCode),
    recurringIncomeId: textOf(raw.recurringIncomeId),
    merchant: merchant
      ? {
          id: textOf(merchant.id) ?? '',
          name: textOf(merchant.name) ?? description,
          icon: textOf(merchant.icon) ?? '',
        }
      : createGeneralMerchant({ description, category }),
  };
}

export const transformRawTransactions = (document: Document) => readList(document, transformRawTransaction);

export const transformRawPendingTransactions = (document: Document) =>
  readList(
    document,
    (raw): PendingTransaction => ({
      ...readMovement(raw),
      description: textOf(raw.description) ?? '',
      date: formatISODate(dateOf(raw.madeOn) ?? getCurrentDate()),
      pending: true,
      accountId: textOf(raw.accountId),
    }),
  );
