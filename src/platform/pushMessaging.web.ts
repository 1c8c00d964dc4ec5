import { choose } from './browserPanel.web';
import type { PushMessaging } from './pushMessaging';
import { randomness } from './randomness.web';

const TOKEN = 'fenu.pushToken';
const PERMISSION = 'fenu.pushPermission';

const isAllowed = () => localStorage.getItem(PERMISSION) === 'allowed';
const neverComes = () => () => {};

/** Asks like a phone and keeps the answer. No message ever comes. */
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
  onMessage: neverComes,
  onOpened: neverComes,
  onTokenRefresh: neverComes,
};
