import { endpoint } from '@/api/endpoint';
import { http } from '@/api/http';
import { settle } from '@/api/settle';
import type { SliceModule } from '@/navigation/feature';
import { asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import { takeEvery } from '@/state/workers';

export const ChatFlowFeatures = { POST_BANK_CONNECT: 'PostBankConnect' } as const;
export type ChatFlowFeatures = (typeof ChatFlowFeatures)[keyof typeof ChatFlowFeatures];

export const ChatFlowMessageTypes = { INITIAL_CHAT: 'initial_chat_flow' } as const;
export type ChatFlowMessageTypes = (typeof ChatFlowMessageTypes)[keyof typeof ChatFlowMessageTypes];

export const IChatMessageUser = { USER: 'USER', FENU: 'FENU' } as const;
export type IChatMessageUser = (typeof IChatMessageUser)[keyof typeof IChatMessageUser];

export type ChatMessageRecord = { uuid: string; user: IChatMessageUser; type: string };
/** Newest first. */
export type ChatState = { messages: ChatMessageRecord[] };

declare module '@/state/rootState' {
  interface RootState {
    chat: ChatState;
  }
}

type ChatFlowTrigger = { feature: ChatFlowFeatures; messageType: ChatFlowMessageTypes };

/** Lets the backend start a conversation. */
export const triggerChatFlowByMessageType = asyncAction<ChatFlowTrigger>()(
  'TRIGGER_CHAT_FLOW_BY_MESSAGE_TYPE_REQUEST',
  'TRIGGER_CHAT_FLOW_BY_MESSAGE_TYPE_SUCCESS',
  'TRIGGER_CHAT_FLOW_BY_MESSAGE_TYPE_FAILURE',
);

export const chatApi = {
  triggerChatFlowByMessageType: ({ feature, messageType }: ChatFlowTrigger) =>
    endpoint(http.post('api/v1/chat_flow/start', { feature, message_type: messageType }), () => undefined),
};

const initialState: ChatState = { messages: [] };

/** The assistant's last words; its typing dots are none. */
export const selectNewestReply = (state: RootState) =>
  state.chat.messages.find(({ user, type }) => user === IChatMessageUser.FENU && type !== 'TYPING');

export const chatSlice = {
  actions: { triggerChatFlowByMessageType },
  reducer: createReducer(initialState, () => {}),
  *sagas() {
    yield* takeEvery(
      triggerChatFlowByMessageType.request,
      settle(triggerChatFlowByMessageType, chatApi.triggerChatFlowByMessageType),
    );
  },
  initialState,
} satisfies SliceModule<ChatState>;
