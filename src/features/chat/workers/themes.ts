/*
 * Loads the chat's theme on request and keeps the status bar readable against it. Both a loaded
 * and a cleared theme lead to the same update, which reads the current theme from the state.
 */
import { put } from 'typed-redux-saga';
import { settle } from '@/api/settle';
import { Tones } from '@/config/enumerations';
import { clearChatTheme, getChatTheme, setStatusBarType } from '@/state/shared/actions';
import { selectCurrentChatTheme } from '@/state/shared/selectors';
import { onEach, select, takeEvery } from '@/state/workers';
import { lightOrDark } from '@/ui/tokens/colorUtils';
import { chatApi } from '../api/chatApi';
import { getChatStyles } from '../chatStyles';

/** The status bar's icons stand out from the page behind them. */
function* updateNativeStatusBar() {
  // Reducers run before sagas see an action, so this is already the new theme. A light page gets
  // dark icons, any other light ones.
  const { page } = getChatStyles(yield* select(selectCurrentChatTheme));
  const isLight = lightOrDark(page.backgroundColor) === Tones.LIGHT;
  yield* put(setStatusBarType(isLight ? 'dark-content' : 'light-content'));
}

export function* themesWorker() {
  yield* onEach(getChatTheme.request, settle(getChatTheme, chatApi.getChatTheme));
  yield* takeEvery(getChatTheme.success, updateNativeStatusBar);
  yield* takeEvery(clearChatTheme, updateNativeStatusBar);
}
