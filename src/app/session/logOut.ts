import { REHYDRATE } from 'redux-persist';
import { call, delay, fork, put, take } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { authApi } from '@/features/authentication/authApi';
import { lifecycle } from '@/platform/lifecycle';
import { storage } from '@/platform/storage';
import { supportChat } from '@/platform/supportChat';
import { websiteData } from '@/platform/websiteData';
import { flushPersistedState } from '@/state/persistedState';
import { USER_CHANGED } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { logOut, setFCMToken } from '@/state/shared/actions';
import { briefly, guarded, select, takeEvery } from '@/state/workers';
import { configureApiInterceptor, dropCallsUnderWay } from './interceptors';

const UNFINISHED = 'unfinishedLogOut';
/** By then every slice has stored that it is empty. */
const LONGEST_WRITE = 1000;

/** Each step is taken whatever became of the one before: a log-out must not stop half-way. */
function* onLogOut(fcmToken: string | undefined, restartApp: boolean) {
  // Nothing waits for this: a log-in may follow at once, and must find the old session's end before it.
  yield* fork(guarded(storage.setItem), UNFINISHED, 'true');
  yield* briefly(authApi.logout)({ fcmToken });
  yield* briefly(supportChat.logout)();
  if (restartApp) yield* guarded(flushPersistedState)();
  else yield* delay(LONGEST_WRITE);
  yield* guarded(storage.removeItem)(UNFINISHED);
  if (restartApp) yield* call(lifecycle.restart);
}

const isRestored = (state: RootState) =>
  Object.values(state).every(slice => slice._persist?.rehydrated !== false);

/** An app that ended during a log-out has forgotten some of what was the user's, but not all. */
export function* finishLogOut() {
  if (!(yield* call(storage.getItem, UNFINISHED))) return;
  while (!(yield* select(isRestored))) yield* take(REHYDRATE);
  yield* put(logOut.request({ restartApp: false }));
}

export function* sessionWorker() {
  configureApiInterceptor();

  // The shared slice has forgotten the push token by the time a log-out gets here.
  let fcmToken: string | undefined;
  yield* takeEvery(setFCMToken, ({ payload }) => {
    fcmToken = payload;
  });
  yield* takeEvery(USER_CHANGED, dropCallsUnderWay);
  // Web pages know who was signed in, and would show it to whoever comes next.
  yield* takeEvery([logOut.request, USER_CHANGED], () => websiteData.clear());
  yield* takeEvery(logOut.request, ({ payload }) => {
    dropCallsUnderWay();
    logEventDeprecated(AnalyticEvents.LOG_OUT, payload);
    return onLogOut(fcmToken, Boolean(payload?.restartApp));
  });
}
