import type { ActionPattern, Saga } from '@redux-saga/types';
import { buffers, eventChannel } from 'redux-saga';
import * as effects from 'typed-redux-saga';
import { reportFault } from './faults';
import { type AnyAction, LOG_OUT_REQUEST, USER_CHANGED } from './reducer';
import type { RootState } from './rootState';

type Handler<Action> = (action: Action) => any;
type Creator<Action> = ((...args: any[]) => Action) & { toString(): string };
type Pattern<Action> = string | Creator<Action> | (string | Creator<Action>)[];

/** A worker whose failure ends only itself, and is reported. */
export const guarded = <Args extends unknown[]>(worker: (...args: Args) => any) =>
  function* (...args: Args): Generator<any, any, any> {
    try {
      return yield* effects.call(worker as Saga, ...(args as any[]));
    } catch (error) {
      reportFault(error);
      return undefined;
    }
  };

/** Longer than any device takes that is going to answer. */
const LONGEST_STEP = 5000;

/** A step that others follow, whether or not the device answers to it. Without an answer it gives nothing. */
export const briefly = <Args extends unknown[]>(worker: (...args: Args) => any) =>
  function* (...args: Args): Generator<any, any, any> {
    const { result } = yield* effects.race({
      result: effects.call(guarded(worker), ...args),
      tooLate: effects.delay(LONGEST_STEP),
    });
    return result;
  };

/** Handles every action of the pattern; runs may overlap, and one that fails leaves the listener in place. */
export const takeEvery = <Action extends AnyAction>(pattern: Pattern<Action>, handler: Handler<Action>) =>
  effects.takeEvery(pattern as ActionPattern, guarded(handler) as never);

/** Handles the latest action of the pattern: a new one cancels a run that is still going. */
export const takeLatest = <Action extends AnyAction>(pattern: Pattern<Action>, handler: Handler<Action>) =>
  effects.takeLatest(pattern as ActionPattern, guarded(handler) as never);

/** Work for the user who asked for it: once they are gone, what is still under way is dropped with its results. */
export const forOneUser = <Args extends unknown[]>(worker: (...args: Args) => any) =>
  function* (...args: Args): Generator<any, void, any> {
    yield* effects.race({
      done: effects.call(worker as Saga, ...(args as any[])),
      gone: effects.take([LOG_OUT_REQUEST, USER_CHANGED] as ActionPattern),
    });
  };

/**
 * What nearly every request of a feature needs: its latest action is handled, for the user who asked, by a handler that
 * fits it. `onEach` is for actions that stand side by side, such as two messages or two deletions, and `takeLatest` and
 * `takeEvery` for what outlives a user, such as events of the device.
 */
export const on = <Action extends AnyAction>(creator: Creator<Action>, handler: Handler<NoInfer<Action>>) =>
  takeLatest(creator, forOneUser(handler));

export const onEach = <Action extends AnyAction>(
  creator: Creator<Action>,
  handler: Handler<NoInfer<Action>>,
) => takeEvery(creator, forOneUser(handler));

/** For what pays: while one request is on its way, further ones are dropped. */
export const onFirst = <Action extends AnyAction>(
  creator: Creator<Action>,
  handler: Handler<NoInfer<Action>>,
) => effects.takeLeading(creator as ActionPattern, guarded(forOneUser(handler)) as never);

/** One flag for all of a slice's requests: a run that is cancelled leaves it to the one that takes its place. */
export const whileLoading = <Action>(
  setLoading: (isLoading: boolean) => AnyAction,
  handler: Handler<Action>,
) =>
  function* (action: Action): Generator<any, any, any> {
    yield* effects.put(setLoading(true));
    const result = yield* guarded(handler)(action);
    yield* effects.put(setLoading(false));
    return result;
  };

/** Reads the store through a selector. */
export function* select<Result, Args extends unknown[]>(
  selector: (state: RootState, ...args: Args) => Result,
  ...args: Args
): Generator<any, Result, any> {
  return yield* effects.select((state: RootState) => selector(state, ...args));
}

/** Starts workers side by side; the failure of one leaves the others alone. They end with whoever started them. */
export function* startAll(workers: Saga[]) {
  for (const worker of workers) yield* effects.fork(guarded(worker));
}

/** Handles what a subscription reports, one event after the other: those that come meanwhile wait. */
export function* followEvents<Event extends NonNullable<unknown>>(
  subscribe: (report: (event: Event) => void) => () => void,
  handler: (event: Event) => any,
) {
  const events = eventChannel(subscribe, buffers.expanding<Event>());
  for (;;) yield* guarded(handler)(yield* effects.take(events));
}
