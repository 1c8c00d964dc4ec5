/*
 * Checks that kits stay unloaded while their services are off, and that new push tokens arrive by
 * a second way on Android. Jest runs a mock's factory when the module is first required, so the
 * calls of `mockLoaded` tell which kits were touched. The tests must keep their order: the second
 * leaves its native modules in place and loads the messaging kit.
 */
import { NativeModules, Platform } from 'react-native';
import { attribution } from './attribution.native';
import { crashReporter } from './crashReporter.native';
import { messagingEvents } from './messagingEvents.native';
import { outsideAnalytics } from './outsideAnalytics.native';
import { pushMessaging } from './pushMessaging.native';
import { sessionRecorder } from './sessionRecorder.native';
import { supportChat } from './supportChat.native';

/**
 * Holds the listeners now on expo-notifications, so that a test can send a token and see whether
 * stopping took them away.
 */
const mockTokens = new Set<(token: string) => void>();
const mockMessaging = {
  getMessaging: () => ({}),
  onTokenRefresh: () => () => {},
};
/**
 * Jest lifts `jest.mock` above the imports and lets a factory use outer variables only if their
 * names begin with `mock`.
 */
const mockLoaded = jest.fn((kit: string) => (kit === 'messaging' ? mockMessaging : undefined));
jest.mock('@bugsnag/react-native', () => mockLoaded('bugsnag'));
jest.mock('@intercom/intercom-react-native', () => mockLoaded('intercom'));
jest.mock('@react-native-firebase/analytics', () => mockLoaded('analytics'));
jest.mock('@react-native-firebase/messaging', () => mockLoaded('messaging'));
jest.mock('customerio-reactnative', () => mockLoaded('customerio'));
jest.mock('react-native-appsflyer', () => mockLoaded('appsflyer'));
jest.mock('react-native-smartlook-analytics', () => mockLoaded('smartlook'));
// Does not pass through `mockLoaded`, so loading this one would go unnoticed by the first test.
jest.mock('expo-notifications', () => ({
  addPushTokenListener(listener: (token: { data: string }) => void) {
    const handle = (data: string) => listener({ data });
    mockTokens.add(handle);
    return { remove: () => mockTokens.delete(handle) };
  },
}));

it('leaves the kits of services without a key alone, and disturbs nobody', async () => {
  crashReporter.start();
  crashReporter.notify(new Error('broken'), {});
  messagingEvents.start({ siteId: 'false', apiKey: '' });
  messagingEvents.identify('u1', {});
  sessionRecorder.start('false');
  sessionRecorder.trackEvent('pressed', { component: 'button' });
  attribution.setLinkDomains({ own: ['fenu.app'], toResolve: [] });
  attribution.onDeepLink(() => {})();
  // Calls what subscribing returned: there has to be a function to stop with, even without a kit.
  pushMessaging.onMessage(() => {})();

  await attribution.start({ devKey: '', appId: '', isDebug: true });
  await attribution.logEvent('opened_app', {});
  await outsideAnalytics.logEvent('opened_app');
  await supportChat.present();
  expect(await supportChat.loginIdentified('u1')).toBe(false);
  expect(await attribution.installationId()).toBe('');
  expect(await outsideAnalytics.appInstanceId()).toBeNull();
  expect(await pushMessaging.token()).toBe('');
  expect(await pushMessaging.hasPermission()).toBe(false);
  expect(await sessionRecorder.dashboardSessionUrl()).toBe('');
  expect(mockLoaded).not.toHaveBeenCalled();
});

it('hears of new push tokens also where the support chat has taken their place', () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  // Android with both modules is the case in which `onTokenRefresh` listens twice. The messaging
  // mock never calls its handler, so 'new' can only come through expo-notifications.
  Object.assign(NativeModules, { NativeRNFBTurboApp: {}, IntercomModule: {} });
  const heard: string[] = [];
  const stop = pushMessaging.onTokenRefresh(token => heard.push(token));
  for (const tell of mockTokens) tell('new');
  stop();
  expect(heard).toEqual(['new']);
  expect(mockTokens.size).toBe(0);
});
