import { call, put } from 'typed-redux-saga';
import type { AsyncAction } from '@/state/actions';
import type { ApiResponse } from './endpoint';

/** The worker that most requests need: asks the endpoint and dispatches how it went. */
export const settle = <Request, Data>(
  { success, failure }: AsyncAction<Request, Data, any>,
  ask: (payload: Request) => Promise<ApiResponse<Data>>,
) =>
  function* ({ payload }: { payload: Request }) {
    const answer = yield* call(ask, payload);
    if (answer.success) yield* put((success as (data: Data) => any)(answer.data));
    else yield* put(failure(answer.errors));
  };
