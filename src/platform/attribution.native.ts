/*
 * Passes attribution calls on to the AppsFlyer kit if a key is set and the kit is built in. Each
 * method looks the kit up anew and, without it, gives an empty result, so callers need no check of
 * their own.
 */
import { Platform } from 'react-native';
import { buildConfig } from '@/config/buildConfig';
import { quietly } from '@/utils/quietly';
import type { Attribution } from './attribution';
import { isBuiltIn, isSet } from './services.native';

/**
 * The package is required after both checks, because an import at the top would load it in builds
 * without the kit too.
 */
const kit = () =>
  isSet(buildConfig.APPS_FLYER_DEV_KEY) && isBuiltIn('appsFlyer')
    ? (require('react-native-appsflyer') as typeof import('react-native-appsflyer')).default
    : undefined;

/** How many seconds iOS may take to ask the user for the permission to track. */
const LONGEST_QUESTION = 10;
const nothingToStop = () => {};

export const attribution: Attribution = {
  setLinkDomains({ own, toResolve }, onFailure) {
    const done = () => {};
    kit()?.setOneLinkCustomDomains(own, done, error => onFailure?.('own', error));
    kit()?.setResolveDeepLinkURLs(toResolve, done, error => onFailure?.('toResolve', error));
  },

  async start({ devKey, appId, isDebug }) {
    await kit()?.initSdk({
      devKey,
      appId,
      isDebug,
      onInstallConversionDataListener: true,
      onDeepLinkListener: true,
      ...(Platform.OS === 'ios' && { timeToWaitForATTUserAuthorization: LONGEST_QUESTION }),
    });
  },

  installationId: () =>
    new Promise((resolve, reject) => {
      const loaded = kit();
      // No kit means an empty id, not a rejection; only the kit's own error rejects.
      if (!loaded) return resolve('');
      loaded.getAppsFlyerUID((error, id) => (error ? reject(error) : resolve(id)));
    }),

  setCustomerUserId: id => quietly(() => kit()?.setCustomerUserId(id)),

  onDeepLink: handle =>
    kit()?.onDeepLink(({ status, deepLinkStatus, data }) => {
      // Failures and answers without a link end here, so the handler gets found links only.
      if (status === 'success' && deepLinkStatus === 'FOUND') handle(data);
    }) ?? nothingToStop,

  onInstallConversion: handle => kit()?.onInstallConversionData(({ data }) => handle(data)) ?? nothingToStop,

  logEvent: async (name, details) => void (await kit()?.logEvent(name, details)),
};
