import { addDays, startOfDay } from 'date-fns';
import { buffers, type Channel, channel } from 'redux-saga';
import { delay, fork, put, take } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { AppOpenType, AppStateEventTypes } from '@/config/enumerations';
import { resetFilters } from '@/features/money/transactions/state/actions';
import { updateSession } from '@/features/wayIn/authentication/sessionWorkers';
import { lifecycle } from '@/platform/lifecycle';
import { flushPersistedState } from '@/state/persistedState';
import { changeAppState } from '@/state/shared/actions';
import { isAuthenticatedUser, selectAppState } from '@/state/shared/selectors';
import { followEvents, guarded, select } from '@/state/workers';
import { quietly } from '@/utils/quietly';

const { ACTIVE, INACTIVE, BACKGROUND, UNKNOWN } = AppStateEventTypes;

type Refreshes = Channel<'refresh'>;

/**
 * The session may have ended while nobody looked, and everything else may have changed. One at a time: while it is under
 * way, as long as a code is demanded for instance, nobody asks for another one.
 */
function* refresh(wishes: Refreshes) {
  for (;;) {
    yield* take(wishes);
    if (yield* select(isAuthenticatedUser)) yield* guarded(updateSession)();
  }
}

function* onStateChange(refreshes: Refreshes, next: string) {
  const previous = yield* select(selectAppState);
  if (previous !== next) yield* put(changeAppState(next));

  if (previous === UNKNOWN && next === ACTIVE) {
    yield* put(resetFilters());
  } else if (previous === BACKGROUND && next === ACTIVE) {
    const isAuthenticated = yield* select(isAuthenticatedUser);
    refreshes.put('refresh');
    logEventDeprecated(AnalyticEvents.OPENED_APP, { type: AppOpenType.SOFT, isAuthenticated }, true);
  } else if (previous === ACTIVE && (next === BACKGROUND || next === INACTIVE)) {
    logEventDeprecated(AnalyticEvents.CLOSED_APP);
    // The system may end an app that nobody looks at. Its return is not to wait for a slow write.
    quietly(flushPersistedState);
  }
}

/** What is due, left or expected is another day away after midnight: an app in front asks as if it had returned. */
function* followDays(refreshes: Refreshes) {
  for (;;) {
    const tomorrow = startOfDay(addDays(new Date(), 1));
    yield* delay(tomorrow.getTime() - Date.now());
    if ((yield* select(selectAppState)) === ACTIVE) refreshes.put('refresh');
  }
}

/** Follows the app into the background and back, one change at a time. */
export function* appStateWorker() {
  yield* put(changeAppState(lifecycle.currentState()));
  const refreshes: Refreshes = channel(buffers.none());
  yield* fork(refresh, refreshes);
  yield* fork(followDays, refreshes);
  yield* followEvents(lifecycle.subscribe, next => onStateChange(refreshes, next));
}
