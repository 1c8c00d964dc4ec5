import { buffers, runSaga, stdChannel } from 'redux-saga';
import { actionChannel, all, call, delay, take } from 'typed-redux-saga';
import type { LateWorker, Worker } from '@/navigation/feature';
import { reportFault } from '@/state/faults';
import type { AnyAction } from '@/state/reducer';
import { isAuthenticatedUser, selectAppIsReady } from '@/state/shared/selectors';
import { dispatch, getState } from '@/state/store';
import { select, startAll } from '@/state/workers';

/** The first screen has been drawn by then, also on a slow phone. */
const AFTER_FIRST_SCREEN = 1000;
const UNTIL_NEXT_TRY = 2000;

/**
 * Workers whose code the first screen of a visitor does without. They hear every action, in order, also those of the
 * time before they came.
 */
export function* lateWorkers(loaders: LateWorker[]) {
  const actions = yield* actionChannel('*', buffers.expanding<AnyAction>());
  yield* untilNeeded();
  const workers = yield* all(loaders.map(load => call(loadPersistently, load)));

  const heard = stdChannel<AnyAction>();
  const task = runSaga({ channel: heard, dispatch, getState, onError: reportFault }, startAll, workers);
  try {
    for (;;) heard.put(yield* take(actions));
  } finally {
    task.cancel();
  }
}

function* untilNeeded() {
  while (!(yield* select(isAuthenticatedUser))) {
    if (yield* select(selectAppIsReady)) {
      yield* delay(AFTER_FIRST_SCREEN);
      return;
    }
    yield* take('*');
  }
}

/** A browser fetches the code over a network that may fail. */
function* loadPersistently(load: LateWorker): Generator<any, Worker, any> {
  for (;;) {
    try {
      return yield* call(load);
    } catch {
      yield* delay(UNTIL_NEXT_TRY);
    }
  }
}
