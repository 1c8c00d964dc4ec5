import { buffers } from 'redux-saga';
import { actionChannel, call, delay, put, take } from 'typed-redux-saga';
import type { AnyAction } from '@/state/reducer';
import { triggerHapticFeedback } from '@/state/shared/actions';
import { forOneUser, guarded, select } from '@/state/workers';
import { chatConfig } from '../chatConfig';
import type { ChatMessageRecord } from '../chatMessage';
import {
  addMessages,
  animateQueuedMessages,
  setAvatarEmojis,
  startFenuTyping,
  stopFenuTyping,
} from '../state/actions';
import { selectMessages, selectMessagesQueuedForAnimation } from '../state/selectors';
import { openGameOf } from './lastMessage';

const typingPause = ({ jsonPayload: { delayMs } }: ChatMessageRecord) =>
  typeof delayMs === 'number' && delayMs > 0 ? delayMs : chatConfig.messageTypingDelay;

/** Shows what waits, each message after the assistant has typed it, until nothing waits any more. */
function* showQueuedMessages() {
  let shown: ChatMessageRecord | undefined;
  for (;;) {
    const [next] = yield* select(selectMessagesQueuedForAnimation);
    if (!next) break;
    yield* put(startFenuTyping());
    yield* delay(typingPause(next));

    // Whoever has said something meanwhile has read it.
    const waiting = yield* select(selectMessagesQueuedForAnimation);
    const message = waiting.find(({ uuid }) => uuid === next.uuid) ?? next;
    const { avatarEmoji } = message.jsonPayload;
    if (avatarEmoji) {
      yield* put(setAvatarEmojis([{ emoji: avatarEmoji, awaitFurtherEmojis: waiting.length > 1 }]));
    }
    yield* put(triggerHapticFeedback('notification'));
    // This takes it out of the queue.
    yield* put(addMessages([message]));
    shown = message;
  }
  yield* put(stopFenuTyping());
  // What came as an answer has opened its game on arrival. What came by itself waits until it is read.
  const [newest] = yield* select(selectMessages);
  if (shown && !shown.isAheadOfHistory && newest?.uuid === shown.uuid) yield* call(openGameOf, shown);
  yield* put(animateQueuedMessages.success());
}

/** One run at a time, so that replies come in their order. Requests that arrive meanwhile make one more run. */
export function* replyQueueWorker() {
  const requests = yield* actionChannel(animateQueuedMessages.request.type, buffers.sliding<AnyAction>(1));
  for (;;) {
    yield* take(requests);
    yield* guarded(forOneUser(showQueuedMessages))();
  }
}
