import { ENVIRONMENT } from './enumerations';

const setting = (value: string | undefined, fallback = '') => value || fallback;

// A browser build without a setting of its own talks to the server that it came from.
const server = typeof document === 'undefined' ? 'http://localhost:8080' : document.location.origin;

const backend = setting(process.env.EXPO_PUBLIC_BASE_API_URL, server);

/**
 * What is fixed when the app is built. Keys and addresses are settings of the build (EXPO_PUBLIC_…, which the
 * bundler writes in place of each name, so every name stands here in full). An outside service whose key is
 * the text "false" is off.
 */
export const buildConfig = {
  ENV: setting(process.env.EXPO_PUBLIC_ENV, ENVIRONMENT.LOCAL) as ENVIRONMENT,
  PAW_GATE: process.env.EXPO_PUBLIC_PAW_GATE === 'true',
  BASE_API_URL: backend,
  DEEPLINK_URL: setting(process.env.EXPO_PUBLIC_DEEPLINK_URL, `${backend}/open`),
  BRANDED_LINK_DOMAIN: setting(process.env.EXPO_PUBLIC_BRANDED_LINK_DOMAIN, 'localhost'),
  SEND_GRID_EMAIL_LINK_DOMAINS: setting(process.env.EXPO_PUBLIC_EMAIL_LINK_DOMAINS)
    .split(',')
    .filter(Boolean),
  APPLE_APP_ID: setting(process.env.EXPO_PUBLIC_APPLE_APP_ID),
  GOOGLE_PACKAGE_NAME: setting(process.env.EXPO_PUBLIC_GOOGLE_PACKAGE_NAME, 'app.fenu'),
  IOS_VERSION: '1.207.0',
  ANDROID_VERSION: '1.207.0',
  APPS_FLYER_DEV_KEY: setting(process.env.EXPO_PUBLIC_APPS_FLYER_DEV_KEY),
  DISABLE_CODEPUSH: process.env.EXPO_PUBLIC_DISABLE_UPDATES !== 'false',
  SMART_LOOK_KEY: setting(process.env.EXPO_PUBLIC_SMART_LOOK_KEY, 'false'),
  PAWGATE_AUTHENTICATION_TOKEN: process.env.EXPO_PUBLIC_PAWGATE_AUTHENTICATION_TOKEN || undefined,
  CUSTOMER_IO_SITE_ID: setting(process.env.EXPO_PUBLIC_CUSTOMER_IO_SITE_ID, 'false'),
  CUSTOMER_IO_API_KEY: setting(process.env.EXPO_PUBLIC_CUSTOMER_IO_API_KEY),
  CUSTOMER_IO_ORGANIZATION_ID: setting(process.env.EXPO_PUBLIC_CUSTOMER_IO_ORGANIZATION_ID, 'false'),
  /** The script of the kit that sends pay to the card. Without it that is set up by hand. */
  PAYROLL_KIT_URL: setting(process.env.EXPO_PUBLIC_PAYROLL_KIT_URL),
  /** By which Instagram knows the app. Without it, nobody is offered to post there. */
  INSTAGRAM_APP_ID: setting(process.env.EXPO_PUBLIC_INSTAGRAM_APP_ID),
  SOCURE_SDK_KEY: setting(process.env.EXPO_PUBLIC_SOCURE_SDK_KEY),
  APP_STORE_URL: setting(process.env.EXPO_PUBLIC_APP_STORE_URL, 'https://apps.apple.com/app/fenu'),
  PLAY_STORE_URL: setting(
    process.env.EXPO_PUBLIC_PLAY_STORE_URL,
    'https://play.google.com/store/apps/details?id=app.fenu',
  ),
  CODE_PUSH_DEFAULT_DEPLOYMENT_NAME: 'Production',
  CODE_PUSH_DEFAULT_DEPLOYMENT_KEY_IOS: setting(process.env.EXPO_PUBLIC_UPDATES_KEY_IOS, 'local-ios'),
  CODE_PUSH_DEFAULT_DEPLOYMENT_KEY_ANDROID: setting(
    process.env.EXPO_PUBLIC_UPDATES_KEY_ANDROID,
    'local-android',
  ),
  NEW_RELIC_API_KEY: setting(process.env.EXPO_PUBLIC_NEW_RELIC_API_KEY),
  /** Where pictures come from that are not part of the app. */
  CONTENT_URL: setting(process.env.EXPO_PUBLIC_CONTENT_URL, backend),
  /** Where start-up metrics go: only the host is a setting. */
  METRICS_URL: `${setting(process.env.EXPO_PUBLIC_METRICS_URL, backend)}/metric/v1`,
  /** Where events are published until the backend names another place. */
  EVENT_STREAM_URL: setting(process.env.EXPO_PUBLIC_EVENT_STREAM_URL, `${backend}/_events`),
  /** Where the bank behind advances takes complaints. Without it, receipts don't speak of that bank. */
  SYNAPSE_COMPLAINTS_EMAIL: setting(process.env.EXPO_PUBLIC_SYNAPSE_COMPLAINTS_EMAIL),
  UK_OFFBOARDING_URL: setting(process.env.EXPO_PUBLIC_UK_OFFBOARDING_URL, `${backend}/help/leaving-the-uk`),
};

export const getCurrentEnvironment = () => buildConfig.ENV;
export const isCodepushDisabled = () => buildConfig.DISABLE_CODEPUSH;
