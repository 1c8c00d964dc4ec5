import type { RootState } from '@/state/rootState';

type NotificationsCenter = {
  notifications?: { id: string }[];
  seenNotifications?: string[];
  showNotificationCenter?: boolean;
};
const center = (state: RootState) =>
  (state as { notificationsCenter?: NotificationsCenter }).notificationsCenter ?? {};

/** Whether the user has a notification centre. Nobody does as long as the app fetches none. */
export const selectShowNotificationCenter = (state: RootState) =>
  Boolean(center(state).showNotificationCenter);

export function hasUnseenNotificationCenterItems(state: RootState) {
  const { notifications = [], seenNotifications = [] } = center(state);
  return notifications.some(({ id }) => !seenNotifications.includes(id));
}
