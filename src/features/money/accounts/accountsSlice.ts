import type { SliceModule } from '@/navigation/feature';
import { action, asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { AccountsSummary, BankAccount, BankLogin } from './bankRecords';

/** A bank as the user picks it from all there are. */
export type Institution = { id: string; name: string };

type AccountsState = AccountsSummary & {
  /** Linked just now; their logins have not come from the backend yet. */
  connectingBanks: Institution[];
  mainAccountId: string;
  /** What the backend chose when it was asked to. */
  automaticallyIdentifiedMainAccountId: string;
  /** What the user chose on this device. */
  userSelectedMainAccountId?: string;
  /** The banks have been fetched since the app was opened. */
  accountsFinishedSyncing: boolean;
  /** The backend is choosing the main account. */
  isLoading: boolean;
};

declare module '@/state/rootState' {
  interface RootState {
    accounts: AccountsState;
  }
}

type Id = { id: string };

export const getAccounts = asyncAction<undefined, AccountsSummary>()(
  'GET_ACCOUNTS_REQUEST',
  'GET_ACCOUNTS_SUCCESS',
  'GET_ACCOUNTS_FAILED',
);
export const getMainAccount = asyncAction<undefined, string>()(
  'GET_MAIN_ACCOUNT_REQUEST',
  'GET_MAIN_ACCOUNT_SUCCESS',
  'GET_MAIN_ACCOUNT_FAILED',
);
export const identifyMainAccount = asyncAction<{ onSuccessCallback?: () => void } | undefined, string>()(
  'IDENTIFY_MAIN_ACCOUNT_REQUEST',
  'IDENTIFY_MAIN_ACCOUNT_SUCCESS',
  'IDENTIFY_MAIN_ACCOUNT_FAILED',
);
export const showAccountVisibility = asyncAction<Id & { disconnected: boolean }, BankAccount, unknown>()(
  'SHOW_ACCOUNT_VISIBILITY_REQUEST',
  'SHOW_ACCOUNT_VISIBILITY_SUCCESS',
  'SHOW_ACCOUNT_VISIBILITY_FAILED',
);
export const deleteAccount = asyncAction<Id, true, false>()(
  'DELETE_ACCOUNT_REQUEST',
  'DELETE_ACCOUNT_SUCCESS',
  'DELETE_ACCOUNT_FAILED',
);
export const deleteLogin = asyncAction<Id, unknown, unknown>()(
  'DELETE_LOGIN_REQUEST',
  'DELETE_LOGIN_SUCCESS',
  'DELETE_LOGIN_FAILED',
);
/** Succeeds once no bank of the user's is importing transactions any more. */
export const checkForTransactions = asyncAction()(
  'CHECK_FOR_TRANSACTIONS_REQUEST',
  'CHECK_FOR_TRANSACTIONS_SUCCESS',
  'CHECK_FOR_TRANSACTIONS_FAILED',
);
export const updateMainAccount = asyncAction<Id, string>()(
  'UPDATE_MAIN_ACCOUNT_REQUEST',
  'UPDATE_MAIN_ACCOUNT_SUCCESS',
  'UPDATE_MAIN_ACCOUNT_FAILED',
);
export const setUserSelectedMainAccountId = action<{ accountId: string }>()(
  'SET_USER_SELECTED_MAIN_ACCOUNT_ID',
);
/** The user has linked a bank. */
export const setConnectingBank = action<Institution>()('SET_CONNECTING_BANK');
/** The backend could not make a login of it. */
export const forgetConnectingBank = action<Institution>()('FORGET_CONNECTING_BANK');
/** The user has repaired the link to a bank. */
export const setReconnectingBank = action<BankLogin>()('SET_RECONNECTING_BANK');
/** The backend has not taken note of it. */
export const forgetReconnectingBank = action<Id>()('FORGET_RECONNECTING_BANK');

const initialState: AccountsState = {
  banks: [],
  totalBalance: 0,
  totalBalanceFormatted: '0',
  totalTransactions: 0,
  bankAccountsBalance: 0,
  isWhole: false,
  connectingBanks: [],
  mainAccountId: '',
  automaticallyIdentifiedMainAccountId: '',
  userSelectedMainAccountId: undefined,
  accountsFinishedSyncing: false,
  isLoading: false,
};

const changeAccounts = (state: AccountsState, change: (accounts: BankAccount[]) => BankAccount[]) => ({
  ...state,
  banks: state.banks.map(bank => ({ ...bank, accounts: change(bank.accounts) })),
});

/** What the user hides, shows or removes is so at once; the next list from the backend tells how it went there. */
const reducer = createReducer(initialState, on => {
  on.addCase(getAccounts.success, (state, { payload }) => ({
    ...state,
    ...payload,
    accountsFinishedSyncing: true,
    connectingBanks: state.connectingBanks.filter(({ id }) => !payload.banks.some(({ code }) => code === id)),
  }));
  on.addCase(getMainAccount.success, (state, { payload }) => ({
    ...state,
    mainAccountId: payload,
    // The choice may have been overtaken by another one, or never have arrived.
    userSelectedMainAccountId: state.userSelectedMainAccountId && payload,
  }));
  on.addCase(identifyMainAccount.request, state => ({ ...state, isLoading: true }));
  on.addCase(identifyMainAccount.success, (state, { payload }) => ({
    ...state,
    automaticallyIdentifiedMainAccountId: payload,
    isLoading: false,
  }));
  on.addCase(identifyMainAccount.failure, state => ({ ...state, isLoading: false }));
  on.addCase(showAccountVisibility.request, (state, { payload: { id, disconnected } }) =>
    changeAccounts(state, accounts =>
      accounts.map(account => (account.id === id ? { ...account, hidden: disconnected } : account)),
    ),
  );
  on.addCase(deleteAccount.request, (state, { payload: { id } }) =>
    changeAccounts(state, accounts => accounts.filter(account => account.id !== id)),
  );
  on.addCase(deleteLogin.request, (state, { payload: { id } }) => ({
    ...state,
    banks: state.banks.filter(bank => bank.id !== id),
  }));
  on.addCase(setConnectingBank, (state, { payload }) => ({
    ...state,
    connectingBanks: [...state.connectingBanks, payload],
  }));
  on.addCase(forgetConnectingBank, (state, { payload }) => ({
    ...state,
    connectingBanks: state.connectingBanks.filter(({ id }) => id !== payload.id),
  }));
  for (const [mark, isReconnecting] of [
    [setReconnectingBank, true],
    [forgetReconnectingBank, false],
  ] as const) {
    on.addCase<Id>(mark, (state, { payload: { id } }) => ({
      ...state,
      banks: state.banks.map(bank => (bank.id === id ? { ...bank, isReconnecting } : bank)),
    }));
  }
  on.addCase(setUserSelectedMainAccountId, (state, { payload: { accountId } }) => ({
    ...state,
    userSelectedMainAccountId: accountId,
  }));
});

export const accountsSlice = {
  reducer,
  initialState,
  persist: {
    whitelist: [
      'banks',
      'totalBalance',
      'totalBalanceFormatted',
      'totalTransactions',
      'bankAccountsBalance',
      'userSelectedMainAccountId',
    ],
  },
} satisfies SliceModule<AccountsState>;
