import type { AsyncAction } from './actions';
import type { AnyAction } from './reducer';

/** By its type, each request of the slice that is under way. */
export type Loading = readonly string[];

/** Keeps `loading` for a slice. The answer to one request frees no button that waits for another. */
export function withLoading<State extends { loading: Loading }>(
  reducer: (state: State | undefined, action: AnyAction) => State,
  requests: readonly AsyncAction[],
) {
  const ends = new Map<string, string[]>();
  for (const { request, success, failure } of requests) {
    for (const { type } of [success, failure]) ends.set(type, [...(ends.get(type) ?? []), request.type]);
  }
  const begins = new Set(requests.map(({ request }) => request.type));

  return (previous: State | undefined, action: AnyAction): State => {
    const state = reducer(previous, action);
    const ended = ends.get(action.type) ?? [];
    const begun = begins.has(action.type) ? [action.type] : [];
    if (begun.length === 0 && !state.loading.some(type => ended.includes(type))) return state;
    const others = state.loading.filter(type => !ended.includes(type) && !begun.includes(type));
    return { ...state, loading: [...others, ...begun] };
  };
}
