/*
 * Reads the banks and accounts in the store and derives narrower lists from them. Banks split into
 * disconnected and other ones; the accounts of the latter get their bank's details, are sorted by
 * use and lose the hidden ones, and selectAccount searches what remains. The main account and the
 * wallet's accounts start from selectAccounts instead, which leaves nothing out, so a lost
 * connection doesn't remove an account from them. Lists are derived through
 * createDeepEqualSelector, as flatMap, filter and map build a new array at each run.
 */
import { MultivariateTestBucket, MultivariateTests } from '@/config/experiments';
import type { RootState } from '@/state/rootState';
import { createDeepEqualSelector } from '@/state/selectors';
import { selectIsInMultivariateTest } from '@/state/shared/selectors';
import { sortByDate } from '@/utils/dates';
import { sortByTransactionCount } from './accountHelpers';
import { AccountConnectionStatus, type BankAccount, type BankLogin } from './bankRecords';

export const selectBanks = (state: RootState) => state.accounts.banks;
export const selectBankAccountsBalance = (state: RootState) => state.accounts.bankAccountsBalance;
export const selectConnectingBanks = (state: RootState) => state.accounts.connectingBanks;
export const selectMainAccountId = (state: RootState) => state.accounts.mainAccountId;
export const selectAutomaticallyIdentifiedMainAccountId = (state: RootState) =>
  state.accounts.automaticallyIdentifiedMainAccountId;
export const selectUserSelectedMainAccountId = (state: RootState) => state.accounts.userSelectedMainAccountId;
export const selectAccountsFinishedSyncing = (state: RootState) => state.accounts.accountsFinishedSyncing;
export const selectIsAccountsLoading = (state: RootState) => state.accounts.isLoading;
export const selectHasBanks = (state: RootState) => selectBanks(state).length > 0;
/** As long as no list of them has come, nobody knows. */
export const selectHasNoBanks = (state: RootState) =>
  selectAccountsFinishedSyncing(state) && !selectHasBanks(state);

/**
 * Any other status counts as connected, also that of a bank still importing. That is why
 * selectAllConnectedBanksActive checks for CONNECTED once more.
 */
const isDisconnected = ({ displayStatus }: BankLogin) =>
  displayStatus === AccountConnectionStatus.DISCONNECTED;

/** Every account, also hidden ones and those of banks that have lost their connection. */
export const selectAccounts = createDeepEqualSelector([selectBanks], banks =>
  banks.flatMap(({ accounts }) => accounts),
);
export const selectDisconnectedBanks = createDeepEqualSelector([selectBanks], banks =>
  banks.filter(isDisconnected),
);
/** A bank that works again is none of them. */
export const selectMostRecentlyDisconnectedBank = createDeepEqualSelector([selectDisconnectedBanks], banks =>
  sortByDate(
    banks.filter(({ lastFailAt }) => lastFailAt),
    'lastFailAt',
    'descending',
  ).at(0),
);
/**
 * Copies the banks with an empty list, so that the ones in the store keep their accounts.
 */
export const selectDisconnectedBanksWithoutAccounts = createDeepEqualSelector(
  [selectDisconnectedBanks],
  (banks): BankLogin[] => banks.map(bank => ({ ...bank, accounts: [] })),
);
export const selectConnectedBanks = createDeepEqualSelector([selectBanks], banks =>
  banks.filter(bank => !isDisconnected(bank)),
);
/** Whether there are any, and all of them have finished importing. */
export const selectAllConnectedBanksActive = createDeepEqualSelector(
  [selectConnectedBanks],
  banks =>
    banks.length > 0 &&
    banks.every(({ displayStatus }) => displayStatus === AccountConnectionStatus.CONNECTED),
);
/**
 * An account gets the `updatedAt` of its bank in place of its own. Sorting puts the later of two
 * equally used accounts first, and selectVisibleAccounts sorts once more, so there equal accounts
 * of one bank are back in the bank's own order.
 */
export const selectConnectedAccounts = createDeepEqualSelector([selectConnectedBanks], banks =>
  banks.flatMap(({ id, icon, name, updatedAt, accounts }) =>
    sortByTransactionCount(accounts).map(
      (account): BankAccount => ({ ...account, bankIcon: icon, bankName: name, bankId: id, updatedAt }),
    ),
  ),
);
/** The most used first, whichever bank it is at. */
export const selectVisibleAccounts = createDeepEqualSelector([selectConnectedAccounts], accounts =>
  sortByTransactionCount(accounts.filter(({ hidden }) => !hidden)),
);
/**
 * Undefined for a hidden account or one of a disconnected bank, even though selectAccounts still
 * has it.
 */
export const selectAccount = createDeepEqualSelector(
  [selectVisibleAccounts, (_: RootState, accountId: string | undefined) => accountId],
  (accounts, accountId) => accounts.find(({ id }) => id === accountId),
);

/** In a test of it, the backend chooses the main account instead of the user. */
const selectIsMainAccountAutomatic = (state: RootState) =>
  selectIsInMultivariateTest(
    state,
    MultivariateTests.AUTO_DEFINE_MAIN_ACCOUNT,
    MultivariateTestBucket.B_SIDE,
  );

/**
 * Searches all accounts, so the main one may be hidden or at a disconnected bank. An id that no
 * account has gives undefined; there is no second choice.
 */
export const selectMainAccount = createDeepEqualSelector(
  [
    selectAccounts,
    selectIsMainAccountAutomatic,
    selectAutomaticallyIdentifiedMainAccountId,
    selectUserSelectedMainAccountId,
    selectMainAccountId,
  ],
  (accounts, isAutomatic, automaticId, chosenId, mainId) => {
    // Until the backend has named an account, its `main` flag decides.
    if (isAutomatic && !automaticId) return accounts.find(({ main }) => main);
    // Outside the test the user's choice goes before the stored main account: with 'b' chosen and
    // 'a' stored, 'b' is wanted, and without a choice 'a'. In the test neither of them counts.
    const wantedId = isAutomatic ? automaticId : chosenId || mainId;
    return accounts.find(({ id }) => id === wantedId);
  },
);

/** The natures of accounts that the wallet can be linked to. */
const WALLET_LINKABLE_ACCOUNT_NATURES = ['checking', 'account', 'debit_card', 'current'];

/**
 * Unlike selectConnectedAccounts this adds no bank name or icon. A nature missing from the list
 * keeps an account out.
 */
export const selectWalletSupportedAccounts = createDeepEqualSelector([selectAccounts], accounts =>
  sortByTransactionCount(
    accounts.filter(({ nature, hidden }) => !hidden && WALLET_LINKABLE_ACCOUNT_NATURES.includes(nature)),
  ),
);
