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

const currencyOf = (language: string) => {
  // To guess a region takes the browser a while, and hardly any language comes without one.
  const region = /-([A-Z]{2})$/.exec(language)?.[1] ?? new Intl.Locale(language).maximize().region;
  return Object.keys(currencies).find(code => currencies[code]!.includes(region!));
};

/** "en" after "en-US" adds nothing. */
const isNews = (language: string, i: number, languages: readonly string[]) =>
  !languages.slice(0, i).some(before => before.startsWith(`${language}-`));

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
  currencyCodes: () => navigator.languages.filter(isNews).flatMap(language => currencyOf(language) ?? []),
};
