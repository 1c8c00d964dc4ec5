/** An action creator that also names its type, so that reducers and workers can take the creator itself. */
export type ActionCreator<Payload = any, Type extends string = string> = (undefined extends Payload
  ? (payload?: Payload) => { type: Type; payload: Payload }
  : (payload: Payload) => { type: Type; payload: Payload }) & { type: Type; toString(): string };

export type AsyncAction<Request = any, Success = any, Failure = any> = {
  request: ActionCreator<Request>;
  success: ActionCreator<Success>;
  failure: ActionCreator<Failure>;
};

/** `action<Payload>()('TYPE')`. The payload's type is given, the action's type inferred. */
export const action =
  <Payload = undefined>() =>
  <Type extends string>(type: Type): ActionCreator<Payload, Type> =>
    Object.assign((payload: Payload) => ({ type, payload }), {
      type,
      // The effects runner takes a function with a `toString` of its own for an action type.
      toString: () => type,
    }) as unknown as ActionCreator<Payload, Type>;

/** The three actions of one asynchronous operation: asked, answered, failed. */
export const asyncAction =
  <Request = undefined, Success = undefined, Failure = undefined>() =>
  <R extends string, S extends string, F extends string>(request: R, success: S, failure: F) => ({
    request: action<Request>()(request),
    success: action<Success>()(success),
    failure: action<Failure>()(failure),
  });
