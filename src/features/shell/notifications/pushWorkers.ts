import { Linking } from 'react-native';
import { call, put } from 'typed-redux-saga';
import { AnalyticEvents, CustomerIOEvent } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { ErrorCodes, ErrorMessage } from '@/analytics/errorCodes';
import { logError } from '@/analytics/errorLogger';
import { AppOpenSource, firebaseApi } from '@/analytics/firebaseApi';
import {
  getCustomerIOPushNotificationDeepLink,
  getCustomerIOPushNotificationRouteParams,
  getCustomerIOPushNotificationTriggerChatFlowParams,
  isCustomerIOPushNotification,
} from '@/analytics/messagingPushes';
import {
  triggerChatFlowByFlowRootId,
  triggerChatFlowByMessageType,
} from '@/features/assistant/chat/state/actions';
import { sendMessageAndSwitchTab } from '@/features/assistant/discover/discoverSlice';
import { navigatorNavigate } from '@/navigation/navigationService';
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
import { followEvents, select, startAll, takeEvery } from '@/state/workers';
import { toRouteName } from './launchPayload';
import { handleNotificationData, type PushDataMessage } from './pushData';

/** What a launch push asks for: a key that names what changed, or a route to open. */
export type LaunchNotification = PushDataMessage & { route?: string; params?: object };

type PushData = NonNullable<PushMessage['data']>;

const trackEnabled = () => trackEventInCustomerIO({ name: CustomerIOEvent.ENABLED_PUSH_NOTIFICATIONS });

/** Asks the push service, and remembers the answer. */
export function* hasPushNotificatonPermission() {
  const isAllowed = yield* call(pushMessaging.hasPermission);
  const wasAllowed = yield* select(selectIsNotificationsEnabled);
  if (isAllowed && !wasAllowed) yield* put(trackEnabled());
  yield* put(setIsNotificationsEnabled(isAllowed));
  return isAllowed;
}

function* requestNotificationPermission() {
  if (!(yield* hasPushNotificatonPermission())) {
    try {
      const isGranted = yield* call(pushMessaging.requestPermission);
      yield* put(setIsNotificationsEnabled(isGranted));
      if (isGranted) yield* put(trackEnabled());
    } catch {
      // The system doesn't ask: its settings are the only way left.
      yield* call(Linking.openSettings);
      return;
    }
  }
  // Also after a refusal: the backend is to know of it.
  yield* saveFCMToken();
}

export function* saveFCMToken() {
  try {
    yield* put(setFCMToken(yield* call(pushMessaging.token)));
  } catch (error) {
    try {
      logError(ErrorCodes.FCM, ErrorMessage.GET_FCM_TOKEN, error, yield* call(pushMessaging.registration));
    } catch (stateError) {
      logError(ErrorCodes.FCM, ErrorMessage.GET_FCM_TOKEN, stateError);
    }
  }
}

function* sendTokenToBackend() {
  const token = yield* select(fcmTokenSelector);
  if (!token || !(yield* select(isAuthenticatedUser))) return;
  const pushEnabled = yield* hasPushNotificatonPermission();
  yield* call(firebaseApi.setFcmToken, { token, pushEnabled });
}

/** Begins what a campaign's push has for the chat: a conversation, or a message from the user. */
function* startChat(data: PushData) {
  if (!(yield* select(isAuthenticatedUser))) return;
  const params = getCustomerIOPushNotificationTriggerChatFlowParams(data);
  if (!params || typeof params !== 'object') return;
  switch (data.triggerChatFlowType) {
    case 'flow_root_id':
      yield* put(triggerChatFlowByFlowRootId.request({ flowRootId: Number(params.flowRootId) }));
      break;
    case 'message_type':
      yield* put(triggerChatFlowByMessageType.request(params));
      break;
    case 'user_message':
      yield* put(sendMessageAndSwitchTab(params));
  }
}

const linkOf = (data: PushData) => ({
  route: getCustomerIOPushNotificationDeepLink(data),
  params: getCustomerIOPushNotificationRouteParams(data) || undefined,
});

// Nobody waits for the log of an opened push: an answer that never comes would hold up the app.
function logOpened(appState: 'background' | 'closed') {
  firebaseApi.logAppOpen(AppOpenSource.FROM_PUSH);
  logEventDeprecated(AnalyticEvents.OPENED_APP_FROM_NOTIFICATION, { app_state: appState });
}

/** Reads the push message that launched the app, and logs the open. */
export function* handleInitialNotification(): Generator<any, LaunchNotification | undefined, any> {
  const message = yield* call(pushMessaging.launchMessage);
  if (!message) return undefined;
  logOpened('closed');
  const { data } = message;
  if (!data || !isCustomerIOPushNotification(message)) return data;
  yield* startChat(data);
  const link = linkOf(data);
  return link.route ? link : undefined;
}

/** A push that brought the app back from the background. */
function* onOpened(message: PushMessage) {
  const { data } = message;
  if (data && isCustomerIOPushNotification(message)) {
    yield* startChat(data);
    const { route, params } = linkOf(data);
    // As after a start: campaigns lead into the app, where a visitor has nothing yet.
    if (route && (yield* select(isAuthenticatedUser))) navigatorNavigate(toRouteName(route), params);
  } else if (data) {
    yield* handleNotificationData(data, false);
  }
  logOpened('background');
}

function* onForegroundMessage({ data }: PushMessage) {
  if (data) yield* handleNotificationData(data, true);
}

function* onTokenRefresh(token: string) {
  yield* put(setFCMToken(token));
}

export function* pushWorker() {
  yield* takeEvery([setFCMToken.type, sendFCMToken.type], sendTokenToBackend);
  yield* takeEvery(notificationPermission.request, requestNotificationPermission);
  yield* startAll([
    () => followEvents(pushMessaging.onMessage, onForegroundMessage),
    () => followEvents(pushMessaging.onOpened, onOpened),
    () => followEvents(pushMessaging.onTokenRefresh, onTokenRefresh),
  ]);
}
