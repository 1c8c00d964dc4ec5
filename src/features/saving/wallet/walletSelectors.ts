/*
 * Derives what the screens need from the stored wallets, transactions and bank accounts. The
 * transaction selectors cut, add up or group the list. The others follow the Dwolla wallet's
 * account id to the matching bank account and tell whether that link is broken. They only read
 * state, so arrays taken from it must not be changed in place.
 */
import { createSelector } from 'reselect';
import { selectAccounts } from '@/features/money/accounts/accountSelectors';
import { getAccounts } from '@/features/money/accounts/accountsSlice';
import { AccountConnectionStatus } from '@/features/money/accounts/bankRecords';
import {
  flattenDateSectionedListTransactions,
  parseDateSectionedTransactionList,
} from '@/features/money/transactions/transactionLists';
import { selectFetch } from '@/state/fetches';
import type { RootState } from '@/state/rootState';
import { createDeepEqualSelector } from '@/state/selectors';
import { TITLE_FORMAT } from '@/utils/dates';
import { WalletTransactionDescriptions, WalletType } from './walletEnums';
import { selectWallets, selectWalletTransactions } from './walletSlice';

/**
 * Takes the first `count` in stored order without sorting: a count beyond the length gives them
 * all, 0 gives none.
 */
export const selectRecentWalletTransactions = createDeepEqualSelector(
  [selectWalletTransactions, (_: RootState, count: number) => count],
  (transactions, count) => transactions.slice(0, count),
);

/**
 * With 0.5 of 'Daily Cash' and a deposit of 20 the total is 0.5. No cashback gives 0.
 */
export const selectTotalCashbackEarned = createSelector([selectWalletTransactions], transactions =>
  transactions
    .filter(({ description }) => description === WalletTransactionDescriptions.DAILY_CASH)
    .reduce((total, { amount }) => total + amount, 0),
);

/** Of the first such wallet, whether or not it is active. */
const selectDwollaLinkedAccountId = (state: RootState) =>
  selectWallets(state).find(({ type }) => type === WalletType.DWOLLA)?.dwollaConnectedBankAccountId;

/**
 * Undefined when no wallet names an account, and also while the accounts haven't been loaded, so
 * on its own it doesn't prove that the account is gone.
 */
export const selectDwollaLinkedAccount = createDeepEqualSelector(
  [selectAccounts, selectDwollaLinkedAccountId],
  (accounts, linkedId) => accounts.find(({ id }) => id === linkedId),
);

/** Its bank account has been removed: once all accounts are known, one that isn't among them is gone. */
const selectHasDwollaWalletLostItsAccount = (state: RootState) =>
  selectWallets(state).some(({ type, active }) => active && type === WalletType.DWOLLA) &&
  !selectDwollaLinkedAccount(state) &&
  selectFetch(state, [getAccounts.request()]) === 'fetched';

export const selectIsDwollaLinkedAccountDisconnected = (state: RootState) =>
  selectDwollaLinkedAccount(state)?.loginDisplayStatus === AccountConnectionStatus.DISCONNECTED ||
  selectHasDwollaWalletLostItsAccount(state);

/** Rows of days and of what happened on them, the latest day first. */
export const selectWalletTransactionsWithDateHeaders = createSelector(
  [selectWalletTransactions],
  transactions => {
    // `sort` works in place, so it gets a copy and the state stays untouched. "YYYY-MM-DD" sorts
    // by date when compared as text, and movements of the same day keep their stored order.
    const latestFirst = [...transactions].sort((a, b) => b.createdAt.localeCompare(a.createdAt));
    return flattenDateSectionedListTransactions(
      parseDateSectionedTransactionList(latestFirst, TITLE_FORMAT, 'createdAt'),
    );
  },
);
