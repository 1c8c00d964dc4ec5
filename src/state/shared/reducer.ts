/*
 * Holds the shared slice of the app's state: session, device, screens, avatar, alerts and
 * payments. `on.set` copies a payload into one field, while `on.addCase` is used where a change
 * must merge, default or touch several fields. The cases for the backend's configuration are added
 * by `environmentCases` to the same reducer. Logging out and changing user both start again from
 * `initialState` and carry over chosen fields.
 */
import { format } from 'date-fns';
import { REHYDRATE } from 'redux-persist';
import { AppStateEventTypes, AVATAR_MODES, RequestState } from '@/config/enumerations';
import { action } from '../actions';
import { createReducer } from '../reducer';
import * as actions from './actions';
import { environmentCases } from './environmentCases';
import { type ChatThemeRecord, initialState, keptOnUserChange, type SharedState } from './sharedState';

/** The newest copy of a theme comes first, and is the only one. */
export const addChatTheme = (theme: ChatThemeRecord, themes: ChatThemeRecord[]) => [
  theme,
  ...themes.filter(({ id }) => id !== theme.id),
];

/**
 * Updates one request's state without disturbing the others, since they all live in the same map.
 */
const withRequest = (state: SharedState, change: SharedState['requests']): SharedState => ({
  ...state,
  requests: { ...state.requests, ...change },
});

export const sharedReducer = createReducer<SharedState>(initialState, on => {
  // Session and identity
  on.set(actions.setAPIAuthToken, 'apiAuthToken');
  on.set(actions.setCSRFToken, 'csrfToken');
  on.set(actions.setAuthorisationBearerToken, 'authorisationBearerToken');
  on.set(actions.setAuthenticated, 'authenticated');
  on.set(actions.setFCMToken, 'fcmToken');
  on.set(actions.setUserAgent, 'userAgent');
  on.set(actions.setAppsFlyerId, 'appsFlyerId');
  on.set(actions.setFirebaseAppInstanceId, 'firebaseAppInstanceId');
  on.set(actions.setBaseURL, 'baseURL');
  // A missing payload clears both ids instead of keeping the old ones; the id selectors then
  // return an empty string.
  on.addCase(actions.setDeviceIds, (state, { payload }) => ({
    ...state,
    deviceId: payload?.deviceId,
    devicePersistedId: payload?.devicePersistedId,
  }));
  // Runs on the request, so the state is cleared before the outcome of logging out is known.
  // Fields that are not listed here fall back to `initialState`, the environment included.
  on.addCase(actions.logOut.request, ({ baseURL, deviceId, networkConnected }) => ({
    ...initialState,
    baseURL,
    deviceId,
    // Else nobody would hear of a connection that returns later.
    networkConnected,
  }));
  // Copies the fields named in `keptOnUserChange` over a fresh state. A new field is therefore
  // dropped when the user changes unless it is added to that list.
  on.addCase(actions.userChanged, state => ({
    ...initialState,
    ...Object.fromEntries(keptOnUserChange.map(field => [field, state[field]])),
  }));
  on.addCase(actions.setSharedRequestState, (state, { payload: { key, value } }) =>
    withRequest(state, { [key]: value }),
  );
  on.addCase(actions.resendTwoFACode.success, state =>
    withRequest(state, { '2fa_resend_code': RequestState.SUCCESSFUL }),
  );
  // Success and failure write the same key, so the latest answer wins.
  on.addCase(actions.resendTwoFACode.failure, state =>
    withRequest(state, { '2fa_resend_code': RequestState.FAILURE }),
  );
  on.addCase(actions.sendDeviceRiskData.success, (state, { payload }) => ({
    ...state,
    socureDeviceSessionId: payload.deviceRiskSessionId,
  }));

  // Device and app state
  on.set(actions.changeConnectionStateAction, 'networkConnected');
  // Without a payload the state becomes UNKNOWN, not the previous value.
  on.addCase(actions.changeAppState, (state, { payload }) => ({
    ...state,
    appState: (payload ?? AppStateEventTypes.UNKNOWN) as AppStateEventTypes,
  }));
  // Merges, so an action may carry just the platform details that changed.
  on.addCase(actions.setDevicePlatform, (state, { payload }) => ({
    ...state,
    devicePlatform: { ...state.devicePlatform, ...payload },
  }));
  on.addCase(actions.setDeviceAccessibilityInfo, (state, { payload }) => ({
    ...state,
    deviceAccessibilityInfo: { ...state.deviceAccessibilityInfo, ...payload } as never,
  }));
  on.set(actions.setIsNotificationsEnabled, 'isNotificationsEnabled');
  // The count and the date move together. The date is text in month-first order and local time, so
  // it can't be ordered as a string: '12/31/2024' sorts after '01/01/2025'.
  on.addCase(actions.bumpNotificationModalCount, state => ({
    ...state,
    notificationReminderCount: state.notificationReminderCount + 1,
    lastNotificationsReminder: format(new Date(), 'MM/dd/yyyy'),
  }));
  on.set(actions.setPendingDeletionDate, 'pendingDeletionDate');
  on.set(actions.setIsCurrencyMasked, 'isCurrencyMasked');
  on.addCase(actions.openVirtualKeyboard, (state, { payload }) => ({
    ...state,
    virtualKeyboardHeight: payload.height,
  }));
  // Undefined, not zero, marks a closed keyboard.
  on.addCase(actions.closeVirtualKeyboard, state => ({ ...state, virtualKeyboardHeight: undefined }));
  on.addCase(actions.getUpcomingHolidays.success, (state, { payload }) => ({
    ...state,
    upcomingHolidays: payload ?? {},
  }));

  // Screens, splash and updates
  on.addCase(actions.navigatorRouteChange, (state, { payload }) => ({
    ...state,
    activeScreen: payload.routeName,
  }));
  on.addCase(actions.startSplashAnimation, state => ({ ...state, appIsReady: true }));
  on.set(actions.setCodePushVersion, 'codePushVersion');
  on.addCase(actions.setCodePushSyncStatus, (state, { payload }) => ({
    ...state,
    codepush: { ...state.codepush, syncStatus: payload },
  }));
  // Leaves `syncStatus` alone, as the status case leaves the byte counts alone; the two kinds of
  // action can arrive in either order.
  on.addCase(actions.setCodePushDowloadProgress, (state, { payload: { totalBytes, receivedBytes } }) => ({
    ...state,
    codepush: { ...state.codepush, downloadTotalBytes: totalBytes, downloadReceivedBytes: receivedBytes },
  }));
  // Merges at two levels: other modals stay as they are, and so do fields of this modal that the
  // payload omits. With `{ visible: true, step: 2 }` stored, a payload state of `{ visible: false
  // }` leaves `{ visible: false, step: 2 }`. A modal without an entry yet starts from an empty
  // one.
  on.addCase(actions.setModalState, (state, { payload }) => ({
    ...state,
    modals: { ...state.modals, [payload.name]: { ...state.modals[payload.name], ...payload.state } },
  }));
  on.addCase(actions.setTabBadge, (state, { payload }) => ({
    ...state,
    tabBadges: { ...state.tabBadges, ...payload },
  }));
  // Each screen's entry is replaced whole, while the heights of other screens remain.
  on.addCase(actions.setBorrowTabDetails, (state, { payload: { screen, height } }) => ({
    ...state,
    borrowTabDetails: { ...state.borrowTabDetails, [screen]: { height } },
  }));
  on.set(actions.setDeepLinkFollowed, 'deepLinkFollowed');
  on.addCase(actions.setUsedRouteDropDown, state => ({ ...state, usedRouteDropdown: true }));
  on.set(actions.setShouldFireConfetti, 'shouldFireConfetti');
  on.set(actions.setShowOnboarding, 'showOnboarding');
  on.set(actions.setChatNavigationActiveTab, 'chatNavigationActiveTab');

  // The assistant's avatar and the conversation's themes
  on.addCase(actions.setAvatarMode, (state, { payload }) => ({
    ...state,
    avatarMode: payload,
    isAvatarHidden: false,
  }));
  // Keeps `avatarMode`, so `showAvatar` brings back the same avatar.
  on.addCase(actions.hideAvatar, state => ({ ...state, isAvatarHidden: true }));
  on.addCase(actions.showAvatar, state => ({ ...state, isAvatarHidden: false }));
  // The theme is stored and made current whatever screen is showing, but the avatar changes only
  // on the chat screen. Elsewhere the present mode stays.
  on.addCase(actions.getChatTheme.success, (state, { payload: theme }) => {
    // Either kind of logo is enough for the themed avatar; an empty image URL counts as none.
    const themedMode = theme.logoImageUrl || theme.logoLottieJson ? AVATAR_MODES.THEME : AVATAR_MODES.NORMAL;
    return {
      ...state,
      currentChatThemeId: theme.id,
      avatarMode: state.activeScreen === 'ChatScreen' ? themedMode : state.avatarMode,
      chatThemes: addChatTheme(theme, state.chatThemes),
    };
  });
  // Only the choice is dropped. The themes themselves stay in `chatThemes`, where they can still
  // be found by id.
  on.addCase(actions.clearChatTheme, state => ({
    ...state,
    currentChatThemeId: undefined,
    avatarMode: AVATAR_MODES.NORMAL,
  }));

  environmentCases(on);

  // The rest
  on.addCase(actions.setDismissableAlert, (state, { payload }) => ({
    ...state,
    dismissedAlerts: [...state.dismissedAlerts, payload],
  }));
  // Payments are kept by name, so several can be unsettled at once. Storing an empty value under a
  // name makes `selectIsPaying` false for it.
  on.addCase(actions.notePayment, (state, { payload: { name, payment } }) => ({
    ...state,
    unsettledPayments: { ...state.unsettledPayments, [name]: payment },
  }));
  on.addCase(actions.setHasCheckedFinancialHealth, state => ({
    ...state,
    hasCheckedFinancialHealth: true,
  }));
  // Replaces the whole `events` object, so an `eventId` set earlier is lost unless the payload
  // carries it; the next case merges instead.
  on.set(actions.setEventsToken, 'events');
  on.addCase(actions.setEventId, (state, { payload }) => ({
    ...state,
    events: { ...state.events, eventId: payload },
  }));
  // Raises a flag once redux-persist reports that stored state has been read; the restored values
  // in the action are not used here.
  on.addCase(action()(REHYDRATE), state => ({ ...state, rehydrateFinished: true }));
});
