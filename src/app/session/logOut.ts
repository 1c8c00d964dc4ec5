import { call } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { authApi } from '@/features/authentication/authApi';
import { lifecycle } from '@/platform/lifecycle';
import { supportChat } from '@/platform/supportChat';
import { logOut, setFCMToken } from '@/state/shared/actions';
import { guarded, takeEvery } from '@/state/workers';
import { flushPersistedState } from '../persistedState';
import { configureApiInterceptor, dropSessionsUnderWay } from './interceptors';

/** Each step is taken whatever became of the one before: a log-out must not stop half-way. */
function* onLogOut(fcmToken: string | undefined, restartApp: boolean) {
  yield* guarded(authApi.logout)({ fcmToken });
  yield* guarded(supportChat.logout)();
  if (!restartApp) return;
  yield* guarded(flushPersistedState)();
  yield* call(lifecycle.restart);
}

export function* sessionWorker() {
  configureApiInterceptor();

  // The shared slice has forgotten the push token by the time a log-out gets here.
  let fcmToken: string | undefined;
  yield* takeEvery(setFCMToken, ({ payload }) => {
    fcmToken = payload;
  });
  yield* takeEvery(logOut.request, ({ payload }) => {
    dropSessionsUnderWay();
    logEventDeprecated(AnalyticEvents.LOG_OUT, payload);
    return onLogOut(fcmToken, Boolean(payload?.restartApp));
  });
}
