/*
 * Three separate sagas answer shared actions by calling the device: haptics, the clipboard and the
 * share sheet. Each exported worker only registers a listener, and the handler beside it does the
 * work when its action arrives. What comes of it goes on as a toast or snackbar action, as
 * analytics events, or, for haptics, nowhere at all.
 */
import { call, put } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { CopyToClipboardNotificationType } from '@/config/enumerations';
import { SnackbarPosition, SnackbarType, snackbarShow } from '@/notices/snackbarsSlice';
import { sayThatItFailed, send, ToastType } from '@/notices/toasts';
import { clipboard } from '@/platform/clipboard';
import { haptics } from '@/platform/haptics';
import { shareSheet } from '@/platform/shareSheet';
import { platformUtils } from '@/state/deviceInformation';
import { copyToClipboard, openShareSheet, triggerHapticFeedback } from '@/state/shared/actions';
import { takeEvery } from '@/state/workers';
import { sharedStrings } from '@/utils/copy';

const CONFIRMATION_TIME = 3000;

function onTriggerHapticFeedback({ payload }: ReturnType<typeof triggerHapticFeedback>) {
  // On other platforms the action ends here without effect, so a caller can dispatch it without
  // asking for the platform.
  if (platformUtils.isIOS()) haptics.generate(payload);
}

export function* hapticsWorker() {
  yield* takeEvery(triggerHapticFeedback, onTriggerHapticFeedback);
}

function* onCopyToClipboard({ payload }: ReturnType<typeof copyToClipboard>) {
  const { value, notificationText, notificationType } = payload;
  // The confirmation comes after the write, so a write that throws is never announced as copied.
  yield* call(clipboard.write, value);
  // An empty text falls back to the shared one as well, not only a missing one.
  const text = notificationText || sharedStrings.COPY_TO_CLIPBOARD_NOTIFICATION;
  const autoDismissAfter = CONFIRMATION_TIME;
  // Only the Toast type gives a toast. Any other type, or none, gives the snackbar.
  yield* put(
    notificationType === CopyToClipboardNotificationType.Toast
      ? send({ id: 'text-copied', text, type: ToastType.success, autoDismissAfter })
      : snackbarShow({
          text,
          type: SnackbarType.SUCCESS,
          position: SnackbarPosition.ABOVE,
          autoDismissAfter,
        }),
  );
}

export function* clipboardWorker() {
  yield* takeEvery(copyToClipboard, onCopyToClipboard);
}

function* onOpenShareSheet({ payload }: ReturnType<typeof openShareSheet>) {
  const { message, url, msgUuid, source } = payload;
  // The events keep text and link as they were passed in, even where the sheet gets both joined
  // into one text.
  const details = { message, url, msgUuid, source };
  logEventDeprecated(AnalyticEvents.SHARE_CLICKED, details);
  // Only iOS passes a link beside the text.
  const text = platformUtils.isIOS() || !url ? message : `${message} ${url}`;
  try {
    const { shared, activityType } = yield* call(shareSheet.open, { message: text, url });
    if (shared) logEventDeprecated(AnalyticEvents.SHARE_SUCCESS, { sharedTo: activityType, ...details });
    else logEventDeprecated(AnalyticEvents.SHARE_DISMISSED, details);
  } catch (error) {
    // An error from the sheet is told to the user, logged, and goes no further than this handler.
    yield* sayThatItFailed();
    logEventDeprecated(AnalyticEvents.SHARE_ERROR, { ...details, error: String(error) });
  }
}

export function* shareSheetWorker() {
  yield* takeEvery(openShareSheet, onOpenShareSheet);
}
