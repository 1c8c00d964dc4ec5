import { call, put } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { AppOpenType, AppStateEventTypes } from '@/config/enumerations';
import { updateSession } from '@/features/authentication/sessionWorkers';
import { resetFilters } from '@/features/transactions/state/actions';
import { lifecycle } from '@/platform/lifecycle';
import { flushPersistedState } from '@/state/persistedState';
import { changeAppState } from '@/state/shared/actions';
import { isAuthenticatedUser, selectAppState } from '@/state/shared/selectors';
import { followEvents, select } from '@/state/workers';
import { quietly } from '@/utils/quietly';

const { ACTIVE, INACTIVE, BACKGROUND, UNKNOWN } = AppStateEventTypes;

function* onStateChange(next: string) {
  const previous = yield* select(selectAppState);
  if (previous !== next) yield* put(changeAppState(next));

  if (previous === UNKNOWN && next === ACTIVE) {
    yield* put(resetFilters());
  } else if (previous === BACKGROUND && next === ACTIVE) {
    const isAuthenticated = yield* select(isAuthenticatedUser);
    // The session may have ended while the app was away.
    if (isAuthenticated) yield* call(updateSession);
    logEventDeprecated(AnalyticEvents.OPENED_APP, { type: AppOpenType.SOFT, isAuthenticated }, true);
  } else if (previous === ACTIVE && (next === BACKGROUND || next === INACTIVE)) {
    logEventDeprecated(AnalyticEvents.CLOSED_APP);
    // The system may end an app that nobody looks at. Its return is not to wait for a slow write.
    quietly(flushPersistedState);
  }
}

/** Follows the app into the background and back, one change at a time. */
export function* appStateWorker() {
  yield* put(changeAppState(lifecycle.currentState()));
  yield* followEvents(lifecycle.subscribe, onStateChange);
}
