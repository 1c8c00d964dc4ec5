import { put, take } from 'typed-redux-saga';
import { navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { clearChatTheme, getChatTheme, navigatorRouteChange, rateApp } from '@/state/shared/actions';
import { selectCurrentChatTheme, selectIsChatScreenActive } from '@/state/shared/selectors';
import { on, select } from '@/state/workers';
import { type ChatMessageRecord, CUSTOM_INPUT_MESSAGE_TYPES, IChatMessageUser } from '../chatMessage';
import { openGame } from '../state/actions';
import { selectLatestFenuMessage, selectMessagesQueuedForAnimation } from '../state/selectors';

/**
 * A theme stays for as long as the assistant's latest message names it, whatever the user has said since. It comes ahead
 * of the words that bring it.
 */
export function* checkChatTheme(newest: ChatMessageRecord) {
  const last = (yield* select(selectMessagesQueuedForAnimation)).at(-1) ?? newest;
  const latest = last.user === IChatMessageUser.USER ? yield* select(selectLatestFenuMessage) : last;
  if (!latest) return;
  const { chatThemeId } = latest;
  if (chatThemeId) {
    yield* put(getChatTheme.request(chatThemeId));
    return;
  }
  const theme = yield* select(selectCurrentChatTheme);
  if (!theme) return;
  yield* put(clearChatTheme());
  // Whoever has sat through a roast has an opinion.
  if (theme.name === 'roast') yield* put(rateApp());
}

/** Only another game takes the place of one that waits for the conversation. */
export function* openGameOf({ jsonPayload }: ChatMessageRecord) {
  if (jsonPayload.class === CUSTOM_INPUT_MESSAGE_TYPES.FIN_STRENGTH) yield* put(openGame(jsonPayload));
}

/** Whoever has turned to another page finds the game over the conversation when they come back to it. */
function* openGameOverChat({ payload }: ReturnType<typeof openGame>) {
  while (!(yield* select(selectIsChatScreenActive))) yield* take(navigatorRouteChange);
  navigatorNavigate(Routes.FinancialStrengthDrawer, payload);
}

export function* gameWorker() {
  yield* on(openGame, openGameOverChat);
}
