// The native project's part of outside services. Each is built in when its settings are there; without any, the app
// is built without them all, and src/platform leaves their kits alone.
//
//   BUGSNAG_API_KEY                            crash reports
//   GOOGLE_SERVICES_ANDROID, _IOS              Firebase: paths of google-services.json, GoogleService-Info.plist
//   INTERCOM_APP_ID, _IOS_KEY, _ANDROID_KEY    support chat
//   EXPO_PUBLIC_APPS_FLYER_DEV_KEY             attribution and deep links
//   UPDATES_URL, UPDATES_CERTIFICATE           updates over the air, and the certificate that signs them
//
// An update is published with UPDATE_LABEL and UPDATE_IS_MANDATORY=true or =false.
const {
  AndroidConfig,
  withAndroidManifest,
  withAppDelegate,
  withGradleProperties,
  withMainApplication,
  withPodfileProperties,
} = require('expo/config-plugins');

const { env } = process;

module.exports = ({ config }) => {
  const services = [];
  const build = [withRoomForData];

  if (env.BUGSNAG_API_KEY) {
    services.push('bugsnag');
    build.push(withCrashReports);
  }
  if (env.GOOGLE_SERVICES_ANDROID && env.GOOGLE_SERVICES_IOS) {
    services.push('firebase');
    config.android.googleServicesFile = env.GOOGLE_SERVICES_ANDROID;
    config.ios.googleServicesFile = env.GOOGLE_SERVICES_IOS;
    config.plugins.push(
      '@react-native-firebase/app',
      '@react-native-firebase/messaging',
      'expo-notifications',
    );
    build.push(withStaticFrameworks);
  }
  if (env.INTERCOM_APP_ID) {
    services.push('intercom');
    const keys = { iosApiKey: env.INTERCOM_IOS_KEY, androidApiKey: env.INTERCOM_ANDROID_KEY };
    config.plugins.push(['@intercom/intercom-react-native', { appId: env.INTERCOM_APP_ID, ...keys }]);
  }
  if (env.EXPO_PUBLIC_APPS_FLYER_DEV_KEY) config.plugins.push('react-native-appsflyer');

  const extra = { services, updateLabel: env.UPDATE_LABEL, isMandatory: env.UPDATE_IS_MANDATORY === 'true' };
  return build.reduce((built, plugin) => plugin(built), { ...config, extra, updates: updates() });
};

/** Downloaded scripts run only if they are signed: there is no way to have updates without a certificate. */
function updates() {
  if (!env.UPDATES_URL) return { enabled: false };
  if (!env.UPDATES_CERTIFICATE)
    throw new Error('UPDATES_URL needs UPDATES_CERTIFICATE: updates must be signed.');
  return {
    url: env.UPDATES_URL,
    codeSigningCertificate: env.UPDATES_CERTIFICATE,
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
    // The app itself decides when to look for one.
    checkAutomatically: 'NEVER',
  };
}

/** Android stores no more than 6 MB unless told otherwise: a year of money needs more. */
const withRoomForData = config =>
  withGradleProperties(config, built => {
    built.modResults.push({ type: 'property', key: 'AsyncStorage_db_size_in_MB', value: '200' });
    return built;
  });

const withStaticFrameworks = config =>
  withPodfileProperties(config, built => {
    built.modResults['ios.useFrameworks'] = 'static';
    return built;
  });

/** The crash reporter starts with the process, before any script, and takes its key from there. */
function withCrashReports(config) {
  config.ios.infoPlist = { ...config.ios.infoPlist, bugsnag: { apiKey: env.BUGSNAG_API_KEY } };

  const withKey = withAndroidManifest(config, built => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(built.modResults);
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      application,
      'com.bugsnag.android.API_KEY',
      env.BUGSNAG_API_KEY,
    );
    return built;
  });
  const withStart = withMainApplication(
    withKey,
    insertAfter(/super\.onCreate\(\)/, 'com.bugsnag.android.Bugsnag.start(this)'),
  );
  // By its name: the kit offers Swift nothing to import.
  return withAppDelegate(
    withStart,
    insertAfter(
      /didFinishLaunchingWithOptions[^{]*\{/,
      '(NSClassFromString("Bugsnag") as? NSObject.Type)?.perform(NSSelectorFromString("start"))',
    ),
  );
}

const insertAfter = (place, line) => built => {
  if (!place.test(built.modResults.contents)) throw new Error(`Found no place for: ${line}`);
  built.modResults.contents = built.modResults.contents.replace(place, found => `${found}\n    ${line}`);
  return built;
};
