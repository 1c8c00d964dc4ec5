/*
 * Keeps the list of snackbars on show and takes each one away after its time. snackbarShow fills
 * in the defaults and creates the action; the reducer adds the snackbar to the list, and the saga
 * gives haptic feedback, waits and dispatches snackbarDismiss with the same id. The slice's own
 * snackbarShow is the bare action, which adds no defaults.
 */
import { delay, put } from 'typed-redux-saga';
import type { SliceModule } from '@/navigation/feature';
import { randomness } from '@/platform/randomness';
import { action } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { triggerHapticFeedback } from '@/state/shared/actions';
import { takeEvery } from '@/state/workers';

export const SnackbarType = { GENERAL: 'general', ERROR: 'error', SUCCESS: 'success' } as const;
export type SnackbarType = (typeof SnackbarType)[keyof typeof SnackbarType];
export const SnackbarPosition = { ABOVE: 'above', BELOW: 'below' } as const;
export type SnackbarPosition = (typeof SnackbarPosition)[keyof typeof SnackbarPosition];

export const SnackbarHapticFeedback = {
  general: 'notification',
  error: 'notificationError',
  success: 'notificationSuccess',
} satisfies Record<SnackbarType, string>;

export type SnackbarPayload = {
  id: string;
  text: string;
  type: SnackbarType;
  position: SnackbarPosition;
  autoDismissAfter: number;
};

declare module '@/state/rootState' {
  interface RootState {
    snackbars: { snackbars: SnackbarPayload[] };
  }
}

const showAction = action<SnackbarPayload>()('SNACKBAR_SHOW');

export const snackbarShow = Object.assign(
  (snackbar: Partial<SnackbarPayload>) => {
    // The type is settled first because the default time depends on it: 10 seconds for an error, 5
    // for the others. It is repeated after the spread, where a type passed as undefined would
    // otherwise undo the default.
    const type = snackbar.type ?? SnackbarType.GENERAL;
    return showAction({
      id: randomness.uuid(),
      text: '',
      position: SnackbarPosition.ABOVE,
      autoDismissAfter: type === SnackbarType.ERROR ? 10_000 : 5000,
      ...snackbar,
      type,
    });
  },
  { type: showAction.type, toString: () => showAction.type },
);
export const snackbarDismiss = action<string>()('SNACKBAR_DISMISS');

const initialState = { snackbars: [] as SnackbarPayload[] };

const reducer = createReducer(initialState, on => {
  // A snackbar with a known id is removed and added again at the end, so ids stay unique in the
  // list.
  on.addCase(showAction, ({ snackbars }, { payload }) => ({
    snackbars: [...snackbars.filter(({ id }) => id !== payload.id), payload],
  }));
  on.addCase(snackbarDismiss, (state, { payload }) => ({
    snackbars: state.snackbars.filter(({ id }) => id !== payload),
  }));
});

export const selectSnackbars = (state: RootState) => state.snackbars.snackbars;

function* onShow({ payload: { id, type, autoDismissAfter } }: ReturnType<typeof showAction>) {
  yield* put(triggerHapticFeedback(SnackbarHapticFeedback[type]));
  // Zero or less means no timer: the snackbar stays until something else dismisses it or one with
  // the same id replaces it.
  if (autoDismissAfter <= 0) return;
  yield* delay(autoDismissAfter);
  yield* put(snackbarDismiss(id));
}

export const snackbarsSlice = {
  actions: { snackbarShow: showAction, snackbarDismiss },
  reducer,
  *sagas() {
    yield* takeEvery(showAction, onShow);
  },
  initialState,
} satisfies SliceModule;
