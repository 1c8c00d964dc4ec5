import { buffers, type MulticastChannel, multicastChannel, runSaga, type Task } from 'redux-saga';
import { actionChannel, call, delay, fork, race, take } from 'typed-redux-saga';
import { sendMessageAndSwitchTab } from '@/features/assistant/discover/discoverSlice';
import type { LateWorker, Worker } from '@/navigation/feature';
import { reportFault } from '@/state/faults';
import { untilFirstPage } from '@/state/firstPage';
import type { AnyAction } from '@/state/reducer';
import { getEnvironmentVariables } from '@/state/shared/actions';
import { isAuthenticatedUser, selectAppIsReady, selectHasEnvironment } from '@/state/shared/selectors';
import { dispatch, getState } from '@/state/store';
import { guarded, select } from '@/state/workers';

/** The first screen of a visitor has been drawn by then, also on a slow phone. */
const AFTER_FIRST_SCREEN = 1000;
const UNTIL_NEXT_TRY = 2000;

/**
 * Workers whose code the first screen of a visitor does without. Each starts as its code comes, whatever becomes of the
 * others, and hears every action, in order, also those of the time before.
 */
export function* lateWorkers(loaders: LateWorker[]) {
  const actions = yield* actionChannel('*', buffers.expanding<AnyAction>());
  yield* untilNeeded();

  let said: AnyAction[] = [];
  const listeners: MulticastChannel<AnyAction>[] = [];
  const tasks: Task[] = [];
  function* begin(load: LateWorker) {
    const worker = yield* call(loadPersistently, load);
    const heard = multicastChannel<AnyAction>();
    tasks.push(runSaga({ channel: heard, dispatch, getState, onError: reportFault }, guarded(worker)));
    // What it says itself meanwhile joins the end of this list.
    for (const action of said) heard.put(action);
    listeners.push(heard);
    if (listeners.length === loaders.length) said = [];
  }

  for (const load of loaders) yield* fork(begin, load);
  try {
    for (;;) {
      const action = yield* take(actions);
      if (listeners.length < loaders.length) said.push(action);
      for (const heard of listeners) heard.put(action);
    }
  } finally {
    for (const task of tasks) task.cancel();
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
  // Their code and their requests would hold up the page that shows what the device knows already. Where it knows nothing
  // they can't wait, nor when somebody has come to say something, by a link or a push message: they lead to the chat.
  yield* race([
    call(untilFirstPage),
    take(sendMessageAndSwitchTab.type),
    take(
      ({ type }: AnyAction) =>
        type === getEnvironmentVariables.request.type && !selectHasEnvironment(getState()),
    ),
  ]);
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
