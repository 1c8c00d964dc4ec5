// What the phones' projects are made of by `npx expo prebuild --clean`. Its settings come from the environment or .env:
//
//   EXPO_PUBLIC_ENV, EXPO_PUBLIC_BASE_API_URL  "staging" or "production", and where its backend is
//   BUILD_NUMBER                               a higher one for every upload to a store
//
// An outside service is built in when its settings are there. Without them its kit stays out of the app, and
// src/platform does without it.
//
//   BUGSNAG_API_KEY                            crash reports
//   GOOGLE_SERVICES_ANDROID, _IOS              Firebase: paths of google-services.json, GoogleService-Info.plist
//   INTERCOM_APP_ID, _IOS_KEY, _ANDROID_KEY    support chat
//   EXPO_PUBLIC_APPS_FLYER_DEV_KEY             attribution, and the links that open the app. Their domains:
//   EXPO_PUBLIC_BRANDED_LINK_DOMAIN              the app's own
//   EXPO_PUBLIC_EMAIL_LINK_DOMAINS               those of links in e-mails, with commas between them
//   EXPO_PUBLIC_CUSTOMER_IO_SITE_ID, _API_KEY  messaging events
//   EXPO_PUBLIC_SMART_LOOK_KEY                 session recordings
//   EXPO_PUBLIC_SOCURE_SDK_KEY                 photos that prove who somebody is
//   UPDATES_URL, UPDATES_CERTIFICATE           updates over the air, and the certificate that signs them. The app
//   EXPO_PUBLIC_DISABLE_UPDATES=false            looks for them only with this
//
// An update is published with the EXPO_PUBLIC_ settings of the app that it is for, with UPDATE_LABEL, and with
// UPDATE_IS_MANDATORY=true or =false.
const project = require('./scripts/phones/project');

const { env } = process;
const BRAND_BLUE = '#341cff';

module.exports = ({ config }) => {
  const { android, ios, plugins } = config;
  const build = [
    project.withCheckedBackend,
    project.withRoomForData,
    project.withOwnBackupRules,
    project.withOtherApps,
  ];
  const leftOut = [];
  /** Kits come with all of their settings, or stay out of the app. */
  const uses = (kits, ...settings) => {
    const isComplete = settings.every(setting => setting && setting !== 'false');
    if (!isComplete) leftOut.push(...kits);
    return isComplete;
  };

  // Support chat and the kit for identity documents use them, too.
  plugins.push([
    'expo-camera',
    {
      cameraPermission: 'This lets you take photos of your ID or for our support team, and record videos.',
      microphonePermission: 'This lets your videos and voice messages be heard.',
      recordAudioAndroid: true,
      barcodeScannerEnabled: false,
    },
  ]);

  android.versionCode = buildNumber();
  ios.buildNumber = String(buildNumber());

  if (uses(['@bugsnag/react-native'], env.BUGSNAG_API_KEY))
    build.push(project.withCrashReports(env.BUGSNAG_API_KEY));

  const firebase = ['app', 'analytics', 'messaging'].map(part => `@react-native-firebase/${part}`);
  if (uses(firebase, env.GOOGLE_SERVICES_ANDROID, env.GOOGLE_SERVICES_IOS)) {
    android.googleServicesFile = env.GOOGLE_SERVICES_ANDROID;
    ios.googleServicesFile = env.GOOGLE_SERVICES_IOS;
    plugins.push(
      // Its Swift packages can't be linked into static frameworks.
      ['@react-native-firebase/app', { ios: { disableSPM: true } }],
      // Before the next one, which marks the colour as the one that holds.
      ['expo-notifications', { icon: './assets/app/notification.png', color: BRAND_BLUE }],
      '@react-native-firebase/messaging',
    );
    build.push(project.withStaticFrameworks);
  } else build.push(project.withoutPushes);

  if (uses(['@intercom/intercom-react-native'], env.INTERCOM_APP_ID)) {
    const keys = { iosApiKey: env.INTERCOM_IOS_KEY, androidApiKey: env.INTERCOM_ANDROID_KEY };
    plugins.push(['@intercom/intercom-react-native', { appId: env.INTERCOM_APP_ID, ...keys }]);
    ios.infoPlist = {
      ...ios.infoPlist,
      NSPhotoLibraryUsageDescription: 'This lets you send photos to our support team.',
    };
  }

  if (uses(['react-native-appsflyer'], env.EXPO_PUBLIC_APPS_FLYER_DEV_KEY)) {
    plugins.push('react-native-appsflyer');
    build.push(project.withLinksWhileOpen);
    openLinks(config);
  }

  uses(['customerio-reactnative'], env.EXPO_PUBLIC_CUSTOMER_IO_SITE_ID, env.EXPO_PUBLIC_CUSTOMER_IO_API_KEY);
  uses(['react-native-smartlook-analytics'], env.EXPO_PUBLIC_SMART_LOOK_KEY);
  build.push(project.withoutKits(leftOut));
  if (!uses([], env.EXPO_PUBLIC_SOCURE_SDK_KEY)) build.push(project.withoutModule('identity-kit'));

  const extra = { updateLabel: env.UPDATE_LABEL, isMandatory: env.UPDATE_IS_MANDATORY === 'true' };
  return build.reduce((built, plugin) => plugin(built), { ...config, extra, updates: updates() });
};

function buildNumber() {
  const number = Number(env.BUILD_NUMBER || 1);
  if (!Number.isInteger(number) || number < 1) throw new Error('BUILD_NUMBER must be a whole number.');
  return number;
}

/** The phone hands links on these domains to the app alone, once the domains have vouched for it. */
function openLinks({ android, ios }) {
  const domains = [env.EXPO_PUBLIC_BRANDED_LINK_DOMAIN, env.EXPO_PUBLIC_EMAIL_LINK_DOMAINS]
    .join()
    .split(',')
    .filter(Boolean);
  if (!domains.length) return;
  ios.associatedDomains = domains.map(domain => `applinks:${domain}`);
  android.intentFilters = [
    {
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: domains.map(host => ({ scheme: 'https', host })),
    },
  ];
}

/** Downloaded scripts run only if they are signed: there is no way to have updates without a certificate. */
function updates() {
  if ((env.UPDATES_URL || env.UPDATE_LABEL) && env.EXPO_PUBLIC_DISABLE_UPDATES !== 'false')
    throw new Error(
      'Updates need EXPO_PUBLIC_DISABLE_UPDATES=false: the app would look for none after this.',
    );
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
