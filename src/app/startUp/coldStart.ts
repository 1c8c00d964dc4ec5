import { differenceInDays } from 'date-fns';
import type { Task } from 'redux-saga';
import { call, delay, fork, join, put, race, take } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { DAYS_IN_PENDING_DELETION } from '@/config/appConstants';
import { sendMessageAndSwitchTab } from '@/features/assistant/discover/discoverSlice';
import { selectisOnboarding } from '@/features/wayIn/registration/registrationSlice';
import { getInitialRoute } from '@/navigation/navigationRefs';
import {
  findOpenRoute,
  findRoutesAbove,
  type NavigatorState,
  navigatorReset,
} from '@/navigation/navigationService';
import { isRouteKey, Routes } from '@/navigation/routes';
import { toNestedRoute } from '@/navigation/tabPages';
import { lifecycle } from '@/platform/lifecycle';
import { type Connection, network } from '@/platform/network';
import { awaitFirstPage, firstPageIsDrawn } from '@/state/firstPage';
import type { AnyAction } from '@/state/reducer';
import {
  codePushComplete,
  getEnvironmentVariables,
  logOut,
  restoreEnvironmentVariables,
  setDeepLinkFollowed,
  startSplashAnimation,
} from '@/state/shared/actions';
import { FetchStatus } from '@/state/shared/environment';
import {
  isAuthenticatedUser,
  selectDeepLinkFollowed,
  selectEnvironmentVariablesStatus,
  selectHasEnvironment,
  selectPendingDeletionDate,
} from '@/state/shared/selectors';
import { briefly, forOneUser, guarded, select, takeLatest } from '@/state/workers';
import { readDate } from '@/utils/dates';
import { linkUnderWay } from '../deepLinks/deepLinkWorker';
import { untilRestored } from '../persistence';
import { getInitialModalRoute, type InitialModal } from './initialModalRoute';
import { nameOrUnknown, openOnceNamed } from './lateOpening';
import { prepareTabs, prepareToDraw } from './preparedScreens';

// A backend that never answers must not keep anybody on the splash screen.
const LONGEST_WAIT = 20_000;
/** Whoever has used the app before sees what the device knows, from when it has been read. */
const LONGEST_WAIT_WITH_LAST_KNOWN = 1000;
const LONGEST_PREPARATION = 3000;
const LONGEST_LINK = 2000;
/** How long the first screen takes to draw, at most. */
const DRAWING = 300;

/** Without a configuration from the last start there is nothing to go by, however long it takes. */
function* untilLastKnownWillDo() {
  yield* untilRestored();
  yield* delay(LONGEST_WAIT_WITH_LAST_KNOWN);
  while (!(yield* select(selectHasEnvironment))) yield* take(restoreEnvironmentVariables.type);
}

function* waitForEnvironmentVariables(lastKnownWillDo: Task) {
  let status = yield* select(selectEnvironmentVariablesStatus);
  if (status === FetchStatus.PENDING) {
    const { failed, tooLate } = yield* race({
      arrived: take(getEnvironmentVariables.success.type),
      failed: take(getEnvironmentVariables.failure.type),
      lastKnown: join(lastKnownWillDo),
      tooLate: delay(LONGEST_WAIT),
    });
    if (failed || tooLate) status = FetchStatus.ERROR;
  }
  if (status === FetchStatus.ERROR) logEventDeprecated(AnalyticEvents.FAILED_ENV_VARS_FETCH);
}

/** Whoever comes by a link that logs in or opens a page sees that first, and nothing else for a moment before it. */
function* letLinkOpen() {
  // Whoever is signed in is asked first whether to log in as somebody else, over their own page.
  const awaited = (yield* select(isAuthenticatedUser)) ? 'app_route' : 'login';
  const isWaitedFor = () => linkUnderWay.current?.deep_link_value === awaited;
  const isVerifying = () => findOpenRoute(({ name }) => name === Routes.VerifyingEmailScreen);
  for (let waited = 0; isWaitedFor() && !isVerifying() && waited < LONGEST_LINK; waited += 50) {
    yield* delay(50);
  }
}

const isDeleted = (deletionDate: string | null) =>
  Boolean(deletionDate && differenceInDays(new Date(), readDate(deletionDate)) > DAYS_IN_PENDING_DELETION);

const isTabs = ({ name }: { name: string }) => name === Routes.ScreenTabNavigator;

/** What somebody has come to say, by a link or a push message, leads them to the chat before anything is laid over it. */
function* letMessageLead(message: Task) {
  if (message.isRunning() || !(yield* select(isAuthenticatedUser))) return;
  for (let waited = 0; !findOpenRoute(isTabs) && waited < LONGEST_LINK; waited += 50) yield* delay(50);
}

function* getRoute(lastKnownWillDo: Task) {
  const deletionDate = yield* select(selectPendingDeletionDate);
  const isExpired = isDeleted(deletionDate);
  yield* waitForEnvironmentVariables(lastKnownWillDo);
  yield* letLinkOpen();
  return getInitialRoute(
    yield* select(isAuthenticatedUser),
    yield* select(selectisOnboarding),
    isExpired,
    Boolean(deletionDate) && !isExpired,
  );
}

function* logColdStart() {
  const isAuthenticated = yield* select(isAuthenticatedUser);
  const tti = lifecycle.sinceStart();
  const connection: Connection | undefined = yield* briefly(network.current)();
  logEventDeprecated(AnalyticEvents.COLD_OPEN, { tti, isAuthenticated, connectionType: connection?.type });
}

const isSplash = ({ name }: { name: string }) => name === Routes.SplashScreen;

/**
 * Puts the first screen in the splash's place, and over the tabs what the app opens with. What has opened over the
 * splash meanwhile stays on top, such as the demand for a code; tabs to which something has led already stay as they are.
 */
function leaveSplash({ routeName, params }: ReturnType<typeof getInitialRoute>, modal: InitialModal) {
  // Whoever has left it by now is on their way.
  if (!findOpenRoute(isSplash)) return;
  const above = findRoutesAbove(isSplash).filter(({ name }) => name !== Routes.OfflineScreen);
  const openTabs = above.find(isTabs);
  const first = openTabs ?? { name: routeName, params: { transition: 'fade', ...params } };
  const routes: NavigatorState['routes'] = [first, ...above.filter(route => route !== openTabs)];

  if (modal.route && first.name === Routes.ScreenTabNavigator) {
    const target = toNestedRoute(modal.route, modal.params);
    const name = nameOrUnknown(target.name);
    if (name === first.name) routes[0] = { ...first, params: { ...first.params, ...target.params } };
    else routes.splice(1, 0, { name, params: { transition: 'fade', ...target.params } });
  }
  navigatorReset({ index: routes.length - 1, routes });
}

/** Chooses the first screen, and puts it in the place of the splash. */
function* coldStart(lastKnownWillDo: Task, message: Task) {
  const isSignedIn = yield* select(isAuthenticatedUser);
  if (isSignedIn && isDeleted(yield* select(selectPendingDeletionDate))) {
    // The account is gone: so is all that the device holds of it, and the next start is that of a visitor.
    yield* put(logOut.request({ restartApp: true }));
    return;
  }
  const first = yield* getRoute(lastKnownWillDo);
  const modal: InitialModal = (yield* briefly(getInitialModalRoute)()) ?? {};
  yield* race([call(guarded(prepareToDraw), first.routeName, modal.route), delay(LONGEST_PREPARATION)]);
  yield* letMessageLead(message);
  yield* put(startSplashAnimation());
  // Everything that the action started runs before the screens change.
  yield* delay(0);

  const followed = yield* select(selectDeepLinkFollowed);
  if (isRouteKey(followed)) {
    logEventDeprecated(AnalyticEvents.APP_ROUTE_DEEP_LINK_NAVIGATION, { appRoute: followed });
    yield* put(setDeepLinkFollowed(undefined));
  }
  leaveSplash(first, isRouteKey(followed) ? {} : modal);
  const isAnswered = (yield* select(selectEnvironmentVariablesStatus)) !== FetchStatus.PENDING;
  if (!isAnswered && !modal.route && !isRouteKey(followed)) yield* fork(forOneUser(openOnceNamed));
  yield* logColdStart();
  yield* delay(DRAWING);
  // Where calls get no answer, a browser would let the scripts of the other tabs wait behind them.
  if (!isAnswered) yield* race([call(prepareTabs), delay(LONGEST_PREPARATION)]);
  firstPageIsDrawn();
}

const isRestarting = ({ type, payload }: AnyAction) =>
  type === logOut.request.type && Boolean(payload?.restartApp);

export function* coldStartWorker() {
  awaitFirstPage();
  const lastKnownWillDo = yield* fork(untilLastKnownWillDo);
  const message = yield* fork(function* heard() {
    yield* take(sendMessageAndSwitchTab.type);
  });
  yield* takeLatest(codePushComplete, function* untilRestart() {
    // A log-out that restarts the app keeps the splash until then, also when the backend has ended the session.
    yield* race([call(coldStart, lastKnownWillDo, message), take(isRestarting)]);
  });
}
