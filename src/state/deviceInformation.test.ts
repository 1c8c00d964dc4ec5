/*
 * Turns a fake device into one phone after another and checks what the helpers read from it: the
 * system's version, a visitor's currency symbol and the collected facts.
 */
import { device } from '@/platform/testing/device';
import { getLoggedOutUserCurrencySymbol, getOsVersion, getPlatformInfo } from './deviceInformation';

// All tests share the fake, so what one makes of it must not reach the next.
beforeEach(() => device.reset());

it.each([
  ['ios', '17.0.1', 17],
  ['ios', '16.4.1', 16.4],
  ['android', 33, 33],
] as const)('reads the version of the system on %s: %s is %s', (os, osVersion, version) => {
  device.become({ os, osVersion });
  expect(getOsVersion()).toBe(version);
});

// Only the first code counts: GBP before USD gives £. JPY and an empty list both come out as $,
// but an empty code as an empty text.
it.each([
  [['GBP', 'USD'], '£'],
  [['CAD'], '$'],
  [['ILS'], '₪'],
  [['JPY'], '$'],
  [[''], ''],
  [[], '$'],
])('shows a visitor whose device names the currencies %j amounts in %s', (codes, symbol) => {
  device.become({ currencyCodes: () => codes });
  expect(getLoggedOutUserCurrencySymbol()).toBe(symbol);
});

it('collects the facts of the device, and the version of this build', async () => {
  device.become({ os: 'android', osVersion: 34, brand: 'Google', isEmulator: async () => true });
  // Facts that aren't listed here, such as the unique id, may be anything.
  expect(await getPlatformInfo()).toMatchObject({
    versionNumber: '1.207.0',
    osVersion: 34,
    deviceOS: 'android',
    deviceBrand: 'Google',
    deviceIsEmulator: true,
  });
});
