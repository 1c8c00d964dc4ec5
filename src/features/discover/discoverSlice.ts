import { put } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { sendMessage } from '@/features/chat/state/actions';
import type { SliceModule } from '@/navigation/feature';
import { navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { action } from '@/state/actions';
import { takeEvery } from '@/state/workers';

/** Says something to the assistant in the user's name, from anywhere in the app. */
export const sendMessageAndSwitchTab = action<{ text: string; postback?: string }>()(
  'SEND_MESSAGE_AND_SWITCH_TAB',
);

function* onSendMessage({ payload }: ReturnType<typeof sendMessageAndSwitchTab>) {
  logEventDeprecated(AnalyticEvents.DISCOVER_CLICKED_QUICK_ACTION, { message: payload });
  navigatorNavigate(Routes.ChatScreen);
  yield* put(sendMessage.request({ text: payload.text, postback: payload.postback }));
}

export const discoverSlice = {
  reducer: (state = {}) => state,
  *sagas() {
    yield* takeEvery(sendMessageAndSwitchTab, onSendMessage);
  },
  initialState: {},
} satisfies SliceModule;
