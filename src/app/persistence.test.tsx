/*
 * Closes and restarts a simulated app whose storage, keychain or network has been changed in
 * between, and checks what it restores, rewrites and deletes. Ordinary fields lie in the device's
 * storage, secrets in its secure storage under names that begin with fenu_. Most cases start with
 * a normal signed-in run, so that the stored data is the app's own, and then spoil one thing. The
 * last ones check which slices survive a change of user, and the names of the entries.
 */
import { people } from '@backend/people';
import { logOut } from '@/state/shared/actions';
import { storageKeys } from '@/state/storageKeys';
import { takeFaults } from '@/state/testing/faults';
import { timeout } from '@/utils/timeout';
import { slices } from './composition';
import { openApp } from './testing/openApp';

/**
 * The stored form is JSON within JSON: the field gone with the value true becomes {"gone":"true"}.
 */
const entry = (fields: Record<string, unknown>) =>
  JSON.stringify(
    Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, JSON.stringify(value)])),
  );

it('opens on what it can read of the stored state, whoever wrote it', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  app.close();
  const { storage } = app.device;
  const shared = JSON.parse(storage.get('shared')!);
  // An earlier version kept the configuration, and the badges in another form.
  storage.set('shared', JSON.stringify({ ...shared, environment: '{"status":"success"}', tabBadges: '[1]' }));
  // Three kinds of damage follow: text that is no JSON, a good entry with a stray line after it,
  // and an object where the state holds a list.
  storage.set('user', 'cut off in the mid');
  storage.set('chat', `${entry({})}\n5`);
  storage.set('device', entry({ attributions: { adFeature: 'x' }, gone: true }));
  // With the backend failing, the state below can come only from storage or from the initial
  // values.
  app.backend.force('api', 'error');
  await app.start();

  expect(app.route()?.name).toBe('ChatScreen');
  const state = app.state();
  expect(state.shared).toMatchObject({
    authenticated: true,
    tabBadges: {},
    environment: { appFeatureFlags: {} },
  });
  expect(state.chat.messages).toEqual([]);
  expect(state.device.attributions).toEqual([]);
});

it('starts without the session that an earlier installation has left in the keychain', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.wait(1000);
  app.close();
  // The keychain outlives a removed app while its storage does not: clearing just this one plays a
  // new installation.
  app.device.storage.clear();
  await app.start();

  expect(app.sent.findLast(({ url }) => url.endsWith('mobile_sessions'))?.headers.Cookie).toBe('');
  expect([...app.device.secureStorage.keys()].filter(name => name.startsWith('fenu_user'))).toEqual([]);
});

it('brings an empty secret of a record back as an empty text', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.wait(1000);
  app.close();
  // Only this one secret is taken away, and offline no fresh user data can fill the gap, so the
  // empty text must come from the restoring.
  app.device.secureStorage.delete('fenu_user_userData_ssn');
  app.device.goOffline();
  await app.start();
  expect(app.state().user.userData.ssn).toBe('');
  expect(app.state().shared.authorisationBearerToken).toBeNull();
});

it('keeps the session when the keychain can not be read at one start', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.wait(1000);
  app.close();
  app.device.fail('secureStorage.getItem');
  await app.start();
  // Changes a field of the shared state after the failed reading, to give the app a reason to
  // write. That must not cost the session which the next start finds again.
  app.dispatch({ type: 'SET_IS_NOTIFICATIONS_ENABLED', payload: true });
  await app.wait(1000);
  expect(app.route()?.name).toBe('ChatScreen');

  app.close();
  app.device.mend('secureStorage.getItem');
  await app.start();
  await app.wait(1000);
  expect(app.state().shared.authenticated).toBe(true);
  expect(app.events()).toContain('refresh_authentication_success');
});

it('deletes on log-out also what it could not read', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.wait(1000);
  app.close();
  app.device.fail('secureStorage.getItem');
  await app.start();
  app.dispatch(logOut.request({ restartApp: false }));
  await app.wait(1000);
  // Reading still fails here, so the deletion can't depend on what was restored.
  const left = [...app.device.secureStorage.keys()].filter(name => /shared|user/.test(name));
  expect(left).toEqual([]);
  takeFaults();
});

it('leaves no payment and no message of a user who logs out, even where the device refuses to write', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.wait(2000);
  const entries = () => [...app.device.storage.keys()].filter(name => /^(?:transactions|chat)\b/.test(name));
  // Makes sure that there was something to delete; without it the last check would pass on an
  // empty storage.
  expect(entries()).toEqual(expect.arrayContaining(['transactions', 'chat']));
  app.device.fail('storage.setItem');
  jest.spyOn(console, 'error').mockImplementation(() => {});
  app.dispatch(logOut.request({ restartApp: false }));
  await app.wait(2000);
  // An entry may be gone or hold an empty list: both leave nothing of the user behind.
  expect(entries().filter(name => app.device.storage.get(name) !== '[]')).toEqual([]);
  takeFaults();
});

it('does not put old data in the place of new when the device is slow to give it out', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.wait(2000);
  app.close();
  // The backend's name changes while the app is closed, so that the stored one is out of date at
  // the next start.
  people(app.backend).find('saver')!.firstName = 'May';
  // Bound before the spy is set, or the mock would end up calling itself.
  const read = app.device.storage.get.bind(app.device.storage);
  // Holds back the user entry for 1500, to give the backend's answer time to arrive first. The
  // check at 3000 comes after both.
  jest
    .spyOn(app.device.storage, 'get')
    .mockImplementation(((key: string) =>
      key === 'user' ? timeout(1500).then(() => read(key)) : read(key)) as never);
  await app.start();
  await app.wait(3000);
  expect(app.state().user.userData.firstName).toBe('May');
});

it('writes nothing again that it has only read', async () => {
  const app = await openApp({ signedInAs: 'saver' });
  await app.wait(8000);
  app.close();
  // Offline, no new records arrive that would be a good reason to write.
  app.device.goOffline();
  const { storage } = app.device;
  const write = jest.spyOn(storage, 'set');
  // The order of the fields is that of their last changes.
  const reversed = (text: string) =>
    JSON.stringify(Object.fromEntries(Object.entries(JSON.parse(text)).reverse()));
  for (const key of ['transactions', 'bills']) storage.set(key, reversed(storage.get(key)!));
  // The two entries set above went through the spy as well, and would count as the app's writes.
  write.mockClear();
  await app.start();
  await app.wait(8000);
  const written = write.mock.calls.map(([key]) => key);
  // Shows that the app did write in this run, so that the empty list below means something.
  expect(written).toContain('shared');
  expect(written.filter(key => /transactions|bills/.test(key))).toEqual([]);
});

it('stores again when the device has refused a write', async () => {
  const app = await openApp();
  app.device.fail('storage.setItem');
  app.device.fail('secureStorage.setItem');
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // This change meets a device that refuses both stores. The later change of another field has to
  // bring the token along, though the token itself doesn't change again.
  app.dispatch({ type: 'SET_CSRF_TOKEN', payload: 'first' });
  await app.wait(100);
  app.device.mend('storage.setItem');
  app.device.mend('secureStorage.setItem');
  app.dispatch({ type: 'SET_IS_NOTIFICATIONS_ENABLED', payload: true });
  await app.wait(100);

  expect(app.device.secureStorage.get('fenu_shared_csrfToken')).toBe('first');
  expect(app.device.storage.get('shared')).toContain('"isNotificationsEnabled":"true"');
  // The token belongs in the secure storage alone and must not turn up in the ordinary entry.
  expect(app.device.storage.get('shared')).not.toContain('first');
});

it.each([
  ['a user logs out', 'LOG_OUT_REQUEST', ['pawGate', 'device', 'authentication']],
  ['another one comes', 'USER_CHANGED', ['pawGate', 'device']],
])('keeps only what belongs to the device when %s', (_, type, belongsToTheDevice) => {
  for (const [key, { reducer, initialState }] of slices) {
    // A slice without fields has nothing to keep or to lose.
    if (!Object.keys(initialState).length) continue;
    // The extra field makes this state differ from the initial one. A slice counts as kept if its
    // reducer returns this very object, not a copy.
    const used = { ...initialState, used: true };
    const isKept = reducer(used, { type }) === used;
    // The key is compared along with the result, so that a failure names the slice.
    expect([key, isKept]).toEqual([key, belongsToTheDevice.includes(key)]);
  }
});

// Stored entries are found by these names: with another spelling, what a device already holds
// under them would no longer be read.
it('finds the entries of earlier versions by their odd names', () => {
  expect(storageKeys).toMatchObject({ wallet: 'Wallet', directDeposits: 'directDeposit', kyc: 'KYC' });
});
