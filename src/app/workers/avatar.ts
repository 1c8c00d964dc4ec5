import { put } from 'typed-redux-saga';
import { AVATAR_MODES } from '@/config/enumerations';
import { Routes } from '@/navigation/routes';
import { hideAvatar, navigatorRouteChange, setAvatarMode } from '@/state/shared/actions';
import { selectCurrentChatTheme } from '@/state/shared/selectors';
import { select, takeEvery } from '@/state/workers';

/** The assistant's avatar shows only while the chat is in focus, in the look of the current theme. */
function* setAvatarStatus({ payload: { routeName } }: ReturnType<typeof navigatorRouteChange>) {
  if (routeName !== Routes.ScreenStackNavigator && routeName !== Routes.ChatScreen) {
    yield* put(hideAvatar());
  } else {
    const theme = yield* select(selectCurrentChatTheme);
    yield* put(setAvatarMode(theme ? AVATAR_MODES.THEME : AVATAR_MODES.NORMAL));
  }
}

export function* avatarWorker() {
  yield* takeEvery(navigatorRouteChange, setAvatarStatus);
}
