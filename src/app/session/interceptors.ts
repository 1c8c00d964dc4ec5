import { ErrorMessage } from '@/analytics/errorCodes';
import { logError } from '@/analytics/errorLogger';
import { type Answer, type Configuration, HttpError } from '@/api/exchange';
import { generateRequestHeaders } from '@/api/headers';
import { http } from '@/api/http';
import { getBaseURL } from '@/state/baseUrl';
import { setAPIAuthToken } from '@/state/shared/actions';
import { shouldUseAuthorisationBearerToken } from '@/state/shared/selectors';
import { dispatch, getState } from '@/state/store';
import { apiStrings, stepUp } from './stepUp';

const isInBearerMode = () => shouldUseAuthorisationBearerToken(getState());

const carriesSession = (url: string) => url.includes('mobile_sessions') || url.includes('personas');

const sentAs = new WeakMap<Configuration, number>();
let callsSent = 0;
/** Calls up to this one were sent for somebody who has left since. */
let lastOfFormerUser = 0;
/** The call whose answer brought the present session. */
let sessionFrom = 0;

// A call of the time before the interceptors counts as the next one.
const orderOf = (configuration: Configuration) => sentAs.get(configuration) ?? callsSent + 1;

/** What is still under way was asked for somebody who has left: nobody else may see the answers. */
export const dropCallsUnderWay = () => {
  lastOfFormerUser = callsSent;
};

async function beforeSend(configuration: Configuration): Promise<Configuration> {
  const prepared = {
    ...configuration,
    baseURL: getBaseURL(),
    headers: { ...configuration.headers, ...generateRequestHeaders(configuration.method).headers },
  };
  sentAs.set(prepared, ++callsSent);
  return prepared;
}

async function afterAnswer(answer: Answer, configuration: Configuration): Promise<Answer> {
  const order = orderOf(configuration);
  if (order <= lastOfFormerUser) throw new HttpError('Whoever asked has left', configuration);
  const setCookie = answer.headers['set-cookie'];
  if (!carriesSession(answer.url) || !setCookie || isInBearerMode()) return answer;
  // An answer to an earlier session call that comes late must not replace the session of a newer one.
  if (order < sessionFrom) return answer;
  try {
    const token = /_fenu_session=([^;]*);/.exec(JSON.stringify(setCookie))?.[1];
    if (token === undefined) throw new Error('The session cookie can not be read');
    sessionFrom = order;
    dispatch(setAPIAuthToken(token));
  } catch (error) {
    logError(answer.status, ErrorMessage.ERROR_RESPONSE_INTERCEPT, error);
  }
  return answer;
}

async function afterFailure(error: HttpError): Promise<Answer> {
  const isChallenge = Boolean(error.answer?.headers[apiStrings.TWO_FA_REQUIRED_HEADER]);
  if (isChallenge && orderOf(error.configuration) > lastOfFormerUser) return stepUp(error);
  throw error;
}

export const configureApiInterceptor = () => http.intercept({ beforeSend, afterAnswer, afterFailure });
