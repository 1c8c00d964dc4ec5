import { delay, put } from 'typed-redux-saga';
import type { FailureKind } from '@/api/exchange';
import type { SliceModule } from '@/navigation/feature';
import { randomness } from '@/platform/randomness';
import { action } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { paymentIsBeingChecked, paymentIsChecked } from '@/state/shared/actions';
import { selectNetworkConnected } from '@/state/shared/selectors';
import { select, takeEvery } from '@/state/workers';
import { sharedStrings } from '@/utils/copy';
import { addMessage, removeMessage } from './messageList';

export const ToastType = { error: 'error', success: 'success' } as const;
export type ToastType = (typeof ToastType)[keyof typeof ToastType];

export const ToastV2Type = { ERROR: 'error', STATUS_UPDATE: 'statusUpdate', SUCCESS: 'success' } as const;
export type ToastV2Type = (typeof ToastV2Type)[keyof typeof ToastV2Type];

export const ToastVariant = { DEFAULT: 0, V2: 1 } as const;
export type ToastVariant = (typeof ToastVariant)[keyof typeof ToastVariant];

/** In milliseconds. */
export const toastConstants = {
  AUTO_DISMISS_TIME_DEFAULT: 5000,
  AUTO_DISMISS_TIME_V2: 7000,
  ANIMATION_IN_DURATION: 1000,
  ANIMATION_OUT_DURATION: 2000,
} as const;

export type ToastPayload = {
  id: string;
  text: string;
  type: ToastType | ToastV2Type;
  variant?: ToastVariant;
  /** Milliseconds. With 0, or nothing, the toast stays until somebody dismisses it. */
  autoDismissAfter?: number;
};

declare module '@/state/rootState' {
  interface RootState {
    toasts: ToastPayload[];
  }
}

const sendAction = action<ToastPayload>()('TOAST_SEND');

/** Raises a toast. One with the same id takes its place. A field given as undefined has no default. */
export const send = Object.assign(
  (toast: Partial<ToastPayload>) =>
    sendAction({
      id: randomness.uuid(),
      text: '',
      type: ToastType.error,
      autoDismissAfter:
        toast.variant === ToastVariant.V2
          ? toastConstants.AUTO_DISMISS_TIME_V2
          : toastConstants.AUTO_DISMISS_TIME_DEFAULT,
      ...toast,
    }),
  { type: sendAction.type, toString: () => sendAction.type },
);
export const dismiss = action<string>()('TOAST_DISMISS');
/** For workers whose request has failed. */
export const sayThatItFailed = (text: string = sharedStrings.GENERIC_ERROR) => put(send({ text }));

export const UNKNOWN = 'We lost the connection. Check whether your request went through before you try again';
/** The same for what may have been done all the same: without an answer, nobody knows. */
export const sayWhyNot = (kind?: FailureKind, text?: string) =>
  sayThatItFailed(kind === 'no_answer' ? UNKNOWN : text);

const NO_INTERNET = 'nointernet';
/** Says why nothing happens. It goes by itself, at the latest when the connection returns. */
export const sendNoInternet = () => send({ id: NO_INTERNET, text: sharedStrings.NO_INTERNET });
export const dismissNoInternet = () => dismiss(NO_INTERNET);

/** For workers that could not fetch something. Without a connection, one toast stands for all that is missing. */
export function* sayThatNothingCame(text: string) {
  yield* put((yield* select(selectNetworkConnected)) ? send({ text }) : sendNoInternet());
}

const initialState: ToastPayload[] = [];

const reducer = createReducer(initialState, on => {
  on.addCase(sendAction, (toasts, { payload }) => addMessage(toasts, payload));
  on.addCase(dismiss, (toasts, { payload }) => removeMessage(toasts, payload));
});

export const selectToasts = (state: RootState) => state.toasts;

const LOST = 'We lost the connection. Give us a moment to find out whether your';
/** Said while the books are looked at. */
const matters: Record<string, string> = { card: 'card was linked', order: 'request went through' };
const checking = (name: string) => `${LOST} ${matters[name] ?? 'payment went through'}`;
const FOUND = 'Your request went through';
/** In milliseconds: it is a lot to read. */
const LONG_READ = 10_000;

function* autoDismissToast({ payload: { id, autoDismissAfter } }: ReturnType<typeof sendAction>) {
  if (!autoDismissAfter || autoDismissAfter < 0) return;
  yield* delay(autoDismissAfter);
  yield* put(dismiss(id));
}

export const toastsSlice = {
  reducer,
  *sagas() {
    yield* takeEvery(sendAction, autoDismissToast);
    yield* takeEvery(paymentIsBeingChecked, ({ payload: name }) =>
      put(send({ id: 'payment', text: checking(name), autoDismissAfter: LONG_READ })),
    );
    // Whoever has left an order's page hears of it, too. What a payment has come to is told by a page of its own.
    yield* takeEvery(paymentIsChecked, ({ payload: { name, isFound } }) =>
      put(
        isFound && name === 'order'
          ? send({ id: 'payment', text: FOUND, type: ToastType.success })
          : dismiss('payment'),
      ),
    );
  },
  initialState,
} satisfies SliceModule<ToastPayload[]>;
