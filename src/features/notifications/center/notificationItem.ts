/*
 * Turns the backend's notification records into the items the app works with.
 * transformRawNotifications reads the list out of the document and rebuilds each record field by
 * field, so a field not named there doesn't reach the item. Two fields change on the way:
 * createdAt goes through formatISODate, and the call to action is cut down to what its kind needs.
 * The remaining fields are passed on as they came, triggeredAt included.
 */
import { type Document, deserializeJsonList, readEach } from '@/api/records';
import { formatISODate } from '@/utils/dates';

/**
 * These texts are compared with the backend's primaryCtaTypeKey. extractServiceNotificationPayload
 * in launchPayload.ts tests for the literal 'app_route', so a change to APP_ROUTE has to be made
 * there too.
 */
export const NotificationsCenterItemType = {
  CHAT_FLOW_ROOT_ID: 'flow_root_id',
  APP_ROUTE: 'app_route',
  WEBVIEW_LINK: 'webview_link',
  MESSAGE_TYPE: 'message_type',
  DEEPLINK: 'deeplink',
  NO_CTA: 'no_cta',
} as const;
export type NotificationsCenterItemType =
  (typeof NotificationsCenterItemType)[keyof typeof NotificationsCenterItemType];

export const NotificationCenterLevel = {
  URGENT: 'urgent',
  INFO: 'info',
  INFO_WITH_ACTION: 'info_with_action',
  SUCCESS: 'success',
} as const;
export type NotificationCenterLevel = (typeof NotificationCenterLevel)[keyof typeof NotificationCenterLevel];

/** Where a notification was pressed. */
export const BaseNotificationItemAppLocation = {
  NOTIFICATION_BAR: 'notification_bar',
  NOTIFICATIONS_CENTER_SCREEN: 'notifications_center_screen',
} as const;
export type BaseNotificationItemAppLocation =
  (typeof BaseNotificationItemAppLocation)[keyof typeof BaseNotificationItemAppLocation];

type CallToAction = { value?: string; text?: string; type?: string; key?: string };

export type NotificationsCenterItem = {
  id: string;
  displayText: string;
  level: NotificationCenterLevel;
  triggeredAt?: string;
  /** The backend wants it marked as new. */
  showUnreadState?: boolean;
  /** The user's own day. */
  createdAt: string;
  primaryCtaTypeKey: NotificationsCenterItemType;
  primaryCtaTypeData?: CallToAction;
};
/**
 * The raw record may hold null for the call to action; the finished item has only an object or
 * undefined.
 */
type RawNotification = Omit<NotificationsCenterItem, 'primaryCtaTypeData'> & {
  primaryCtaTypeData?: CallToAction | null;
};

function transformConditionalData(key: NotificationsCenterItemType, data?: CallToAction | null) {
  if (key === NotificationsCenterItemType.NO_CTA) return undefined;
  // Missing or null data becomes an object whose fields are undefined, not an error. The field key
  // is renamed because the parameter key already holds the kind.
  const { value, text, type, key: messageType } = data ?? {};
  // With 'message_type', { value: 'v', text: 'Talk', type: 'a', key: 'b' } becomes { type: 'a',
  // key: 'b', text: 'Talk' }; with 'app_route' the same data becomes { value: 'v', text: 'Talk' }.
  return key === NotificationsCenterItemType.MESSAGE_TYPE
    ? { type, key: messageType, text }
    : { value, text };
}

export function transformRawNotifications(document: Document): NotificationsCenterItem[] {
  return readEach(
    deserializeJsonList<RawNotification>(document, true),
    ({
      id,
      displayText,
      level,
      triggeredAt,
      showUnreadState,
      createdAt,
      primaryCtaTypeKey,
      primaryCtaTypeData,
    }) => ({
      id,
      displayText,
      level,
      triggeredAt,
      showUnreadState,
      createdAt: formatISODate(createdAt),
      primaryCtaTypeKey,
      primaryCtaTypeData: transformConditionalData(primaryCtaTypeKey, primaryCtaTypeData),
    }),
  );
}
