/*
 * Runs the side effects behind the discover actions: loading the page's data, opening the chat
 * with a message or a half-written sentence, and logging out. `rootSaga` ties each action to its
 * worker. The chat workers navigate first and touch the chat's state afterwards, and the log-out
 * runs strictly in sequence from the question to the restart.
 */
import { Alert } from 'react-native';
import { call, delay, put, take } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { settle } from '@/api/settle';
import { sendMessage, setMessageInputTemplate } from '@/features/assistant/chat/state/actions';
import { navigatorNavigate, navigatorReplace } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { lifecycle } from '@/platform/lifecycle';
import { storage } from '@/platform/storage';
import { untilFetched } from '@/state/fetches';
import { logOut } from '@/state/shared/actions';
import { storageKeys } from '@/state/storageKeys';
import { onEach, takeEvery } from '@/state/workers';
import { discoverApi } from './discoverApi';
import {
  getDiscoverPageData,
  logoutAndSwitchTab,
  sendMessageAndSwitchTab,
  setTemplateAndSwitchTab,
} from './discoverSlice';
import { discoverStrings } from './discoverStrings';

/**
 * The navigation comes before the check for text, so a payload with nothing to say still opens the
 * chat and merely sends no message.
 */
function* onSendMessage({ payload }: ReturnType<typeof sendMessageAndSwitchTab>) {
  logEventDeprecated(AnalyticEvents.DISCOVER_CLICKED_QUICK_ACTION, { message: payload });
  navigatorNavigate(Routes.ChatScreen);
  // What a push hands over may hold nothing to say.
  if (!payload?.text) return;
  yield* put(sendMessage.request({ text: payload.text, postback: payload.postback ?? undefined }));
}

/** Until the chat has come in, in milliseconds. */
const ARRIVAL = 400;

function* onSetTemplate({ payload }: ReturnType<typeof setTemplateAndSwitchTab>) {
  const message = `${payload.prefix} ${payload.placeholder}`;
  logEventDeprecated(AnalyticEvents.DISCOVER_CLICKED_QUICK_ACTION, { message });
  navigatorNavigate(Routes.ChatScreen);
  yield* delay(ARRIVAL);
  yield* put(setMessageInputTemplate(payload));
}

/**
 * Turns the dialog into a promise that a saga can wait for. It settles only through one of the two
 * buttons, and only the first press counts.
 */
const confirmLogOut = () =>
  new Promise<boolean>(resolve =>
    Alert.alert(discoverStrings.CONFIRM_LOGOUT_TITLE, discoverStrings.CONFIRM_LOGOUT_DESCRIPTION, [
      { text: discoverStrings.LOGOUT_CANCEL, onPress: () => resolve(false) },
      { text: discoverStrings.LOGOUT_ACCEPT, onPress: () => resolve(true) },
    ]),
  );

function* onLogOut() {
  // Refusing ends the worker before anything has been changed.
  if (!(yield* call(confirmLogOut))) return;
  // The restart is declined here because this worker does it itself, once the storage has been
  // cleared and the route replaced.
  yield* put(logOut.request({ restartApp: false }));
  // Until then, the device remembers that a log-out is owed: an app that ends on the way goes on with it.
  yield* take(logOut.success);
  // Runs only after the log-out has succeeded, and removes the keys one after another. Empty
  // entries among the keys are skipped.
  for (const key of Object.values(storageKeys)) if (key) yield* call(storage.removeItem, key);
  navigatorReplace(Routes.IntroductionScreen);
  yield* call(lifecycle.restart);
}

/**
 * The page's data have a request, success and failure action, which `settle` joins to the API
 * call. The other three are plain actions with a worker each.
 */
export function* rootSaga() {
  yield* onEach(
    getDiscoverPageData.request,
    untilFetched(settle(getDiscoverPageData, discoverApi.getDiscoverItems)),
  );
  yield* takeEvery(sendMessageAndSwitchTab, onSendMessage);
  yield* takeEvery(setTemplateAndSwitchTab, onSetTemplate);
  yield* takeEvery(logoutAndSwitchTab, onLogOut);
}
