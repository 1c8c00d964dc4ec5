import { ErrorCodes, ErrorMessage } from '@/analytics/errorCodes';
import { logError } from '@/analytics/errorLogger';
import { type ApiResponse, endpoint, toMessage } from '@/api/endpoint';
import { http } from '@/api/http';
import { timeout } from '@/api/serverJobs';
import { getDeviceOs } from '@/state/deviceInformation';

type SessionAnswer = { authenticated?: boolean; csrfToken?: string };

const SESSIONS = 'mobile_sessions';
const toSession = (answer: SessionAnswer) => {
  // The page of a public network, say, that wants a log-in of its own first.
  if (typeof answer !== 'object') throw new Error('The answer about the session can not be read');
  return { authenticated: answer.authenticated, csrfToken: answer.csrfToken };
};

// A backend that takes the call and never answers must hold up neither the start nor a log-in.
const LONGEST_CALL = 20_000;

let previousCall: Promise<unknown> = Promise.resolve();

/**
 * Calls about the session go one after the other: neither a late answer for a visitor nor the log-out of whoever was
 * here before can undo a fresh log-in.
 */
function inTurn<Data>(ask: () => Promise<ApiResponse<Data>>): Promise<ApiResponse<Data>> {
  const answer = previousCall.then(ask);
  previousCall = Promise.race([answer, timeout(LONGEST_CALL)]);
  return answer;
}

const inTurnWithin = <Data>(ask: () => Promise<ApiResponse<Data>>) =>
  inTurn(() =>
    Promise.race<ApiResponse<Data>>([
      ask(),
      timeout(LONGEST_CALL).then(() => ({ success: false, errors: 'No answer', kind: 'no_answer' })),
    ]),
  );

/** Sessions with the backend, by cookie. The client has stored the cookie itself before an answer gets here. */
export const authApi = {
  login: (login: { deviceToken: string; authToken?: string; fallbackCode?: string }) =>
    inTurn(() =>
      endpoint(
        http.post<SessionAnswer>(SESSIONS, {
          device_token: login.deviceToken,
          auth_token: login.authToken,
          fallback_code: login.fallbackCode,
          platform: getDeviceOs(),
        }),
        toSession,
        toMessage,
      ),
    ),
  refreshAuthentication: () =>
    inTurnWithin(() => endpoint(http.post<SessionAnswer>(SESSIONS), toSession, toMessage)),
  getAuthorisationBearerToken: async () =>
    (await endpoint(http.post<{ token?: string }>('api/v1/authentication_tokens'))).data,
  logout: async ({ fcmToken }: { fcmToken?: string | null }) =>
    (await inTurnWithin(() => endpoint(http.delete(SESSIONS, { params: { fcm_token: fcmToken } })))).data,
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
