/*
 * Does the work behind two actions: fetching the notifications, and carrying out what a pressed
 * button promises. A fetch is logged and then ends in the success or the failure action, which is
 * what lowers the slice's loading flag. A press is logged, told to the backend and then turned
 * into a chat flow, a route, a web page or a link.
 */
import { Linking } from 'react-native';
import { call, put } from 'typed-redux-saga';
import { AnalyticsStatusType } from '@/analytics/analyticsEnums';
import { logEventApiResponse, logEventDeprecated } from '@/analytics/analyticsLogging';
import {
  triggerChatFlowByFlowRootId,
  triggerChatFlowByMessageType,
} from '@/features/assistant/chat/state/actions';
import { navigatorNavigate } from '@/navigation/navigationService';
import { type RouteName, Routes } from '@/navigation/routes';
import { sayThatItFailed } from '@/notices/toasts';
import { openWebviewURL } from '@/notices/webview';
import { untilFetched } from '@/state/fetches';
import { briefly, on } from '@/state/workers';
import { type NotificationsCenterItem, NotificationsCenterItemType as Type } from './notificationItem';
import { notificationsCenterApi } from './notificationsCenterApi';
import { getServiceNotifications, onNotificationItemPress } from './notificationsCenterSlice';

const EVENT = 'get_service_notifications_response';

/**
 * The result tells untilFetched how it went: true once the data is in the store, false after a
 * failure.
 */
function* onGetNotifications() {
  const { data } = yield* call(notificationsCenterApi.getNotifications);
  if (!data) {
    logEventApiResponse({ name: EVENT, statusType: AnalyticsStatusType.FAILED });
    yield* put(getServiceNotifications.failure());
    return false;
  }
  const { showNotificationCenter } = data.meta;
  const extra = { data, showNotificationCenter };
  logEventApiResponse({ name: EVENT, statusType: AnalyticsStatusType.SUCCESS, extra });
  yield* put(getServiceNotifications.success(data));
  return true;
}

/**
 * One time stamp serves both the event and the backend, so the two agree.
 */
function* onPress({ payload }: ReturnType<typeof onNotificationItemPress>) {
  const { id, appLocation, primaryCtaTypeKey } = payload;
  const triggeredAt = new Date().toISOString();
  logEventDeprecated('notifications_center_item_pressed', {
    triggeredAt,
    notificationId: id,
    appLocation,
    primaryCtaTypeKey,
  });
  // The user waits for what the button promises, and not for the backend to hear of it.
  yield* briefly(() => notificationsCenterApi.markNotificationAsTriggered({ id, triggeredAt }))();
  yield* act(payload);
}

/**
 * NO_CTA comes without data, hence the default object, and has no case, so nothing happens. The
 * empty defaults stand in for fields the other kinds do not have.
 */
function* act({ primaryCtaTypeKey, primaryCtaTypeData = {} }: NotificationsCenterItem) {
  const { value = '', type = '', key = '' } = primaryCtaTypeData;
  switch (primaryCtaTypeKey) {
    case Type.CHAT_FLOW_ROOT_ID:
      // The flow is asked for before the chat opens; MESSAGE_TYPE keeps the same order.
      yield* put(triggerChatFlowByFlowRootId.request({ flowRootId: value }));
      navigatorNavigate(Routes.ChatScreen);
      break;
    case Type.MESSAGE_TYPE:
      yield* put(triggerChatFlowByMessageType.request({ feature: type, messageType: key }));
      navigatorNavigate(Routes.ChatScreen);
      break;
    case Type.APP_ROUTE:
      navigatorNavigate(value as RouteName);
      break;
    case Type.WEBVIEW_LINK:
      yield* put(openWebviewURL({ url: value }));
      break;
    case Type.DEEPLINK:
      try {
        // The pair keeps Linking as this for openURL. It rejects when nothing can open the link,
        // and then the user gets a message instead of a saga that dies.
        yield* call([Linking, Linking.openURL], value);
      } catch {
        yield* sayThatItFailed();
      }
      break;
  }
}

export function* rootSaga() {
  yield* on(getServiceNotifications.request, untilFetched(onGetNotifications));
  yield* on(onNotificationItemPress, onPress);
}
