/*
 * Keeps the push token and the push permission up to date and reacts to push messages that arrive
 * or are opened. Tokens from saveFCMToken and from a token refresh take one path: they are
 * dispatched as setFCMToken, and the watcher in pushWorker then sends the stored token to the
 * backend. Permission answers go through rememberPermission, which also reports when push becomes
 * enabled. A push that launched the app is returned to the caller of handleInitialNotification,
 * while one opened from the background navigates right away.
 */
import { eventChannel } from 'redux-saga';
import { call, put, take } from 'typed-redux-saga';
import { AnalyticEvents, CustomerIOEvent, FenuActionCategory } from '@/analytics/analyticsEventNames';
import { logEventDeprecated, logFenuAction } from '@/analytics/analyticsLogging';
import { ErrorCodes, ErrorMessage } from '@/analytics/errorCodes';
import { logError } from '@/analytics/errorLogger';
import { AppOpenSource, firebaseApi } from '@/analytics/firebaseApi';
import {
  getCustomerIOPushNotificationDeepLink,
  getCustomerIOPushNotificationRouteParams,
  isCustomerIOPushNotification,
} from '@/analytics/messagingPushes';
import { navigatorNavigate } from '@/navigation/navigationService';
import { isRouteKey, Routes } from '@/navigation/routes';
import { type PushMessage, pushMessaging } from '@/platform/pushMessaging';
import {
  notificationPermission,
  sendFCMToken,
  setFCMToken,
  setIsNotificationsEnabled,
  trackEventInCustomerIO,
} from '@/state/shared/actions';
import {
  fcmTokenSelector,
  isAuthenticatedUser,
  selectIsNotificationsEnabled,
} from '@/state/shared/selectors';
import { guarded, select, startAll, takeEvery } from '@/state/workers';

/** What a launch push asks for: a key that names what changed, or a route to open. */
export type LaunchNotification = { key?: string; payload?: string; route?: string; params?: object };

export function* saveFCMToken() {
  try {
    // A failure is logged and not passed on, so onPermissionRequest and other callers carry on,
    // and no new token is dispatched. The push service's functions are given to call without their
    // object, so they must not rely on this.
    yield* put(setFCMToken(yield* call(pushMessaging.token)));
  } catch (error) {
    logError(ErrorCodes.FCM, ErrorMessage.GET_FCM_TOKEN, error);
  }
}

/** Asks the push service, and remembers the answer. */
export function* hasPushNotificatonPermission() {
  const isAllowed = yield* call(pushMessaging.hasPermission);
  yield* rememberPermission(isAllowed);
  return isAllowed;
}

function* rememberPermission(isAllowed: boolean) {
  // The old value has to be read before the new one is stored, or the comparison below would see
  // the new one. The event is sent only on a change to allowed: false then true sends it, true
  // then true does not.
  const wasAllowed = yield* select(selectIsNotificationsEnabled);
  yield* put(setIsNotificationsEnabled(isAllowed));
  if (isAllowed && !wasAllowed) {
    yield* put(trackEventInCustomerIO({ name: CustomerIOEvent.ENABLED_PUSH_NOTIFICATIONS }));
  }
}

/** Reads the push message that launched the app, and logs the open. */
export function* handleInitialNotification(): Generator<any, LaunchNotification | undefined, any> {
  const message = yield* call(pushMessaging.launchMessage);
  // An ordinary launch has no message; it is not logged as opened from a push.
  if (!message?.data) return undefined;
  firebaseApi.logAppOpen(AppOpenSource.FROM_PUSH);
  logEventDeprecated(AnalyticEvents.OPENED_APP_FROM_NOTIFICATION, { app_state: 'closed' });
  return toLaunchNotification(message);
}

const toLaunchNotification = (message: PushMessage): LaunchNotification => {
  // Other messages already carry key, payload or route in their data and pass unchanged. For
  // Customer.io the route and its parameters are extracted from the data, and an empty result for
  // the parameters becomes undefined. The route is not checked here; onOpened does that itself.
  if (!isCustomerIOPushNotification(message)) return message.data as LaunchNotification;
  return {
    route: getCustomerIOPushNotificationDeepLink(message.data!),
    params: getCustomerIOPushNotificationRouteParams(message.data!) || undefined,
  };
};

function* sendTokenToBackend() {
  const token = yield* select(fcmTokenSelector);
  // Nothing is sent until there is both a token and a logged-in user. Dispatching sendFCMToken
  // tries again with the token in the store.
  if (!token || !(yield* select(isAuthenticatedUser))) return;
  const pushEnabled = yield* call(pushMessaging.hasPermission);
  yield* call(firebaseApi.setFcmToken, { token, pushEnabled });
}

function* onPermissionRequest() {
  // The token is fetched even after a refusal, and storing it triggers sendTokenToBackend, which
  // asks for the permission anew and so reports the current answer.
  yield* rememberPermission(yield* call(pushMessaging.requestPermission));
  yield* saveFCMToken();
}

/** Takes messages one after the other, for as long as the app lives. */
const listenTo = (subscribe: (emit: (value: any) => void) => () => void, handle: (value: any) => any) =>
  function* () {
    // An event channel has no buffer by default, so a message emitted while no take is waiting is
    // dropped. Handlers given to listenTo should therefore finish without long waits.
    const channel = eventChannel<NonNullable<unknown>>(subscribe);
    for (;;) yield* guarded(handle)(yield* take(channel));
  };

function onForegroundMessage({ data }: PushMessage) {
  if (data?.key) logFenuAction(FenuActionCategory.DATA_NOTIFICATION_RECEIVED, { key: data.key });
}

function onOpened(message: PushMessage) {
  firebaseApi.logAppOpen(AppOpenSource.FROM_PUSH);
  logEventDeprecated(AnalyticEvents.OPENED_APP_FROM_NOTIFICATION, { app_state: 'background' });
  const { route, params } = toLaunchNotification(message);
  // The name comes from the message, so it is checked before it is used to look up a route.
  if (isRouteKey(route)) navigatorNavigate(Routes[route], params);
}

export function* pushWorker() {
  // The watchers are set up before the listeners start, so that a token dispatched by the refresh
  // listener finds sendTokenToBackend already waiting.
  yield* takeEvery([setFCMToken.type, sendFCMToken.type], sendTokenToBackend);
  yield* takeEvery(notificationPermission.request, onPermissionRequest);
  yield* startAll([
    listenTo(pushMessaging.onMessage, onForegroundMessage),
    listenTo(pushMessaging.onOpened, onOpened),
    listenTo(pushMessaging.onTokenRefresh, function* (token: string) {
      yield* put(setFCMToken(token));
    }),
  ]);
}
