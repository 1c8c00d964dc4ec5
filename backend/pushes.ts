import { type Backend, type BackendModule, open } from './backend';
import { deviceOf } from './devices';

type Push = { userId: string; dueAt: number; data: { key: string } };
const waitingPushes = (backend: Backend) => backend.keep('pushes', () => ({ list: [] as Push[] }));

/** Tells a user's devices what has changed, such as "logins_updated", now or after some time. */
export function sendPush(backend: Backend, userId: string, key: string, afterMs = 0) {
  const waiting = waitingPushes(backend);
  const now = backend.now().getTime();
  // An app that was closed for long asks for everything as it opens.
  const fresh = waiting.list.filter(({ dueAt }) => dueAt > now - 60_000);
  waiting.list = [...fresh, { userId, dueAt: now + afterMs, data: { key } }];
}

const LONGEST_WAIT = 20_000;
const STEP = 500;

/** Browsers have no push service that reaches a laptop: they ask here, and are answered when there is something. */
export const pushes: BackendModule = backend => ({
  'GET _backend/pushes': open(async ({ query }) => {
    for (let waited = 0; waited < LONGEST_WAIT; waited += STEP) {
      const waiting = waitingPushes(backend);
      const userId = deviceOf(backend, query.token)?.userId;
      const isDue = (push: Push) => push.userId === userId && push.dueAt <= backend.now().getTime();
      const due = waiting.list.filter(isDue);
      if (due.length) {
        waiting.list = waiting.list.filter(push => !isDue(push));
        return due.map(({ data }) => data);
      }
      await new Promise(resolve => setTimeout(resolve, STEP));
    }
    return [];
  }),
});
