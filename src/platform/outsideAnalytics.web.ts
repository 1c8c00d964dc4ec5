/*
 * Meets the interface in a browser without sending anything; the installation's id is null.
 */
import type { OutsideAnalytics } from './outsideAnalytics';

/** The service counts phones only. */
export const outsideAnalytics: OutsideAnalytics = {
  logEvent: async () => {},
  logScreenView: async () => {},
  setUserId: async () => {},
  appInstanceId: async () => null,
};
