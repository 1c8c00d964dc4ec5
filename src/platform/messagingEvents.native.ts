/*
 * Passes users and events to Customer.io on phones. Each call asks `kit` anew, which loads the
 * library only if both keys are set and it is built in; otherwise the call does nothing.
 */
import { buildConfig } from '@/config/buildConfig';
import { quietly } from '@/utils/quietly';
import type { MessagingEvents } from './messagingEvents';
import { isBuiltIn, isSet } from './services.native';

const kit = () =>
  isSet(buildConfig.CUSTOMER_IO_SITE_ID) && isSet(buildConfig.CUSTOMER_IO_API_KEY) && isBuiltIn('customerIo')
    ? (require('customerio-reactnative') as typeof import('customerio-reactnative'))
    : undefined;

/**
 * Lives as long as the module: `initialize` is called at most once, and the settings of a later
 * `start` are ignored.
 */
let isStarted = false;

export const messagingEvents: MessagingEvents = {
  start: ({ siteId, apiKey }) =>
    quietly(() => {
      const loaded = kit();
      if (!loaded || isStarted) return;
      // Set before `initialize` is called, so a second `start` can't begin another while the first
      // is under way.
      isStarted = true;
      const { CioLogLevel, CustomerIO } = loaded;
      // At the level "debug" the kit writes who the user is to the phone's log.
      const logLevel = __DEV__ ? CioLogLevel.Debug : CioLogLevel.Error;
      return CustomerIO.initialize({ cdpApiKey: apiKey, migrationSiteId: siteId, logLevel });
    }),
  identify: (userId, traits) => quietly(() => kit()?.CustomerIO.identify({ userId, traits })),
  track: (name, details) => quietly(() => kit()?.CustomerIO.track(name, details)),
};
