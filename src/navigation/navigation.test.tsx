/*
 * Opens the app as a signed-in user, moves about in it, and compares the root stack and the route
 * in front with what callers of the navigation may expect. Some tests need a page that behaves in
 * a certain way: they join one more feature behind the app's own before the app opens, and it wins
 * because the last feature with a screen for a route is taken. The last group works with the key
 * of a page, read while that page is in front, and lets an answer arrive while another page covers
 * it.
 */
import { act, screen } from '@testing-library/react-native';
import { StrictMode } from 'react';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { buildConfig } from '@/config/buildConfig';
import { features } from '@/features';
import { Button } from '@/ui/buttons/Button';
import { joinFeatures } from './joinedFeatures';
import { useBackAs, useOnFocus, useStackNavigation } from './navigationHooks';
import { navigationRef } from './navigationRefs';
import { moveOnFrom, navigateFrom, navigatorGoBack, navigatorReset, pageInFront } from './navigationService';
import { type RouteName, Routes } from './routes';

/**
 * From the bottom up, and of the root stack alone: a page of the tabs shows here as
 * `ScreenTabNavigator`, so tests ask `app.route()` for the page itself.
 */
const stack = () => navigationRef.getRootState()!.routes.map(({ name }) => name);

it('goes back to a route that is open, and brings its new parameters along', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.open('SecurityScreen', { id: '7', step: 1 });
  await app.open('AccountsScreen');
  await app.open('SecurityScreen', { step: 2 });

  // AccountsScreen is popped to get back to the open SecurityScreen. The parameters are merged:
  // `id` stays '7', while `step` goes from 1 to 2.
  expect(stack()).toEqual(['ScreenTabNavigator', 'SecurityScreen']);
  expect(app.route()?.params).toEqual({ id: '7', step: 2 });
});

it('reaches a page of the tabs by its bare name, with the tabs open or not', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.open('WebViewModal');
  await app.open('SaveScreen', { from: 'web' });
  expect(stack()).toEqual(['ScreenTabNavigator']);
  expect(app.route()).toMatchObject({ name: 'SaveScreen', params: { from: 'web' } });

  // Whoever comes back to the tabs finds the tab that was chosen last, not one that was asked for before.
  await app.press('Budget');
  await app.open('WebViewModal');
  await app.open('ScreenTabNavigator');
  expect(app.route()?.name).toBe('BudgetBreakdownScreen');

  // Now the tabs are gone from the stack, so SpendScreen has to bring them along, and they open
  // over the modal.
  act(() => navigatorReset({ index: 0, routes: [{ name: 'WebViewModal' }] }));
  await app.open('SpendScreen');
  expect(stack()).toEqual(['WebViewModal', 'ScreenTabNavigator']);
  expect(app.route()?.name).toBe('SpendScreen');
});

it.each<[string, string, string, 'local' | 'production']>([
  ['a route without a screen', 'DashboardScreen', 'Unknown', 'local'],
  ['a name that only a newer version has', 'HologramScreen', 'Unknown', 'local'],
  ['the key of a route that is registered by another name', 'FenuStoriesModal', 'Unknown', 'local'],
  ['the developer menu in the store', 'PawGateScreen', 'Unknown', 'production'],
  ['a sample page in the store', 'InterstitialDemoScreen', 'InterstitialDemoScreen', 'production'],
])('opens for %s (%s) %s', async (_, name, opened, environment) => {
  // Must come before the app opens: the root navigator filters out the developer routes once, when
  // it is first drawn.
  jest.replaceProperty(buildConfig, 'ENV', environment);
  const app = await openApp({ signedInAs: 'saver' });
  await app.open(name as RouteName, { interstitial: 'example016' });
  expect(app.route()?.name).toBe(opened);
});

// The joined features are kept in the module and outlive a test, so a page made for one would turn
// up in the next.
afterEach(() => joinFeatures(features));

const come = jest.fn();
function VisitedPage() {
  useOnFocus(come);
  return null;
}
/**
 * On mounting, strict mode runs effects, takes them down and runs them again. The page is still
 * focused at that clean-up, so `useOnFocus` doesn't count the second run.
 */
const StrictPage = () => (
  <StrictMode>
    <VisitedPage />
  </StrictMode>
);

it('tells a page each time that it comes to the front, and not when React takes effects down and up', async () => {
  joinFeatures([...features, { screens: { MerchantScreen: async () => ({ default: StrictPage }) } }]);
  const app = await openApp({ signedInAs: 'saver', at: 'MerchantScreen' });
  await app.open('AccountsScreen');
  expect(come).toHaveBeenCalledTimes(1);
  act(() => navigatorGoBack());
  await app.wait(500);
  expect(come).toHaveBeenCalledTimes(2);
});

const tell = jest.fn();
function LeavingPage() {
  const navigation = useStackNavigation();
  const goBack = () => {
    tell();
    navigation.goBack();
  };
  // The phone's back arrives without a source, is stopped and calls `goBack`; the
  // `navigation.goBack()` in there names this page as its source and passes. Without that
  // difference the page would tell twice or never close.
  useBackAs(goBack);
  return <Button label="Leave" onPress={goBack} />;
}

it.each([
  ['its own arrow', (app: TestApp) => app.press('Leave')],
  ['the phone’s back', async () => act(() => navigatorGoBack())],
])('does once what a page does when it is left by %s', async (_, leave) => {
  tell.mockClear();
  joinFeatures([...features, { screens: { ReferralsScreen: async () => ({ default: LeavingPage }) } }]);
  const app = await openApp({ signedInAs: 'saver', at: Routes.ReferralsScreen });
  await leave(app);
  await app.wait(500);
  expect(stack()).toEqual(['ScreenTabNavigator']);
  expect(tell).toHaveBeenCalledTimes(1);
});

it('shows a page that could not be fetched once it can be, without being asked', async () => {
  let isServed = false;
  // Fetched screens are remembered by their loader, so this test needs a function of its own that
  // has never succeeded.
  const load = async () => {
    if (!isServed) throw new Error('Loading failed');
    return { default: LeavingPage };
  };
  joinFeatures([...features, { screens: { ReferralsScreen: load } }]);
  const app = await openApp({ signedInAs: 'saver', at: Routes.ReferralsScreen });
  await app.wait(12_000);
  expect(screen.getByText('Retry')).toBeTruthy();
  isServed = true;
  // A failed fetch is tried again after 5 seconds, so a wait of 6 holds at least one try, wherever
  // in the pause it begins.
  await app.wait(6000);
  expect(screen.getByText('Leave')).toBeTruthy();
});

const [TABS, FORM, TERMS, OUTCOME] = [
  'ScreenTabNavigator',
  'SecurityScreen',
  'BankConnectPrivacyScreen',
  'AccountsScreen',
] as const;

describe('a page that asked for something, and lies beneath another when the answer comes', () => {
  const openForm = async () => {
    const app = await openApp({ signedInAs: 'saver', at: FORM });
    // The key has to be read now: once TERMS is open, `pageInFront` would give that page's key.
    return { app, form: pageInFront() };
  };
  const goBack = async (app: TestApp) => {
    act(navigatorGoBack);
    await app.wait(500);
  };

  it.each([
    ['leads on', navigateFrom, [TABS, FORM, OUTCOME]],
    ['makes room for what follows', moveOnFrom, [TABS, OUTCOME]],
  ])('%s once it is in front again, and only once', async (_, go, after) => {
    const { app, form } = await openForm();
    await app.open(TERMS);
    act(() => go(form, OUTCOME));
    // What else came of it leads nowhere.
    act(() => go(form, 'ReferralsScreen'));
    await app.wait(500);
    expect(stack()).toEqual([TABS, FORM, TERMS]);
    await goBack(app);
    // Going back puts the form in front, which sets off the step that was kept for it. With
    // `moveOnFrom` the form is then taken out from beneath the outcome.
    expect(stack()).toEqual(after);
    await goBack(app);
    expect(stack()).toEqual(after.slice(0, -1));
  });

  it('leads nowhere when it is left, or has opened the next page itself', async () => {
    const { app, form } = await openForm();
    await app.open(OUTCOME);
    // The outcome already lies above the form, so nothing is kept for later and going back stays
    // on the form.
    act(() => navigateFrom(form, OUTCOME));
    await goBack(app);
    expect(stack()).toEqual([TABS, FORM]);
    await app.open(TERMS);
    act(() => navigateFrom(form, OUTCOME));
    // This time the step is kept, as only TERMS lies above. Opening the tabs pops the form, and
    // with it goes what was waiting.
    await app.open(TABS);
    expect(stack()).toEqual([TABS]);
  });
});
