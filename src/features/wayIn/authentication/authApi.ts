import { ErrorCodes, ErrorMessage } from '@/analytics/errorCodes';
import { logError } from '@/analytics/errorLogger';
import { endpoint, toMessage } from '@/api/endpoint';
import { HttpError } from '@/api/exchange';
import { http } from '@/api/http';
import { getDeviceOs } from '@/state/deviceInformation';
import { timeout } from '@/utils/timeout';
import { endSession, oweLogOut, payLogOut, SESSIONS } from './owedLogOut';

type SessionAnswer = { authenticated?: boolean; csrfToken?: string };

const toSession = ({ authenticated, csrfToken }: SessionAnswer) => ({ authenticated, csrfToken });

const LONGEST_TURN = 20_000;
const LONGEST_PAYMENT = 5000;

let previousCall: Promise<unknown> = Promise.resolve();

/**
 * Calls about the session go one after the other: neither a late answer for a visitor nor the log-out of whoever was
 * here before can undo a fresh log-in.
 */
export function inTurn<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  const answer = previousCall.then(ask);
  // A call for which the user types a two-factor code may take any time.
  previousCall = Promise.race([answer, timeout(LONGEST_TURN)]).catch(() => {});
  return answer;
}

/** Only the backend itself ends a session: no throttle does, no missing route, and no page of some proxy's. */
const isRefusal = ({ answer }: HttpError) =>
  answer?.status === 401 ||
  ([403, 422].includes(answer?.status ?? 0) && typeof answer?.data === 'object' && answer.data !== null);

/** Sessions with the backend, by cookie. The client has stored the cookie itself before an answer gets here. */
export const authApi = {
  login: (login: { deviceToken: string; authToken?: string; fallbackCode?: string }) => {
    const body = {
      device_token: login.deviceToken,
      auth_token: login.authToken,
      fallback_code: login.fallbackCode,
      platform: getDeviceOs(),
    };
    return inTurn(async () => {
      await payLogOut();
      const call = http.post<SessionAnswer>(SESSIONS, body, { logsIn: true });
      return endpoint(call, toSession, toMessage);
    });
  },
  refreshAuthentication: () =>
    inTurn(async () => {
      await Promise.race([payLogOut(), timeout(LONGEST_PAYMENT)]);
      let isRefused = false;
      const call = http.post<SessionAnswer>(SESSIONS);
      const answer = await endpoint(call, toSession, error => {
        isRefused = error instanceof HttpError && isRefusal(error);
        return toMessage(error);
      });
      return { ...answer, isRefused };
    }),
  getAuthorisationBearerToken: async () =>
    (await endpoint(http.post<{ token?: string }>('api/v1/authentication_tokens'))).data,
  logout: ({ fcmToken }: { fcmToken?: string | null }) => {
    const owed = oweLogOut(fcmToken);
    return inTurn(async () => endSession(await owed));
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
