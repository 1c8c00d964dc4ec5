/*
 * Describes the backend calls for transactions, their categories and the running balance. A method
 * builds a request and hands it to `endpoint`, mostly with a function that turns the answer into
 * the app's records. That reading is done by the transformers of transactionRecords. Nothing is
 * stored here.
 */
import { buildApiPayload, endpoint } from '@/api/endpoint';
import { HttpError } from '@/api/exchange';
import { numberOf } from '@/api/fields';
import { http } from '@/api/http';
import type { Document, Raw } from '@/api/records';
import {
  type TransactionCategory,
  transformRawCategories,
  transformRawPendingTransactions,
  transformRawTransactions,
  transformSingleRawCategory,
} from './transactionRecords';

/**
 * Used when a query names no size of its own. The `length` returned with a page counts the records
 * as they arrived, before they are read.
 */
export const PAGE_SIZE = 300;

/** Days are written "YYYY-MM-DD". */
export type TransactionsQuery = { from?: string; to?: string; pageSize?: number; updatedSince?: string };
/**
 * The balance is a number here, while the amount of a transaction is kept as decimal text.
 */
export type RunningBalanceEntry = { date: string; balance: number };

type CategoryLook = { name: string; emoji: string; color: string };
export type NewCategory = CategoryLook;
export type EditedCategory = CategoryLook & { category: TransactionCategory };
export type CategoryChoice = { transactionId: string; categoryId: string; applyToAll?: boolean };

const url = {
  transactions: 'api/v1/transactions',
  pending: 'api/v1/pending_transactions',
  runningBalance: 'api/v1/running_balance',
  categories: 'api/v1/transaction_categories',
  essentialCategories: 'api/v1/essential_category_list',
};
/**
 * transformRawTransaction throws for a payment that arrives without its category, and makes up a
 * merchant for one that arrives without any. Both are therefore asked for along with the payments.
 */
const include = 'transaction_category,merchant';
/**
 * Encoding keeps an id within one segment of the path: "a/b" becomes "a%2Fb".
 */
const at = (collection: string, id: string) => `${collection}/${encodeURIComponent(id)}`;

export const transactionsApi = {
  /** One page, with the number of records that it came with. */
  getTransactions: ({ from, to, pageSize = PAGE_SIZE, updatedSince }: TransactionsQuery = {}) =>
    endpoint(
      http.get<Document>(url.transactions, {
        params: {
          include,
          include_declined: true,
          'page[size]': pageSize,
          include_excluded: true,
          updated_since: updatedSince,
          from,
          to,
        },
      }),
      document => ({
        transactions: transformRawTransactions(document),
        length: [document.data].flat().length,
      }),
    ),

  getPendingTransactions: () => endpoint(http.get<Document>(url.pending), transformRawPendingTransactions),

  // Sends neither a period nor a page size. An answer without a body counts as no transactions.
  getMerchantTransactions: ({ merchantId }: { merchantId: string }) =>
    endpoint(
      http.get<Document>(url.transactions, { params: { include, merchant_uuid: merchantId } }),
      document => (document ? transformRawTransactions(document) : []),
    ),

  // On failure the caller learns whether the transaction is gone, which holds for status 404
  // alone. An error without an answer, such as a lost connection, gives `isGone: false`.
  markTransactionAsDuplicate: ({ transactionId }: { transactionId: string }) =>
    endpoint(
      http.patch(at(url.transactions, transactionId), buildApiPayload({ marked_as_duplicate: true }), {}),
      () => undefined,
      (error: unknown) => ({ isGone: error instanceof HttpError && error.answer?.status === 404 }),
    ),

  getCategories: () => endpoint(http.get<Document>(url.categories), transformRawCategories),

  // The answer is dropped, so with `applyToAll` the caller isn't told which other transactions
  // have changed.
  setTransactionCategory: ({ transactionId, categoryId, applyToAll }: CategoryChoice) =>
    endpoint(
      http.patch(
        at(url.transactions, transactionId),
        buildApiPayload({
          categorize_all_transactions: applyToAll,
          transaction_category_id: categoryId,
        }),
      ),
      () => undefined,
    ),

  // The answer is an object with days as keys, and becomes a list with one entry for each readable
  // balance.
  getRunningBalance: ({ from, to }: { from: string; to: string }) =>
    endpoint(
      http.get<Raw>(url.runningBalance, {
        params: { start_date: from, end_date: to },
      }),
      (balances): RunningBalanceEntry[] =>
        Object.entries(balances).flatMap(([date, value]) => {
          const balance = numberOf(value);
          // A value that is no number leaves its day out instead of counting as zero. A balance of
          // 0 is kept, since only undefined is dropped.
          return balance === undefined ? [] : [{ date, balance }];
        }),
    ),

  createTransactionCategory: ({ name, emoji, color }: NewCategory) =>
    endpoint(
      http.post<Document>(url.categories, buildApiPayload({ name, emoji, color })),
      transformSingleRawCategory,
    ),

  // The category goes along as it was, next to its new name and look.
  editTransactionCategory: ({ category, name, emoji, color }: EditedCategory) =>
    endpoint(
      http.patch<Document>(
        at(url.categories, category.id),
        buildApiPayload({ category, name, emoji, color }),
      ),
      transformSingleRawCategory,
    ),

  /** The given categories become the essential ones, all others are not. */
  categoriesClassification: (categories: TransactionCategory[]) =>
    endpoint(
      http.put<Document>(
        url.essentialCategories,
        buildApiPayload({ transaction_category_ids: categories.map(({ id }) => id) }),
      ),
    ),
};
