import { REHYDRATE } from 'redux-persist';
import { call, put, take } from 'typed-redux-saga';
import { untilFetched } from '@/state/fetches';
import { changeConnectionStateAction } from '@/state/shared/actions';
import { isAuthenticatedUser, selectIsChatScreenActive } from '@/state/shared/selectors';
import { getState } from '@/state/store';
import { onEach, select, takeEvery } from '@/state/workers';
import { ChatHistoryDirection, chatApi } from '../api/chatApi';
import { chatConfig } from '../chatConfig';
import { type ChatMessageRecord, IChatMessageUser } from '../chatMessage';
import {
  filterExistingMessages,
  groupMessagesByCluster,
  isAuthoredBy,
  preloadImageMessages,
} from '../messageHelpers';
import {
  addMessages,
  animateQueuedMessages,
  enqueueMessageForAnimation,
  getChatHistory,
  setHistoryCaughtUp,
  setHistoryWhole,
  stopFenuTyping,
  updateMessageCreatedAt,
} from '../state/actions';
import { isCopyOfOwn, isSameText, timeOf } from '../state/conversation';
import { selectMessages, selectMessagesQueuedForAnimation } from '../state/selectors';
import { checkChatTheme } from './lastMessage';

const { PAST, FUTURE, EITHER } = ChatHistoryDirection;

const isUsers = isAuthoredBy(IChatMessageUser.USER);

/** Between the device's time of a message and the backend's: clocks differ, and requests take their time. */
const LARGEST_DELAY = 10 * 60_000;

const isSaidOnce = (own: ChatMessageRecord, copy: ChatMessageRecord) =>
  isSameText(own, copy) && Math.abs(timeOf(own) - timeOf(copy)) < LARGEST_DELAY;

/** Whether the backend has heard what got no answer from it; undefined where it doesn't answer that, either. */
export async function hasArrived({ uuid }: ChatMessageRecord) {
  const { data } = await chatApi.getMessages({ pageSize: chatConfig.chatPageSizePast, direction: PAST });
  const held = selectMessages(getState());
  const own = held.find(each => each.uuid === uuid);
  const others = held.filter(each => each !== own);
  const isCopy = (message: ChatMessageRecord) =>
    isUsers(message) && own && isSaidOnce(own, message) && !isCopyOfOwn(message, others);
  // History may have been read meanwhile.
  return data && (!own?.isUnconfirmed || data.messages.some(isCopy));
}

/**
 * Oldest first. The backend's copies of what the user said here are no news. One of them may be the first sign that a
 * message has arrived: its answer got lost, or the app was closed too soon. The message then takes its place in the
 * conversation.
 */
function* leaveOutOwn(page: ChatMessageRecord[]) {
  const held = yield* select(selectMessages);
  // Those that history has reached have met their copies already. One whose answer came has arrived for certain.
  const alone = [
    ...held.filter(each => each.isAheadOfHistory && !each.isUnconfirmed && isUsers(each)).reverse(),
    ...held.filter(({ isUnconfirmed }) => isUnconfirmed).reverse(),
  ];
  const others: ChatMessageRecord[] = [];
  for (const message of [...page].sort((a, b) => timeOf(a) - timeOf(b))) {
    if (isCopyOfOwn(message, held)) continue;
    const index = isUsers(message) ? alone.findIndex(own => isSaidOnce(own, message)) : -1;
    const [own] = index < 0 ? [] : alone.splice(index, 1);
    if (own) yield* put(updateMessageCreatedAt({ messageUuid: own.uuid, createdAt: message.createdAt }));
    else others.push(message);
  }
  return others;
}

/**
 * The latest of them is typed in like a live reply, the rest shows at once, and so does what belongs above messages that
 * are there already.
 */
function* addNewMessages(page: ChatMessageRecord[], isUnread: boolean) {
  const unknown = yield* call(leaveOutOwn, page);
  const held = yield* select(selectMessages);
  const queued = yield* select(selectMessagesQueuedForAnimation);
  const news = filterExistingMessages(unknown, [...held, ...queued]).map(message => ({
    ...message,
    isUnread,
  }));

  const newest = held[0] ? timeOf(held[0]) : 0;
  const late = news.filter(message => timeOf(message) < newest);
  const clusters = groupMessagesByCluster(news.slice(late.length));
  const last = clusters.pop() ?? [];
  // Nobody is to wait for words that newer ones have overtaken, and an app that is closed forgets what waits.
  const atOnce = [...late, ...clusters.flat()];
  const end = atOnce.length ? timeOf(atOnce.at(-1)!) : 0;
  yield* put(addMessages([...queued.filter(each => timeOf(each) < end), ...atOnce]));
  if (last.length) yield* put(enqueueMessageForAnimation(last));
  if (yield* select(selectIsChatScreenActive)) yield* put(animateQueuedMessages.request());
}

/** A large conversation may come back from the device's storage after the app has started to ask. */
function* waitForStoredMessages() {
  const isRestored = yield* select(({ chat }) => (chat as any)._persist?.rehydrated === true);
  if (!isRestored) yield* take((action: any) => action.type === REHYDRATE && action.key === 'chat');
}

export function* getChatHistoryRequest({
  payload: { direction: requested, source, pageSize, hideLoadingSpinner },
}: ReturnType<typeof getChatHistory.request>) {
  yield* call(waitForStoredMessages);
  // The user's messages that never arrived say nothing about what the backend has.
  const held = (yield* select(selectMessages)).filter(({ isUnconfirmed }) => !isUnconfirmed);
  const newestKnown = held.find(({ isAheadOfHistory }) => !isAheadOfHistory)?.createdAt;
  const direction = requested === EITHER ? (newestKnown ? FUTURE : PAST) : requested;
  const size = pageSize || (direction === PAST ? chatConfig.chatPageSizePast : chatConfig.chatPageSizeFuture);
  let referencePoint = requested === PAST ? held.at(-1)?.createdAt : newestKnown;

  for (;;) {
    const answer = yield* call(chatApi.getMessages, {
      pageSize: size,
      direction,
      source,
      latestMessageReceivedAt: held[0]?.receivedAt,
      referencePoint,
    });
    if (!answer.success) {
      yield* put(getChatHistory.failure(answer.errors));
      // It was to bring the words that begin a conversation: nobody types them any more.
      if (hideLoadingSpinner) yield* put(stopFenuTyping());
      return false;
    }
    yield* put(getChatHistory.success());
    const { messages, count } = answer.data;
    preloadImageMessages(messages);
    if (direction === PAST && count < size) yield* put(setHistoryWhole());

    if (requested === PAST) {
      yield* put(addMessages(yield* call(leaveOutOwn, messages)));
      break;
    }
    // A device that has nothing yet is told old words, not news.
    yield* call(addNewMessages, messages, direction === FUTURE);
    const end = Math.max(...messages.map(timeOf));
    const waiting = yield* select(selectMessagesQueuedForAnimation);
    yield* put(setHistoryCaughtUp(Math.min(end, ...waiting.map(each => timeOf(each) - 1))));
    if (direction === PAST || count < size || end <= Date.parse(referencePoint ?? '')) break;
    referencePoint = new Date(end).toISOString();
  }

  const [newest] = yield* select(selectMessages);
  if (newest) yield* call(checkChatTheme, newest);
  return true;
}

function* apiRequestIfReconnected({ payload: isConnected }: ReturnType<typeof changeConnectionStateAction>) {
  if (!isConnected || !(yield* select(isAuthenticatedUser))) return;
  yield* put(getChatHistory.request({ direction: FUTURE }));
}

export function* historyWorker() {
  // A device may think that it is connected while nobody answers: its user's last words would stay without an answer.
  yield* onEach(getChatHistory.request, untilFetched(getChatHistoryRequest));
  yield* takeEvery(changeConnectionStateAction, apiRequestIfReconnected);
}
