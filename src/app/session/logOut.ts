import { call, put } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { authApi } from '@/features/wayIn/authentication/authApi';
import { navigationIsReadyRef } from '@/navigation/navigationRefs';
import { navigatorReset } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { lifecycle } from '@/platform/lifecycle';
import { supportChat } from '@/platform/supportChat';
import { websiteData } from '@/platform/websiteData';
import { action } from '@/state/actions';
import { reportFault } from '@/state/faults';
import { FORMER_USER_FORGOTTEN, USER_CHANGED } from '@/state/reducer';
import { logOut, setFCMToken, userChanged } from '@/state/shared/actions';
import { isAuthenticatedUser } from '@/state/shared/selectors';
import { endVisit } from '@/state/visits';
import { briefly, select, takeEvery } from '@/state/workers';
import { giveUpUnread } from '../persistence';
import { configureApiInterceptor } from './interceptors';
import { endLeaving, markLeaving } from './leaving';

/** Covers the app until it restarts: its pages know nothing of anybody any more, and take nothing in. */
function cover() {
  // At the start the splash still stands there.
  if (navigationIsReadyRef.current) navigatorReset({ index: 0, routes: [{ name: Routes.SplashScreen }] });
}

function* restart() {
  try {
    yield* call(lifecycle.restart);
  } catch (error) {
    reportFault(error);
    navigatorReset({ index: 0, routes: [{ name: Routes.IntroductionScreen }] });
  }
}

/** Each step is taken whatever became of the one before: a log-out must not stop half-way. */
function* onLogOut(fcmToken: string | undefined, restartApp: boolean) {
  if (restartApp) cover();
  // Nothing waits for this: a log-in may follow at once, and must find the old session's end before it.
  markLeaving('log-out');
  yield* briefly(authApi.logout)({ fcmToken });
  yield* briefly(supportChat.logout)();
  // Without a restart, a visitor has gone on in the meantime.
  if (restartApp && !(yield* select(isAuthenticatedUser))) yield* put(action()(FORMER_USER_FORGOTTEN)());
  yield* endLeaving();
  yield* put(logOut.success());
  if (restartApp) yield* restart();
}

export function* sessionWorker() {
  configureApiInterceptor();

  // The shared slice has forgotten the push token by the time a log-out gets here.
  let fcmToken: string | undefined;
  yield* takeEvery(setFCMToken, ({ payload }) => {
    fcmToken = payload;
  });
  yield* takeEvery([logOut.request, USER_CHANGED], () => {
    endVisit();
    giveUpUnread();
    // Web pages know who was signed in, and would show it to whoever comes next.
    return websiteData.clear();
  });
  yield* takeEvery(userChanged, function* () {
    yield* endLeaving();
    // Its kit would go on with the former user's conversation.
    yield* briefly(supportChat.logout)();
  });
  yield* takeEvery(logOut.request, ({ payload }) => {
    logEventDeprecated(AnalyticEvents.LOG_OUT, payload);
    return onLogOut(fcmToken, Boolean(payload?.restartApp));
  });
}
