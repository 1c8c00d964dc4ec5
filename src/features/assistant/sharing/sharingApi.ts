/*
 * Talks to the backend about one session: it sends what others may see of it, and fetches its
 * conversation. An answer is checked for its shape first, then its theme and messages are turned
 * into the records that the chat uses.
 */
import { buildApiPayload, endpoint } from '@/api/endpoint';
import { recordOf, textOf } from '@/api/fields';
import { http } from '@/api/http';
import { toRecord, UnfitAnswer } from '@/api/records';
import { toChatTheme } from '@/features/assistant/chat/api/chatTheme';
import { buildPayloadReader } from '@/features/assistant/chat/api/messagePayload';
import { transformApiMessages } from '@/features/assistant/chat/api/messageTransforms';
import { IChatMessageUser } from '@/features/assistant/chat/chatMessage';
import { getPayloadReaders } from '@/navigation/joinedFeatures';
import type { SessionId, ShareChoice, ToneOfVoiceConversation } from './toneOfVoiceSlice';

/**
 * Encoding keeps an id within one segment of the path: 'a/b' becomes 'a%2Fb'.
 */
const pathOf = (sessionId: SessionId) => `api/v1/tone_of_voice_sessions/${encodeURIComponent(sessionId)}`;

type Body = { theme?: unknown; app_link?: unknown; tone_of_voice?: unknown; messages?: unknown };

export const sharingApi = {
  // Both flags go out each time, so a request holds a whole choice and doesn't depend on an
  // earlier one.
  shareTovSession: ({ sessionId, hideNumbers, makePublic }: ShareChoice & { sessionId: SessionId }) =>
    endpoint(
      http.patch(pathOf(sessionId), buildApiPayload({ hide_numbers: hideNumbers, public: makePublic })),
    ),
};

export const toneOfVoiceApi = {
  async conversation(sessionId: SessionId) {
    const readPayload = buildPayloadReader(await getPayloadReaders());
    return endpoint(http.get<Body>(`${pathOf(sessionId)}/conversation`), (body): ToneOfVoiceConversation => {
      const { theme, messages } = body;
      // Without a theme record and a list of messages the answer is rejected as a whole; an empty
      // list passes.
      if (!recordOf(theme) || !Array.isArray(messages))
        throw new UnfitAnswer('The answer is no conversation');
      // Picks one sender's messages in their given order. Those from anybody else end up in
      // neither list.
      const saidBy = (from: string, user: IChatMessageUser) =>
        transformApiMessages(
          messages.filter(message => message?.from === from),
          user,
          readPayload,
        );
      // The id is the caller's, not one from the answer, so the strict comparison in the selector
      // finds it again.
      return {
        sessionId,
        appLink: textOf(body.app_link),
        toneOfVoiceApi: body.tone_of_voice,
        theme: toChatTheme(toRecord(theme)),
        messages: [...saidBy('fenu', IChatMessageUser.FENU), ...saidBy('user', IChatMessageUser.USER)],
      };
    });
  },
};
