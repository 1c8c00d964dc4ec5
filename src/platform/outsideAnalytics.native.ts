/*
 * Passes events, screens and the user's id to Firebase Analytics on phones. Each method asks `kit`
 * first; where the library isn't built in, nothing is sent and `appInstanceId` gives null.
 */
import type { OutsideAnalytics } from './outsideAnalytics';
import { isBuiltIn } from './services.native';

const kit = () =>
  isBuiltIn('firebase')
    ? (require('@react-native-firebase/analytics') as typeof import('@react-native-firebase/analytics'))
    : undefined;

export const outsideAnalytics: OutsideAnalytics = {
  async logEvent(name, details) {
    const loaded = kit();
    // Not awaited, unlike the two calls below: the caller doesn't wait for the library.
    loaded?.logEvent(loaded.getAnalytics(), name as string, details);
  },
  async logScreenView(screen) {
    const loaded = kit();
    await loaded?.logScreenView(loaded.getAnalytics(), screen);
  },
  async setUserId(id) {
    const loaded = kit();
    await loaded?.setUserId(loaded.getAnalytics(), id);
  },
  async appInstanceId() {
    const loaded = kit();
    return loaded ? loaded.getAppInstanceId(loaded.getAnalytics()) : null;
  },
};
