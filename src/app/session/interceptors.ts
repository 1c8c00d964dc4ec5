import { ErrorMessage } from '@/analytics/errorCodes';
import { logError } from '@/analytics/errorLogger';
import { type Answer, type Configuration, HttpError } from '@/api/exchange';
import { generateRequestHeaders } from '@/api/headers';
import { http } from '@/api/http';
import { leaveFormerPages } from '@/features/wayIn/authentication/logInPages';
import { Routes } from '@/navigation/routes';
import { getBaseURL } from '@/state/baseUrl';
import { setAPIAuthToken, userChanged } from '@/state/shared/actions';
import { isAuthenticatedUser, shouldUseAuthorisationBearerToken } from '@/state/shared/selectors';
import { dispatch, getState } from '@/state/store';
import { currentVisit, endVisit } from '@/state/visits';
import { isSessionUnread } from '../persistence';
import { markLeaving } from './leaving';
import { apiStrings, stepUp } from './stepUp';

/** A log-in speaks for nobody: the token is that of whoever is signed in now. */
const goesByToken = ({ logsIn }: Configuration) => !logsIn && shouldUseAuthorisationBearerToken(getState());

const carriesSession = (url: string) => url.includes('mobile_sessions') || url.includes('personas');

type Sending = { order: number; visit: number };
const sendings = new WeakMap<Configuration, Sending>();
let callsSent = 0;
/** The call whose answer brought the present session. */
let sessionFrom = 0;

// A call of the time before the interceptors counts as the next one.
const sendingOf = (configuration: Configuration) =>
  sendings.get(configuration) ?? { order: callsSent + 1, visit: currentVisit() };

/** Nobody else may see the answers that somebody who has left was waiting for. */
const isForSomebodyGone = (configuration: Configuration) => sendingOf(configuration).visit !== currentVisit();

async function beforeSend(configuration: Configuration): Promise<Configuration> {
  const isRefresh = carriesSession(configuration.path) && !configuration.logsIn;
  if (isRefresh && isSessionUnread() && isAuthenticatedUser(getState())) {
    // Asked without its cookie, the backend would take the session for ended.
    throw new HttpError('The device does not give out the session', configuration);
  }
  const { headers } = generateRequestHeaders(configuration.method, goesByToken(configuration));
  const prepared = {
    ...configuration,
    baseURL: getBaseURL(),
    headers: { ...configuration.headers, ...headers },
  };
  sendings.set(prepared, { order: ++callsSent, visit: currentVisit() });
  return prepared;
}

async function afterAnswer(answer: Answer, configuration: Configuration): Promise<Answer> {
  if (isForSomebodyGone(configuration)) throw new HttpError('Whoever asked has left', configuration);
  const setCookie = answer.headers['set-cookie'];
  if (!carriesSession(answer.url) || !setCookie || goesByToken(configuration)) return answer;
  // An answer to an earlier session call that comes late must not replace the session of a newer one.
  const { order } = sendingOf(configuration);
  if (order < sessionFrom) return answer;
  try {
    const token = /_fenu_session=([^;]*);/.exec(JSON.stringify(setCookie))?.[1];
    if (token === undefined) throw new Error('The session cookie can not be read');
    if (configuration.logsIn) {
      const isSignedIn = isAuthenticatedUser(getState());
      const { authenticated } = answer.data as { authenticated?: boolean };
      // A log-in that has failed changes nothing for whoever is signed in.
      if (isSignedIn && !authenticated) return answer;
      if (isSignedIn) await markLeaving('user change');
      if (isSignedIn) {
        dispatch(userChanged());
        leaveFormerPages(Routes.ScreenTabNavigator);
      } else if (authenticated) endVisit();
    }
    sessionFrom = order;
    dispatch(setAPIAuthToken(token));
  } catch (error) {
    logError(answer.status, ErrorMessage.ERROR_RESPONSE_INTERCEPT, error);
  }
  return answer;
}

async function afterFailure(error: HttpError): Promise<Answer> {
  const isChallenge = Boolean(error.answer?.headers[apiStrings.TWO_FA_REQUIRED_HEADER]);
  if (isChallenge && !isForSomebodyGone(error.configuration)) return stepUp(error);
  throw error;
}

export const configureApiInterceptor = () => http.intercept({ beforeSend, afterAnswer, afterFailure });
