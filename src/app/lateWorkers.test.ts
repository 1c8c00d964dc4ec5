/*
 * Runs lateWorkers on a small store with fake time, and checks that a worker whose code comes late
 * still hears the earlier actions in order, and that cancelling the whole also stops that worker.
 */
import { applyMiddleware, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import type { AnyAction } from '@/state/reducer';
import { bindStore } from '@/state/store';
import { takeEvery } from '@/state/workers';
import { lateWorkers } from './lateWorkers';

/** A visitor's app whose late worker notes what it hears; the first attempts to load it fail, and another never comes. */
function startWith({ failures }: { failures: number }) {
  jest.useFakeTimers();
  const heard: unknown[] = [];
  const load = jest.fn(async () => {
    // The current call is already counted: with one failure allowed for, the first call throws and
    // the second brings the worker.
    if (load.mock.calls.length <= failures) throw new Error('No connection');
    return function* () {
      yield* takeEvery('NOTE', ({ payload }: AnyAction) => void heard.push(payload));
    };
  });
  const effects = createSagaMiddleware();
  const reducer = (state = { shared: { authenticated: false, appIsReady: false } }, { type }: AnyAction) =>
    type === 'READY' ? { shared: { ...state.shared, appIsReady: true } } : state;
  const store = legacy_createStore(reducer, applyMiddleware(effects));
  // Late workers read and dispatch through the bound store, so it has to be bound before they run.
  bindStore(store as never);
  const never = () => new Promise<never>(() => {});
  const task = effects.run(lateWorkers, [never, load]);
  const note = (payload: number) => store.dispatch({ type: 'NOTE', payload });
  return { heard, load, task, note, store };
}

it('hears, in order, also what was said before it came', async () => {
  const { heard, load, task, note, store } = startWith({ failures: 1 });
  note(1);
  await jest.advanceTimersByTimeAsync(5000);
  expect(load).not.toHaveBeenCalled();

  store.dispatch({ type: 'READY' });
  note(2);
  // The first try comes 1000 after READY and fails, the next 2000 later: at 1500 nothing is heard
  // yet, at 6500 both notes are.
  await jest.advanceTimersByTimeAsync(1500);
  expect(heard).toEqual([]);
  await jest.advanceTimersByTimeAsync(5000);
  note(3);
  expect(heard).toEqual([1, 2, 3]);

  task.cancel();
  note(4);
  expect(heard).toEqual([1, 2, 3]);
});
