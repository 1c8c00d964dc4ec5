/*
 * Registers everything the app shows outside the chat: the state slices, the screens and the bar
 * over the tabs. Screens and sagas are given as functions that import their module when called, so
 * building this object loads none of them. Reducers are different: they come in with the imports
 * above, so state exists before any saga does.
 */
import type { Feature } from '@/navigation/feature';
import { snackbarsSlice } from '@/notices/snackbarsSlice';
import { toastsSlice } from '@/notices/toasts';
import { webviewSlice } from '@/notices/webview';
import { notificationsCenterSlice } from './center/notificationsCenterSlice';
import { screenTemplatesSlice } from './prompts/screenTemplates';

/** How Fenu speaks up outside the conversation. */
export const notifications: Feature = {
  slices: {
    webview: webviewSlice,
    toasts: toastsSlice,
    snackbars: snackbarsSlice,
    notificationsCenter: {
      ...notificationsCenterSlice,
      // Added here and not in the slice, whose module the workers import themselves.
      lateSagas: () => import('./center/notificationsCenterWorkers').then(({ rootSaga }) => rootSaga),
    },
    screenTemplates: {
      ...screenTemplatesSlice,
      lateSagas: () => import('./prompts/screenTemplatesWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  screens: {
    WebViewModal: () => import('./WebViewModal'),
    PDFModal: () => import('./PDFModal'),
    NotificationsModal: () => import('./prompt/NotificationsModal'),
    NotificationsCenterScreen: () => import('./center/NotificationsCenterScreen'),
    ScreenTemplatesInitialMigrationDescriptionWithIcon: () =>
      import('./prompts/ScreenTemplatesInitialMigrationDescriptionWithIcon'),
    ScreenTemplatesInitialMigrationHeadingWithChatMessages: () =>
      import('./prompts/ScreenTemplatesInitialMigrationHeadingWithChatMessages'),
    ScreenTemplatesInitialMigrationListWithHeroImage: () =>
      import('./prompts/ScreenTemplatesInitialMigrationListWithHeroImage'),
    ScreenTemplatesInitialMigrationMultiScreenSuccess: () =>
      import('./prompts/ScreenTemplatesInitialMigrationMultiScreenSuccess'),
    ScreenTemplatesInterstitialChatMessagesAnimated: () =>
      import('./prompts/ScreenTemplatesInterstitialChatMessagesAnimated'),
    // Both bottom sheets share one component under two route names, so a change to it shows in
    // both.
    ScreenTemplatesModalBottomSheetEditorial: () => import('./prompts/BottomSheet'),
    ScreenTemplatesModalBottomSheetList: () => import('./prompts/BottomSheet'),
  },
  sections: { NotificationWrapper: () => import('./center/NotificationWrapper') },
};
