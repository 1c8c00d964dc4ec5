/*
 * Runs the launch as one ordered saga: it hands out shared steps, starts the long-lived workers,
 * waits for the restored 'shared' state, settles an unfinished log-out, stores facts about the
 * device, and then starts the remaining workers and brings the session up to date. What it learns
 * goes into the store as actions. A second path, initialize, is reached through startUpSteps and
 * sends the requests of a session, using getAuthorisedUserData from userRequests.ts when somebody
 * is signed in.
 */
import { call, put, take } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { eventStreamWorker } from '@/analytics/eventStreamWorker';
import { messagingEventsWorker } from '@/analytics/messagingEventsWorker';
import { AppOpenType } from '@/config/enumerations';
import { getDeviceHasNativeWallet } from '@/features/card/state/cardActions';
import {
  getAdvanceablePayments,
  getDirectDepositsDetails,
} from '@/features/directDeposits/state/directDepositsActions';
import { setTrackingStatus } from '@/features/profile/user/userSlice';
import { deviceApi } from '@/features/shell/device/deviceApi';
import { getDeviceAttributions } from '@/features/shell/device/deviceSlice';
import { environmentWorker } from '@/features/shell/environment/environmentWorker';
import { saveFCMToken } from '@/features/shell/notifications/pushWorkers';
import { OWED_LOG_OUT } from '@/features/wayIn/authentication/owedLogOut';
import { updateSession } from '@/features/wayIn/authentication/sessionWorkers';
import { resendTwoFACodeWorker } from '@/features/wayIn/twoFactor/resendTwoFACodeWorker';
import { navigationIsReadyRef } from '@/navigation/navigationRefs';
import { navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { accessibility } from '@/platform/accessibility';
import { network } from '@/platform/network';
import { outsideAnalytics } from '@/platform/outsideAnalytics';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';
import { trackingPermission } from '@/platform/trackingPermission';
import { getPlatformInfo } from '@/state/deviceInformation';
import { untilFirstPage } from '@/state/firstPage';
import {
  getEnvironmentVariables,
  getUnauthenticatedEnvironmentVariables,
  navigationReady,
  setDeviceAccessibilityInfo,
  setDevicePlatform,
  setFirebaseAppInstanceId,
} from '@/state/shared/actions';
import { isAuthenticatedUser, selectAppIsReady, selectHasEnvironment } from '@/state/shared/selectors';
import { startUpSteps } from '@/state/startUpSteps';
import { currentVisit } from '@/state/visits';
import { briefly, guarded, select, startAll } from '@/state/workers';
import { deepLinkWorker } from '../deepLinks/deepLinkWorker';
import { experimentsWorker } from '../experiments';
import { untilRestored } from '../persistence';
import { endLeaving, resumeLeaving, UNFINISHED_LOG_OUT } from '../session/leaving';
import { sessionWorker } from '../session/logOut';
import { avatarWorker } from '../workers/avatar';
import { clipboardWorker, hapticsWorker, shareSheetWorker } from '../workers/deviceActions';
import { holidaysWorker } from '../workers/holidays';
import { statusBarWorker } from '../workers/statusBar';
import { updatesWorker } from '../workers/updates';
import { coldStartWorker } from './coldStart';
import { EncryptedDataKeys, generateDeviceId } from './deviceId';
import { LAST_CONFIGURATION, lastConfigurationWorker, restoreConfiguration } from './lastConfiguration';
import { listeners } from './listeners';
import { prepareAhead } from './preparedScreens';
import { getAuthorisedUserData } from './userRequests';

const appLevelWorkers = [
  coldStartWorker,
  clipboardWorker,
  avatarWorker,
  statusBarWorker,
  sessionWorker,
  eventStreamWorker,
  environmentWorker,
  lastConfigurationWorker,
  hapticsWorker,
  updatesWorker,
  shareSheetWorker,
  holidaysWorker,
  resendTwoFACodeWorker,
];

/** Brings the app from a bare store to a running session, and then stays for the app-wide actions. */
export function* startUpWorker() {
  // Both steps are in place before the first worker runs, so that code reaching them through
  // startUpSteps finds these functions from the start.
  startUpSteps.initialize = initialize;
  startUpSteps.endLeaving = endLeaving;
  storage.readAhead([UNFINISHED_LOG_OUT, LAST_CONFIGURATION]);
  secureStorage.readAhead([EncryptedDataKeys.DEVICE_ID_KEY, OWED_LOG_OUT]);
  // These workers start before the stored state is back, so none of them may count on restored
  // values at its first step.
  yield* startAll(appLevelWorkers);
  // It brings back the device's id, too.
  yield* untilRestored('shared');
  // An unfinished log-out goes first: when resumeLeaving answers true, the last configuration is
  // not restored, so it does not come back into a store that was just left. On false,
  // restoreConfiguration runs.
  const hasLeft = yield* guarded(resumeLeaving)();
  if (!hasLeft) yield* briefly(restoreConfiguration)();
  yield* startAll([prepareAhead]);
  yield* briefly(generateDeviceId)();
  yield* briefly(storePlatform)();
  yield* briefly(storeAnalyticsInstance)();
  yield* briefly(storeAccessibility)();
  // The listeners stand before anything is asked: a fast backend must not answer into the void.
  yield* startAll([deepLinkWorker, experimentsWorker, requestDirectDeposits, listeners, maybeInitializeAuth]);
  yield* appOpened(AppOpenType.HARD);
  yield* put(getDeviceHasNativeWallet.request());
  // Delegated to directly and last: a step placed below would wait until this worker returns.
  yield* messagingEventsWorker();
}

function* storePlatform() {
  yield* put(setDevicePlatform(yield* call(getPlatformInfo)));
}

function* storeAnalyticsInstance() {
  const id = yield* call(outsideAnalytics.appInstanceId);
  // Without an id nothing is dispatched, and the store keeps the value it had.
  if (id) yield* put(setFirebaseAppInstanceId(id));
}

function* storeAccessibility() {
  yield* put(setDeviceAccessibilityInfo(yield* call(accessibility.settings)));
}

// Asked for whether or not anybody is signed in.
function* requestDirectDeposits() {
  yield* put(getDirectDepositsDetails.request());
  yield* put(getAdvanceablePayments.request());
}

/**
 * Tells whoever waits on the splash what the wait is for. Once the first screen is chosen, nobody waits, nor does for
 * long whoever has used the app before.
 */
function* maybeInitializeAuth() {
  const { type } = yield* call(network.current);
  // Only a device with no network and no environment in the store goes on. With type 'wifi', or
  // with 'none' and an environment, the worker ends here.
  if (type !== 'none' || (yield* select(selectHasEnvironment))) return;
  // The flag is read first because navigationReady may already have been dispatched, and take sees
  // only later actions.
  if (!navigationIsReadyRef.current) yield* take(navigationReady.type);
  // Asked after the wait, as the app may have become ready in the meantime and must then stay on
  // its screen.
  if (!(yield* select(selectAppIsReady))) navigatorNavigate(Routes.OfflineScreen);
}

function* appOpened(type: AppOpenType) {
  // The session is updated before the selector runs, so the logged isAuthenticated is the outcome
  // of that update and not merely what was restored.
  yield* guarded(updateSession)();
  const isAuthenticated = yield* select(isAuthenticatedUser);
  const deviceAccessibilityInfo = yield* briefly(accessibility.settings)();
  logEventDeprecated(AnalyticEvents.OPENED_APP, { type, isAuthenticated, deviceAccessibilityInfo }, true);
}

/** What follows every new session: a signed-in user's data is asked for, a visitor's device is registered. */
function* initialize() {
  const visit = currentVisit();
  yield* briefly(saveFCMToken)();
  // Run to its end before the attributions are requested, so that an answer about tracking, if
  // there is one, is in the store by then.
  yield* guarded(storeTrackingStatus)();
  yield* put(getDeviceAttributions.request());
  if (yield* select(isAuthenticatedUser)) {
    yield* put(getEnvironmentVariables.request());
    yield* briefly(untilRestored)();
    // Whoever has used the app before sees what the device knows first. Answers would come while it is being drawn.
    if (yield* select(selectHasEnvironment)) yield* call(untilFirstPage);
    // The waits above may outlast the visit noted at the top. If another has begun since, this run
    // sends none of the 27 requests, which would belong to a session that is over.
    if (visit === currentVisit()) yield* getAuthorisedUserData();
  } else {
    // The visitor's environment is requested once this call returns; if it throws, that request is
    // not sent.
    yield* call(deviceApi.post);
    yield* put(getUnauthenticatedEnvironmentVariables.request());
  }
}

function* storeTrackingStatus() {
  yield* put(setTrackingStatus(yield* call(trackingPermission.request)));
}
