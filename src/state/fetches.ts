import isDeepEqual from 'fast-deep-equal';
import { delay, put, race, take } from 'typed-redux-saga';
import { action } from './actions';
import { useAppDispatch, useAppSelector } from './hooks';
import { type AnyAction, createReducer } from './reducer';
import type { RootState } from './rootState';
import { isAuthenticatedUser, selectNetworkConnected } from './shared/selectors';
import { guarded, select } from './workers';

/** An empty list says that there is nothing only once it has been fetched. */
export type FetchState = 'loading' | 'failed' | 'fetched';

type FetchesState = Record<string, FetchState>;

declare module './rootState' {
  interface RootState {
    fetches: FetchesState;
  }
}

/** Between two tries, in milliseconds. */
const SHORTEST_PAUSE = 3000;
const LONGEST_PAUSE = 15_000;

/** The same request with another payload, such as another month, is another fetch. */
const keyOf = ({ type, payload }: AnyAction) =>
  payload === undefined ? type : `${type} ${JSON.stringify(payload)}`;

export const noteFetch = action<{ key: string; state: FetchState }>()('FETCH_NOTED');

/** By request. What has been fetched once stays so: a refresh that fails leaves it on the page. */
export const fetchesReducer = createReducer<FetchesState>({}, on => {
  on.addCase(noteFetch, (fetches, { payload: { key, state } }) => ({ ...fetches, [key]: state }));
});

function* note(key: string, state: FetchState) {
  const known = (yield* select(({ fetches }) => fetches))[key];
  if (known !== state && known !== 'fetched') yield* put(noteFetch({ key, state }));
}

/**
 * For everything that pages show: notes how the fetch goes, for `useFetch`, and asks again until there is an answer. The
 * handler returns whether it got one, as those of `settle` and `fetching` do. Whoever asks for the same takes over.
 */
export const untilFetched = <Action extends { payload?: unknown }>(
  handler: (request: Action) => Generator<any, boolean, any>,
) =>
  function* (request: Action): Generator<any, void, any> {
    const { type, payload } = request as unknown as AnyAction;
    const key = keyOf({ type, payload });
    yield* note(key, 'loading');
    let pause = SHORTEST_PAUSE;
    while (!(yield* guarded(handler)(request))) {
      yield* note(key, 'failed');
      // A visitor will be refused again. Everything is asked for anew when somebody signs in.
      if (!(yield* select(isAuthenticatedUser))) return;
      const { isTakenOver } = yield* race({
        next: delay(pause),
        isTakenOver: take((other: AnyAction) => other.type === type && isDeepEqual(other.payload, payload)),
      });
      if (isTakenOver) return;
      // Without a connection a try costs nothing, and the first one after it has returned counts.
      const isConnected = yield* select(selectNetworkConnected);
      pause = isConnected ? Math.min(2 * pause, LONGEST_PAUSE) : SHORTEST_PAUSE;
    }
    yield* note(key, 'fetched');
  };

/** How it stands with all that a page needs. What nobody has asked for yet is on its way. */
export function selectFetch({ fetches }: RootState, requests: readonly AnyAction[]): FetchState {
  const states = requests.map(request => fetches[keyOf(request)]);
  if (states.includes('failed')) return 'failed';
  return states.every(state => state === 'fetched') ? 'fetched' : 'loading';
}

/** `useFetch([getBills.request()])`: how it stands, and the way to ask once more at once. */
export function useFetch(requests: readonly AnyAction[]) {
  const dispatch = useAppDispatch();
  const failed = useAppSelector(
    state => requests.filter(request => selectFetch(state, [request]) === 'failed'),
    isDeepEqual,
  );
  return {
    state: useAppSelector(state => selectFetch(state, requests)),
    askAgain: () => {
      for (const request of failed) dispatch(request);
    },
  };
}
