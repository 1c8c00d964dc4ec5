/*
 * Keeps the conversation in step with the backend. A request picks a direction and a message to
 * start from, then fetches a page. Older messages go straight into the conversation; news is first
 * matched with what the device already has, and its latest cluster is queued to be typed in. A
 * restored connection asks for news by the same request.
 */
import { call, put } from 'typed-redux-saga';
import { changeConnectionStateAction } from '@/state/shared/actions';
import { isAuthenticatedUser, selectIsChatScreenActive } from '@/state/shared/selectors';
import { guarded, select, takeEvery } from '@/state/workers';
import { ChatHistoryDirection, chatApi } from '../api/chatApi';
import { chatConfig } from '../chatConfig';
import { type ChatMessageRecord, IChatMessageUser } from '../chatMessage';
import { filterExistingMessages, groupMessagesByCluster, preloadImageMessages } from '../messageHelpers';
import {
  addMessages,
  animateQueuedMessages,
  enqueueMessageForAnimation,
  getChatHistory,
  updateMessageCreatedAt,
} from '../state/actions';
import { isSameText } from '../state/conversation';
import { selectMessages, selectMessagesQueuedForAnimation } from '../state/selectors';
import { forOneUser } from './forOneUser';
import { checkLastMessage } from './lastMessage';

const { PAST, FUTURE, EITHER } = ChatHistoryDirection;

const isUsers = ({ user }: ChatMessageRecord) => user === IChatMessageUser.USER;

/**
 * What the user said may have reached the backend although no answer came back: the app was closed, or the line broke.
 * Its copy then arrives as history, and the device's message takes its place in the conversation.
 */
function* recogniseOwn(page: ChatMessageRecord[]) {
  // The state has the newest first; turned round, the oldest message with the same text is matched
  // first.
  const unconfirmed = (yield* select(selectMessages)).filter(({ isUnconfirmed }) => isUnconfirmed).reverse();
  const copies = new Set<ChatMessageRecord>();
  for (const copy of page.filter(isUsers)) {
    const index = unconfirmed.findIndex(own => isSameText(own, copy));
    if (index < 0) continue;
    // Taken out, so that one message answers for one copy: if "yes" was said twice and three
    // copies come, the third stays in the page.
    const [own] = unconfirmed.splice(index, 1);
    copies.add(copy);
    yield* put(updateMessageCreatedAt({ messageUuid: own!.uuid, createdAt: copy.createdAt }));
  }
  return page.filter(message => !copies.has(message));
}

/** News: the latest of it is typed in like a live reply, the rest shows at once. */
function* addNewMessages(page: ChatMessageRecord[]) {
  const unknown = yield* call(recogniseOwn, page);
  const held = yield* select(selectMessages);
  // Messages still waiting to be typed in count as known, or another page could queue them twice.
  const queued = yield* select(selectMessagesQueuedForAnimation);
  const news = filterExistingMessages(unknown, [...held, ...queued])
    .sort((a, b) => Date.parse(a.createdAt) - Date.parse(b.createdAt))
    .map(message => ({ ...message, isUnread: true }));

  const clusters = groupMessagesByCluster(news);
  // The news is sorted oldest first, so the last cluster is the latest: of [[a], [b, c]], a is
  // added at once and [b, c] is queued.
  const last = clusters.pop() ?? [];
  yield* put(addMessages(clusters.flat()));
  if (last.length) yield* put(enqueueMessageForAnimation(last));
  if (yield* select(selectIsChatScreenActive)) yield* put(animateQueuedMessages.request());
}

function* getChatHistoryRequest({
  payload: { direction: requested, source, pageSize },
}: ReturnType<typeof getChatHistory.request>) {
  // A message that the backend doesn't have says nothing about what it has.
  const held = (yield* select(selectMessages)).filter(({ isUnconfirmed }) => !isUnconfirmed);
  // EITHER means news if there is a confirmed message to start from, and otherwise the past.
  const direction = requested === EITHER ? (held.length ? FUTURE : PAST) : requested;
  // The past continues from the oldest message. News starts from the newest one that isn't the
  // user's: with the user's at 10:05 and a reply at 10:03, it is asked for from 10:03.
  const reference = direction === PAST ? held.at(-1) : (held.find(each => !isUsers(each)) ?? held[0]);
  const answer = yield* call(chatApi.getMessages, {
    pageSize: pageSize || (direction === PAST ? chatConfig.chatPageSizePast : chatConfig.chatPageSizeFuture),
    direction,
    source,
    latestMessageReceivedAt: held[0]?.receivedAt,
    referencePoint: reference?.createdAt,
  });
  if (!answer.success) {
    yield* put(getChatHistory.failure(answer.errors));
    return;
  }
  yield* put(getChatHistory.success());
  preloadImageMessages(answer.data);
  // This goes by what was requested: EITHER on an empty conversation fetches the past, yet its
  // page is treated as news.
  if (requested === PAST) yield* put(addMessages(answer.data));
  else yield* call(addNewMessages, answer.data);

  const [newest] = yield* select(selectMessages);
  if (newest) yield* call(checkLastMessage, newest);
}

function* apiRequestIfReconnected({ payload: isConnected }: ReturnType<typeof changeConnectionStateAction>) {
  // Losing the connection triggers this as well, and asks for nothing.
  if (!isConnected || !(yield* select(isAuthenticatedUser))) return;
  yield* put(getChatHistory.request({ direction: FUTURE }));
}

export function* historyWorker() {
  yield* takeEvery(getChatHistory.request, forOneUser(getChatHistoryRequest));
  yield* takeEvery(changeConnectionStateAction, guarded(apiRequestIfReconnected));
}
