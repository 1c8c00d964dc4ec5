import type { PushMessage } from '@/platform/pushMessaging';
import { platformUtils } from '@/state/deviceInformation';

type PushData = NonNullable<PushMessage['data']>;

/** Whether a push comes from the service that sends campaigns. */
export const isCustomerIOPushNotification = ({ data }: PushMessage) => Boolean(data?.['CIO-Delivery-Token']);

/** The route to open: each platform carries it in a place of its own. */
export const getCustomerIOPushNotificationDeepLink = (data: PushData): string | undefined =>
  platformUtils.isIOS() ? (data as any).CIO?.push?.link : (data.link as string | undefined);

const parseField = (field: string) => (data: PushData) => {
  const text = data[field];
  if (!text) return undefined;
  try {
    return JSON.parse(String(text));
  } catch {
    return false;
  }
};

export const getCustomerIOPushNotificationRouteParams = parseField('routeParams');
export const getCustomerIOPushNotificationTriggerChatFlowParams = parseField('triggerChatFlowParams');
