/*
 * Keeps the list of toasts and removes each after its time. send fills in an id, a type and five
 * seconds for what the caller leaves out, and a toast without a type counts as an error. The
 * reducer stores it, then the saga waits and dispatches dismiss with its id.
 */
import { delay, put } from 'typed-redux-saga';
import type { SliceModule } from '@/navigation/feature';
import { randomness } from '@/platform/randomness';
import { action } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { takeEvery } from '@/state/workers';

export const ToastType = { ERROR: 'error', SUCCESS: 'success' } as const;
export type ToastType = (typeof ToastType)[keyof typeof ToastType];

export type ToastPayload = { id: string; text: string; type: ToastType; autoDismissAfter: number };

declare module '@/state/rootState' {
  interface RootState {
    toasts: { toasts: ToastPayload[] };
  }
}

const sendAction = action<ToastPayload>()('TOAST_SEND');

/** Raises a toast. One with the same id takes its place. */
export const send = Object.assign(
  (toast: Partial<ToastPayload>) =>
    sendAction({ id: randomness.uuid(), autoDismissAfter: 5000, type: ToastType.ERROR, text: '', ...toast }),
  { type: sendAction.type, toString: () => sendAction.type },
);
export const dismiss = action<string>()('TOAST_DISMISS');

const initialState = { toasts: [] as ToastPayload[] };

const reducer = createReducer(initialState, on => {
  on.addCase(sendAction, ({ toasts }, { payload }) => ({
    toasts: [...toasts.filter(({ id }) => id !== payload.id), payload],
  }));
  // The timer also fires for a toast that has already been dismissed by hand. Returning the same
  // state for an unknown id keeps the list's reference, so selectToasts reports no change.
  on.addCase(dismiss, (state, { payload }) =>
    state.toasts.some(({ id }) => id === payload)
      ? { toasts: state.toasts.filter(({ id }) => id !== payload) }
      : state,
  );
});

export const selectToasts = (state: RootState) => state.toasts.toasts;

function* onSend({ payload: { id, autoDismissAfter } }: ReturnType<typeof sendAction>) {
  // A time of zero or less starts no timer, so such a toast waits for an explicit dismiss.
  if (autoDismissAfter <= 0) return;
  yield* delay(autoDismissAfter);
  yield* put(dismiss(id));
}

export const toastsSlice = {
  actions: { send: sendAction, dismiss },
  reducer,
  *sagas() {
    yield* takeEvery(sendAction, onSend);
  },
  initialState,
} satisfies SliceModule;
