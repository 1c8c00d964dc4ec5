/*
 * Reads the notifications and tells the backend when one was pressed.
 */
import { buildApiPayload, endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import { type Document, UnfitAnswer } from '@/api/records';
import { transformRawNotifications } from './notificationItem';

const url = '/api/v1/service_notifications';

export const notificationsCenterApi = {
  getNotifications: () =>
    endpoint(http.get<Document>(url), document => {
      // The flag in meta decides whether the user has a centre, so an answer without meta is
      // refused whole rather than taken for a no.
      if (!document.meta) throw new UnfitAnswer('Nobody says whether there is a centre');
      return {
        notificationCenterItems: transformRawNotifications(document),
        meta: { showNotificationCenter: document.meta['show-notification-center'] === true },
      };
    }),
  // The id is escaped to stay one path segment: a/b becomes a%2Fb.
  markNotificationAsTriggered: ({ id, triggeredAt }: { id: string; triggeredAt: string }) =>
    endpoint(
      http.patch(`${url}/${encodeURIComponent(id)}`, buildApiPayload({ triggered_at: triggeredAt })),
      () => undefined,
    ),
};
