import { call, put } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { makeSure } from '@/api/makeSure';
import { settle } from '@/api/settle';
import { send, UNKNOWN } from '@/notices/toasts';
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
import { getChatHistoryRequest, hasArrived } from './history';
import { checkChatTheme, openGameOf } from './lastMessage';

/** What the user says stands below everything else, also when the device's clock is behind the backend's. */
function timeBelow(newest?: ChatMessageRecord) {
  const afterNewest = newest ? Date.parse(newest.createdAt) + 1 : 0;
  return new Date(Math.max(Date.now(), afterNewest)).toISOString();
}

const oneMillisecondBefore = ({ createdAt }: ChatMessageRecord) =>
  new Date(Date.parse(createdAt) - 1).toISOString();

/** How long a message waits for the answer to the one before it, in milliseconds. */
const LONGEST_TURN = 5000;
let lastTurn: Promise<void> = Promise.resolve();

/**
 * The time of its answer decides where a message stands. Sent side by side, a later one would overtake one that is slow:
 * each leaves once the one before it has its answer. A turn ends with its user, too.
 */
function* inTurn<Answer>(speak: (endTurn: () => void) => Promise<Answer>) {
  const turnBefore = lastTurn;
  let endTurn = () => {};
  lastTurn = new Promise(resolve => {
    endTurn = resolve;
  });
  try {
    yield* call(() => turnBefore);
    setTimeout(endTurn, LONGEST_TURN);
    return yield* call(speak, endTurn);
  } finally {
    endTurn();
  }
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

  // A button may move money: whoever is told that it failed presses again. What the backend has heard is in the history.
  const { data: replies, kind } = yield* inTurn(endTurn => {
    const say = () => chatApi.sendMessage({ message, type }).finally(endTurn);
    return postback && text ? makeSure(say, async () => (await hasArrived(message)) && []) : say();
  });
  if (replies?.length === 0) {
    yield* call(getChatHistoryRequest, getChatHistory.request({ direction: ChatHistoryDirection.FUTURE }));
    yield* put(stopFenuTyping());
    yield* put(sendMessage.success());
    return;
  }
  if (!replies) {
    yield* put(stopFenuTyping());
    const isUnknown = postback && kind === 'no_answer';
    const error = new Error(isUnknown ? UNKNOWN : sharedStrings.SEND_CHAT_MESSAGE_FAILURE);
    yield* put(sendMessage.failure({ error, uuid }));
    const details = { uuid, type, postback, text: withoutLongNumbers(text) };
    logEventDeprecated(AnalyticEvents.CHAT_MESSAGE_SEND_REQUEST_NO_REPLIES, details);
    return;
  }

  // The backend's clock decides where the message stands: right before its answer.
  yield* put(updateMessageCreatedAt({ messageUuid: uuid, createdAt: oneMillisecondBefore(replies[0]!) }));
  preloadImageMessages(replies);
  yield* put(sendMessage.success());
  yield* put(enqueueMessageForAnimation(replies.map(reply => ({ ...reply, isAheadOfHistory: true }))));
  yield* put(animateQueuedMessages.request());
  const last = replies.at(-1)!;
  yield* call(checkChatTheme, last);
  yield* call(openGameOf, last);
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
