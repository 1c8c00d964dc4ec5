/** @jest-environment jsdom */
import { TextEncoder } from 'node:util';
import { attribution, followLink } from './attribution.web';

// This environment has an address bar, but lacks what the address parser needs.
Object.assign(globalThis, { TextEncoder });

const settings = { devKey: '', appId: '', isDebug: false };

// Deliveries wait in setTimeout, so the test decides when they run.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('hands each deep link over once, when the app is ready for it, and clears the address', async () => {
  window.history.replaceState(
    null,
    '',
    '/?platform=android&deep_link_value=login&token=t1&is_onboarding=true',
  );
  const links: unknown[] = [];
  attribution.onDeepLink(link => links.push(link));
  jest.runAllTimers();
  // Subscribing has already tried a delivery, but before the start it leaves the link in the
  // address.
  expect(links).toEqual([]);

  await attribution.start(settings);
  // Both starts queue a delivery: the first empties the address, the second finds no link there.
  await attribution.start(settings);
  jest.runAllTimers();
  expect(links).toEqual([{ deep_link_value: 'login', token: 't1', is_onboarding: 'true' }]);
  expect(window.location.search).toBe('?platform=android');

  window.history.pushState(null, '', '/?deep_link_value=message&message=hi');
  // pushState fires no popstate by itself, so the event is sent by hand; this delivery runs at
  // once, without a timer.
  window.dispatchEvent(new PopStateEvent('popstate'));
  followLink(`${window.location.origin}/?deep_link_value=intercom`);
  expect(links.slice(1)).toEqual([
    { deep_link_value: 'message', message: 'hi' },
    { deep_link_value: 'intercom' },
  ]);
});
