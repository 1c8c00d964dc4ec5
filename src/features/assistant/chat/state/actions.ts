import { action, asyncAction } from '@/state/actions';
import type {
  BotResponseRating,
  ChatFlowTrigger,
  ChatHistoryDirection,
  ChatHistorySource,
  ZorbinTransactionRating,
} from '../api/chatApi';
import type { PayloadOf } from '../api/messagePayload';
import type { ChatButtonRecord, ChatMessageRecord, ChatQuickReply, MessageReaction } from '../chatMessage';
import type { BillZwiddleSwipeRating } from '../messageClasses';
import type { AvatarEmoji, MessageInputTemplate } from './chatState';

/** Fetches a page of the conversation. */
export const getChatHistory = asyncAction<
  {
    direction: ChatHistoryDirection;
    source?: ChatHistorySource;
    pageSize?: number;
    hideLoadingSpinner?: boolean;
  },
  undefined,
  unknown
>()('CHAT_GET_CHAT_HISTORY_REQUEST', 'CHAT_GET_CHAT_HISTORY_SUCCESS', 'CHAT_GET_CHAT_HISTORY_FAILURE');

/** Up to this time, in milliseconds, nothing is missing. */
export const setHistoryCaughtUp = action<number>()('CHAT_SET_HISTORY_CAUGHT_UP');
/** There is nothing before the oldest message. */
export const setHistoryWhole = action()('CHAT_SET_HISTORY_WHOLE');

/** Says something to the assistant: a typed text, or the postback of what was pressed. */
export const sendMessage = asyncAction<
  { text: string; postback?: string | null; baseMessage?: Partial<ChatMessageRecord> },
  undefined,
  { error: Error; uuid: string }
>()('CHAT_SEND_MESSAGE_REQUEST', 'CHAT_SEND_MESSAGE_SUCCESS', 'CHAT_SEND_MESSAGE_FAILURE');

export const addMessages = action<ChatMessageRecord[]>()('CHAT_ADD_MESSAGES');
export const updateMessageCreatedAt = action<{ messageUuid: string; createdAt: string }>()(
  'UPDATE_MESSAGE_CREATED_AT',
);
export const markAllMessagesAsRead = action()('MARK_ALL_MESSAGES_AS_READ');
export const clearTodaysChatMessages = action()('CLEAR_TODAYS_CHAT_MESSAGES');
export const setMessageReaction = action<{ messageUuid: string; reaction?: MessageReaction }>()(
  'SET_MESSAGE_REACTION',
);

// Replies wait their turn and are shown one by one. The last three types are misspelt in the backend's logs, too.
export const enqueueMessageForAnimation = action<ChatMessageRecord[]>()('ENQUEUE_MESSAGE_FOR_ANIMATION');
export const animateQueuedMessages = asyncAction()(
  'ANIMATE_QUEUED_MESSASGES_REQUEST',
  'ANIMATE_QUEUED_MESSASGES_SUCCESS',
  'ANIMATE_QUEUED_MESSASGES_FAILURE',
);
export const startFenuTyping = action()('CHAT_START_FENU_TYPING');
export const stopFenuTyping = action()('CHAT_STOP_FENU_TYPING');
/** Some messages come with a game over the conversation. It opens once: whoever leaves it has seen it. */
export const openGame = action<PayloadOf<'strengthometer'>>()('CHAT_OPEN_GAME');
export const setAvatarEmojis = action<AvatarEmoji[]>()('SET_AVATAR_EMOJIS');

export const onButtonPress = action<{ button: ChatButtonRecord; msgUuid: string }>()('CHAT_BUTTON_PRESS');
export const onQuickReplyPress = action<ChatQuickReply>()('QUICK_REPLY_PRESS');

export const setMessageInputTemplate = action<MessageInputTemplate>()('SET_MESSAGE_INPUT_TEMPLATE');
export const resetMessageInputTemplate = action()('RESET_MESSAGE_INPUT_TEMPLATE');
export const setChatInputContents = action<string>()('SET_CHAT_INPUT_CONTENTS');
export const setIsChatScrollEnabled = action<boolean>()('SET_IS_CHAT_SCROLL_ENABLED');
export const hasAnsweredOnboardingGoals = action<boolean>()('HAS_ANSWERED_ONBOARDING_GOALS');
/** The user's message that says so. */
export const setOnboardingGoalsAnswer = action<string>()('SET_ONBOARDING_GOALS_ANSWER');

/** Has the backend start a conversation. Its messages arrive as history. */
export const triggerChatFlowByMessageType = asyncAction<ChatFlowTrigger, undefined, unknown>()(
  'TRIGGER_CHAT_FLOW_BY_MESSAGE_TYPE_REQUEST',
  'TRIGGER_CHAT_FLOW_BY_MESSAGE_TYPE_SUCCESS',
  'TRIGGER_CHAT_FLOW_BY_MESSAGE_TYPE_FAILURE',
);
export const triggerChatFlowByFlowRootId = asyncAction<{ flowRootId: string | number }>()(
  'TRIGGER_CHAT_FLOW_BY_FLOW_ROOT_ID_REQUEST',
  'TRIGGER_CHAT_FLOW_BY_FLOW_ROOT_ID_SUCCESS',
  'TRIGGER_CHAT_FLOW_BY_FLOW_ROOT_ID_FAILURE',
);

export const sendZorbinTransaction = asyncAction<
  ZorbinTransactionRating & { messageUuid: string },
  { messageUuid: string; transactionId: string }
>()('SEND_ZORBIN_TRANSACTION_REQUEST', 'SEND_ZORBIN_TRANSACTION_SUCCESS', 'SEND_ZORBIN_TRANSACTION_FAILURE');
export const patchBillZwiddleRating = action<{
  messageUuid: string;
  billId: string;
  rating: BillZwiddleSwipeRating;
}>()('PATCH_BILL_ZWIDDLE_REQUEST');
export const sendBotResponseRating = asyncAction<BotResponseRating>()(
  'SEND_BOT_RESPONSE_RATING_REQUEST',
  'SEND_BOT_RESPONSE_RATING_SUCCESS',
  'SEND_BOT_RESPONSE_RATING_FAILURE',
);

export const shareTov = asyncAction<{
  sessionId: string | number;
  makePublic: boolean;
  hideNumbers: boolean;
  shareMessage: string;
  shareUrl: string;
  openShareSheet?: boolean;
}>()('SHARE_TOV_REQUEST', 'SHARE_TOV_SUCCESS', 'SHARE_TOV_FAILURE');

/** What pressing a finding about the user's money does. */
export const InsightType = {
  CHAT_FLOW_ROOT_ID: 'flow_root_id',
  APP_ROUTE: 'app_route',
  MESSAGE_TYPE: 'message_type',
  RICH_CHAT: 'rich_chat',
  POSTBACK: 'postback',
  RICH_CHAT_FLOW: 'rich_chat_flow',
} as const;
export type InsightType = (typeof InsightType)[keyof typeof InsightType];

/** A finding about the user's money was pressed: the conversation may go on from there. */
export const onInsightPress = action<{
  id: string;
  insightTypeKey: string;
  insightTypeData?: Record<string, any> | null;
  tileTypeKey?: string | null;
}>()('ON_INSIGHT_PRESS');
