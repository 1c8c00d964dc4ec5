import { call, put } from 'typed-redux-saga';
import { storage } from '@/platform/storage';
import { reportFault } from '@/state/faults';
import { flushPersistedState } from '@/state/persistedState';
import { logOut, userChanged } from '@/state/shared/actions';
import { guarded } from '@/state/workers';
import { timeout } from '@/utils/timeout';
import { removeOutdated, untilRestored } from '../persistence';

type Leaving = 'log-out' | 'user change';

export const UNFINISHED_LOG_OUT = 'unfinishedLogOut';
const LONGEST_MARK = 1000;

/**
 * Says on the device that a user is leaving. An app that ends on the way has forgotten some of what was theirs, but not
 * all.
 */
export const markLeaving = (how: Leaving) =>
  Promise.race([storage.setItem(UNFINISHED_LOG_OUT, how).catch(reportFault), timeout(LONGEST_MARK)]);

/**
 * Once every slice has stored what is left of it, nobody is leaving any more. One that is still being read would store
 * nothing yet.
 */
export function* endLeaving() {
  yield* untilRestored();
  yield* guarded(flushPersistedState)();
  yield* guarded(removeOutdated)();
  yield* guarded(storage.removeItem)(UNFINISHED_LOG_OUT);
}

/** Goes on where the last run of the app has ended, and tells whether somebody was leaving. */
export function* resumeLeaving() {
  const how = yield* call(storage.getItem, UNFINISHED_LOG_OUT);
  if (!how) return false;
  yield* untilRestored();
  yield* put(how === 'user change' ? userChanged() : logOut.request({ restartApp: false }));
  return true;
}
