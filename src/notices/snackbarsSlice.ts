import { delay, put } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import type { SliceModule } from '@/navigation/feature';
import { randomness } from '@/platform/randomness';
import { action } from '@/state/actions';
import { type AnyAction, createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { triggerHapticFeedback } from '@/state/shared/actions';
import { select, takeEvery } from '@/state/workers';
import { addMessage, removeMessage } from './messageList';

export const SnackbarType = { GENERAL: 'general', ERROR: 'error', SUCCESS: 'success' } as const;
export type SnackbarType = (typeof SnackbarType)[keyof typeof SnackbarType];
export const SnackbarPalette = { DEFAULT: 'default', LIGHT: 'light' } as const;
export type SnackbarPalette = (typeof SnackbarPalette)[keyof typeof SnackbarPalette];
export const SnackbarPosition = { ABOVE: 'above', BELOW: 'below' } as const;
export type SnackbarPosition = (typeof SnackbarPosition)[keyof typeof SnackbarPosition];

const SnackbarHapticFeedback = {
  GENERAL: 'notification',
  ERROR: 'notificationError',
  SUCCESS: 'notificationSuccess',
} as const;

/** In milliseconds. */
export const snackbarConstants = {
  AUTO_DISMISS_TIME_DEFAULT: 5000,
  AUTO_DISMISS_ERROR_TIME_DEFAULT: 10_000,
  ANIMATION_IN_DURATION: 500,
  ANIMATION_OUT_DURATION: 500,
} as const;

export type SnackbarPayload = {
  id: string;
  text: string;
  type: SnackbarType;
  /** Where it stands to what the host wraps. */
  position: SnackbarPosition;
  /** Milliseconds. With 0, or nothing, the snackbar stays until the user dismisses it. */
  autoDismissAfter?: number;
  palette?: SnackbarPalette;
  /** "Try again", which dispatches `onButtonPress`. */
  hasButton?: boolean;
  onButtonPress?: AnyAction;
  /** The host stands on the lower edge of the screen. */
  atScreenBottom?: boolean;
};

declare module '@/state/rootState' {
  interface RootState {
    snackbars: SnackbarPayload[];
  }
}

const buildSnackbar = (fields: Partial<SnackbarPayload>): SnackbarPayload => ({
  id: randomness.uuid(),
  text: '',
  type: SnackbarType.GENERAL,
  position: SnackbarPosition.ABOVE,
  ...fields,
});

const showAction = action<SnackbarPayload>()('SNACKBAR_SHOW');

/** Shows a snackbar. One with the same id takes its place. A field given as undefined has no default. */
export const snackbarShow = Object.assign(
  (fields: Partial<SnackbarPayload>) =>
    showAction(
      buildSnackbar({
        autoDismissAfter:
          fields.type === SnackbarType.ERROR
            ? snackbarConstants.AUTO_DISMISS_ERROR_TIME_DEFAULT
            : snackbarConstants.AUTO_DISMISS_TIME_DEFAULT,
        ...fields,
      }),
    ),
  { type: showAction.type, toString: () => showAction.type },
);
/** The id says which one; the rest is logged. */
export const snackbarDismiss = action<
  Pick<SnackbarPayload, 'id'> &
    Partial<Pick<SnackbarPayload, 'text' | 'type'>> & {
      /** The user pressed it; otherwise its time was up. */
      userDismissed?: boolean;
    }
>()('SNACKBAR_DISMISS');
/** Takes all of them away, for a screen that is about to leave. */
export const snackbarsDismiss = action()('SNACKBARS_DISMISS');

const initialState: SnackbarPayload[] = [];

const reducer = createReducer(initialState, on => {
  on.addCase(showAction, (snackbars, { payload }) => addMessage(snackbars, payload));
  on.addCase(snackbarDismiss, (snackbars, { payload }) => removeMessage(snackbars, payload.id));
  on.addCase(snackbarsDismiss, () => initialState);
});

export const selectSnackbars = (state: RootState) => state.snackbars;
export const selectIsSnackbarIdInState = (id: string) => (state: RootState) =>
  selectSnackbars(state).some(snackbar => snackbar.id === id);

const haptics: Record<SnackbarType, string> = {
  general: SnackbarHapticFeedback.GENERAL,
  error: SnackbarHapticFeedback.ERROR,
  success: SnackbarHapticFeedback.SUCCESS,
};

function* onShow({ payload: { id, text, type, autoDismissAfter } }: ReturnType<typeof showAction>) {
  logEventDeprecated(AnalyticEvents.SNACKBAR_SHOW, { snackbarText: text });
  yield* put(triggerHapticFeedback(haptics[type] ?? SnackbarHapticFeedback.GENERAL));
  if (!autoDismissAfter || autoDismissAfter < 0) return;
  yield* delay(autoDismissAfter);
  if (yield* select(selectIsSnackbarIdInState(id))) {
    yield* put(snackbarDismiss({ id, text, type, userDismissed: false }));
  }
}

function onDismiss({ payload: { text, type, userDismissed } }: ReturnType<typeof snackbarDismiss>) {
  logEventDeprecated(AnalyticEvents.SNACKBAR_DISMISSED, {
    snackbarText: text,
    userDismissed,
    type,
    isLongerDuration: type === SnackbarType.ERROR,
  });
}

export const snackbarsSlice = {
  reducer,
  *sagas() {
    yield* takeEvery(showAction, onShow);
    yield* takeEvery(snackbarDismiss, onDismiss);
  },
  initialState,
} satisfies SliceModule<SnackbarPayload[]>;
