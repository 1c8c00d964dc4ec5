import type { Feature } from '@/navigation/feature';
import { snackbarsSlice } from './snackbars';
import { toastsSlice } from './toasts';
import { webviewSlice } from './webview';

export const notifications: Feature = {
  slices: { webview: webviewSlice, toasts: toastsSlice, snackbars: snackbarsSlice },
  screens: {
    WebViewModal: () => import('./WebViewModal'),
    PDFModal: () => import('./PDFModal'),
    NotificationsModal: () => import('./prompt/NotificationsModal'),
  },
};
