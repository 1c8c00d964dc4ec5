/*
 * Turns the backend's notification records into the items that the rest of the notification centre
 * works with, and holds the constants for their levels, calls to action and places. Each constant
 * object doubles as a type of its values, so one name serves both in code and in signatures. The
 * type arguments given to the field readers are gone at run time, so a level or key that is not
 * listed here can still come through as text.
 */
import { dateOf, flagOf, needed, recordOf, textOf } from '@/api/fields';
import { type Document, type RawResource, readList } from '@/api/records';
import { formatISODate } from '@/utils/dates';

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
  /**
   * Says which fields of primaryCtaTypeData to expect: type and key for MESSAGE_TYPE, value for
   * the others, and no data at all for NO_CTA.
   */
  primaryCtaTypeKey: NotificationsCenterItemType;
  primaryCtaTypeData?: CallToAction;
};
/**
 * The key decides the shape. For message_type the record's type, key and text are kept and a value
 * is dropped; for app_route it is value and text.
 */
function toCallToAction(key: string, value: unknown): CallToAction | undefined {
  if (key === NotificationsCenterItemType.NO_CTA) return undefined;
  const raw = recordOf(value);
  const text = textOf(raw?.text);
  return key === NotificationsCenterItemType.MESSAGE_TYPE
    ? { type: textOf(raw?.type), key: textOf(raw?.key), text }
    : { value: textOf(raw?.value), text };
}

/** One that says nothing is none. */
function toItem(raw: RawResource): NotificationsCenterItem {
  // Settled first because the data below is read according to it. A missing key means no button.
  const primaryCtaTypeKey =
    textOf<NotificationsCenterItemType>(raw.primaryCtaTypeKey) ?? NotificationsCenterItemType.NO_CTA;
  return {
    id: raw.id,
    displayText: needed(textOf(raw.displayText), 'text'),
    level: textOf<NotificationCenterLevel>(raw.level) ?? NotificationCenterLevel.INFO,
    triggeredAt: dateOf(raw.triggeredAt),
    showUnreadState: flagOf(raw.showUnreadState),
    createdAt: formatISODate(dateOf(raw.createdAt) ?? ''),
    primaryCtaTypeKey,
    primaryCtaTypeData: toCallToAction(primaryCtaTypeKey, raw.primaryCtaTypeData),
  };
}

export const transformRawNotifications = (document: Document): NotificationsCenterItem[] =>
  readList(document, toItem);
