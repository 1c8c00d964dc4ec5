/*
 * Holds the fetched notifications, whether the user has a centre, and the ids of those already
 * seen. A request raises the loading flag, and success or failure lowers it; success also replaces
 * the list. What is new is not stored but worked out by comparing the list with the seen ids.
 * Signing out or changing user clears everything except those ids.
 */
import type { SliceModule } from '@/navigation/feature';
import { action, asyncAction } from '@/state/actions';
import { type Cases, createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { createDeepEqualSelector } from '@/state/selectors';
import { logOut, userChanged } from '@/state/shared/actions';
import type { BaseNotificationItemAppLocation, NotificationsCenterItem } from './notificationItem';

type NotificationsCenterState = {
  loading: boolean;
  notifications: NotificationsCenterItem[];
  /** Whether the user has a notification centre at all. */
  showNotificationCenter: boolean;
  /** Ids. */
  seenNotifications: string[];
};

/**
 * Adds this slice to the shared state type. The key has to be the one the feature registers the
 * slice under.
 */
declare module '@/state/rootState' {
  interface RootState {
    notificationsCenter: NotificationsCenterState;
  }
}

export const getServiceNotifications = asyncAction<
  undefined,
  { notificationCenterItems: NotificationsCenterItem[]; meta: { showNotificationCenter: boolean } }
>()('GET_NOTIFICATIONS_REQUEST', 'GET_NOTIFICATIONS_SUCCESS', 'GET_NOTIFICATIONS_FAILURE');
export const markNotificationsAsSeen = action<string[]>()('MARK_NOTIFICATION_AS_SEEN');
/**
 * Carries the whole notification, so the saga needs no lookup and a refetch in between cannot
 * change what the press does.
 */
export const onNotificationItemPress = action<
  NotificationsCenterItem & { appLocation: BaseNotificationItemAppLocation }
>()('ON_NOTIFICATION_ITEM_PRESS');

const initialState: NotificationsCenterState = {
  loading: false,
  notifications: [],
  showNotificationCenter: false,
  seenNotifications: [],
};

const build = (on: Cases<NotificationsCenterState>) => {
  // Whoever comes back has seen what they had seen. What they were told stands here for nobody else.
  for (const gone of [logOut.request, userChanged]) {
    on.addCase<unknown>(gone, ({ seenNotifications }) => ({ ...initialState, seenNotifications }));
  }
  on.addCase(getServiceNotifications.request, state => ({ ...state, loading: true }));
  // The old list and the old flag stay, so a failed refresh takes nothing from the user.
  on.addCase(getServiceNotifications.failure, state => ({ ...state, loading: false }));
  on.addCase(getServiceNotifications.success, (state, { payload }) => ({
    ...state,
    loading: false,
    notifications: payload.notificationCenterItems,
    showNotificationCenter: payload.meta.showNotificationCenter,
  }));
  // A union without duplicates: 1 and 2 seen, then 2 and 3 marked, gives 1, 2, 3. Marking the same
  // ids again adds nothing.
  on.addCase(markNotificationsAsSeen, (state, { payload }) => ({
    ...state,
    seenNotifications: [...new Set([...state.seenNotifications, ...payload])],
  }));
};
/**
 * Both are 'keep' because the cases above handle signing out and a change of user themselves.
 */
const reducer = createReducer(initialState, build, { onLogOut: 'keep', onUserChange: 'keep' });

const slice = (state: RootState) => state.notificationsCenter;
export const selectNotifications = (state: RootState) => slice(state).notifications;
export const selectNotificationCenterLoading = (state: RootState) => slice(state).loading;
export const selectShowNotificationCenter = (state: RootState) => slice(state).showNotificationCenter;
/**
 * False for an empty list, and seen ids that are no longer listed do not count.
 */
export const hasUnseenNotificationCenterItems = (state: RootState) =>
  slice(state).notifications.some(({ id }) => !slice(state).seenNotifications.includes(id));
/** The same object as long as it says the same. */
export const selectUrgentNotification = createDeepEqualSelector([selectNotifications], notifications =>
  notifications.find(({ level }) => level === 'urgent'),
);

/**
 * The loading flag is not persisted: restored as true, it would show a spinner with no request
 * behind it.
 */
export const notificationsCenterSlice = {
  reducer,
  initialState,
  persist: { whitelist: ['notifications', 'showNotificationCenter', 'seenNotifications'] },
} satisfies SliceModule<NotificationsCenterState>;
