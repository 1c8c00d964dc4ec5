import { all, call, delay, put, take } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { getCurrentEnvironment } from '@/config/buildConfig';
import { ENVIRONMENT } from '@/config/enumerations';
import { MultivariateTests } from '@/config/experiments';
import { findOpenRoute, navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { network } from '@/platform/network';
import {
  changeConnectionStateAction,
  getMultivariateTest,
  logOut,
  setAuthenticated,
  setCSRFToken,
} from '@/state/shared/actions';
import { isAuthenticatedUser, selectDeviceId } from '@/state/shared/selectors';
import { startUpSteps } from '@/state/startUpSteps';
import { currentVisit } from '@/state/visits';
import { briefly, select } from '@/state/workers';
import { selectisOnboarding, setIsOnboarding } from '../registration/registrationSlice';
import { authApi } from './authApi';
import { leaveFormerPages } from './logInPages';

/** The verifying screen has arrived before the next one comes in. */
const SHORTEST_WAIT = 1000;

type LoginAttempt = {
  authenticationToken?: string;
  fallbackCode?: string;
  isNewUser: boolean;
  isEmailPreviouslyVerified?: boolean;
};

const isVerifying = () => Boolean(findOpenRoute(({ name }) => name === Routes.VerifyingEmailScreen));

/** Logs this device in with the token of an e-mailed link, or with a typed code. */
export function* authenticateLoginAttempt(attempt: LoginAttempt) {
  const { authenticationToken, fallbackCode, isNewUser, isEmailPreviouslyVerified = false } = attempt;
  if ((yield* select(isAuthenticatedUser)) && getCurrentEnvironment() !== ENVIRONMENT.PRODUCTION) {
    yield* put(logOut.request({ restartApp: false }));
    leaveFormerPages(Routes.IntroductionScreen);
  }
  const deviceToken = yield* select(selectDeviceId);
  navigatorNavigate(Routes.VerifyingEmailScreen, { isLoggingIn: true });
  // Whoever is signed in goes on as they are, unless the log-in succeeds.
  const isVisitor = !(yield* select(isAuthenticatedUser));
  const wasOnboarding = yield* select(selectisOnboarding);
  if (isNewUser && isVisitor) yield* put(setIsOnboarding(true));

  const login = { deviceToken, authToken: authenticationToken, fallbackCode };
  const { answer } = yield* all({ answer: call(openSession, login), shown: delay(SHORTEST_WAIT) });
  const { data, errors } = answer;
  // An old customer can follow a sign-up link, too: one that leads nowhere leaves no newcomer behind. Whoever mistypes a
  // code has just signed up here, and still has all before them.
  if (!data?.authenticated && isVisitor && !fallbackCode) yield* put(setIsOnboarding(wasOnboarding));
  if (!data) {
    // Whoever closed the demand for a second code has left: no failure runs after them.
    if (isVerifying()) navigatorNavigate(Routes.EmailVerificationFailureScreen);
    if (errors) logEventDeprecated(AnalyticEvents.EMAIL_VERIFICATION_FAILED, { error_message: errors });
    return;
  }

  if (data.authenticated) {
    if (isNewUser) yield* put(setIsOnboarding(true));
    logEventDeprecated(AnalyticEvents.EMAIL_VERIFICATION_SUCCESS, { is_milestone_event: true });
    yield* call(handlePostAuthenticationSuccess, isEmailPreviouslyVerified);
  } else {
    navigatorNavigate(Routes.EmailVerificationFailureScreen);
  }
  yield* call(startUpSteps.initialize);
}

/** Whoever has a session is signed in: also when the app ends a moment later, while the verifying screen still shows. */
function* openSession(login: Parameters<typeof authApi.login>[0]) {
  let answer = yield* call(authApi.login, login);
  // What was lost together with the connection goes again: a link or a code serves once, and may not have got there.
  while (answer.kind === 'no_answer' && (yield* briefly(network.current)())?.isConnected === false) {
    yield* take((action: any) => action.type === changeConnectionStateAction.type && action.payload);
    if (!isVerifying()) break;
    answer = yield* call(authApi.login, login);
  }
  const { authenticated = false, csrfToken = null } = answer.data ?? {};
  // An answer that signs nobody in leaves a signed-in user's session alone.
  if (answer.data && (authenticated || !(yield* select(isAuthenticatedUser)))) {
    yield* put(setCSRFToken(csrfToken));
    yield* put(setAuthenticated(authenticated));
  }
  return answer;
}

/** The next screens depend on the side of an experiment, which must be known before they open. */
function* handlePostAuthenticationSuccess(isEmailPreviouslyVerified: boolean) {
  yield* put(getMultivariateTest.request(MultivariateTests.REGISTRATION_CHOOSE_INTENT));
  yield* take([getMultivariateTest.success.type, getMultivariateTest.failure.type]);
  navigatorNavigate(Routes.EmailVerificationSucessScreen, { isEmailPreviouslyVerified });
}

/**
 * Refreshes the session of a signed-in user. Only an answer that refuses it signs the user out: without one, or
 * while the backend is out of order, the app opens on its last known state and asks again when the connection
 * returns.
 */
export function* reauthenticateLoggedInUser() {
  const visit = currentVisit();
  const { data, errors, isRefused } = yield* call(authApi.refreshAuthentication);
  // Whoever logged out in the meantime stays logged out.
  if (visit !== currentVisit()) return;
  if (data) {
    const authenticated = data.authenticated ?? false;
    yield* put(setCSRFToken(data.csrfToken ?? null));
    yield* put(setAuthenticated(authenticated));
    if (authenticated) {
      logEventDeprecated(AnalyticEvents.REFRESH_AUTHENTICATION_SUCCESS);
    } else {
      logEventDeprecated(AnalyticEvents.REFRESH_AUTHENTICATION_FAILED);
      yield* put(logOut.request({ restartApp: true }));
    }
    yield* call(startUpSteps.initialize);
    return;
  }

  logEventDeprecated(AnalyticEvents.REFRESH_AUTHENTICATION_FAILED, { error_message: errors });
  if (isRefused) {
    yield* put(setAuthenticated(false));
    yield* put(logOut.request({ restartApp: true }));
  } else {
    yield* call(startUpSteps.initialize);
  }
}

export function* updateVisitorSession() {
  const visit = currentVisit();
  const { data, errors } = yield* call(authApi.refreshAuthentication);
  // Whoever signed in in the meantime has a session of their own.
  if (visit !== currentVisit()) return;
  if (data) {
    logEventDeprecated(AnalyticEvents.VISITOR_SESSION_SUCCESS);
    yield* put(setCSRFToken(data.csrfToken ?? null));
  } else if (errors) {
    logEventDeprecated(AnalyticEvents.VISITOR_SESSION_FAILED, { error_message: errors });
  }
  yield* call(startUpSteps.initialize);
}

/** Opens or refreshes this device's session, whoever uses it. */
export function* updateSession() {
  yield* call((yield* select(isAuthenticatedUser)) ? reauthenticateLoggedInUser : updateVisitorSession);
}
