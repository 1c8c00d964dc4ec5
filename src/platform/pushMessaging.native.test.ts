import { NativeModules, Platform } from 'react-native';
import type { PushMessage } from './pushMessaging';

type Message = PushMessage & { messageId: string };

// As on an iPhone: each push that is tapped is kept as the one that launched the app until somebody asks for it, and
// told as opened, too, as soon as somebody listens.
const mockPhone = {
  initial: null as Message | null,
  waiting: [] as Message[],
  listener: undefined as ((message: Message) => void) | undefined,
};
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({}),
  async getInitialNotification() {
    const { initial } = mockPhone;
    mockPhone.initial = null;
    return initial;
  },
  onNotificationOpenedApp(_: object, listener: (message: Message) => void) {
    mockPhone.listener = listener;
    for (const message of mockPhone.waiting.splice(0)) listener(message);
    return () => {};
  },
}));

const tap = (messageId: string) => {
  const message = { messageId, data: { route: 'AccountsScreen' } };
  mockPhone.initial = message;
  if (mockPhone.listener) mockPhone.listener(message);
  else mockPhone.waiting.push(message);
};
const settle = () => new Promise(process.nextTick);

/** The app's scripts begin: nothing is left of those before. */
function startScripts() {
  mockPhone.listener = undefined;
  let scripts!: typeof import('./pushMessaging.native');
  jest.isolateModules(() => {
    scripts = require('./pushMessaging.native');
  });
  const opened: unknown[] = [];
  scripts.pushMessaging.onOpened(message => opened.push((message as Message).messageId));
  return { opened, launchMessage: scripts.pushMessaging.launchMessage };
}

it('leads to where a push points once, also when the scripts restart', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  Object.assign(NativeModules, { NativeRNFBTurboApp: {} });
  tap('first');
  const start = startScripts();
  await settle();
  expect(await start.launchMessage()).toMatchObject({ messageId: 'first' });
  expect(start.opened).toEqual([]);

  tap('second');
  await settle();
  expect(start.opened).toEqual(['second']);
  const restart = startScripts();
  expect(await restart.launchMessage()).toBeNull();
  expect(restart.opened).toEqual([]);
});
