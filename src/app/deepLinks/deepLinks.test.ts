/*
 * Drives links through the whole app: a simulated device delivers a link, the link worker picks it
 * up, and the tests look at the open routes, the dispatched actions and the requests sent. They
 * cover where a link leads, who may follow it, and what happens when links repeat, pile up or
 * arrive while the app is closed. Time has to pass after each link, as the worker pauses before it
 * handles one.
 */
import { people } from '@backend/people';
import { act } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { buildConfig } from '@/config/buildConfig';
import { navigationRef } from '@/navigation/navigationRefs';
import { device } from '@/platform/testing/device';

const follow = async (app: TestApp, link: Record<string, string>) => {
  device.followDeepLink(link);
  await app.wait(1500);
};
/**
 * Read at each call, since a navigation replaces the state. The lowest route comes first.
 */
const openRoutes = () => navigationRef.getRootState()!.routes;
const names = () => openRoutes().map(({ name }) => name);
const payloads = (app: TestApp, type: string) =>
  app.actions.filter(action => action.type === type).map(({ payload }) => payload);
/**
 * Takes only requests whose body mentions a token, so the result shows how often one was used, and
 * in which order.
 */
const tokensSent = (app: TestApp) =>
  app.sent.filter(({ body }) => body?.includes('auth_token')).map(({ body }) => JSON.parse(body!).auth_token);

it('leads a signed-in user to a route, over the tabs as they are', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'WebViewModal' });
  // A navigator that is made anew gets a new key, so the same key afterwards proves that the tabs
  // were kept.
  const tabs = openRoutes()[0]!.key;
  await follow(app, { deep_link_value: 'app_route', app_route: 'CreditReportModal' });
  expect(names()).toEqual(['ScreenTabNavigator', 'CreditReportModal']);
  expect(openRoutes()[0]!.key).toBe(tabs);

  await follow(app, { deep_link_value: 'app_route', app_route: 'SaveScreen' });
  expect(app.route()?.name).toBe('SaveScreen');
});

it('opens the route of a link that started the app', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  app.close();
  // Delivered while nothing is running: the link has to wait until the started app subscribes.
  device.followDeepLink({ deep_link_value: 'app_route', app_route: 'CreditReportModal' });
  await app.start();
  await app.wait(3000);
  expect(names()).toEqual(['ScreenTabNavigator', 'CreditReportModal']);
});

type Case = [
  what: string,
  who: string | undefined,
  link: Record<string, string>,
  effect: string,
  payload?: object,
];
const bankPage = 'https://secure.plaid.com/link?id=1';
it.each<Case>([
  ['a page of the backend', 'saver', { deep_link_value: 'webview', webview: '/profile' }, 'WEBVIEW_OPEN_URL'],
  ['a foreign page', 'saver', { deep_link_value: 'webview', webview: '@evil.test/x' }, 'nothing'],
  ['a page, for a visitor', undefined, { deep_link_value: 'webview', webview: '/profile' }, 'nothing'],
  [
    'the bank connection',
    undefined,
    { deep_link_value: 'plaid_uk_connect', url: bankPage },
    'WEBVIEW_OPEN_URL',
  ],
  [
    'a page of the backend’s own',
    'saver',
    { deep_link_value: 'plaid_uk_connect', url: `${buildConfig.BASE_API_URL}/help` },
    'WEBVIEW_OPEN_URL',
  ],
  [
    'an open line',
    'saver',
    { deep_link_value: 'plaid_uk_connect', url: 'http://secure.plaid.com' },
    'nothing',
  ],
  [
    'a look-alike',
    'saver',
    { deep_link_value: 'plaid_uk_connect', url: 'https://plaid.evil.test' },
    'nothing',
  ],
  ['a value that is no key', 'saver', { deep_link_value: 'app_route', app_route: 'FenuStories' }, 'nothing'],
  ['a route, for a visitor', undefined, { deep_link_value: 'app_route', app_route: 'SaveScreen' }, 'nothing'],
  ['an update, for a visitor', undefined, { deep_link_value: 'codepush' }, 'nothing'],
  ['the support chat', 'saver', { deep_link_value: 'intercom' }, 'OPEN_INTERCOM'],
  ['a message', 'saver', { deep_link_value: 'message', message: 'hi' }, 'SEND_MESSAGE_AND_SWITCH_TAB'],
  ['a kind that only others know', 'saver', { deep_link_value: 'constructor' }, 'nothing'],
])('follows a link to %s as far as it may', async (_, signedInAs, link, effect) => {
  const app = await openApp({ signedInAs });
  // Empties the list in place, as the app goes on adding to this same array. Otherwise a route
  // change from the start could pass for the link's effect.
  app.actions.length = 0;
  await follow(app, link);
  // The first action of one of these kinds counts as the effect. A link that was turned down
  // leaves none, which reads as "nothing".
  const effects = /WEBVIEW|DEEP_LINK|SEND_MESSAGE|INTERCOM|ROUTE_CHANGE/;
  expect(app.actions.find(({ type }) => effects.test(type))?.type ?? 'nothing').toBe(effect);
});

it('lets staff choose an update before they sign in, also with the link that starts the app', async () => {
  jest.replaceProperty(buildConfig, 'PAW_GATE', true);
  const app = await openApp();
  await follow(app, { deep_link_value: 'codepush', deployment_name: 'Next' });
  expect(app.route()).toMatchObject({ name: 'CodePushScreen', params: { deploymentName: 'Next' } });
  app.close();
  // The slow answer draws out the start, so the link is there well before the first screens have
  // settled.
  app.backend.force('api/v1/environment', 'slow', { delayMs: 3000 });
  app.device.followDeepLink({ deep_link_value: 'codepush' });
  await app.start();
  await app.wait(3000);
  expect(names()).toEqual(['IntroductionScreen', 'CodePushScreen']);
});

it('uses the token of a sign-in link once, whatever happens to the connection', async () => {
  const app = await openApp();
  const saver = people(app.backend).find('saver')!;
  // Asks the backend directly for a sign-in mail, so that the token is a real one that it will
  // accept.
  await app.backend.handle({
    method: 'post',
    path: 'api/v1/email_authentications',
    query: {},
    headers: {},
    body: { email: saver.email, device_token: 'd' },
  });
  const token = new URL(app.backend.outbox.at(-1)!.link!).searchParams.get('token')!;
  const link = { deep_link_value: 'login', token };

  // The worker subscribes afresh when the connection returns. Had the earlier subscription stayed,
  // the one link below would arrive twice.
  act(() => device.goOffline());
  act(() => device.goOnline());
  await app.wait(100);
  device.followDeepLink(link);
  await app.wait(500);
  // The same link again after 500 ms, while the first is being followed, and then another
  // reconnection: neither may send the token a second time.
  device.followDeepLink(link);
  act(() => device.goOffline());
  act(() => device.goOnline());
  await app.wait(5000);

  expect(tokensSent(app)).toEqual([token]);
  expect(app.state().shared.authenticated).toBe(true);
});

it('keeps the latest link that arrives while another one is followed', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  for (const app_route of ['CreditReportModal', 'AccountsScreen', 'OffersScreen']) {
    device.followDeepLink({ deep_link_value: 'app_route', app_route });
  }
  await app.wait(2500);
  // The first link is taken at once. The second waits in a buffer with room for one, where the
  // third replaces it, so the first and the third are followed.
  expect(payloads(app, 'SET_DEEP_LINK_FOLLOWED')).toEqual(['CreditReportModal', 'OffersScreen']);
});

it('keeps what led to the installation, but no token', async () => {
  const app = await openApp();
  // The token stands among the campaign data here, and has to be missing from the state below
  // while the other two fields are kept.
  device.reportInstallConversion({ campaign: 'CreditBuilder', referral_code: 'ANN1', token: 'secret' });
  await app.wait(100);
  expect(app.state().user.localAttributionData).toEqual({ campaign: 'CreditBuilder', referral_code: 'ANN1' });
});
