/*
 * Talks to the chat backend: fetches history and themes, sends messages and ratings, and starts
 * flows. Calls whose answers hold messages go through `withReader`, which loads the payload
 * readers of all features first and hands them on with the answer, so that `transformApiMessages`
 * can turn raw messages into records. The other calls read a theme or nothing at all from their
 * answers. Requests are written in the backend's snake case here, and callers see only the app's
 * own names.
 */
import { ErrorCodes, ErrorMessage } from '@/analytics/errorCodes';
import { logError } from '@/analytics/errorLogger';
import { type ApiResponse, buildApiPayload, endpoint } from '@/api/endpoint';
import type { Answer } from '@/api/exchange';
import { http } from '@/api/http';
import type { Document } from '@/api/records';
import { getPayloadReaders } from '@/navigation/joinedFeatures';
import type { ChatFlowFeatures, ChatFlowMessageTypes } from '../chatFlows';
import { type ChatMessageRecord, IChatMessageUser } from '../chatMessage';
import type { ZorbinSwipeRating } from '../messageClasses';
import { transformChatTheme } from './chatTheme';
import { buildPayloadReader } from './messagePayload';
import { transformApiMessages } from './messageTransforms';

/** EITHER is PAST for an empty conversation, else FUTURE. */
export const ChatHistoryDirection = { PAST: 'past', FUTURE: 'future', EITHER: 'either' } as const;
/**
 * Value and type share a name, so one import gives both `ChatHistoryDirection.PAST` and the union
 * of 'past', 'future' and 'either'.
 */
export type ChatHistoryDirection = (typeof ChatHistoryDirection)[keyof typeof ChatHistoryDirection];

export const ChatHistorySource = { APP_OPEN: 'app_open' } as const;
export type ChatHistorySource = (typeof ChatHistorySource)[keyof typeof ChatHistorySource];

export const ISendMessageType = { TEXT: 'text', POSTBACK: 'postback' } as const;
export type ISendMessageType = (typeof ISendMessageType)[keyof typeof ISendMessageType];

export const ChatMessageRating = { USEFUL: 'useful', NOT_USEFUL: 'not_useful' } as const;
export type ChatMessageRating = (typeof ChatMessageRating)[keyof typeof ChatMessageRating];

/** The verdict on an answer, or the reason for it. */
export type BotResponseRating = { bot_response_uuid: string } & (
  | { rating: ChatMessageRating }
  | { reason: string; free_typed_reply?: string }
);

/** The backend may name features and message types that this app doesn't know. */
export type ChatFlowTrigger = {
  feature: ChatFlowFeatures | (string & {});
  messageType: ChatFlowMessageTypes | (string & {});
};

export type ZorbinTransactionRating = {
  transactionId: string;
  zorbinSessionId: string | number;
  rating: ZorbinSwipeRating;
};

/**
 * The direction has no 'either' here: whoever asks must have settled on past or future before.
 */
type HistoryQuery = {
  pageSize: number;
  direction: 'past' | 'future';
  source?: ChatHistorySource;
  latestMessageReceivedAt?: string;
  /** The page begins right beyond this time. */
  referencePoint?: string;
};

const PATH = '/api/v1/chat';

/**
 * Page size and direction are always there; an absent or empty option leaves no trace, as
 * `filter(Boolean)` drops it before the join. The reference point is rewritten in UTC, so 12:00 at
 * +02:00 becomes 10:00Z. One that isn't a date makes `toISOString` throw a RangeError.
 * `latestMessageReceivedAt` goes out just as it was given.
 */
export function getChatMessagesUrl(query: HistoryQuery) {
  const { pageSize, direction, source, latestMessageReceivedAt, referencePoint } = query;
  return [
    `${PATH}?page[size]=${pageSize}`,
    `page[direction]=${direction}`,
    source && `source=${source}`,
    latestMessageReceivedAt && `last_message_received_at=${latestMessageReceivedAt}`,
    referencePoint && `page[reference_point]=${new Date(referencePoint).toISOString()}`,
  ]
    .filter(Boolean)
    .join('&');
}

/**
 * The type decides, not the record: a message that has a postback but is sent as TEXT goes out
 * with its text alone.
 */
const buildMessagePayload = ({ text, postback }: ChatMessageRecord, type: ISendMessageType) =>
  type === ISendMessageType.POSTBACK
    ? { postback: true, postback_payload: postback, postback_text: text }
    : { message: true, message_text: text };

const startFlow = (body: object) =>
  endpoint(
    http.post('api/v1/chat_flow/start', body),
    () => undefined,
    error => error,
  );

type Messages = { fenu_messages?: unknown; user_messages?: unknown };
/**
 * Counts what was sent, before the transforms. A picture with a text counts 1 though it becomes
 * two messages, and an unreadable message counts 1 though it becomes none. Anything but an array
 * counts 0.
 */
const countOf = (messages: unknown) => (Array.isArray(messages) ? messages.length : 0);

/** Nothing is sent before its answer could be read. */
async function withReader(ask: () => Promise<Answer<Messages>>) {
  const readPayload = buildPayloadReader(await getPayloadReaders());
  // `ask` is a function because a promise would mean that the request is already on its way. If
  // the readers can't be loaded, it is never called.
  const answer = await ask();
  // Status and the like stay as they were; only `data` is wrapped, so that the transform gets the
  // messages together with the reader for their payloads.
  return { ...answer, data: { messages: answer.data, readPayload } };
}

export const chatApi = {
  /** The assistant's messages, then the user's, and how many were sent: a picture with a text counts as one. */
  getMessages: (query: HistoryQuery) =>
    endpoint(
      withReader(() => http.get(getChatMessagesUrl(query))),
      ({ messages: { fenu_messages, user_messages }, readPayload }) => ({
        messages: [
          ...transformApiMessages(fenu_messages, IChatMessageUser.FENU, readPayload),
          ...transformApiMessages(user_messages, IChatMessageUser.USER, readPayload),
        ],
        count: countOf(fenu_messages) + countOf(user_messages),
      }),
      error => error,
    ),

  // The id is encoded to remain a single part of the path: 'a/b' becomes 'a%2Fb'.
  getChatTheme: (id: string) =>
    endpoint(
      http.get<Document>(`/api/v1/chat_themes/${encodeURIComponent(id)}`),
      transformChatTheme,
      error => {
        logError(ErrorCodes.SEND_MESSAGE, ErrorMessage.GET_CHAT_THEME, error);
        return error;
      },
    ),

  /** The assistant's replies. An answer without any is a failure, too. */
  async sendMessage({
    message,
    type,
  }: {
    message: ChatMessageRecord;
    type: ISendMessageType;
  }): Promise<ApiResponse<ChatMessageRecord[]>> {
    const answer = await endpoint(
      withReader(() => http.post(PATH, buildMessagePayload(message, type))),
      ({ messages: { fenu_messages }, readPayload }) =>
        transformApiMessages(fenu_messages, IChatMessageUser.FENU, readPayload),
      error => {
        // Without the text: what people tell the assistant is nobody else's business.
        logError(ErrorCodes.SEND_MESSAGE, ErrorMessage.SEND_MESSAGE, error, {
          postback: message.postback,
          type,
        });
        return error;
      },
    );
    // The check comes after the transform, so replies that were all dropped as unreadable count as
    // none, too. A failed answer without data gives undefined here, not 0, and keeps its own kind
    // of failure.
    return answer.data?.length === 0 ? { success: false, kind: 'nonsense' } : answer;
  },

  sendZorbinTransaction: ({ transactionId, zorbinSessionId, rating }: ZorbinTransactionRating) =>
    endpoint(
      http.post('/api/v1/zorbin_ratings', {
        zorbin_rating: { transaction_id: transactionId, zorbin_session_id: zorbinSessionId, rating },
      }),
      () => undefined,
    ),

  triggerChatFlowByMessageType: ({ feature, messageType }: ChatFlowTrigger) =>
    startFlow({ feature, message_type: messageType }),

  triggerChatFlowByFlowRootId: ({ flowRootId }: { flowRootId: string | number }) =>
    startFlow({ flow_root_id: flowRootId }),
};

export const botResponseRatingsApi = {
  /** Nobody waits for the answer. */
  create(rating: BotResponseRating) {
    endpoint(http.post('api/v1/bot_response_ratings', buildApiPayload(rating)));
  },
};
