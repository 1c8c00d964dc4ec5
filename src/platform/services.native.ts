import { TurboModuleRegistry } from 'react-native';

/** A key that is empty or the text "false" turns its service off. Its kit is then never loaded. */
export const isSet = (key: string) => key !== '' && key !== 'false';

/** What each kit is called in the installed app. */
const modules = {
  appsFlyer: 'RNAppsFlyer',
  bugsnag: 'BugsnagReactNative',
  customerIo: 'NativeCustomerIO',
  firebase: 'NativeRNFBTurboApp',
  intercom: 'IntercomModule',
  smartlook: 'SmartlookAnalytics',
};

/**
 * A kit is there when the app was built with its settings: see app.config.js. The scripts can't know, since they may
 * come from an update that was published without them.
 */
export const isBuiltIn = (kit: keyof typeof modules) => TurboModuleRegistry.get(modules[kit]) !== null;
