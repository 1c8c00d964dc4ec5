/*
 * Reads and changes the quick cover settings, and keeps the store in line with what the backend
 * holds. A submission is followed by another read in either case, except that a failed one without
 * previous settings leaves them alone. Analytics of the outcome, the caller's callback and the
 * error snackbar hang on the success and failure actions, not on the submission itself.
 */
import { call, put } from 'typed-redux-saga';
import { AnalyticsStatusType } from '@/analytics/analyticsEnums';
import { logEventApiResponse } from '@/analytics/analyticsLogging';
import { makeSure } from '@/api/makeSure';
import {
  SnackbarType,
  selectIsSnackbarIdInState,
  snackbarDismiss,
  snackbarShow,
} from '@/notices/snackbarsSlice';
import { UNKNOWN } from '@/notices/toasts';
import { on, onEach, select } from '@/state/workers';
import { sharedStrings } from '@/utils/copy';
import { getKeys } from '@/utils/lists';
import { getQuickCoverSettings, submitQuickCoverSettings } from '../salaryAdvanceActions';
import { salaryAdvanceApi } from '../salaryAdvanceApi';
import type { QuickCoverSettings } from '../salaryAdvanceRecords';

const { REQUEST, SUCCESS, FAILED } = AnalyticsStatusType;
const GET = 'get_quick_cover_settings';
const SUBMIT = 'submit_quick_cover_settings';
/**
 * Shared by `onRefused`, which shows the snackbar, and `onSubmit`, which looks for it and
 * dismisses it.
 */
const REFUSAL = 'quick_cover_refused';

function* onGetSettings() {
  const { data } = yield* call(salaryAdvanceApi.getQuickCoverSettings);
  logEventApiResponse({ name: GET, statusType: REQUEST });
  if (data) {
    logEventApiResponse({ name: GET, statusType: SUCCESS, extra: { reponseData: data } });
    yield* put(getQuickCoverSettings.success(data));
  } else {
    logEventApiResponse({ name: GET, statusType: FAILED });
    yield* put(getQuickCoverSettings.failure());
  }
}

function* onSubmit({ payload }: ReturnType<typeof submitQuickCoverSettings.request>) {
  // What is left in `settings` is both sent and compared in `isInForce`, so anything meant for the
  // app alone must be taken out here.
  const { onSuccessCallback, previousSettings, ...settings } = payload;
  const { success, kind } = yield* call(
    makeSure<undefined>,
    () => salaryAdvanceApi.submitQuickCoverSettings(settings),
    () => isInForce(settings),
    true,
  );
  logEventApiResponse({ name: SUBMIT, statusType: REQUEST });
  if (!success) {
    yield* put(submitQuickCoverSettings.failure(kind));
    if (previousSettings) yield* takeBack(previousSettings);
    return;
  }
  // What went wrong before would stand beside the success.
  if (yield* select(selectIsSnackbarIdInState(REFUSAL))) yield* put(snackbarDismiss({ id: REFUSAL }));
  yield* put(submitQuickCoverSettings.success({ onSuccessCallback }));
  // Called directly instead of through the request action, so the submission isn't done until the
  // settings have been read again.
  yield* call(onGetSettings);
}

/** Without an answer, the settings tell whether they have been changed. */
async function isInForce(wanted: QuickCoverSettings) {
  const { data } = await salaryAdvanceApi.getQuickCoverSettings();
  // Only the wanted names are compared, strictly: `{ a: 1 }` is in force in `{ a: 1, b: 2 }`, but
  // not in `{ a: '1' }`. Without data the result is falsy, so nothing is confirmed.
  return data && getKeys(wanted).every(name => data[name] === wanted[name]);
}

/** The cover goes on as it was, unless only the answer was lost: the backend knows. */
function* takeBack(settings: QuickCoverSettings) {
  // The old settings are put back at once and stay if the read fails; an answer then replaces
  // them.
  yield* put(getQuickCoverSettings.success(settings));
  const { data } = yield* call(salaryAdvanceApi.getQuickCoverSettings);
  if (data) yield* put(getQuickCoverSettings.success(data));
}

function onSubmitted({ payload }: ReturnType<typeof submitQuickCoverSettings.success>) {
  logEventApiResponse({ name: SUBMIT, statusType: SUCCESS });
  payload.onSuccessCallback?.();
}

function* onRefused({ payload: kind }: ReturnType<typeof submitQuickCoverSettings.failure>) {
  logEventApiResponse({ name: SUBMIT, statusType: FAILED });
  const text = kind === 'no_answer' ? UNKNOWN : sharedStrings.GENERIC_ERROR;
  yield* put(snackbarShow({ id: REFUSAL, text, type: SnackbarType.ERROR }));
}

export function* quickCoverWorker() {
  yield* onEach(getQuickCoverSettings.request, onGetSettings);
  yield* on(submitQuickCoverSettings.request, onSubmit);
  yield* onEach(submitQuickCoverSettings.success, onSubmitted);
  yield* onEach(submitQuickCoverSettings.failure, onRefused);
}
