import { call, put } from 'typed-redux-saga';
import { getCurrentEnvironment } from '@/config/buildConfig';
import { ENVIRONMENT } from '@/config/enumerations';
import type { SliceModule } from '@/navigation/feature';
import type { RouteName } from '@/navigation/routes';
import { action, asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { takeEvery } from '@/state/workers';
import { pawGateApi, type StagingAuthentication } from './pawGateApi';

type PawGateState = {
  /** A link that signs in the address for which an e-mail was last asked. */
  authDeeplink: string | null;
  /** Whoever signs up on this installation becomes an American user. */
  usUserOverride: boolean;
  isLoggedIn: boolean;
  showDevQuickLinks: boolean;
  lastVisitedRoute?: RouteName;
};

declare module '@/state/rootState' {
  interface RootState {
    pawGate: PawGateState;
  }
}

export const authenticateStagingUser = asyncAction<
  { email: string; deviceToken: string },
  StagingAuthentication
>()(
  'AUTHENTICATE_STAGING_USER_REQUEST',
  'AUTHENTICATE_STAGING_USER_SUCCESS',
  'AUTHENTICATE_STAGING_USER_ERROR',
);
const setPawGateUSUserOverride = action<boolean>()('SET_PAW_GATE_US_USER_OVERRIDE');
const setPawGateisLoggedIn = action<boolean>()('SET_PAW_GATE_IS_LOGGED_IN');
export const setLastVisitedRoute = action<RouteName>()('SET_LAST_VISITED_ROUTE');

const isProduction = () => getCurrentEnvironment() === ENVIRONMENT.PRODUCTION;

const initialState: PawGateState = {
  authDeeplink: null,
  usUserOverride: !isProduction(),
  isLoggedIn: false,
  showDevQuickLinks: false,
};

const reducer = createReducer(
  initialState,
  on => {
    on.addCase(authenticateStagingUser.success, (state, { payload }) => ({
      ...state,
      authDeeplink: payload.authDeeplink,
    }));
    on.set(setPawGateUSUserOverride, 'usUserOverride');
    on.set(setPawGateisLoggedIn, 'isLoggedIn');
    on.set(setLastVisitedRoute, 'lastVisitedRoute');
  },
  { onLogOut: 'keep', onUserChange: 'keep' },
);

export const selectPersonaAuthDeeplink = (state: RootState) =>
  isProduction() ? null : state.pawGate.authDeeplink;
export const selectPawGateUSUserOverride = (state: RootState) =>
  !isProduction() && state.pawGate.usUserOverride;

function* triggerAuthenticateStagingUser({ payload }: ReturnType<typeof authenticateStagingUser.request>) {
  const { data } = isProduction() ? {} : yield* call(pawGateApi.authenticateStagingUser, payload);
  yield* put(data ? authenticateStagingUser.success(data) : authenticateStagingUser.failure());
}

export const pawGateSlice = {
  reducer,
  *sagas() {
    yield* takeEvery(authenticateStagingUser.request, triggerAuthenticateStagingUser);
  },
  initialState,
  persist: { whitelist: ['isLoggedIn', 'showDevQuickLinks', 'lastVisitedRoute'] },
} satisfies SliceModule<PawGateState>;
