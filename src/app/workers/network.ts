/*
 * A report that differs from the stored flag becomes a change action, and that action, not the
 * report, shows or removes the notice.
 */
import { Keyboard } from 'react-native';
import { put } from 'typed-redux-saga';
import { dismissNoInternet, sendNoInternet } from '@/notices/toasts';
import { network } from '@/platform/network';
import { changeConnectionStateAction } from '@/state/shared/actions';
import { selectNetworkConnected } from '@/state/shared/selectors';
import { followEvents, select, takeEvery } from '@/state/workers';

function* createNotification({ payload: isConnected }: ReturnType<typeof changeConnectionStateAction>) {
  yield* put(isConnected ? dismissNoInternet() : sendNoInternet());
}

function* onConnectionReport(isConnected: boolean) {
  // Repeated reports stop here, so two losses in a row give one notice.
  if (isConnected === (yield* select(selectNetworkConnected))) return;
  yield* put(changeConnectionStateAction(isConnected));
  if (!isConnected) Keyboard.dismiss();
}

/** Turns the device's reachability into the app's own flag, and tells the user when the connection is gone. */
export function* networkWorker() {
  // Listens before the subscription starts, so that even an immediate report finds its listener.
  yield* takeEvery(changeConnectionStateAction, createNotification);
  yield* followEvents(network.subscribe, onConnectionReport);
}
