import { call, put } from 'typed-redux-saga';
import { endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import { deserializeJsonList } from '@/api/records';
import type { SliceModule } from '@/navigation/feature';
import { asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { createDeepEqualSelector } from '@/state/selectors';
import { isAuthenticatedUser } from '@/state/shared/selectors';
import { select, takeLatest } from '@/state/workers';

/** A login with a bank that the user has linked. */
export type BankLogin = { id: string; providerName: string; displayStatus: string };

declare module '@/state/rootState' {
  interface RootState {
    accounts: { logins: BankLogin[] };
  }
}

export const getAccounts = asyncAction<undefined, { logins: BankLogin[] }>()(
  'GET_ACCOUNTS_REQUEST',
  'GET_ACCOUNTS_SUCCESS',
  'GET_ACCOUNTS_FAILURE',
);

const NEEDS_RECONNECT = 'needs_reconnect';

const toLogin = ({ id, providerName, displayStatus }: BankLogin): BankLogin => ({
  id,
  providerName,
  displayStatus,
});

export const accountsApi = {
  getLogins: () =>
    endpoint(http.get<any>('api/v1/logins?include=accounts'), answer => ({
      logins: deserializeJsonList<BankLogin>(answer, true).map(toLogin),
    })),
};

const initialState = { logins: [] as BankLogin[] };

const reducer = createReducer(initialState, on => {
  on.addCase(getAccounts.success, (state, { payload }) => ({ ...state, logins: payload.logins }));
});

const selectLogins = (state: RootState) => state.accounts.logins;
export const selectHasBanks = (state: RootState) => selectLogins(state).length > 0;
export const selectConnectedBanks = createDeepEqualSelector([selectLogins], logins =>
  logins.filter(({ displayStatus }) => displayStatus !== NEEDS_RECONNECT),
);
export const selectDisconnectedBanks = createDeepEqualSelector([selectLogins], logins =>
  logins.filter(({ displayStatus }) => displayStatus === NEEDS_RECONNECT),
);

/** Keeps the stored list when a fetch fails. */
function* onGetAccounts() {
  if (!(yield* select(isAuthenticatedUser))) return;
  const { data } = yield* call(accountsApi.getLogins);
  if (data) yield* put(getAccounts.success(data));
}

export const accountsSlice = {
  actions: { getAccounts },
  reducer,
  *sagas() {
    yield* takeLatest(getAccounts.request, onGetAccounts);
  },
  initialState,
  persist: { whitelist: ['logins'] },
} satisfies SliceModule;
