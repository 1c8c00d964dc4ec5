import { buildConfig } from '@/config/buildConfig';
import { timeout } from '@/utils/timeout';
import { choose } from './browserPanel.web';
import type { PushMessage, PushMessaging } from './pushMessaging';
import { randomness } from './randomness.web';

const TOKEN = 'fenu.pushToken';
const PERMISSION = 'fenu.pushPermission';

const isAllowed = () => localStorage.getItem(PERMISSION) === 'allowed';
const neverComes = () => () => {};

/** The start of the app comes first; and a backend that is away is left in peace for as long. Milliseconds. */
const PAUSE = 3000;

let handleOpened: ((message: PushMessage) => void) | undefined;

/** A phone would show it while the app is away. */
async function notify(title: string, data: PushMessage['data']) {
  if (isAllowed() && (await choose(title, '', { Open: true }))) handleOpened?.({ data });
}

/** Asks the local backend, which answers when there is something to tell. */
function followBackend(handle: (message: PushMessage) => void) {
  const stop = new AbortController();
  const follow = async () => {
    const token = encodeURIComponent(await pushMessaging.token());
    const address = `${buildConfig.BASE_API_URL}/_backend/pushes?token=${token}`;
    let isAnswered = false;
    while (!stop.signal.aborted) {
      if (!isAnswered) await timeout(PAUSE);
      const answer = await fetch(address, { credentials: 'omit', signal: stop.signal }).catch(
        () => undefined,
      );
      isAnswered = Boolean(answer?.ok);
      const news: ({ title?: string } & PushMessage['data'])[] = isAnswered
        ? await answer!.json().catch(() => [])
        : [];
      for (const { title, ...data } of news) {
        if (title) notify(title, data);
        else handle({ data });
      }
    }
  };
  follow();
  return () => stop.abort();
}

/** Asks like a phone and keeps the answer. */
export const pushMessaging: PushMessaging = {
  async token() {
    const token = localStorage.getItem(TOKEN) ?? `browser-${randomness.uuid()}`;
    localStorage.setItem(TOKEN, token);
    return token;
  },

  registration: async () => ({}),

  hasPermission: async () => isAllowed(),

  async requestPermission() {
    if (isAllowed()) return true;
    const answer = await choose(
      '“Fenu” would like to send you notifications',
      'Notifications may include alerts, sounds and icon badges.',
      { Allow: 'allowed', 'Don’t allow': 'denied' },
    );
    localStorage.setItem(PERMISSION, answer ?? 'denied');
    return isAllowed();
  },

  isHeadlessLaunch: async () => false,
  launchMessage: async () => null,
  onMessage: followBackend,
  onOpened(handle) {
    handleOpened = handle;
    return () => {
      handleOpened = undefined;
    };
  },
  onTokenRefresh: neverComes,
};
