/*
 * Empties the native cookie store through a kit that is loaded when called.
 */
import type { Cookies } from './cookies';

const kit = () =>
  (require('@react-native-cookies/cookies') as typeof import('@react-native-cookies/cookies')).default;

export const cookies: Cookies = { clearAll: async () => void (await kit().clearAll()) };
