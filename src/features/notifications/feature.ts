/*
 * Registers the state slices, screens and wrapper section of the notifications feature. The slices
 * are imported directly, so their reducers come with this module, while screens and the section
 * are functions that import their code when called. The webview, toast and snackbar slices bring
 * their own sagas; the notification center and the screen templates add theirs through lateSagas,
 * which resolves to the rootSaga of a separate module.
 */
import type { Feature } from '@/navigation/feature';
import { notificationsCenterSlice } from './center/notificationsCenterSlice';
import { screenTemplatesSlice } from './prompts/screenTemplates';
import { snackbarsSlice } from './snackbars';
import { toastsSlice } from './toasts';
import { webviewSlice } from './webview';

/** How Fenu speaks up outside the conversation. */
export const notifications: Feature = {
  slices: {
    webview: webviewSlice,
    toasts: toastsSlice,
    snackbars: snackbarsSlice,
    notificationsCenter: {
      ...notificationsCenterSlice,
      // Importing the workers at the top instead would load them together with the slice. The
      // spread comes first so that lateSagas is added to the slice's own fields.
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
    // The key has to match the name in Routes: pushData.ts opens this screen as
    // Routes.NotificationsCenterScreen.
    NotificationsCenterScreen: () => import('./center/NotificationsCenterScreen'),
    ScreenTemplatesInitialMigrationDescriptionWithIcon: () => import('./prompts/DescriptionWithIcon'),
    ScreenTemplatesInitialMigrationHeadingWithChatMessages: () => import('./prompts/HeadingWithChatMessages'),
    ScreenTemplatesInitialMigrationListWithHeroImage: () => import('./prompts/ListWithHeroImage'),
    ScreenTemplatesInitialMigrationMultiScreenSuccess: () => import('./prompts/MultiScreenSuccess'),
    ScreenTemplatesInterstitialChatMessagesAnimated: () => import('./prompts/AnimatedInterstitial'),
    // Both bottom sheet names load the same module, so a change to its default component affects
    // the two of them.
    ScreenTemplatesModalBottomSheetEditorial: () => import('./prompts/BottomSheet'),
    ScreenTemplatesModalBottomSheetList: () => import('./prompts/BottomSheet'),
  },
  sections: { NotificationWrapper: () => import('./center/NotificationWrapper') },
};
