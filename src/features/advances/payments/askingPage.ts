import { put } from 'typed-redux-saga';
import { onceInFront, pageInFront } from '@/navigation/navigationService';
import { SnackbarType, snackbarShow } from '@/notices/snackbarsSlice';
import { send, ToastType } from '@/notices/toasts';
import { reportFault } from '@/state/faults';

/**
 * The page on which somebody asked for what takes long. Once they have left it, they are led nowhere, and a toast tells
 * them how it went: by then there may be no place for a snackbar.
 */
export class AskingPage {
  constructor(private key = pageInFront()) {}

  /** For what an earlier run of the app has asked for. */
  static gone = new AskingPage('');

  get isInFront() {
    return pageInFront() === this.key;
  }

  /** Leads on once the page is in front. */
  leadOn(go: () => void) {
    onceInFront(this.key, go);
  }

  /** A step of the asker's own may open another page, which then is the one. If it fails, the work has not. */
  async follow(step?: () => unknown) {
    const wasInFront = this.isInFront;
    try {
      await step?.();
    } catch (error) {
      reportFault(error);
    }
    if (wasInFront) this.key = pageInFront();
  }

  *tell(text: string | undefined, isSuccess = false): Generator<any, void, any> {
    const [snackbar, toast] = isSuccess
      ? ([SnackbarType.SUCCESS, ToastType.success] as const)
      : ([SnackbarType.ERROR, ToastType.error] as const);
    yield* put(this.isInFront ? snackbarShow({ text, type: snackbar }) : send({ text, type: toast }));
  }
}
