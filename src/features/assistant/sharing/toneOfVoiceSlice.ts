import type { ChatMessageRecord } from '@/features/assistant/chat/chatMessage';
import { shareTov } from '@/features/assistant/chat/state/actions';
import type { SliceModule } from '@/navigation/feature';
import { action, asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import type { ChatThemeRecord } from '@/state/shared/sharedState';

/** Of a session in which the assistant speaks in another voice. */
export type SessionId = string | number;

export type ToneOfVoiceConversation = {
  sessionId: SessionId;
  appLink?: string;
  toneOfVoiceApi?: unknown;
  theme: ChatThemeRecord;
  /** First the assistant's, then the user's. */
  messages: ChatMessageRecord[];
};

/** What others may see of a session. */
export type ShareChoice = { hideNumbers: boolean; makePublic: boolean };

type Choices = Record<SessionId, ShareChoice>;

type ToneOfVoiceState = {
  /** The latest few, the newest first. */
  conversations: ToneOfVoiceConversation[];
  /** As the backend has them. */
  shareChoices: Choices;
  /** On their way to it. */
  pendingChoices: Choices;
};

declare module '@/state/rootState' {
  interface RootState {
    toneOfVoice: ToneOfVoiceState;
  }
}

export const getToneOfVoiceConversation = asyncAction<SessionId, ToneOfVoiceConversation, unknown>()(
  'GET_TONE_OF_VOICE_CONVERSATION_REQUEST',
  'GET_TONE_OF_VOICE_CONVERSATION_SUCCESS',
  'GET_TONE_OF_VOICE_CONVERSATION_FAILURE',
);
/** The backend has answered to a choice. One that it has refused is gone: the page shows again what holds. */
export const settleShareChoice = action<{
  sessionId: SessionId;
  accepted?: ShareChoice;
  isNewest: boolean;
}>()('TONE_OF_VOICE_CHOICE_SETTLED');

const MOST_CONVERSATIONS = 5;
const initialState: ToneOfVoiceState = { conversations: [], shareChoices: {}, pendingChoices: {} };

const reducer = createReducer(initialState, on => {
  on.addCase(getToneOfVoiceConversation.success, (state, { payload }) => {
    const others = state.conversations.filter(({ sessionId }) => sessionId !== payload.sessionId);
    return { ...state, conversations: [payload, ...others].slice(0, MOST_CONVERSATIONS) };
  });
  on.addCase(shareTov.request, (state, { payload: { sessionId, hideNumbers, makePublic } }) => ({
    ...state,
    pendingChoices: { ...state.pendingChoices, [sessionId]: { hideNumbers, makePublic } },
  }));
  on.addCase(settleShareChoice, (state, { payload: { sessionId, accepted, isNewest } }) => {
    const { [sessionId]: _, ...others } = state.pendingChoices;
    return {
      ...state,
      shareChoices: accepted ? { ...state.shareChoices, [sessionId]: accepted } : state.shareChoices,
      pendingChoices: isNewest ? others : state.pendingChoices,
    };
  });
});

export const toneOfVoiceSlice = {
  reducer,
  initialState,
  persist: { whitelist: ['conversations', 'shareChoices'] },
} satisfies SliceModule<ToneOfVoiceState>;

export const selectToneOfVoiceConversation = ({ toneOfVoice }: RootState, sessionId: SessionId) =>
  toneOfVoice.conversations.find(conversation => conversation.sessionId === sessionId);

const untouched: ShareChoice = { hideNumbers: false, makePublic: false };

/** As the user has chosen last. */
export const selectShareChoice = ({ toneOfVoice }: RootState, sessionId: SessionId) =>
  toneOfVoice.pendingChoices[sessionId] ?? toneOfVoice.shareChoices[sessionId] ?? untouched;

/** Until it is known whether others can see the session. */
export const selectIsPublishing = ({ toneOfVoice }: RootState, sessionId: SessionId) =>
  Boolean(toneOfVoice.pendingChoices[sessionId]?.makePublic) &&
  !toneOfVoice.shareChoices[sessionId]?.makePublic;
