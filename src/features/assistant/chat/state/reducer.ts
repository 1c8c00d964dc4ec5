/*
 * Holds the chat's state and changes it in answer to the chat's actions. Messages come either
 * straight into the conversation or first into the queue of replies to be shown, and adding them
 * to the conversation takes them out of the queue. What the user says stays unconfirmed until the
 * backend's time for it comes in; this and the queue decide whether the assistant still counts as
 * typing. Several cases hand back the old state object when nothing has changed, which spares
 * subscribers that compare by reference.
 */
import { isSameDay } from 'date-fns';
import { REHYDRATE } from 'redux-persist';
import { action } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { ChatMessageRecord } from '../chatMessage';
import { INTERACTIVE_MESSAGE_TYPES } from '../messageClasses';
import * as actions from './actions';
import { type ChatState, initialState } from './chatState';
import { changeMessage, confirmMessage, mergeMessages, timeOf } from './conversation';

/**
 * Drops from the queue what is among the messages, by uuid. Without any overlap the same array
 * comes back, since addMessages tells by reference whether something changed.
 */
const without = (queue: ChatMessageRecord[], messages: ChatMessageRecord[]) => {
  const uuids = new Set(messages.map(({ uuid }) => uuid));
  return queue.some(({ uuid }) => uuids.has(uuid)) ? queue.filter(({ uuid }) => !uuids.has(uuid)) : queue;
};

const withMessages = (state: ChatState, messages: ChatMessageRecord[]): ChatState =>
  messages === state.messages ? state : { ...state, messages };

const asRead = (messages: ChatMessageRecord[]) =>
  messages.some(({ isUnread }) => isUnread)
    ? messages.map(each => (each.isUnread ? { ...each, isUnread: false } : each))
    : messages;

/** The next card of a swipe game. */
const nextCard = ({ jsonPayload }: ChatMessageRecord): Partial<ChatMessageRecord> => {
  const index = ('currentIndex' in jsonPayload && jsonPayload.currentIndex) || 0;
  return { jsonPayload: { ...jsonPayload, currentIndex: index + 1 } as ChatMessageRecord['jsonPayload'] };
};

/** The user has said it here, and waits for what the assistant says to it. */
const isAwaited = ({ isUnconfirmed, error }: ChatMessageRecord) => Boolean(isUnconfirmed && !error);

/**
 * One matter is done with. The assistant goes on typing while replies are being shown, one after the other, and while
 * another answer is on its way.
 */
const answered = (state: ChatState): ChatState => ({
  ...state,
  isFenuTyping:
    state.isFenuTyping && (state.messagesQueuedForAnimation.length > 0 || state.messages.some(isAwaited)),
});

/**
 * The rated card changes places with the one that is next in the stored game: that one's rating has failed, or is
 * still on its way.
 */
function putAway(message: ChatMessageRecord, transactionId: string): Partial<ChatMessageRecord> {
  const { jsonPayload } = message;
  if (jsonPayload.class !== INTERACTIVE_MESSAGE_TYPES.ZORBIN) return {};
  const { transactions, currentIndex } = jsonPayload;
  // Cards are dealt from the end of the list, so the waiting ones are at 0 to next. With five
  // cards and a currentIndex of 1, next is 3; with all five rated it is -1, and no card can match.
  const next = transactions.length - 1 - currentIndex;
  const rated = transactions.findIndex(({ id }) => id === transactionId);
  // A card beyond next has been put away before. Counting it twice would skip one that the user
  // has yet to rate.
  if (rated < 0 || rated > next) return {};
  const sorted = [...transactions];
  [sorted[next], sorted[rated]] = [transactions[rated]!, transactions[next]!];
  return { jsonPayload: { ...jsonPayload, transactions: sorted, currentIndex: currentIndex + 1 } };
}

/**
 * Pressing an insight of these two kinds shows the assistant typing at once; any other kind turns
 * typing off.
 */
const startsConversation: string[] = [
  actions.InsightType.MESSAGE_TYPE,
  actions.InsightType.CHAT_FLOW_ROOT_ID,
];

export const reducer = createReducer<ChatState>(initialState, on => {
  /** These actions only put their payload into one field. */
  const set = <Field extends keyof ChatState>(
    creator: { type: string } & ((payload: any) => { payload: ChatState[Field] }),
    field: Field,
  ) => on.addCase(creator, (state, { payload }) => ({ ...state, [field]: payload }));

  set(actions.setAvatarEmojis, 'avatarEmojis');
  set(actions.setMessageInputTemplate, 'messageInputTemplate');
  set(actions.setIsChatScrollEnabled, 'chatScrollEnabled');
  set(actions.setChatInputContents, 'chatInputContents');
  set(actions.hasAnsweredOnboardingGoals, 'hasAnsweredOnboardingGoals');
  set(actions.setOnboardingGoalsAnswer, 'onboardingGoalsAnswer');
  on.addCase(actions.resetMessageInputTemplate, state => {
    const { messageInputTemplate } = initialState;
    return state.messageInputTemplate === messageInputTemplate ? state : { ...state, messageInputTemplate };
  });

  on.addCase(actions.getChatHistory.request, (state, { payload }) => ({
    ...state,
    fetchingHistory: !payload.hideLoadingSpinner,
  }));
  on.addCase(actions.getChatHistory.success, state => ({ ...state, fetchingHistory: false }));
  on.addCase(actions.getChatHistory.failure, state => ({ ...state, fetchingHistory: false }));
  // A flow that could not be started brings no reply, so the typing that was turned on for it may
  // have to end here.
  on.addCase(actions.triggerChatFlowByMessageType.failure, answered);
  on.addCase(actions.triggerChatFlowByFlowRootId.failure, answered);

  on.addCase(actions.addMessages, (state, { payload }) => {
    const messages = mergeMessages(state.messages, payload);
    // The whole payload leaves the queue, also what the merge has dropped as already held or as a
    // copy of the user's own words. Otherwise it would still wait there to be shown.
    const messagesQueuedForAnimation = without(state.messagesQueuedForAnimation, payload);
    const isSame =
      messages === state.messages && messagesQueuedForAnimation === state.messagesQueuedForAnimation;
    return isSame ? state : { ...state, messages, messagesQueuedForAnimation };
  });
  on.addCase(actions.enqueueMessageForAnimation, (state, { payload }) => {
    const queue = state.messagesQueuedForAnimation;
    const added = without(without(payload, state.messages), queue);
    return added.length ? { ...state, messagesQueuedForAnimation: [...queue, ...added] } : state;
  });
  on.addCase(actions.setHistoryCaughtUp, (state, { payload: time }) => {
    // An unconfirmed message carries the device's time, which can't be measured against the
    // backend's, so it stays ahead until a later call finds it confirmed. The bound is inclusive:
    // with 2000, a message at 2000 ms is reached.
    const isReached = (message: ChatMessageRecord) =>
      message.isAheadOfHistory && !message.isUnconfirmed && timeOf(message) <= time;
    if (!state.messages.some(isReached)) return state;
    const messages = state.messages.map(each =>
      isReached(each) ? { ...each, isAheadOfHistory: undefined } : each,
    );
    return { ...state, messages };
  });
  on.addCase(actions.setHistoryWhole, state => ({ ...state, isHistoryWhole: true }));
  on.addCase(actions.startFenuTyping, state => ({ ...state, isFenuTyping: true }));
  // This doesn't force typing to end: with replies still queued, or a sent message waiting for its
  // answer, it goes on.
  on.addCase(actions.stopFenuTyping, answered);
  on.addCase(actions.onInsightPress, (state, { payload }) => ({
    ...state,
    isFenuTyping: startsConversation.includes(payload.insightTypeKey),
  }));

  on.addCase(actions.sendMessage.success, answered);
  // The message takes its own isUnconfirmed as its error: true if the backend never dated it,
  // undefined if it had arrived and only the answer failed. This has to happen before answered
  // looks, because a failed message is no longer awaited.
  on.addCase(actions.sendMessage.failure, (state, { payload }) =>
    answered(
      withMessages(
        state,
        changeMessage(state.messages, payload.uuid, ({ isUnconfirmed }) => ({ error: isUnconfirmed })),
      ),
    ),
  );
  on.addCase(actions.updateMessageCreatedAt, (state, { payload: { messageUuid, createdAt } }) =>
    withMessages(state, confirmMessage(state.messages, messageUuid, createdAt)),
  );
  on.addCase(actions.markAllMessagesAsRead, state => {
    const messages = asRead(state.messages);
    const queue = asRead(state.messagesQueuedForAnimation);
    const isSame = messages === state.messages && queue === state.messagesQueuedForAnimation;
    return isSame ? state : { ...state, messages, messagesQueuedForAnimation: queue };
  });
  on.addCase(actions.clearTodaysChatMessages, state => ({
    ...state,
    messages: state.messages.filter(({ createdAt }) => !isSameDay(new Date(createdAt), new Date())),
  }));
  on.addCase(actions.setMessageReaction, (state, { payload: { messageUuid, reaction } }) => {
    const { [messageUuid]: _, ...others } = state.messageReactions;
    return { ...state, messageReactions: reaction ? { ...others, [messageUuid]: reaction } : others };
  });

  on.addCase(actions.sendZorbinTransaction.success, (state, { payload: { messageUuid, transactionId } }) =>
    withMessages(
      state,
      changeMessage(state.messages, messageUuid, each => putAway(each, transactionId)),
    ),
  );
  on.addCase(actions.patchBillZwiddleRating, (state, { payload }) =>
    withMessages(state, changeMessage(state.messages, payload.messageUuid, nextCard)),
  );

  // Nobody waits any more for the answer to what was being sent when the app ended.
  on.addCase(action<Partial<ChatState> | undefined>()(REHYDRATE), (state, restored) => {
    // redux-persist dispatches this for each persisted slice, with the key beside the payload, and
    // the payload is undefined when nothing was stored.
    const messages = (restored as { key?: string }).key === 'chat' ? restored.payload?.messages : undefined;
    if (!messages?.some(({ isUnconfirmed }) => isUnconfirmed)) return state;
    // With redux-persist's default reconciler, a field that the reducer has changed here is kept
    // over the restored one, so the marked messages win.
    return {
      ...state,
      messages: messages.map(each => (each.isUnconfirmed ? { ...each, error: true } : each)),
    };
  });
});
