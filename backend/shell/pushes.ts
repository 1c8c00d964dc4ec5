import { type Backend, type BackendModule, type Call, open, refuse } from '../backend';
import { people } from '../people';
import { deviceOf, pushTokensOf } from './devices';
import { isQuiet } from './pushSettings';

/** With a title it is a notification that people see, and may tap. */
type PushData = { key: string; payload?: string; title?: string };
type Push = { id: string; userId: string; dueAt: number; data: PushData; exceptDeviceId?: string };
/** Each device is told for itself. Where a user had none, the first one that asks is. */
type WaitingPush = Push & { token?: string };
const waitingPushes = (backend: Backend) => backend.keep('pushes', () => ({ list: [] as WaitingPush[] }));

/** Tells a user's devices what has changed, such as "logins_updated", now or after some time. */
export const sendPush = (backend: Backend, userId: string, key: string, afterMs = 0) =>
  send(backend, userId, { key }, afterMs);

/** A notification that people see. A tap on it opens the page that it is about. */
export function sendNotification(backend: Backend, userId: string, title: string, route: string) {
  const payload = JSON.stringify({
    primary_cta_type_key: 'app_route',
    primary_cta_type_data: { value: route },
  });
  send(backend, userId, { key: 'service_notification_payload', payload, title }, 0);
}

/**
 * Tells a user's other devices what was changed on one of them. That one knows, and has asked for what follows from it.
 */
export function tellOthers(
  backend: Backend,
  { userId, deviceId }: Pick<Call, 'userId' | 'deviceId'>,
  ...keys: string[]
) {
  for (const key of keys) send(backend, userId, { key }, 0, deviceId);
}

const DAY = 86_400_000;
/** What was sent within a day, the oldest first. */
const sentPushes = (backend: Backend) => backend.keep('sentPushes', () => ({ list: [] as Push[], count: 0 }));

function send(backend: Backend, userId: string, data: PushData, afterMs = 0, exceptDeviceId?: string) {
  const waiting = waitingPushes(backend);
  const now = backend.now().getTime();
  const sent = sentPushes(backend);
  // What the app has to know still reaches it, without a word.
  const told = isQuiet(backend, userId) ? { ...data, title: undefined } : data;
  const push: Push = { id: String(++sent.count), userId, dueAt: now + afterMs, data: told, exceptDeviceId };
  // An app that was closed for long asks for everything as it opens.
  const fresh = waiting.list.filter(({ dueAt }) => dueAt > now - 60_000);
  const tokens = pushTokensOf(backend, userId, exceptDeviceId);
  const isForAnyone = !tokens.length && exceptDeviceId === undefined;
  waiting.list = [...fresh, ...tokens.map(token => ({ ...push, token })), ...(isForAnyone ? [push] : [])];
  sent.list = [...sent.list.filter(({ dueAt }) => dueAt > now - DAY), push];
}

/** Everything that has reached somebody of late, or one of their devices, the newest first. */
export function pushesSince(backend: Backend, userId: string, lastMs = DAY, deviceId = '') {
  const now = backend.now().getTime();
  return sentPushes(backend)
    .list.filter(push => push.userId === userId && push.dueAt <= now && push.dueAt > now - lastMs)
    .filter(({ exceptDeviceId }) => !deviceId || exceptDeviceId !== deviceId)
    .sort((a, b) => b.dueAt - a.dueAt);
}

const LONGEST_WAIT = 20_000;
const STEP = 500;

/** Browsers have no push service that reaches a laptop: they ask here, and are answered when there is something. */
export const pushes: BackendModule = backend => ({
  'GET _backend/pushes': open(async ({ query, isGone }) => {
    // What is told to a page that has been closed, the next one would never hear.
    for (let waited = 0; waited < LONGEST_WAIT && !isGone?.(); waited += STEP) {
      const waiting = waitingPushes(backend);
      const userId = deviceOf(backend, query.token)?.userId;
      const isDue = (push: WaitingPush) =>
        push.userId === userId &&
        push.dueAt <= backend.now().getTime() &&
        (push.token ?? query.token) === query.token;
      const due = waiting.list.filter(isDue);
      if (due.length) {
        waiting.list = waiting.list.filter(push => !isDue(push));
        return due.map(({ data }) => data);
      }
      await new Promise(resolve => setTimeout(resolve, STEP));
    }
    return [];
  }),
  /** `{"who": "saver", "key": "refresh_chat"}`, with a payload where the key has one. A plain text goes as it is. */
  'POST _backend/pushes': open(({ body: { who, key, payload, title } }) => {
    const person = people(backend).find(String(who));
    if (!person || typeof key !== 'string')
      throw refuse(422, { who: 'saver', key: 'service_notification_payload', payload: {}, title: 'Psst' });
    send(backend, person.id, {
      key,
      ...(payload && { payload: typeof payload === 'string' ? payload : JSON.stringify(payload) }),
      title,
    });
  }),
});
