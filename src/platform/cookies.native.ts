import CookieManager from '@react-native-cookies/cookies';
import type { Cookies } from './cookies';

export const cookies: Cookies = { clearAll: async () => void (await CookieManager.clearAll()) };
