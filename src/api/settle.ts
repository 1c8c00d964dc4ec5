import { call, cancelled, put } from 'typed-redux-saga';
import type { AsyncAction } from '@/state/actions';
import type { AnyAction } from '@/state/reducer';
import { currentVisit } from '@/state/visits';
import { forOneUser, guarded } from '@/state/workers';
import type { ApiResponse } from './endpoint';

type Ask<Request, Data> = (payload: Request) => Promise<ApiResponse<Data>>;

/** For changes that can be made twice: where the answer got lost on the way, it is asked for again. */
export const insisting =
  <Request, Data>(ask: Ask<Request, Data>): Ask<Request, Data> =>
  async payload => {
    const visit = currentVisit();
    const answer = await ask(payload);
    return answer.kind === 'no_answer' && visit === currentVisit() ? ask(payload) : answer;
  };

/** The worker that most requests need: asks the endpoint, dispatches how it went, and returns whether it did well. */
export const settle = <Request, Data>(
  { success, failure }: AsyncAction<Request, Data, any>,
  ask: Ask<Request, Data>,
) =>
  function* ({ payload }: { payload: Request }) {
    const answer = yield* call(ask, payload);
    if (answer.success) yield* put((success as (data: Data) => any)(answer.data));
    else yield* put(failure(answer.errors));
    return answer.success;
  };

/** Stores what was fetched, and returns whether anything was. What is stored stays on the screen when it fails. */
export const fetching = <Request, Data>(
  ask: Ask<Request, Data>,
  store: (data: NonNullable<Data>) => AnyAction,
) =>
  function* ({ payload }: { payload: Request }) {
    const { data } = yield* call(ask, payload);
    if (data) yield* put(store(data));
    return Boolean(data);
  };

/** A change that the backend only accepts or refuses: the request itself tells what has changed. */
export const changing = <Request>(
  { success, failure }: { success: (payload: Request) => AnyAction; failure: () => AnyAction },
  ask: Ask<Request, unknown>,
) =>
  function* ({ payload }: { payload: Request }) {
    const answer = yield* call(ask, payload);
    yield* put(answer.success ? success(payload) : failure());
    return answer.success;
  };

/** Tells how a payment has ended. If the app is closed before that, its next run tells it: see `resuming`. */
export function* telling({ told }: { told: () => void }, tale: Generator<any, void, any>) {
  try {
    yield* tale;
  } finally {
    if (!(yield* cancelled())) told();
  }
}

/** Goes on with what an earlier run of the app has sent, and tells how it ended as if it had been sent now. */
export const resuming = <Outcome>(
  payment: { resume: () => Promise<{ outcome: Outcome; details: any } | undefined>; told: () => void },
  tell: (outcome: Outcome, details: any) => any,
) =>
  guarded(
    forOneUser(function* () {
      const ended = yield* call(payment.resume);
      if (ended) yield* telling(payment, tell(ended.outcome, ended.details));
    }),
  );
