/*
 * Ties shared actions to what they do on the device, in the navigation and in the session. The
 * root saga at the end registers one watcher after another and the functions above it are their
 * workers. A change of connection goes through takeLatest, so a newer one replaces the run before
 * it, while the other actions are handled each time they come. A successful configuration sets off
 * four workers side by side, and does so again whenever a new one arrives.
 */
import { Keyboard } from 'react-native';
import { call, delay, put } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated, logPageEvent } from '@/analytics/analyticsLogging';
import { ErrorCodes, ErrorMessage } from '@/analytics/errorCodes';
import { logError } from '@/analytics/errorLogger';
import { buildConfig } from '@/config/buildConfig';
import { FeatureFlag } from '@/config/features';
import { authApi } from '@/features/wayIn/authentication/authApi';
import { updateSession } from '@/features/wayIn/authentication/sessionWorkers';
import { navigatorPop, navigatorPopToTop } from '@/navigation/navigationService';
import { emailApps } from '@/platform/emailApps';
import { lifecycle } from '@/platform/lifecycle';
import { storeReview } from '@/platform/storeReview';
import { supportChat } from '@/platform/supportChat';
import * as actions from '@/state/shared/actions';
import {
  authorisationBearerTokenSelector,
  isAuthenticatedUser,
  selectHasFeatureFlag,
  selectNetworkConnected,
} from '@/state/shared/selectors';
import { select, takeEvery, takeLatest } from '@/state/workers';
import { getFenuPlusData, getVordaData } from './userRequests';

/** A connection that comes and goes, as in a lift, is worth one reload: once it has stayed for a moment. */
const UNTIL_STEADY = 1000;

/**
 * A further change during the delay cancels this run. Offline at 0 ms and online at 300 ms leaves
 * only the second run, which looks at the connection at 1300 ms and refreshes the session once.
 */
function* checkForInitialOffline() {
  yield* delay(UNTIL_STEADY);
  if (yield* select(selectNetworkConnected)) yield* updateSession();
}

function* triggerOpenEmailApp() {
  try {
    yield* call(emailApps.openChooser, 'What app would you like to open?');
  } catch (error) {
    logError(ErrorCodes.OPEN_EMAIL, ErrorMessage.OPEN_EMAIL, error);
  }
}

/** Opens the store's rating: the sheet inside the app where the system shows one, else the store's page. */
async function rate(callback?: (success: boolean) => void) {
  // A sheet that rejects counts as not shown, and the store page is tried next. The callback hears
  // true when either of them worked.
  const success =
    (await storeReview.requestInApp().catch(() => false)) ||
    (await storeReview.openStorePage({
      appleAppId: buildConfig.APPLE_APP_ID,
      googlePackageName: buildConfig.GOOGLE_PACKAGE_NAME,
    }));
  callback?.(success);
}

function* handleRateAppAction() {
  // Without the flag the event is logged before anything opens, and the store page is the
  // fallback. With it only the sheet is tried, and the event depends on whether it was shown.
  if (!(yield* select(selectHasFeatureFlag, FeatureFlag.IN_APP_REVIEW))) {
    logEventDeprecated(AnalyticEvents.TRIGGERED_APP_STORE_REVIEW);
    yield* call(rate);
    return;
  }
  const isShown = yield* call(() => storeReview.requestInApp().catch(() => false));
  logEventDeprecated(
    isShown ? AnalyticEvents.TRIGGERED_APP_STORE_REVIEW : AnalyticEvents.FAILED_APP_STORE_REVIEW,
  );
}

function* openIntercomClientWithInitialMessage({
  payload: { popRoute, initialMessage },
}: ReturnType<typeof actions.openIntercomWithInitialMessage>) {
  // A visitor gets an unidentified chat login before the message is composed. A signed-in user
  // skips this step.
  if (!(yield* select(isAuthenticatedUser))) yield* call(supportChat.loginUnidentified);
  if (popRoute) {
    navigatorPopToTop();
    // Gives the return to the first screen half a second before the chat comes up.
    yield* delay(500);
  }
  yield* call(supportChat.compose, initialMessage);
}

function* maybeGetAppAuthToken() {
  if (!(yield* select(selectHasFeatureFlag, FeatureFlag.TOKEN_BASED_AUTH))) return;
  // This runs after each successful configuration, so a token already held spares another request.
  if (yield* select(authorisationBearerTokenSelector)) return;
  const answer = yield* call(authApi.getAuthorisationBearerToken);
  // An answer without a token leaves the state as it is, and the next configuration asks again.
  if (answer?.token) yield* put(actions.setAuthorisationBearerToken(answer.token));
}

/** The app's common verbs: whoever dispatches one needs to know nothing of the device. */
export function* listeners() {
  yield* takeLatest(actions.changeConnectionStateAction, checkForInitialOffline);
  yield* takeEvery(actions.dismissKeyboard, () => Keyboard.dismiss());
  yield* takeEvery(actions.openEmailApp, triggerOpenEmailApp);
  yield* takeEvery(actions.quitApplication, () => lifecycle.exit());
  yield* takeEvery(actions.rateApp, handleRateAppAction);
  yield* takeEvery(actions.navigatorRouteChange, ({ payload }) =>
    logPageEvent(payload.routeName, payload.previousRouteName),
  );
  yield* takeEvery(actions.closeModal, () => navigatorPop(1));
  // The arrow function keeps the action, which the watcher hands to its worker, from reaching
  // present as an argument.
  yield* takeEvery(actions.openIntercom, () => supportChat.present());
  yield* takeEvery(actions.openIntercomWithInitialMessage, openIntercomClientWithInitialMessage);
  yield* takeEvery(actions.getEnvironmentVariables.success, getFenuPlusData);
  yield* takeEvery(actions.getEnvironmentVariables.success, getVordaData);
  yield* takeEvery(actions.getEnvironmentVariables.success, function* requestEventsToken() {
    yield* put(actions.getEventsToken.request());
  });
  yield* takeEvery(actions.getEnvironmentVariables.success, maybeGetAppAuthToken);
}
