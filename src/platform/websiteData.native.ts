/*
 * Passes both calls on to the phone's native module.
 */
import { requireNativeModule } from 'expo';
import type { WebsiteData } from './websiteData';

/** modules/website-data */
const kit = () => requireNativeModule<WebsiteData>('WebsiteData');

export const websiteData: WebsiteData = {
  // The module is looked up inside the async function, so a missing one rejects the promise and
  // doesn't throw on import.
  clear: async () => kit().clear(),
  clearCookies: async () => kit().clearCookies(),
};
