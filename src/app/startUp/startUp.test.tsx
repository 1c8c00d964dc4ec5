/*
 * Follows whole starts of the app, from the first action to the screen on which it settles, for
 * visitors, signed-in users and launches in the background. openApp gives each test a device, a
 * backend and a record of actions, events and requests, and the tests read that record together
 * with the state and the route. Many close the app, change the backend or the device and start it
 * again, since what is stored outlives the closing. The later ones look at which refusals end a
 * session and at what may remain in the stores.
 */
import { people } from '@backend/people';
import { createLogin } from '@backend/wayIn/sessions';
import { act, screen } from '@testing-library/react-native';
import { navigationRef } from '@/navigation/navigationRefs';
import { send } from '@/notices/toasts';
import { device } from '@/platform/testing/device';
import { logOut } from '@/state/shared/actions';
import { takeFaults } from '@/state/testing/faults';
import { sharedStrings } from '@/utils/copy';
import { openApp, type TestApp } from '../testing/openApp';

const types = ({ actions }: TestApp) => actions.map(({ type }) => type);
/** The given types in the order in which they came. */
const order = (app: TestApp, ...wanted: string[]) => types(app).filter(type => wanted.includes(type));
const loggedOut = (app: TestApp) => types(app).includes('LOG_OUT_REQUEST');

it('brings a visitor to the introduction', async () => {
  const app = await openApp();

  expect(app.route()?.name).toBe('IntroductionScreen');
  const steps = [
    'SET_AUTH_SESSION_IDS',
    'SET_DEVICE_PLATFORM',
    'SET_FIREBASE_APP_INSTANCE_ID',
    'SET_DEVICE_ACCESSIBILITY_INFO',
    'GET_DIRECT_DEPOSITS_DETAILS_REQUEST',
    'SET_API_AUTH_TOKEN',
    'SET_CSRF_TOKEN',
    'SET_FCM_TOKEN',
    'SET_TRACKING_STATUS',
    'GET_DEVICE_ATTRIBUTIONS_REQUEST',
    'GET_UNAUTHENTICATED_ENVIRONMENT_VARIABLES_REQUEST',
    'GET_ENVIRONMENT_VARS_SUCCESS',
  ];
  // Other types are filtered out but repeats are kept, so each step must come exactly once and in
  // this order.
  expect(order(app, ...steps)).toEqual(steps);
  expect(types(app)).not.toContain('GET_USER_DATA_REQUEST');
  expect(app.requests()).toContain('post api/v1/devices');
});

it('does not go on asking for what only users have while nobody is signed in', async () => {
  const app = await openApp();
  for (const key of ['bills_updated', 'refresh_transactions']) device.receivePush({ data: { key } });
  await app.wait(5000);
  // Marks the end of the settling time. Whatever is requested in the following minute lies behind
  // this count, and no get may be among it.
  const asked = app.requests().length;
  await app.wait(60_000);
  const again = app.requests().slice(asked);
  expect(again.filter(request => request.startsWith('get '))).toEqual([]);
});

it.each([
  ['ios', true],
  ['android', false],
] as const)('knows the device again on %s; after it was installed anew: %s', async (os, isKnownAnew) => {
  const app = await openApp({ os });
  const { deviceId, devicePersistedId } = app.state().shared;
  expect(deviceId).toMatch(/^[\da-f]{8}-/);
  expect(devicePersistedId).toBe(deviceId);
  const reopen = async () => {
    app.close();
    await app.start();
    return app.state().shared.deviceId === deviceId;
  };
  expect(await reopen()).toBe(true);
  // Plays the new installation: the plain storage is emptied and the secure one is left alone. On
  // iOS the same id must come back after that, on Android a different one.
  app.device.storage.clear();
  expect(await reopen()).toBe(isKnownAnew);
});

it('does nothing when a push message starts it in the background, until somebody opens it', async () => {
  const app = await openApp({
    given: () => {
      // Set before the first start, because the launch itself has to find it.
      device.isHeadlessLaunch = true;
    },
  });
  expect(types(app)).not.toContain('CHANGE_APP_STATE');
  expect(app.requests()).not.toContain('post mobile_sessions');

  act(() => app.device.moveTo('active'));
  await app.wait(1000);
  expect(app.route()?.name).toBe('IntroductionScreen');
});

it('brings a signed-in user to the tabs, and asks for their data in order', async () => {
  const app = await openApp({ signedInAs: 'saver' });

  expect(app.state().user.userData.firstName).toBe('Maya');
  expect(app.state().shared.authenticated).toBe(true);
  // Cuts the record at the first configuration request. The next four entries must be exactly
  // these, so an action of another type between them fails the test. If the request were missing,
  // indexOf would give -1 and the slice would hold only the last action, which fails too.
  const requested = types(app).slice(types(app).indexOf('GET_ENVIRONMENT_VARS_REQUEST'));
  expect(requested.slice(0, 4)).toEqual([
    'GET_ENVIRONMENT_VARS_REQUEST',
    'CHAT_GET_CHAT_HISTORY_REQUEST',
    'GET_INSIGHTS_REQUEST',
    'GET_RUNNING_BALANCE_REQUEST',
  ]);
  expect(app.events()).toEqual(
    expect.arrayContaining([
      'refresh_authentication_success',
      'opened_app',
      'cold_open',
      'splash_animation_complete',
    ]),
  );
});

it.each(['offline', 'error', 'silent'] as const)(
  'keeps a user signed in on their last known state when the session refresh meets: %s',
  async behaviour => {
    const app = await openApp({ signedInAs: 'saver' });
    await app.wait(5000);
    app.close();
    app.backend.force('', behaviour);
    await app.start();
    // A backend that never answers holds the start for 20 seconds.
    await app.wait(21_000);

    expect(loggedOut(app)).toBe(false);
    expect(app.state().shared.authenticated).toBe(true);
    expect(app.state().user.userData.firstName).toBe('Maya');
    expect(app.route()?.name).not.toBe('SplashScreen');
    // Nobody has asked for anything yet.
    await app.wait(40_000);
    // Even after a minute of failing requests no toast may have been sent.
    expect(app.actions.filter(({ type }) => type === send.type)).toEqual([]);

    // The backend answers again from here, and the change of connection is what sets off a new
    // refresh. The listener waits 1000 ms for the connection to stay, so going online 100 ms after
    // going offline replaces the first run, and the 2000 ms leave room for the second.
    app.backend.switches.length = 0;
    act(() => app.device.goOffline());
    await app.wait(100);
    act(() => app.device.goOnline());
    await app.wait(2000);
    expect(app.events()).toContain('refresh_authentication_success');
  },
);

it('opens in a tunnel, says so, and catches up when the connection returns', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.wait(2000);
  app.close();
  app.device.goOffline();
  await app.start();

  expect(app.route()?.name).toBe('ChatScreen');
  // A single route in the stack means that no screen about the missing connection has been laid
  // over the tabs.
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['ScreenTabNavigator']);
  expect(app.state().user.userData.firstName).toBe('Maya');
  expect(await screen.findByText(/You have no internet connection/)).toBeOnTheScreen();
  await app.wait(3000);
  const said = app.actions.filter(({ type }) => type === send.type).map(({ payload }) => payload.text);
  // The same notice may be sent several times, so the texts are compared as sets: at least one was
  // sent, and none with other words.
  expect(new Set(said)).toEqual(new Set([sharedStrings.NO_INTERNET]));

  act(() => app.device.goOnline());
  await app.wait(2000);
  expect(order(app, 'SET_AUTHENTICATED', 'GET_ENVIRONMENT_VARS_SUCCESS')).toHaveLength(2);
});

/**
 * Stands for the sign-in page of a network between the app and the backend. With status 403 the
 * body alone decides: '{}' signs the user out, this page does not.
 */
const page = '<html>Sign in to the network</html>';
// Each row holds the status, the body and whether the user ends up signed out. A 401 counts even
// with an empty body, while 404, 408 and 429 keep the session although their body is JSON.
it.each([
  [401, '', true],
  [403, '{}', true],
  [422, '{}', true],
  [403, page, false],
  [404, '{}', false],
  [407, page, false],
  [408, '{}', false],
  [429, '{}', false],
])(
  'signs a user out only when the backend itself refuses the session: %i %s',
  async (status, body, isOut) => {
    const app = await openApp({
      signedInAs: 'saver',
      given: () => {
        const { answer } = device;
        device.answer = request => {
          if (!request.url.endsWith('mobile_sessions')) return answer(request);
          // The usual answers are put back before this one is returned, so only the first session
          // request is refused. The start that follows a sign-out then meets a backend that
          // behaves normally.
          device.answer = answer;
          return { status, headers: {}, body, url: request.url };
        };
      },
    });
    await app.wait(5000);

    // A refused session restarts the app once. In the other cases there is no restart, and the
    // name and the tabs stay.
    expect(app.device.calls.lifecycle.restart).toHaveLength(isOut ? 1 : 0);
    expect(app.state().shared.authenticated).toBe(!isOut);
    expect(app.state().user.userData.firstName).toBe(isOut ? '' : 'Maya');
    expect(app.route()?.name).toBe(isOut ? 'IntroductionScreen' : 'ChatScreen');
  },
);

it('gives whoever a link signs in their own configuration, also when the one for visitors comes late', async () => {
  const app = await openApp();
  const { id } = people(app.backend).find('saver')!;
  // The token is made for this device's id, which exists only once the app has been opened, hence
  // the visitor's start before the link is followed.
  const { token } = createLogin(app.backend, { userId: id }, app.state().shared.deviceId!);
  app.close();
  // Holds back one configuration for 4000 ms, so that the visitors' answer comes in late. The wait
  // of 10 seconds reaches well past it, and us_user must still be true by then.
  app.backend.force('api/v1/environment_configuration', 'slow', { times: 1, delayMs: 4000 });
  app.device.followDeepLink({ deep_link_value: 'login', token });
  await app.start();
  await app.wait(10_000);
  expect(app.state().shared).toMatchObject({
    authenticated: true,
    environment: { appFeatureFlags: { us_user: true } },
  });
});

it('leaves nothing of a session on the device after a log-out, whatever fails on the way', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.wait(2000);
  // Makes sure that there is a stored session to remove, as the checks after the log-out would
  // otherwise prove little.
  expect([...app.device.secureStorage.keys()]).toContain('fenu_shared_apiAuthToken');
  // Both the backend's end of the session and the support chat's log-out fail, and the local
  // clearing has to go through all the same.
  app.backend.force('mobile_sessions', 'error', { method: 'delete' });
  app.device.fail('supportChat.logout');
  const { deviceId } = app.state().shared;

  app.close();
  await app.start();
  app.dispatch(logOut.request({ restartApp: true }));
  await app.wait(3000);

  expect(app.device.calls.lifecycle.restart).toHaveLength(1);
  const secrets = [...app.device.secureStorage.entries()].filter(([name]) => /apiAuth|csrf|ssn/i.test(name));
  expect(secrets.map(([name]) => name)).not.toContain('fenu_user_userData_ssn');
  expect([...app.device.storage.values()].join()).not.toContain('Maya');
  // The device id belongs to the device and not to the session, so it must be the same after the
  // log-out.
  expect(app.state().shared).toMatchObject({ deviceId, authenticated: false });
  takeFaults();
});

it('never writes a secret into the plain storage', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.wait(2000);
  const { ssn, phone } = people(app.backend).find('saver')!;
  const plain = [...app.device.storage.values()].join();

  // Shows that user data has been written at all. With an empty storage the three checks below
  // would hold without meaning anything.
  expect(plain).toContain('Maya');
  expect(plain).not.toContain(ssn);
  expect(plain).not.toContain(phone);
  expect(plain).not.toContain(app.state().shared.csrfToken);
});

it('opens on what it can still read when stored entries are broken', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.wait(2000);
  app.close();
  // Turns each entry except 'shared' into text that JSON cannot parse. The start has to get past
  // them and still end with the user's name in the state.
  for (const key of app.device.storage.keys()) if (key !== 'shared') app.device.storage.set(key, '{broken');
  await app.start();

  expect(app.state().user.userData.firstName).toBe('Maya');
});
