export type AnyAction = { type: string; payload?: any };
type Case<State> = (state: State, action: AnyAction) => State;

type Creator<Payload> = { type: string } & ((...args: any[]) => { payload: Payload });

export type Cases<State> = {
  /** The action's payload becomes the field. */
  set<Field extends keyof State>(creator: Creator<State[Field]>, field: Field): void;
  addCase<Payload>(
    creator: Creator<Payload>,
    reduce: (state: State, action: { type: string; payload: Payload }) => State,
  ): void;
};

export const LOG_OUT_REQUEST = 'LOG_OUT_REQUEST';
/** Somebody has signed in: nothing of whoever used the app before may be shown or merged. */
export const USER_CHANGED = 'USER_CHANGED';

/** At the end of a log-out: what has come in since it began belonged to whoever was leaving, too. */
export const FORMER_USER_FORGOTTEN = 'FORMER_USER_FORGOTTEN';

type OnChange = 'reset' | 'keep';

/**
 * A slice's reducer from its cases. On log-out, and when somebody signs in, the slice returns to its initial state
 * unless it says that it keeps what it has. An action without a case returns the very same state.
 */
export function createReducer<State>(
  initialState: State,
  build: (on: Cases<State>) => void,
  { onLogOut = 'reset', onUserChange = 'reset' }: { onLogOut?: OnChange; onUserChange?: OnChange } = {},
) {
  const cases = new Map<string, Case<State>>();
  if (onLogOut === 'reset') cases.set(LOG_OUT_REQUEST, () => initialState);
  if (onUserChange === 'reset') cases.set(USER_CHANGED, () => initialState);
  const named = new Set<string>();
  const addCase = (type: string, reduce: Case<State>) => {
    if (named.has(type)) throw new Error(`A slice has two cases for ${type}`);
    named.add(type);
    cases.set(type, reduce);
  };
  build({
    set: ({ type }, field) => addCase(type, (state, { payload }) => ({ ...state, [field]: payload })),
    addCase: ({ type }, reduce) => addCase(type, reduce as Case<State>),
  });
  const leave = cases.get(LOG_OUT_REQUEST);
  if (leave) cases.set(FORMER_USER_FORGOTTEN, leave);

  return (state: State = initialState, action: AnyAction): State => {
    const reduce = cases.get(action.type);
    return reduce ? reduce(state, action) : state;
  };
}
