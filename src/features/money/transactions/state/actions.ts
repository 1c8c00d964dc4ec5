/*
 * Defines the actions that carry transaction data and choices between screens, sagas and the
 * reducer. Each asynchronous one has three types, for request, success and failure; its type
 * arguments are the payloads of the first two. The reducer stores what the successes bring, while
 * the plain actions mostly set a single part of the state.
 */
import { action, asyncAction } from '@/state/actions';
import type { TransactionFilter } from '../transactionLists';
import type { PendingTransaction, PostedTransaction, TransactionCategory } from '../transactionRecords';
import type {
  CategoryChoice,
  EditedCategory,
  NewCategory,
  RunningBalanceEntry,
  TransactionsQuery,
} from '../transactionsApi';

/**
 * Success merges by id into what is stored, so the answer for one month leaves the others alone.
 */
export const getTransactions = asyncAction<TransactionsQuery | undefined, PostedTransaction[]>()(
  'GET_TRANSACTIONS_REQUEST',
  'GET_TRANSACTIONS_SUCCESS',
  'GET_TRANSACTIONS_FAILED',
);
/** What has changed since the last time. */
export const getTransactionsSinceLastUpdated = action()('GET_TRANSACTIONS_SINCE_LAST_UPDATED');
/**
 * Success replaces the whole pending list, less what has already been posted.
 */
export const getPendingTransactions = asyncAction<undefined, PendingTransaction[]>()(
  'GET_PENDING_TRANSACTIONS_REQUEST',
  'GET_PENDING_TRANSACTIONS_SUCCESS',
  'GET_PENDING_TRANSACTIONS_FAILED',
);
/**
 * New entries replace those of the same day; other days stay.
 */
export const getRunningBalance = asyncAction<
  { from: string; to: string } | undefined,
  RunningBalanceEntry[]
>()('GET_RUNNING_BALANCE_REQUEST', 'GET_RUNNING_BALANCE_SUCCESS', 'GET_RUNNING_BALANCE_FAILED');
/**
 * The success payload does not name the merchant: the reducer reads the id from the first record,
 * so an empty answer stores nothing.
 */
export const getMerchantTransactions = asyncAction<{ merchantId: string }, PostedTransaction[]>()(
  'GET_MERCHANT_REQUEST',
  'GET_MERCHANT_SUCCESS',
  'GET_MERCHANT_FAILED',
);
/**
 * The id comes back with the success because the reducer removes the record by it.
 */
export const markTransactionAsDuplicate = asyncAction<{ transactionId: string }, { transactionId: string }>()(
  'MARK_TRANSACTION_AS_DUPLICATE_REQUEST',
  'MARK_TRANSACTION_AS_DUPLICATE_SUCCESS',
  'MARK_TRANSACTION_AS_DUPLICATE_FAILED',
);

export const getCategories = asyncAction<undefined, TransactionCategory[]>()(
  'GET_CATEGORIES_REQUEST',
  'GET_CATEGORIES_SUCCESS',
  'GET_CATEGORIES_FAILED',
);
/**
 * Success repeats the choice, not a record. With `applyToAll` it covers every transaction with the
 * same description as the chosen one.
 */
export const setTransactionCategory = asyncAction<CategoryChoice, CategoryChoice>()(
  'SET_TRANSACTION_CATEGORY_REQUEST',
  'SET_TRANSACTION_CATEGORY_SUCCESS',
  'SET_TRANSACTION_CATEGORY_FAILED',
);
export const createTransactionCategory = asyncAction<NewCategory, TransactionCategory>()(
  'CREATE_TRANSACTION_CATEGORY_REQUEST',
  'CREATE_TRANSACTION_CATEGORY_SUCCESS',
  'CREATE_TRANSACTION_CATEGORY_FAILED',
);
/**
 * Success also redraws the category inside the transactions that carry it.
 */
export const editTransactionCategory = asyncAction<EditedCategory, TransactionCategory>()(
  'EDIT_TRANSACTION_CATEGORY_REQUEST',
  'EDIT_TRANSACTION_CATEGORY_SUCCESS',
  'EDIT_TRANSACTION_CATEGORY_FAILED',
);
/** Makes the given categories the essential ones. */
export const classifyCategory = asyncAction<TransactionCategory[], unknown>()(
  'CLASSIFY_CATEGORY_REQUEST',
  'CLASSIFY_CATEGORY_SUCCESS',
  'CLASSIFY_CATEGORY_FAILED',
);

/**
 * Both ends are required because the payload replaces the stored period as a whole.
 */
type Period = Required<Pick<TransactionFilter, 'from' | 'to'>>;

export const setTransactionsLoading = action<boolean>()('SET_TRANSACTIONS_LOADING');
export const setTransactionFilter = action<Period>()('SET_TRANSACTION_FILTER');
export const setRunningBalanceFilter = action<Period>()('SET_RUNNING_BALANCE_FILTER');
/**
 * Resets both periods, but not the selected account.
 */
export const resetFilters = action()('TRANSACTIONS_RESET_FILTERS');
/** The account whose card lies on top on the Spend tab. */
export const setTransactionsSelectedAccountId = action<string | undefined>()('SELECTED_ACCOUNT_ID');
/**
 * The payload is spread into the state, so its keys must be named like the state's fields.
 */
export const setActiveDate = action<{ activeDate?: string; isTop: boolean }>()(
  'TRANSACTIONS_SET_ACTIVE_DATE',
);
export const setTransactionsLastUpdatedAt = action<string | undefined>()('SET_TRANSACTIONS_LAST_UPDATED_AT');

/** From this day on, nothing is missing. */
export const setKnownFrom = action<string>()('TRANSACTIONS_SET_KNOWN_FROM');
/** Accounts whose transactions are here, as far back as `setKnownFrom` says. */
export const addAccounts = action<string[]>()('TRANSACTIONS_ADD_ACCOUNTS');
/** Accounts that are gone, and their transactions with them. */
export const forgetAccounts = action<string[]>()('TRANSACTIONS_FORGET_ACCOUNTS');
/** Asks for the past of accounts that have been linked just now. */
export const getPastOfAccounts = action<string[]>()('TRANSACTIONS_GET_PAST_OF_ACCOUNTS');
