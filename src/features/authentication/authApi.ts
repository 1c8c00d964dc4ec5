import { ErrorCodes, ErrorMessage } from '@/analytics/errorCodes';
import { logError } from '@/analytics/errorLogger';
import { type ApiResponse, endpoint, toMessage } from '@/api/endpoint';
import { http } from '@/api/http';
import { timeout } from '@/api/serverJobs';
import { getDeviceOs } from '@/state/deviceInformation';

type SessionAnswer = { authenticated?: boolean; csrfToken?: string };

const SESSIONS = 'mobile_sessions';
const toSession = ({ authenticated, csrfToken }: SessionAnswer) => ({ authenticated, csrfToken });

// A backend that takes the call and never answers must hold up neither the start nor a log-in.
const givesUp = true;
const LONGEST_TURN = 20_000;

let previousCall: Promise<unknown> = Promise.resolve();

/**
 * Calls about the session go one after the other: neither a late answer for a visitor nor the log-out of whoever was
 * here before can undo a fresh log-in.
 */
function inTurn<Data>(ask: () => Promise<ApiResponse<Data>>): Promise<ApiResponse<Data>> {
  const answer = previousCall.then(ask);
  // A call for which the user types a two-factor code may take any time.
  previousCall = Promise.race([answer, timeout(LONGEST_TURN)]);
  return answer;
}

/** Sessions with the backend, by cookie. The client has stored the cookie itself before an answer gets here. */
export const authApi = {
  login: (login: { deviceToken: string; authToken?: string; fallbackCode?: string }) => {
    const body = {
      device_token: login.deviceToken,
      auth_token: login.authToken,
      fallback_code: login.fallbackCode,
      platform: getDeviceOs(),
    };
    return inTurn(() =>
      endpoint(http.post<SessionAnswer>(SESSIONS, body, { givesUp }), toSession, toMessage),
    );
  },
  refreshAuthentication: () =>
    inTurn(() => endpoint(http.post<SessionAnswer>(SESSIONS, undefined, { givesUp }), toSession, toMessage)),
  getAuthorisationBearerToken: async () =>
    (await endpoint(http.post<{ token?: string }>('api/v1/authentication_tokens'))).data,
  logout: async ({ fcmToken }: { fcmToken?: string | null }) => {
    const params = { fcm_token: fcmToken };
    return (await inTurn(() => endpoint(http.delete(SESSIONS, { params, givesUp })))).data;
  },
};

const paths = {
  authenticate: '/api/v2/authentication/authentication_tokens',
  refresh_cookie: '/api/v2/authentication/authentication_tokens/refresh_cookie',
};

const reported = (code: number, message: string) => (error: unknown) => logError(code, message, error);

/** The second version of the service: a bearer token, and a cookie for the in-app web view. */
export const authenticationApi = {
  authenticate: (deviceToken: string, authenticationToken: string) =>
    endpoint(
      http.post<{ token: string; encrypted_session_value: string }>(paths.authenticate, {
        device_token: deviceToken,
        auth_token: authenticationToken,
      }),
      answer => ({ bearerToken: answer.token, webviewAuthenticationCookie: answer.encrypted_session_value }),
      reported(ErrorCodes.AUTH_V2_AUTHENTICATE, ErrorMessage.AUTH_V2_AUTHENTICATE),
    ),
  refreshWebviewAuthenticationCookie: () =>
    endpoint(
      http.post<{ encrypted_session_value: string }>(paths.refresh_cookie),
      answer => ({ webviewAuthenticationCookie: answer.encrypted_session_value }),
      reported(ErrorCodes.AUTH_V2_REFRESH, ErrorMessage.AUTH_V2_REFRESH),
    ),
  logout: (fcmToken?: string | null) =>
    endpoint(
      http.delete(paths.authenticate, { body: { fcm_token: fcmToken ?? undefined } }),
      () => undefined,
      reported(ErrorCodes.AUTH_V2_LOGOUT, ErrorMessage.AUTH_V2_LOGOUT),
    ),
};
