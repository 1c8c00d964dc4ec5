/*
 * Plays several users on one phone and checks that a change of user or a log-out is complete, both
 * in the running app and in what the device has stored. Maya is signed in first and one of her
 * payments is remembered; then Jordan signs in over her, or she logs out, while the app is killed,
 * the storage is slow or full, or the backend is out of reach. `traces` condenses the result,
 * which is compared with fixed outcomes. Closing and starting the app again shows what has really
 * been stored, since the device outlives the app.
 */
import { people } from '@backend/people';
import { deviceOf } from '@backend/shell/devices';
import { configurationChanges } from '@backend/shell/environment';
import { createLogin } from '@backend/wayIn/sessions';
import { act, screen } from '@testing-library/react-native';
import { buildConfig } from '@/config/buildConfig';
import { setUserData } from '@/features/profile/user/userSlice';
import { submitFallbackCode } from '@/features/wayIn/registration/registrationSlice';
import { navigationRef } from '@/navigation/navigationRefs';
import { device } from '@/platform/testing/device';
import { logOut, setDismissableAlert, setPendingDeletionDate } from '@/state/shared/actions';
import { takeFaults } from '@/state/testing/faults';
import { timeout } from '@/utils/timeout';
import { openApp, type TestApp } from '../testing/openApp';

// Maya and Jordan share a phone. In other builds than the production one a log-in logs out first.
beforeEach(() => void jest.replaceProperty(buildConfig, 'ENV', 'production'));

/**
 * Creates the login at the backend for this very device, then hands its code to the app. It
 * returns before the log-in is through, so callers have to wait. The person must exist in the
 * backend.
 */
const signIn = (app: TestApp, who: string) => {
  const { id } = people(app.backend).find(who)!;
  const { code } = createLogin(app.backend, { userId: id }, app.state().shared.deviceId!);
  app.dispatch(submitFallbackCode({ fallbackCode: code, isNewUser: false }));
};

/** All that the device keeps, in plain text or not. */
const onDevice = () => [...device.storage.values(), ...device.secureStorage.values()].join();

/** Who uses the app, and whose payments and names are still to be found on the phone. */
function traces(app: TestApp, former: { paymentId: string }) {
  // Read once, so that the names and the payments are judged at the same moment. The user comes
  // from the store instead, so a change that has reached only one of the two shows up as a
  // mixture.
  const kept = onDevice();
  return {
    user: app.state().shared.authenticated ? app.state().user.userData.firstName : 'nobody',
    names: ['Maya', 'Jordan'].filter(name => kept.includes(name)),
    hasFormerPayments: kept.includes(former.paymentId),
  };
}
/**
 * The three consistent states. Jordan signed in with `names: ['Maya', 'Jordan']`, for example,
 * equals none of them and so counts as a change left half done. `hasFormerPayments` is about
 * Maya's payment throughout.
 */
const mayas = { user: 'Maya', names: ['Maya'], hasFormerPayments: true };
const jordans = { user: 'Jordan', names: ['Jordan'], hasFormerPayments: false };
const nobodys = { user: 'nobody', names: [], hasFormerPayments: false };

async function openedByMaya(changes: object = {}) {
  const app = await openApp({
    signedInAs: 'saver',
    given: backend => void Object.assign(configurationChanges(backend), changes),
  });
  // Gives the app time to store what it has loaded. The check below proves that Maya's name and
  // payment are on the phone; without it, a later test could find them gone though they had never
  // been there.
  await app.wait(3000);
  const former = { paymentId: app.state().transactions.data[0]!.id };
  expect(traces(app, former)).toEqual(mayas);
  return { app, former };
}
const byToken = { app_feature_flags: { us_user: true, token_based_auth_override: true } };

it.each([
  ['cookie', {}],
  ['token', byToken],
])('shows whoever signs in over somebody else nothing of theirs, by %s', async (_, changes) => {
  const { app, former } = await openedByMaya(changes);
  const { authorisationBearerToken: formerToken } = app.state().shared;
  // Two values of the shared slice that belong to Maya alone. They are set here to prove that this
  // slice is reset too, although it also holds the new session.
  app.dispatch(setPendingDeletionDate('2027-03-09'));
  app.dispatch(setDismissableAlert('builder_no_card_upsell'));

  signIn(app, 'spender');
  await app.wait(5000);
  expect(traces(app, former)).toEqual(jordans);
  expect(app.state().shared).toMatchObject({ pendingDeletionDate: null, dismissedAlerts: [] });
  // A run without a bearer token has nothing to compare here.
  if (formerToken) expect(app.state().shared.authorisationBearerToken).not.toBe(formerToken);
  // The support chat would go on with the former user's conversation.
  const { calls, order } = app.device;
  const [first, second] = calls.supportChat.loginIdentified.flat();
  expect(second).not.toBe(first);
  expect(order.filter(name => /supportChat.log/.test(name))).toEqual([
    'supportChat.loginIdentified',
    'supportChat.logout',
    'supportChat.loginIdentified',
  ]);

  // A second start reads everything back from the device, so anything of Maya's that was only
  // hidden in memory would return now.
  app.close();
  await app.start();
  await app.wait(2000);
  expect(traces(app, former)).toEqual(jordans);
  expect(app.route()?.name).toBe('ChatScreen');
});

// The numbers spread the end of the app over the course of the change. Whichever step was the
// last, the next start must finish the change or show it as never begun; nobody signed in is also
// a consistent end.
it.each([4, 10, 16, 21, 25, 40])(
  'changes the user wholly or not at all, killed after %i operations',
  async dieAfter => {
    const { app, former } = await openedByMaya();
    // Set before the log-in, so that the count covers the change of user.
    app.device.die(dieAfter);
    signIn(app, 'spender');
    await app.wait(3000);
    app.close();
    await app.start();
    await app.wait(3000);
    expect([mayas, jordans, nobodys]).toContainEqual(traces(app, former));
  },
);

it('changes the user wholly also when the new session is all that the phone has stored of the change', async () => {
  const { app, former } = await openedByMaya();
  const { storage } = device;
  // Bound before the spy takes its place, so the two keys that are let through still reach the
  // real storage. Other writes are dropped but look successful, and so do deletions.
  const write = storage.set.bind(storage);
  // The other slices are large, and take longer than the app lives.
  const isFast = (key: string) => ['unfinishedLogOut', 'shared'].includes(key);
  const writing = jest
    .spyOn(storage, 'set')
    .mockImplementation((key, value) => (isFast(key) ? write(key, value) : storage));
  const deleting = jest.spyOn(storage, 'delete').mockReturnValue(true);
  signIn(app, 'spender');
  await app.wait(2000);
  // Makes sure of the situation under test: Jordan's session is there while Maya's payments still
  // lie beside it.
  expect(onDevice()).toContain(former.paymentId);

  // The app is closed before the spies go. Still running, it could write the missing slices after
  // all, and the next start would have nothing left to make up for.
  app.close();
  for (const spy of [writing, deleting]) spy.mockRestore();
  await app.start();
  await app.wait(2000);
  expect(traces(app, former)).toEqual(jordans);
});

it.each([300, 9000])(
  'leaves nothing of whoever logs out while the device still reads it, for %i ms',
  async duration => {
    const { app, former } = await openedByMaya();
    app.close();
    // Only the shared slice is read at once, so the app knows of a session while the other slices
    // are still on their way. The refused session then logs Maya out in the middle of that.
    // `endLeaving` has to wait for the reading before it flushes, or a late slice would stay on
    // the phone.
    const read = device.storage.get.bind(device.storage);
    const reading = jest
      .spyOn(device.storage, 'get')
      .mockImplementation(((key: string) =>
        key === 'shared' ? read(key) : timeout(duration).then(() => read(key))) as never);
    app.backend.force('mobile_sessions', 'unauthorised', { times: 1 });
    await app.start();
    await app.wait(20_000);
    expect(traces(app, former)).toEqual(nobodys);
    reading.mockRestore();

    // This start reads at full speed, and shows that the slices were emptied on the device and not
    // just in the store.
    app.close();
    await app.start();
    expect(traces(app, former)).toEqual(nobodys);
    expect(app.state().transactions.data).toEqual([]);
  },
);

it('logs out, and stays logged out, on a device that has no room to write that down', async () => {
  const { app, former } = await openedByMaya();
  for (const level of ['warn', 'error'] as const) jest.spyOn(console, level).mockImplementation(() => {});
  // Even the mark that a user is leaving cannot be written. `markLeaving` catches and reports
  // that, and the log-out goes on to its restart.
  device.fail('storage.setItem');
  app.dispatch(logOut.request({ restartApp: true }));
  await app.wait(3000);
  expect(traces(app, former)).toEqual(nobodys);
  expect(device.calls.lifecycle.restart).toHaveLength(1);
  takeFaults();
});

// Maya's data may go only once the new session is certain. The second look, after a start, would
// reveal a storage that was emptied while the store still showed her.
it('leaves a signed-in user alone when a log-in fails', async () => {
  const { app, former } = await openedByMaya();
  app.dispatch(submitFallbackCode({ fallbackCode: '000000', isNewUser: true }));
  await app.wait(5000);
  expect(traces(app, former)).toEqual(mayas);
  app.close();
  await app.start();
  expect(traces(app, former)).toEqual(mayas);
  expect(app.route()?.name).toBe('ChatScreen');
});

it.each([
  ['that comes while the app is open', false],
  ['that starts the app', true],
])('asks before it follows a link to another account %s, and says whose that is', async (_, isStarted) => {
  const { app, former } = await openedByMaya();
  const { id } = people(app.backend).find('spender')!;
  const { token } = createLogin(app.backend, { userId: id }, 'elsewhere');
  // Looks for the token in whatever has been sent, since following the link before the user has
  // agreed would already spend it.
  const isUsed = () => app.sent.some(({ body }) => body?.includes(token));
  const follow = async () => {
    // In the second case the link arrives while the app is closed, and has to be kept until
    // somebody can be asked.
    if (isStarted) app.close();
    device.followDeepLink({ deep_link_value: 'login', token });
    if (isStarted) await app.start();
    await app.wait(3000);
  };

  await follow();
  await app.press('Stay signed in');
  await app.wait(5000);
  expect(isUsed()).toBe(false);
  expect(traces(app, former)).toEqual(mayas);
  expect(app.route()?.name).toBe('ChatScreen');

  // The same link works again, as declining it has not used up its token.
  await follow();
  expect(isUsed()).toBe(false);
  await app.press('Switch accounts');
  await app.wait(3000);
  expect(traces(app, former)).toEqual(jordans);
  expect(await screen.findByText('You’re signed in as jordan@fenu.test')).toBeOnTheScreen();
});

// No login was created for this token, so the switch fails. The text typed before must survive
// both the question and the failure.
it('leads whoever has followed a used-up link back to the form that they were filling in', async () => {
  const { app } = await openedByMaya();
  await app.open('EditUserScreen');
  await app.type('City', 'Newtown');
  device.followDeepLink({ deep_link_value: 'login', token: 'used' });
  await app.wait(3000);
  await app.press('Switch accounts');
  await app.wait(3000);
  await app.press('K let’s go again');
  await app.wait(1000);
  expect(app.route()?.name).toBe('EditUserScreen');
  expect(screen.getByDisplayValue('Newtown')).toBeOnTheScreen();
});

it('covers the app from the moment somebody logs out, and passes on nothing that comes in until the end', async () => {
  const { app, former } = await openedByMaya();
  // Holds the log-out at its first call to the backend. That opens a stretch in which actions can
  // still come in, and `briefly` has to end it.
  app.backend.force('mobile_sessions', 'silent', { method: 'delete' });
  app.dispatch(logOut.request({ restartApp: true }));
  await app.wait(500);
  expect(app.route()?.name).toBe('SplashScreen');
  // Both would bring back something of Maya's if they got through: the date in the store, and her
  // name in what `traces` searches.
  app.dispatch(setPendingDeletionDate('2027-03-09'));
  app.dispatch(setUserData({ firstName: 'Maya' }));
  await app.wait(15_000);

  expect(app.route()?.name).toBe('IntroductionScreen');
  expect(traces(app, former)).toEqual(nobodys);
  expect(app.state().shared.pendingDeletionDate).toBeNull();
});

// `cover` has put up the splash by then. Without the way out in `restart`, the user would be stuck
// on it.
it('opens the introduction when the phone refuses the restart that ends a log-out', async () => {
  const { app } = await openedByMaya();
  device.fail('lifecycle.restart');
  app.dispatch(logOut.request({ restartApp: true }));
  await app.wait(3000);
  expect(app.route()?.name).toBe('IntroductionScreen');
  takeFaults();
});

it('leaves none of the former user’s pages behind the log-in', async () => {
  const { app } = await openedByMaya();
  // Opens a page of Maya's on top, so that there is something to go back to if the log-in did not
  // clear it away. The exact list of routes below rules that out.
  await app.open('AccountsScreen');
  signIn(app, 'spender');
  await app.wait(5000);
  const names = navigationRef.getRootState()!.routes.map(({ name }) => name);
  expect(names).toEqual(['ScreenTabNavigator', 'VerifyingEmailScreen', 'EmailVerificationSucessScreen']);
});

it('asks whether to switch accounts also after a change of user without a restart', async () => {
  // Replaces the production setting from `beforeEach`, so this log-in logs Maya out first and the
  // app goes on without a restart.
  jest.replaceProperty(buildConfig, 'ENV', 'local');
  const { app } = await openedByMaya();
  signIn(app, 'spender');
  await app.wait(5000);
  const { token } = createLogin(app.backend, { userId: people(app.backend).find('saver')!.id }, 'elsewhere');
  device.followDeepLink({ deep_link_value: 'login', token });
  await app.wait(3000);
  expect(await screen.findByText('Switch accounts')).toBeOnTheScreen();
  await app.press('Stay signed in');
  await app.wait(1000);
  expect(app.sent.map(({ body }) => body).join()).not.toContain('as jordan@fenu.test');
});

// Nobody is signed in, so the link is followed without a question. Its claim of a sign-up must not
// count when the token is refused.
it('takes an old customer with an expired sign-up link for no newcomer', async () => {
  const app = await openApp();
  device.followDeepLink({ deep_link_value: 'login', token: 'expired', is_onboarding: 'true' });
  await app.wait(5000);
  expect(screen.queryByText('K let’s go again')).toBeOnTheScreen();
  expect(app.state().registration.isOnboarding).toBe(false);
});

it('lets the next one in as soon as there is a connection, after a log-out without one', async () => {
  const { app, former } = await openedByMaya();
  act(() => device.goOffline());
  // Both are dispatched in one go, so the log-in meets a log-out that is still under way and
  // cannot reach the backend.
  app.dispatch(logOut.request({ restartApp: false }));
  signIn(app, 'spender');
  await app.wait(5000);
  act(() => device.goOnline());
  await app.wait(8000);
  expect(traces(app, former)).toEqual(jordans);
});

it.each(['offline', 'error', 'silent'] as const)(
  'makes up for a log-out that met a backend that was: %s',
  async behaviour => {
    const { app } = await openedByMaya();
    const { apiAuthToken } = app.state().shared;
    // Asks the backend directly, past the app and its connection, with the cookie Maya had before.
    // It tells whether her session still lives there, whatever the phone believes.
    const answersMaya = async () => {
      const headers = { cookie: `_fenu_session=${apiAuthToken}`, 'device-id': 'device-1' };
      const request = { method: 'get', path: 'api/v1/users/me', query: {}, headers, body: {} };
      return (await app.backend.handle(request)).status === 200;
    };
    const getsPushes = () => Boolean(deviceOf(app.backend, device.pushToken));

    app.backend.force('mobile_sessions', behaviour, { method: 'delete' });
    if (behaviour === 'offline') act(() => device.goOffline());
    app.dispatch(logOut.request({ restartApp: true }));
    await app.wait(8000);
    // The phone has logged out, but the backend has not taken note: the old session and the pushes
    // are still alive.
    expect([await answersMaya(), getsPushes()]).toEqual([true, true]);

    // Lifts the forced behaviour. In two of the runs the phone was online all along, so it goes
    // offline first to make a reconnection, upon which the log-out is made up for.
    app.backend.switches.length = 0;
    act(() => device.goOffline());
    await app.wait(100);
    act(() => device.goOnline());
    await app.wait(2000);
    expect([await answersMaya(), getsPushes()]).toEqual([false, false]);

    // It was asked for once: who signs in now stays.
    signIn(app, 'spender');
    await app.wait(3000);
    // Another reconnection with Jordan signed in: a log-out that was still remembered would now be
    // sent again and could end the new session.
    act(() => device.goOffline());
    await app.wait(100);
    act(() => device.goOnline());
    await app.wait(3000);
    expect(app.state().shared.authenticated).toBe(true);
    expect(app.state().user.userData.firstName).toBe('Jordan');
  },
);
