/*
 * Holds what the app knows while somebody signs in: the matched account, the phone number, the
 * link token and the credentials of the second authentication service. Plain setter actions fill
 * the first three. The credentials come from a worker that trades an authentication token and the
 * device id for them, and the reducer merges them on success. A second worker ends the session
 * with that service and then signs the user out of the support chat.
 */
import { call, put } from 'typed-redux-saga';
import type { MatchedEmailDetails } from '@/features/profile/user/userApi';
import { setUserIsIntercomLoggedIn } from '@/features/profile/user/userSlice';
import type { SliceModule } from '@/navigation/feature';
import { supportChat } from '@/platform/supportChat';
import { action, asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { fcmTokenSelector, selectDeviceId } from '@/state/shared/selectors';
import { select, takeLatest } from '@/state/workers';
import { authenticationApi } from './authApi';

/**
 * Both are optional because they are missing from the initial state until an authentication
 * succeeds.
 */
type Credentials = { bearerToken?: string; webviewAuthenticationCookie?: string };

export type AuthenticationState = Credentials & {
  /** The account that a look-up by phone number found. */
  matchedEmailDetails: MatchedEmailDetails;
  /** The number entered on the way in; forgotten when a sign-in by e-mail starts. */
  verifiedPhoneNumber: string;
  /** The token of the last link that led to a sign-up. */
  authToken: string;
};

declare module '@/state/rootState' {
  interface RootState {
    authentication: AuthenticationState;
  }
}

export const authenticate = asyncAction<{ authenticationToken: string }, Credentials>()(
  'AUTHENTICATE_REQUEST',
  'AUTHENTICATE_SUCCESS',
  'AUTHENTICATE_FAILURE',
);
// Not the app's log-out, whose type is "LOG_OUT_REQUEST".
export const logout = asyncAction()('LOGOUT_REQUEST', 'LOGOUT_SUCCESS', 'LOGOUT_FAILURE');
export const setMatchedEmailDetails = action<MatchedEmailDetails>()('SET_MATCHED_EMAIL');
export const setVerifiedPhoneNumber = action<string>()('SET_VERIFIED_PHONE_NUMBER');
export const setAuthToken = action<string>()('SET_AUTH_TOKEN');

const initialState: AuthenticationState = {
  matchedEmailDetails: { maskedEmail: '', lastUsed: '' },
  verifiedPhoneNumber: '',
  authToken: '',
};

const reducer = createReducer(
  initialState,
  on => {
    // The payload's keys match the state's own, so the spread replaces the credentials and leaves
    // the sign-up fields as they are.
    on.addCase(authenticate.success, (state, { payload }) => ({ ...state, ...payload }));
    on.set(setMatchedEmailDetails, 'matchedEmailDetails');
    on.set(setVerifiedPhoneNumber, 'verifiedPhoneNumber');
    on.set(setAuthToken, 'authToken');
  },
  // A sign-up that is under way goes on after the log-out that makes room for it.
  { onLogOut: 'keep' },
);

export const selectMatchedEmailDetails = (state: RootState) => state.authentication.matchedEmailDetails;
export const selectVerifiedPhoneNumber = (state: RootState) => state.authentication.verifiedPhoneNumber;
export const selectAuthToken = (state: RootState) => state.authentication.authToken;

function* onAuthenticate({ payload }: ReturnType<typeof authenticate.request>) {
  const deviceId = yield* select(selectDeviceId);
  const { data } = yield* call(authenticationApi.authenticate, deviceId, payload.authenticationToken);
  // An answer without a bearer token, or with an empty one, counts as a failure. The reducer has
  // no case for that, so earlier credentials stay in place.
  yield* put(data?.bearerToken ? authenticate.success(data) : authenticate.failure());
}

function* onLogout() {
  // The push token is read at the moment of the call and goes along with the log-out request.
  const { success } = yield* call(authenticationApi.logout, yield* select(fcmTokenSelector));
  yield* put(success ? logout.success() : logout.failure());
  // After a failed log-out the support chat stays signed in and its flag unchanged.
  if (!success) return;
  yield* call(supportChat.logout);
  // Cleared only once the chat's own log-out has returned; if that throws, the flag keeps its
  // value.
  yield* put(setUserIsIntercomLoggedIn(false));
}

function* rootSaga() {
  // A newer request takes over from one still running, so that a late answer to the older can't
  // overwrite its credentials.
  yield* takeLatest(authenticate.request, onAuthenticate);
  yield* takeLatest(logout.request, onLogout);
}

/**
 * Only the two credentials are listed for storage, and both are marked as secrets too. A new field
 * is not persisted until it is added to the whitelist.
 */
export const authenticationSlice = {
  reducer,
  sagas: rootSaga,
  initialState,
  persist: {
    whitelist: ['bearerToken', 'webviewAuthenticationCookie'],
    secrets: ['bearerToken', 'webviewAuthenticationCookie'],
  },
} satisfies SliceModule<AuthenticationState>;
