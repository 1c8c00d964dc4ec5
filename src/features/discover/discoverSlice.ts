/*
 * Two actions take the user from anywhere in the app to the chat: one sends a message for them,
 * the other hands the chat a template to finish. Each saga logs the press, navigates to the chat
 * screen and then puts the action meant for the chat. The slice holds no state of its own, and its
 * reducer returns what it is given.
 */
import { delay, put } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { sendMessage, setMessageInputTemplate } from '@/features/chat/state/actions';
import type { MessageInputTemplate } from '@/features/chat/state/chatState';
import type { SliceModule } from '@/navigation/feature';
import { navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { action } from '@/state/actions';
import { takeEvery } from '@/state/workers';

/** Says something to the assistant in the user's name, from anywhere in the app. */
export const sendMessageAndSwitchTab = action<{ text: string; postback?: string }>()(
  'SEND_MESSAGE_AND_SWITCH_TAB',
);

/** Leaves the end of a sentence to the user. */
export const setTemplateAndSwitchTab = action<MessageInputTemplate>()('SET_TEMPLATE_AND_SWITCH_TAB');

function* onSendMessage({ payload }: ReturnType<typeof sendMessageAndSwitchTab>) {
  logEventDeprecated(AnalyticEvents.DISCOVER_CLICKED_QUICK_ACTION, { message: payload });
  navigatorNavigate(Routes.ChatScreen);
  yield* put(sendMessage.request({ text: payload.text, postback: payload.postback }));
}

/** Until the chat has come in, in milliseconds. */
const ARRIVAL = 400;

function* onSetTemplate({ payload }: ReturnType<typeof setTemplateAndSwitchTab>) {
  // Joined for the log only: the prefix "Remind me to" and the placeholder "pay rent" give "Remind
  // me to pay rent". The chat gets the payload with its parts still separate.
  const message = `${payload.prefix} ${payload.placeholder}`;
  logEventDeprecated(AnalyticEvents.DISCOVER_CLICKED_QUICK_ACTION, { message });
  navigatorNavigate(Routes.ChatScreen);
  // The navigation isn't waited for, so this pause gives the screen its 400 ms before the template
  // is put.
  yield* delay(ARRIVAL);
  yield* put(setMessageInputTemplate(payload));
}

export const discoverSlice = {
  reducer: (state = {}) => state,
  *sagas() {
    yield* takeEvery(sendMessageAndSwitchTab, onSendMessage);
    yield* takeEvery(setTemplateAndSwitchTab, onSetTemplate);
  },
  initialState: {},
} satisfies SliceModule;
