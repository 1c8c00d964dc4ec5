import type { DeviceInfo } from './deviceInfo';
import { randomness } from './randomness.web';

const PLATFORM = 'fenu.platform';
const UNIQUE_ID = 'fenu.uniqueId';

/** The app behaves as on an iPhone. The address may ask for the other phone, for good: `?platform=android`. */
function choosePlatform(): DeviceInfo['os'] {
  const asked = new URLSearchParams(window.location.search).get('platform');
  if (asked) localStorage.setItem(PLATFORM, asked);
  return localStorage.getItem(PLATFORM) === 'android' ? 'android' : 'ios';
}

function findUniqueId() {
  const id = localStorage.getItem(UNIQUE_ID) ?? randomness.uuid();
  localStorage.setItem(UNIQUE_ID, id);
  return id;
}

const currencies: Record<string, string[]> = {
  GBP: ['GB', 'GG', 'IM', 'JE'],
  USD: ['US', 'PR'],
  CAD: ['CA'],
  ILS: ['IL'],
  EUR: 'AT BE CY DE EE ES FI FR GR HR IE IT LT LU LV MT NL PT SI SK'.split(' '),
};

const currencyOf = (region: string) =>
  Object.keys(currencies).find(code => currencies[code]!.includes(region));

/** Hardly any language comes without its region, which takes the browser a while to guess. */
function findCurrencies() {
  const regions = navigator.languages.flatMap(language => /-([A-Z]{2})$/.exec(language)?.[1] ?? []);
  if (!regions.length) regions.push(new Intl.Locale(navigator.language).maximize().region ?? '');
  return regions.flatMap(region => currencyOf(region) ?? []);
}

const os = choosePlatform();

export const deviceInfo: DeviceInfo = {
  os,
  osVersion: os === 'ios' ? '17.0' : 34,
  uniqueId: findUniqueId(),
  deviceId: 'browser',
  appName: 'Fenu',
  buildNumber: '1',
  model: 'Browser',
  brand: os === 'ios' ? 'Apple' : 'Google',
  isEmulator: async () => true,
  userAgent: async () => navigator.userAgent,
  currencyCodes: findCurrencies,
};
