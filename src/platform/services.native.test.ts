import { attribution } from './attribution.native';
import { crashReporter } from './crashReporter.native';
import { messagingEvents } from './messagingEvents.native';
import { outsideAnalytics } from './outsideAnalytics.native';
import { pushMessaging } from './pushMessaging.native';
import { sessionRecorder } from './sessionRecorder.native';
import { supportChat } from './supportChat.native';

const mockLoaded = jest.fn();
jest.mock('@bugsnag/react-native', () => mockLoaded('bugsnag'));
jest.mock('@intercom/intercom-react-native', () => mockLoaded('intercom'));
jest.mock('@react-native-firebase/analytics', () => mockLoaded('analytics'));
jest.mock('@react-native-firebase/messaging', () => mockLoaded('messaging'));
jest.mock('customerio-reactnative', () => mockLoaded('customerio'));
jest.mock('react-native-appsflyer', () => mockLoaded('appsflyer'));
jest.mock('react-native-smartlook-analytics', () => mockLoaded('smartlook'));

it('leaves the kits of services without a key alone, and disturbs nobody', async () => {
  crashReporter.start();
  crashReporter.notify(new Error('broken'), {});
  messagingEvents.start({ siteId: 'false', apiKey: '' });
  messagingEvents.identify('u1', {});
  sessionRecorder.start('false');
  sessionRecorder.trackEvent('pressed', { component: 'button' });
  attribution.setLinkDomains({ own: ['fenu.app'], toResolve: [] });
  attribution.onDeepLink(() => {})();
  pushMessaging.onMessage(() => {})();

  await attribution.start({ devKey: '', appId: '', isDebug: true });
  await attribution.logEvent('opened_app', {});
  await outsideAnalytics.logEvent('opened_app');
  await supportChat.present();
  expect(await attribution.installationId()).toBe('');
  expect(await outsideAnalytics.appInstanceId()).toBeNull();
  expect(await pushMessaging.token()).toBe('');
  expect(await pushMessaging.hasPermission()).toBe(false);
  expect(await sessionRecorder.dashboardSessionUrl()).toBe('');
  expect(mockLoaded).not.toHaveBeenCalled();
});
