import type { ActionPattern, Saga } from '@redux-saga/types';
import { call, race, take } from 'typed-redux-saga';
import { LOG_OUT_REQUEST, USER_CHANGED } from '@/state/reducer';

/** Work for the user who asked for it: once they are gone, what is still under way is dropped with its results. */
export const forOneUser = <Args extends unknown[]>(worker: (...args: Args) => any) =>
  function* (...args: Args): Generator<any, void, any> {
    yield* race({
      done: call(worker as Saga, ...(args as any[])),
      gone: take([LOG_OUT_REQUEST, USER_CHANGED] as ActionPattern),
    });
  };
