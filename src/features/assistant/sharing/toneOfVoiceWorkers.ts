/*
 * Handles two kinds of request for tone-of-voice sessions: fetching a conversation, and sending a
 * share choice to the backend and then, if asked, opening the platform's share sheet. A share
 * request waits for its session's running call, gives way if a later request has come, sends its
 * choice and settles it in the state. Two maps, shared by the workers of one createSharing call,
 * keep that order for each session.
 */
import { call, put } from 'typed-redux-saga';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { settle } from '@/api/settle';
import { shareTov } from '@/features/assistant/chat/state/actions';
import { sayThatItFailed } from '@/notices/toasts';
import { shareSheet } from '@/platform/shareSheet';
import { platformUtils } from '@/state/deviceInformation';
import { untilFetched } from '@/state/fetches';
import { onEach } from '@/state/workers';
import { sharingApi, toneOfVoiceApi } from './sharingApi';
import { getToneOfVoiceConversation, type SessionId, settleShareChoice } from './toneOfVoiceSlice';

type Request = ReturnType<typeof shareTov.request>['payload'];

function* openSheet({ shareMessage, shareUrl, sessionId: toneOfVoiceSessionId }: Request) {
  // Only iOS passes a link beside the text.
  const message = platformUtils.isIOS() ? shareMessage : `${shareMessage} ${shareUrl}`;
  try {
    const { shared, activityType } = yield* call(shareSheet.open, { message, url: shareUrl });
    if (shared) {
      const details = { sharedTo: activityType, toneOfVoiceSessionId };
      logEventDeprecated(AnalyticEvents.SHARED_TONE_OF_VOICE, details);
      yield* put(shareTov.success());
    } else {
      logEventDeprecated(AnalyticEvents.SHARED_TONE_OF_VOICE_DISMISSED, { toneOfVoiceSessionId });
      yield* put(shareTov.failure());
    }
  } catch {
    yield* sayThatItFailed();
  }
}

/** A session's choices travel one at a time, the latest last: none can overtake another one. */
function createSharing() {
  const newest = new Map<SessionId, Request>();
  // An entry goes as soon as its call ends, so a missing key means that the next choice may be
  // sent.
  const underWay = new Map<SessionId, Promise<unknown>>();

  return function* onShare({ payload }: ReturnType<typeof shareTov.request>) {
    const { sessionId, hideNumbers, makePublic } = payload;
    // Compares by identity: two requests with equal fields are still different choices.
    const isNewest = () => newest.get(sessionId) === payload;
    newest.set(sessionId, payload);
    // Asked again after each wait, because another request may have begun its own call in the
    // meantime.
    while (underWay.has(sessionId)) yield* call(() => underWay.get(sessionId));
    // A later choice goes in its place.
    if (!isNewest()) return;

    const sent = sharingApi.shareTovSession(payload).finally(() => underWay.delete(sessionId));
    underWay.set(sessionId, sent);
    const { success } = yield* call(() => sent);
    const accepted = success ? { hideNumbers, makePublic } : undefined;
    // An overtaken choice is settled too, with isNewest read after the answer; accepted stays
    // undefined when the call failed.
    yield* put(settleShareChoice({ sessionId, accepted, isNewest: isNewest() }));
    if (!isNewest()) return;
    if (!success) yield* sayThatItFailed();
    else if (payload.openShareSheet) yield* openSheet(payload);
  };
}

export function* rootSaga() {
  yield* onEach(
    getToneOfVoiceConversation.request,
    untilFetched(settle(getToneOfVoiceConversation, toneOfVoiceApi.conversation)),
  );
  // Called once, so that all share requests see the same two maps.
  yield* onEach(shareTov.request, createSharing());
}
