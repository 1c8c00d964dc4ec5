import type { RootState } from '@/state/rootState';
import { selectNetworkConnected } from '@/state/shared/selectors';
import {
  ChatMessageKeyboardType,
  ChatMessageNavigationType,
  ChatMessageType,
  IChatMessageUser,
} from '../chatMessage';

const chat = (state: RootState) => state.chat;

/** Newest first, which is how the conversation is held. */
export const selectMessages = (state: RootState) => chat(state).messages;
export const selectSortedMessages = selectMessages;
export const selectMessagesQueuedForAnimation = (state: RootState) => chat(state).messagesQueuedForAnimation;
export const isFenuTyping = (state: RootState) => chat(state).isFenuTyping;
export const isFetchingHistory = (state: RootState) => chat(state).fetchingHistory;
export const selectIsHistoryWhole = (state: RootState) => chat(state).isHistoryWhole;
export const selectMessageInputTemplate = (state: RootState) => chat(state).messageInputTemplate;
export const selectChatInputContents = (state: RootState) => chat(state).chatInputContents;
export const selectChatScrollEnabled = (state: RootState) => chat(state).chatScrollEnabled;
export const selectAvatarEmojis = (state: RootState) => chat(state).avatarEmojis;
/** An answer that has not arrived is none. */
export const selectHasAnsweredOnboardingGoals = (state: RootState) => {
  const { hasAnsweredOnboardingGoals, onboardingGoalsAnswer } = chat(state);
  return hasAnsweredOnboardingGoals && !selectHasFailed(state, onboardingGoalsAnswer);
};

export const selectLatestFenuMessage = (state: RootState) =>
  selectMessages(state).find(
    ({ user, type }) => user === IChatMessageUser.FENU && type !== ChatMessageType.TYPING,
  );

// What the assistant's latest message asks of the tab bar and the keyboard
export const isNavigationHidden = (state: RootState) =>
  selectLatestFenuMessage(state)?.navigationType === ChatMessageNavigationType.HIDDEN;
export const isNavigationDisabled = (state: RootState) =>
  isNavigationHidden(state) ||
  selectLatestFenuMessage(state)?.navigationType === ChatMessageNavigationType.DISABLED;
export const isKeyboardDisabled = (state: RootState) => {
  if (!selectNetworkConnected(state)) return true;
  const latest = selectLatestFenuMessage(state);
  // Without anything to press, a disabled keyboard would leave the user speechless.
  const hasAnswers = Boolean(latest?.buttons.length || latest?.quickReplies?.length);
  return hasAnswers && latest?.keyboardType === ChatMessageKeyboardType.DISABLED;
};
export const selectIsNewNavHidden = (state: RootState) =>
  isNavigationDisabled(state) || isKeyboardDisabled(state);

// About one message
/** What the user said has not arrived, and may be said again. */
export const selectHasFailed = (state: RootState, uuid?: string) =>
  uuid !== undefined && selectMessages(state).find(message => message.uuid === uuid)?.error === true;
export const selectMessageReaction = (state: RootState, uuid: string) => chat(state).messageReactions[uuid];
export const selectIsMessageLatest = (state: RootState, uuid: string) =>
  selectMessages(state)[0]?.uuid === uuid;
/** The newest message, if its questions may be left. While the assistant is typing, there is something newer. */
export const selectSkippableMessage = (state: RootState) => {
  const [newest] = selectMessages(state);
  return !isFenuTyping(state) && newest?.jsonPayload.skipChatFlowPostback ? newest : undefined;
};
export const selectIsLastMessageRichChat = (state: RootState) =>
  selectMessages(state)[0]?.jsonPayload.class === 'RichChat';
export const selectIsLastMessageOfType = (
  state: RootState,
  { type, uuid }: { type: ChatMessageType; uuid: string },
) => selectMessages(state).find(message => message.type === type)?.uuid === uuid;
