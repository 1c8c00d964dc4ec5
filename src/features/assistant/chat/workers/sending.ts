import { call, delay, put, race } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { settle } from '@/api/settle';
import { send } from '@/notices/toasts';
import { haptics } from '@/platform/haptics';
import { platformUtils } from '@/state/deviceInformation';
import { onEach, select, takeEvery } from '@/state/workers';
import { sharedStrings } from '@/utils/copy';
import { untilDrawn } from '@/utils/untilDrawn';
import { ChatHistoryDirection, chatApi, ISendMessageType } from '../api/chatApi';
import { type ChatMessageRecord, generateMessage } from '../chatMessage';
import { preloadImageMessages, withoutLongNumbers } from '../messageHelpers';
import {
  addMessages,
  animateQueuedMessages,
  enqueueMessageForAnimation,
  getChatHistory,
  markAllMessagesAsRead,
  resetMessageInputTemplate,
  sendMessage,
  startFenuTyping,
  stopFenuTyping,
  triggerChatFlowByFlowRootId,
  triggerChatFlowByMessageType,
  updateMessageCreatedAt,
} from '../state/actions';
import { selectMessages } from '../state/selectors';
import { getChatHistoryRequest } from './history';
import { checkChatTheme, openGame } from './lastMessage';

/** What the user says stands below everything else, also when the device's clock is behind the backend's. */
function timeBelow(newest?: ChatMessageRecord) {
  const afterNewest = newest ? Date.parse(newest.createdAt) + 1 : 0;
  return new Date(Math.max(Date.now(), afterNewest)).toISOString();
}

const oneMillisecondBefore = ({ createdAt }: ChatMessageRecord) =>
  new Date(Date.parse(createdAt) - 1).toISOString();

/** How long somebody who has pressed a button waits to hear whether that has arrived, in milliseconds. */
const LONGEST_LOOK = 10_000;

/** The answer may have got lost, and money have moved: what the backend remembers tells. */
function* hasArrived(uuid: string) {
  yield* race({
    read: call(getChatHistoryRequest, getChatHistory.request({ direction: ChatHistoryDirection.FUTURE })),
    isTooLate: delay(LONGEST_LOOK),
  });
  const message = (yield* select(selectMessages)).find(each => each.uuid === uuid);
  return message !== undefined && !message.isUnconfirmed;
}

function* sendMessageRequest({
  payload: { text, postback, baseMessage },
}: ReturnType<typeof sendMessage.request>) {
  yield* put(markAllMessagesAsRead());
  if (platformUtils.isIOS()) haptics.prepare();
  yield* put(resetMessageInputTemplate());

  const [newest] = yield* select(selectMessages);
  const createdAt = timeBelow(newest);
  const isNew = { isUnconfirmed: true, isAheadOfHistory: true };
  const message = generateMessage({ text, postback, createdAt, ...isNew, ...baseMessage });
  const { uuid } = message;
  const type = postback ? ISendMessageType.POSTBACK : ISendMessageType.TEXT;
  yield* put(addMessages([message]));
  // What has just been said shows first.
  yield* call(untilDrawn);
  if (!message.hideFenuTyping) yield* put(startFenuTyping());

  const replies = yield* call(chatApi.sendMessage, { message, type });
  const [first] = replies;
  if (!first) {
    const isKnown = Boolean(postback) && (yield* hasArrived(uuid));
    yield* put(stopFenuTyping());
    if (isKnown) {
      yield* put(sendMessage.success());
      return;
    }
    yield* put(sendMessage.failure({ error: new Error(sharedStrings.SEND_CHAT_MESSAGE_FAILURE), uuid }));
    const details = { uuid, type, postback, text: withoutLongNumbers(text) };
    logEventDeprecated(AnalyticEvents.CHAT_MESSAGE_SEND_REQUEST_NO_REPLIES, details);
    return;
  }

  // The backend's clock decides where the message stands: right before its answer.
  yield* put(updateMessageCreatedAt({ messageUuid: uuid, createdAt: oneMillisecondBefore(first) }));
  preloadImageMessages(replies);
  yield* put(sendMessage.success());
  yield* put(enqueueMessageForAnimation(replies.map(reply => ({ ...reply, isAheadOfHistory: true }))));
  yield* put(animateQueuedMessages.request());
  const last = replies.at(-1)!;
  yield* call(checkChatTheme, last);
  openGame(last);
}

function* sendMessageFailure({ payload: { error } }: ReturnType<typeof sendMessage.failure>) {
  yield* put(send({ text: error.message }));
}

function* triggerChatFlowSuccess() {
  yield* put(getChatHistory.request({ direction: ChatHistoryDirection.EITHER, hideLoadingSpinner: true }));
}

export function* sendingWorker() {
  yield* onEach(sendMessage.request, sendMessageRequest);
  yield* takeEvery(sendMessage.failure, sendMessageFailure);
  yield* onEach(
    triggerChatFlowByMessageType.request,
    settle(triggerChatFlowByMessageType, chatApi.triggerChatFlowByMessageType),
  );
  yield* onEach(
    triggerChatFlowByFlowRootId.request,
    settle(triggerChatFlowByFlowRootId, chatApi.triggerChatFlowByFlowRootId),
  );
  yield* takeEvery(triggerChatFlowByMessageType.success, triggerChatFlowSuccess);
  yield* takeEvery(triggerChatFlowByFlowRootId.success, triggerChatFlowSuccess);
}
