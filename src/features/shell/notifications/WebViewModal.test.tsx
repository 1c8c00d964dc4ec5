import { fireEvent, screen } from '@testing-library/react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { navigationRef } from '@/navigation/navigationRefs';
import { externalLinks, externalURL } from '@/notices/externalLinks';
import { openWebviewURL, setNoHeaderUrls, type WebViewOpenPayload } from '@/notices/webview';
import type { WebPageProps } from '@/platform/webPage';

const BACKEND = 'http://localhost:8080';
const page = () => screen.getByTestId('web-page');
const stack = () => navigationRef.getRootState()!.routes.map(({ name }) => name);

async function openPage(payload: WebViewOpenPayload) {
  const app = await openApp({ signedInAs: 'saver', at: 'SecurityScreen' });
  app.dispatch(openWebviewURL(payload));
  await app.wait(500);
  return app;
}

async function post(app: TestApp, message: object, url?: string) {
  fireEvent(page(), 'message', { data: JSON.stringify(message), url });
  await app.wait(500);
}

it.each([
  [`${BACKEND}/profile`, true],
  [`http://someone@localhost:8080/profile`, true],
  ['https://localhost:8080/profile', false],
  ['http://localhost:8081/profile', false],
  ['http://localhost:8080@elsewhere.test/profile', false],
  ['https://elsewhere.test/?from=http://localhost:8080', false],
])('tells %s who asks: %s', async (url, isTold) => {
  await openPage({ url });
  const { headers } = page().props as WebPageProps;
  if (isTold) {
    expect(headers?.Cookie).toMatch(/^_fenu_session=\w+;/);
    expect(headers?.['App-Version']).toBe('1.207.0');
  } else {
    expect(headers).toBeUndefined();
  }
});

it('lets pages of others name their title, and nothing more', async () => {
  const app = await openPage({ url: 'https://elsewhere.test' });
  expect(screen.getByText('Loading...')).toBeOnTheScreen();
  for (const url of ['https://elsewhere.test/next', undefined]) {
    await post(app, { type: 'title', value: 'Fenu - Their terms' }, url);
    await post(app, { type: 'FENU_CLOSE_WEBVIEW', appRoute: 'ChatScreen' }, url);
    const abTests = [{ category: 'spend_screen_initial_app_route', bucket: 'b_side' }];
    await post(app, { type: 'FENU_SET_MULTIVARIATE_TEST', abTests }, url);
  }
  fireEvent(page(), 'message', { data: 'no JSON', url: BACKEND });
  expect(screen.getByText('Their terms')).toBeOnTheScreen();
  expect(page().props.url).toBe('https://elsewhere.test');
  expect(app.route()?.name).toBe('WebViewModal');
  expect(app.actions.map(({ type }) => type)).not.toContain('SET_MULTIVARIATE_TEST');
});

it('follows a page through the web app, and closes with it as the caller asked', async () => {
  const onClose = jest.fn();
  const app = await openPage({ url: `${BACKEND}/profile`, title: 'You', onClose });
  await post(app, { type: 'title', value: 'Fenu - Payment methods' }, `${BACKEND}/profile/payment-methods`);
  expect(screen.getByText('You')).toBeOnTheScreen();
  expect(page().props.url).toBe(`${BACKEND}/profile/payment-methods`);

  await post(app, { type: 'FENU_CLOSE_WEBVIEW', refreshChat: true }, BACKEND);
  expect(stack().at(-1)).toBe('SecurityScreen');
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(app.actions).toContainEqual(
    expect.objectContaining({ type: 'CHAT_GET_CHAT_HISTORY_REQUEST', payload: { direction: 'future' } }),
  );
});

it.each([
  [{}, ['SecurityScreen', 'WebViewModal', 'BankConnectPrivacyScreen']],
  [{ popRoute: true }, ['SecurityScreen', 'BankConnectPrivacyScreen']],
  [{ replaceRoute: true }, ['SecurityScreen', 'BankConnectPrivacyScreen']],
  [{ popRoute: true, replaceRoute: true }, ['BankConnectPrivacyScreen']],
])('leads from a page into the app with %p', async (how, end) => {
  const onClose = jest.fn();
  const app = await openPage({ url: BACKEND, onClose });
  const message = {
    type: 'FENU_CLOSE_WEBVIEW',
    appRoute: 'BankConnectPrivacyScreen',
    routeParams: { id: 'm1' },
  };
  await post(app, { ...message, ...how }, BACKEND);
  expect(stack().slice(-end.length)).toEqual(end);
  expect(stack()).toHaveLength(end.length + 1);
  expect(app.route()?.params).toEqual({ id: 'm1' });
  expect(onClose).not.toHaveBeenCalled();
});

it.each([
  ['SpendScreen', { replaceRoute: true }, ['ScreenTabNavigator'], 'SpendScreen'],
  ['SpendScreen', { popRoute: true, replaceRoute: true }, ['ScreenTabNavigator'], 'SpendScreen'],
  [
    'SecurityScreen',
    { popRoute: true, replaceRoute: true },
    ['ScreenTabNavigator', 'SecurityScreen'],
    'SecurityScreen',
  ],
])('keeps the tabs when a page leads to %s with %p', async (appRoute, how, end, route) => {
  const app = await openApp({ signedInAs: 'saver' });
  app.dispatch(openWebviewURL({ url: BACKEND }));
  await app.wait(500);
  await post(app, { type: 'FENU_CLOSE_WEBVIEW', appRoute, ...how }, BACKEND);
  expect(stack()).toEqual(end);
  expect(app.route()?.name).toBe(route);
});

it('has its own screen for bank connections', async () => {
  const onClose = jest.fn();
  const app = await openPage({ url: `${BACKEND}/registrations/select_provider?id=3`, onClose });
  await app.wait(1000);
  expect(stack().slice(-2)).toEqual(['SecurityScreen', 'AccountsScreen']);
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('leaves the bar to pages that have their own', async () => {
  const app = await openPage({ url: `${BACKEND}/onboarding?intent=plus` });
  expect(screen.getByLabelText('Close')).toBeOnTheScreen();
  app.dispatch(setNoHeaderUrls(['/onboarding']));
  expect(screen.queryByLabelText('Close')).toBeNull();
});

it.each([
  [externalLinks(externalURL.TERMS), '/terms'],
  [externalLinks(externalURL.SUBSCRIBE, false, { ref: 'app_menu' }), '/onboarding?intent=plus&ref=app_menu'],
  [externalLinks('/x?a=1&b=2', false, { b: 3, c: undefined }), '/x?a=1&b=3'],
  [externalLinks('https://a.test/p#part', true, { app: true }), 'https://a.test/p?app=true#part'],
])('writes the address %s', (link, end) => {
  expect(link).toBe(end.startsWith('/') ? BACKEND + end : end);
});
