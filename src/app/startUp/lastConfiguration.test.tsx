/*
 * Checks what a second start does with the configuration that the first one left on the device.
 * Most tests let usedBySaver run the app once as a signed-in user and close it, then change the
 * backend, the connection or the storage and start the same app again. What shows up while the
 * backend is slow, silent or out of reach must therefore come from the store. The root stack, the
 * flags in the state and the order of the recorded actions serve as evidence.
 */
import { people } from '@backend/people';
import { configurationChanges } from '@backend/shell/environment';
import type { Behaviour } from '@backend/switches';
import { createLogin } from '@backend/wayIn/sessions';
import { act } from '@testing-library/react-native';
import { submitFallbackCode } from '@/features/wayIn/registration/registrationSlice';
import { joinFeatures } from '@/navigation/joinedFeatures';
import { navigationRef } from '@/navigation/navigationRefs';
import { navigatorNavigate } from '@/navigation/navigationService';
import { device } from '@/platform/testing/device';
import { logOut, setMultivariateTest } from '@/state/shared/actions';
import { timeout } from '@/utils/timeout';
import { allFeatures } from '../composition';
import { openApp, type TestApp } from '../testing/openApp';

const CONFIGURATION = 'api/v1/environment_configuration';
/**
 * Names from the bottom of the root stack to its top, so a single ScreenTabNavigator means that
 * nothing lies over the tabs.
 */
const stack = () => navigationRef.getRootState()!.routes.map(({ name }) => name);
const flags = (app: TestApp) => app.state().shared.environment.appFeatureFlags;

/** Has used the app before, and left it. */
async function usedBySaver(changes: object = {}, os?: 'android') {
  const app = await openApp({
    signedInAs: 'saver',
    os,
    // The changes are made on the backend for the first run, so the configuration kept from that
    // run already holds them.
    given: backend => void Object.assign(configurationChanges(backend), changes),
    settleFor: 1500,
  });
  await app.wait(1000);
  app.close();
  return app;
}

it.each<[Behaviour | 'no connection', string[]]>([
  ['slow', []],
  ['silent', []],
  ['error', ['failed_env_vars_fetch']],
  ['no connection', []],
])(
  'shows the tabs as they were a moment after the start, whatever the network does: %s',
  async (mood, logged) => {
    const app = await usedBySaver();
    // Read before the second start, as the flags of the first run are what the second is measured
    // against.
    const known = flags(app);
    if (mood === 'no connection') device.goOffline();
    else app.backend.force('', mood, { delayMs: 3000 });
    await app.start();
    expect(stack()).toEqual(['ScreenTabNavigator']);
    expect(app.actions.map(({ payload }) => payload?.routeName)).not.toContain('OfflineScreen');
    expect(known.us_user).toBe(true);
    expect(flags(app)).toMatchObject({
      us_user: true,
      subscribed_to_fenu_premium: known.subscribed_to_fenu_premium,
    });

    // Emptying the list ends the forced behaviour. A forced answer takes 3000 ms, so the failure
    // event can be counted only after a longer wait, here 4000 ms.
    app.backend.switches.length = 0;
    await app.wait(4000);
    expect(app.events().filter(name => name === 'failed_env_vars_fetch')).toEqual(logged);
  },
);

it.each([undefined, 'android'] as const)(
  'waits for the backend from when the device has given out all that it kept: %s',
  async os => {
    const app = await usedBySaver({}, os);
    app.backend.force('', 'silent');
    // Bound before the spy takes the method's place: readLate needs the real read and would
    // otherwise end up calling itself.
    const read = device.storage.get.bind(device.storage);
    const readLate = (key: string) => (key === 'user' ? timeout(2500).then(() => read(key)) : read(key));
    jest.spyOn(device.storage, 'get').mockImplementation(readLate as never);
    await app.start();
    // The splash has to outlast this wait, because the entry 'user' is held back for 2500 ms. The
    // next wait carries past that, and the tabs must then open although the backend stays silent.
    await app.wait(1500);
    expect(stack()).toEqual(['SplashScreen']);
    await app.wait(1500);
    expect(stack()).toEqual(['ScreenTabNavigator']);
  },
);

it('asks for new data once the tabs show what is known', async () => {
  const app = await usedBySaver();
  await app.start();
  // Navigations appear under their route name and other actions under their type, which gives one
  // list to compare positions in. A missing ChatScreen would have position -1 and let the
  // comparison pass, hence the separate check that it is there.
  const types = app.actions.map(({ type, payload }) => payload?.routeName ?? type);
  expect(types).toContain('ChatScreen');
  expect(types.indexOf('GET_USER_DATA_REQUEST')).toBeGreaterThan(types.indexOf('ChatScreen'));
});

it('keeps what holds from start to start, and nothing that is shown once or belongs to a session', async () => {
  const app = await usedBySaver({
    app_feature_flags: { us_user: true, token_based_auth_override: true, kafka_events: true },
    user_prompts: { initial_app_open: { route: 'AccountsScreen' } },
    intercom: { app_id: 'app', user_hash: 'secret-hash' },
  });
  app.backend.force('', 'silent');
  await app.start();
  // Set while the backend is still silent, so it can be written only on top of the restored
  // configuration. The start after this one must bring it back.
  app.dispatch(setMultivariateTest({ budget_onboarding_order: 'b_side' }));
  await app.wait();
  const { environment } = app.state().shared;
  expect(environment).toMatchObject({
    status: 'pending',
    appFeatureFlags: { us_user: true },
    featurePromoData: {},
    intercom: { userHash: '' },
  });
  // Both flags were true in the first run, so their absence shows that they were held back while
  // us_user returned.
  expect(environment.appFeatureFlags).not.toHaveProperty('token_based_auth_override');
  expect(environment.appFeatureFlags).not.toHaveProperty('kafka_events');
  expect(stack()).toEqual(['ScreenTabNavigator']);

  app.close();
  await app.start();
  expect(app.state().shared.environment.multivariateTests.budget_onboarding_order).toBe('b_side');
});

it.each([
  ['opens over the tabs', () => {}, ['ScreenTabNavigator', 'AccountsScreen']],
  ['leaves whoever has gone elsewhere there', () => navigatorNavigate('SaveScreen'), ['ScreenTabNavigator']],
])('when a configuration comes late, the screen that it names %s', async (_, act_, expected) => {
  const app = await usedBySaver();
  Object.assign(configurationChanges(app.backend), {
    initial_modal_to_render: 'AccountsScreen',
    app_feature_flags: { us_user: true, mask_currency: true },
    multivariate_tests: { spend_screen_initial_app_route: 'b_side' },
  });
  // Only one answer is late, by 5000 ms. The check after 500 ms still finds the bare tabs, and the
  // one 5000 ms later finds the configuration arrived.
  app.backend.force(CONFIGURATION, 'slow', { delayMs: 5000, times: 1 });
  await app.start();
  const tab = app.route()?.name;
  act(act_);
  await app.wait(500);
  expect(stack()).toEqual(['ScreenTabNavigator']);

  await app.wait(5000);
  expect(stack()).toEqual(expected);
  expect(flags(app).mask_currency).toBe(true);
  // Only the case that opened a screen over the tabs has something to go back from. Going back
  // must lead to the tab that was there before.
  if (expected.length > 1) {
    act(() => navigationRef.goBack());
    await app.wait(1000);
    expect(app.route()?.name).toBe(tab);
    // It is named once.
    await app.wait(5000);
    expect(stack()).toEqual(['ScreenTabNavigator']);
  }
});

it('fetches the tab first on which the app opened last', async () => {
  const app = await usedBySaver({ multivariate_tests: { spend_screen_initial_app_route: 'b_side' } });
  const fetched: string[] = [];
  const load = (name: string) => async () => {
    fetched.push(name);
    return { default: () => null };
  };
  const screens = { ChatScreen: load('ChatScreen'), SpendScreen: load('SpendScreen') };
  joinFeatures([...allFeatures, { screens }]);
  await app.start();
  // Joined again before the checks, so that a failing one does not leave the recording loaders to
  // later tests.
  joinFeatures(allFeatures);
  expect(app.route()?.name).toBe('SpendScreen');
  expect(fetched[0]).toBe('SpendScreen');
});

it('brings back only the configuration of whoever is signed in now', async () => {
  const app = await usedBySaver();
  await app.start();
  app.dispatch(logOut.request({ restartApp: true }));
  await app.wait(3000);
  expect(device.storage.has('lastConfiguration')).toBe(false);

  Object.assign(configurationChanges(app.backend), { app_feature_flags: { us_user: false, jordans: true } });
  const { id } = people(app.backend).find('spender')!;
  const { code } = createLogin(app.backend, { userId: id }, app.state().shared.deviceId!);
  app.dispatch(submitFallbackCode({ fallbackCode: code, isNewUser: false }));
  await app.wait(5000);
  app.close();
  // Without a connection the flags can come only from the store, so jordans proves that the second
  // user's configuration was kept in place of the first one's.
  device.goOffline();
  await app.start();
  expect(flags(app)).toMatchObject({ us_user: false, jordans: true });
});
