/*
 * Checks the rules of the simulated device that other tests lean on: what outlasts a restart, when
 * deep links arrive, and how failures and resets behave. The device is shared by the whole module,
 * hence the reset before each test.
 */
import { attribution, device, deviceInfo, lifecycle, network, secureStorage, storage } from './device';

beforeEach(() => device.reset());

it('keeps what is stored over a restart, and drops who listened', async () => {
  const heard: unknown[] = [];
  lifecycle.subscribe(state => heard.push(state));
  network.subscribe(isConnected => heard.push(isConnected));
  await storage.setItem('theme', 'dark');
  await secureStorage.setItem('token', 't1');

  device.restart();
  // The first connection report came during the awaits above; emptying the list leaves just what
  // is heard after the restart.
  heard.length = 0;
  device.moveTo('background');
  device.goOffline();

  expect(heard).toEqual([]);
  expect(await storage.getItem('theme')).toBe('dark');
  expect(await secureStorage.getItem('token')).toBe('t1');
  // The two stores are separate: a token kept in the secure one is not found in the plain one.
  expect(await storage.getItem('token')).toBeNull();
});

it('keeps a deep link until the app listens, and hands it over once', async () => {
  const links: unknown[] = [];
  device.followDeepLink({ deep_link_value: 'login' });
  attribution.onDeepLink(link => links.push(link));
  // Subscribing alone delivers nothing yet; the link comes in a microtask, which the next await
  // lets run.
  expect(links).toEqual([]);
  await attribution.start({ devKey: '', appId: '', isDebug: true });
  // A second listener triggers another hand-over, which must find the queue empty.
  attribution.onDeepLink(() => {});
  await Promise.resolve();
  expect(links).toEqual([{ deep_link_value: 'login' }]);
});

it('fails one operation without storing anything, and is as new after a reset', async () => {
  device.fail('secureStorage.setItem');
  device.become({ os: 'android' });
  await expect(secureStorage.setItem('token', 't1')).rejects.toThrow('secureStorage.setItem');
  // A call is recorded before its failure is thrown, so it shows up here although nothing was
  // stored.
  expect(device.calls.secureStorage.setItem).toEqual([['token', 't1']]);

  device.reset();
  expect(device.order).toEqual([]);
  expect(deviceInfo.os).toBe('ios');
  await secureStorage.setItem('token', 't2');
  expect([...device.secureStorage]).toEqual([['token', 't2']]);
});
