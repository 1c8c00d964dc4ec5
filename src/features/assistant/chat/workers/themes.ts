/*
 * Fetches a chat theme on request and sets the status bar anew once a theme has arrived or been
 * cleared. The handler reads the theme from the store and not from the action, which works because
 * reducers handle an action before sagas see it.
 */
import { settle } from '@/api/settle';
import { Tones } from '@/config/enumerations';
import { clearChatTheme, getChatTheme } from '@/state/shared/actions';
import { selectCurrentChatTheme } from '@/state/shared/selectors';
import { onEach, select, takeEvery } from '@/state/workers';
import { setStatusToDark, setStatusToLight } from '@/ui/statusBar';
import { colors } from '@/ui/tokens/colors';
import { isPlainColor, lightOrDark } from '@/ui/tokens/colorUtils';
import { chatApi } from '../api/chatApi';
import { getChatStyles } from '../chatStyles';

/** The status bar's icons stand out from the page behind them. A page that hides the bar goes on without it. */
function* updateNativeStatusBar() {
  const { page } = getChatStyles(yield* select(selectCurrentChatTheme));
  // Lightness is judged on a plain colour only; for other backgrounds the app's own background
  // colour decides.
  const ground = isPlainColor(page.backgroundColor) ? page.backgroundColor : colors.background;
  if (lightOrDark(ground) === Tones.LIGHT) setStatusToLight();
  else setStatusToDark();
}

export function* themesWorker() {
  yield* onEach(getChatTheme.request, settle(getChatTheme, chatApi.getChatTheme));
  yield* takeEvery(getChatTheme.success, updateNativeStatusBar);
  yield* takeEvery(clearChatTheme, updateNativeStatusBar);
}
