import { put } from 'typed-redux-saga';
import { navigatorNavigate } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { clearChatTheme, getChatTheme, rateApp } from '@/state/shared/actions';
import { selectCurrentChatTheme } from '@/state/shared/selectors';
import { select } from '@/state/workers';
import { type ChatMessageRecord, CUSTOM_INPUT_MESSAGE_TYPES, IChatMessageUser } from '../chatMessage';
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

/** Some messages come with a game over the conversation. It opens once: whoever leaves it has seen it. */
export function openGame({ jsonPayload }: ChatMessageRecord) {
  if (jsonPayload.class === CUSTOM_INPUT_MESSAGE_TYPES.FIN_STRENGTH) {
    navigatorNavigate(Routes.FinancialStrengthDrawer, jsonPayload);
  }
}
