// What the phones' projects are made of by `npx expo prebuild --clean`. Its settings come from the environment or .env:
//
//   EXPO_PUBLIC_ENV, EXPO_PUBLIC_BASE_API_URL  "staging" or "production", and where its backend is
//   BUILD_NUMBER                               a higher one for every upload to a store
//
// Such a build must know the pages that are not its backend's, too:
//
//   EXPO_PUBLIC_HELP_CENTRE_URL, EXPO_PUBLIC_WEBSITE_URL, EXPO_PUBLIC_DWOLLA_URL, EXPO_PUBLIC_UK_OFFBOARDING_URL,
//   EXPO_PUBLIC_SURVEY_URL (the form that asks why somebody adds no money regularly)
//
// These need not be set:
//
//   EXPO_PUBLIC_CONTENT_URL                    pictures and agreements, where the backend doesn't have them
//   EXPO_PUBLIC_BANK_CONNECTION_HOSTS          whose pages a link may open to connect a bank, with commas between them
//   EXPO_PUBLIC_DEEPLINK_URL                   what links to the app begin with
//   EXPO_PUBLIC_COMPANY_NAME                   who makes the app, as small print names them
//   EXPO_PUBLIC_APP_STORE_URL, EXPO_PUBLIC_PLAY_STORE_URL, EXPO_PUBLIC_GOOGLE_PACKAGE_NAME   the app in the stores
//   EXPO_PUBLIC_INSTAGRAM_APP_ID               by which Instagram knows the app, for pictures that users post there
//   EXPO_PUBLIC_SYNAPSE_COMPLAINTS_EMAIL       the bank behind advances; receipts name it only with this
//   EXPO_PUBLIC_METRICS_URL, EXPO_PUBLIC_NEW_RELIC_API_KEY   how fast the app starts
//   EXPO_PUBLIC_EVENT_STREAM_URL               events, until the backend names another place
//   EXPO_PUBLIC_PAW_GATE=true, EXPO_PUBLIC_PAWGATE_AUTHENTICATION_TOKEN   the staff's menu, and its key
//   EXPO_PUBLIC_STAGING_URL, EXPO_PUBLIC_STAGING_TWO_URL, EXPO_PUBLIC_LOCAL_SERVERS_DOMAIN   the servers it offers
//
// An outside service is built in when its settings are there. Without them its kit stays out of the app, and
// src/platform does without it.
//
//   BUGSNAG_API_KEY                            crash reports
//   GOOGLE_SERVICES_ANDROID, _IOS              Firebase: paths of google-services.json, GoogleService-Info.plist
//   INTERCOM_APP_ID, _IOS_KEY, _ANDROID_KEY    support chat
//   EXPO_PUBLIC_APPS_FLYER_DEV_KEY,            attribution, and the links that open the app
//   EXPO_PUBLIC_APPLE_APP_ID                     with the app's number in the App Store. The links' domains:
//   EXPO_PUBLIC_BRANDED_LINK_DOMAIN              the app's own
//   EXPO_PUBLIC_EMAIL_LINK_DOMAINS               those of links in e-mails, with commas between them
//   EXPO_PUBLIC_CUSTOMER_IO_SITE_ID, EXPO_PUBLIC_CUSTOMER_IO_API_KEY, EXPO_PUBLIC_CUSTOMER_IO_ORGANIZATION_ID
//                                              messaging events
//   EXPO_PUBLIC_SMART_LOOK_KEY                 session recordings
//   EXPO_PUBLIC_PAYROLL_KIT_URL                the script of the kit that sends wages to the card
//   EXPO_PUBLIC_SOCURE_SDK_KEY                 photos that prove who somebody is
//   UPDATES_URL, UPDATES_CERTIFICATE           updates over the air, and the certificate that signs them. The app
//   EXPO_PUBLIC_DISABLE_UPDATES=false            looks for them only with this
//   EXPO_PUBLIC_UPDATES_KEY_IOS, EXPO_PUBLIC_UPDATES_KEY_ANDROID   names the deployment that they come from
//
// An update is published with the EXPO_PUBLIC_ settings of the app that it is for, with UPDATE_LABEL, and with
// UPDATE_IS_MANDATORY=true or =false. Staff read UPDATE_DESCRIPTION before they install it.
const project = require('./scripts/phones/project');

const { env } = process;
const BRAND_BLUE = '#341cff';

module.exports = ({ config }) => {
  const { android, ios, plugins } = config;
  const build = [
    // What comes first here is done last.
    project.withScene,
    project.withCheckedSettings,
    project.withRoomForData,
    project.withOwnBackupRules,
    project.withOtherApps,
    project.withFewerQuestions,
  ];
  const leftOut = [];
  /** Kits come with all of their settings, or stay out of the app. */
  const uses = (kits, ...settings) => {
    const missing = settings.filter(name => !env[name]);
    const isOff = missing.length === settings.length || settings.some(name => env[name] === 'false');
    if (isOff) leftOut.push(...kits);
    else if (missing.length)
      throw new Error(`${missing.join(', ')} missing: ${settings.join(', ')} go together.`);
    return !isOff;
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

  if (uses(['@bugsnag/react-native'], 'BUGSNAG_API_KEY'))
    build.push(project.withCrashReports(env.BUGSNAG_API_KEY));

  const firebase = ['app', 'analytics', 'messaging'].map(part => `@react-native-firebase/${part}`);
  if (uses(firebase, 'GOOGLE_SERVICES_ANDROID', 'GOOGLE_SERVICES_IOS')) {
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

  const supportChat = ['INTERCOM_APP_ID', 'INTERCOM_IOS_KEY', 'INTERCOM_ANDROID_KEY'];
  if (uses(['@intercom/intercom-react-native'], ...supportChat)) {
    const keys = { iosApiKey: env.INTERCOM_IOS_KEY, androidApiKey: env.INTERCOM_ANDROID_KEY };
    plugins.push(['@intercom/intercom-react-native', { appId: env.INTERCOM_APP_ID, ...keys }]);
  }

  if (uses(['react-native-appsflyer'], 'EXPO_PUBLIC_APPS_FLYER_DEV_KEY', 'EXPO_PUBLIC_APPLE_APP_ID')) {
    plugins.push('react-native-appsflyer');
    build.push(project.withLinksWhileOpen);
    openLinks(config);
  }

  uses(['customerio-reactnative'], 'EXPO_PUBLIC_CUSTOMER_IO_SITE_ID', 'EXPO_PUBLIC_CUSTOMER_IO_API_KEY');
  uses(['react-native-smartlook-analytics'], 'EXPO_PUBLIC_SMART_LOOK_KEY');
  build.push(project.withoutKits(leftOut));
  if (!uses([], 'EXPO_PUBLIC_SOCURE_SDK_KEY')) build.push(project.withoutModule('identity-kit'));

  const extra = {
    updateLabel: env.UPDATE_LABEL,
    description: env.UPDATE_DESCRIPTION,
    isMandatory: env.UPDATE_IS_MANDATORY === 'true',
  };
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
    // Staff may choose another deployment (src/platform/updates.native.ts). The store's app, installed over theirs, forgets it.
    ...(env.EXPO_PUBLIC_ENV !== 'production' && { requestHeaders: { 'Deployment-Key': '' } }),
  };
}
