// Makes the phones' projects, without any settings and with all of them, and reads there what a build stands or falls
// with: nobody here can compile one.
import assert from 'node:assert/strict';
import {
  copyFileSync,
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { after, before, test } from 'node:test';
import { quietExpo, run } from '../run.mjs';

const parts = [
  'app.config.js',
  'app.json',
  'react-native.config.js',
  'assets',
  'modules',
  'node_modules',
  'scripts',
];

const domains = ['go.fenu.test', 'click.fenu.test', 'mail.fenu.test'];
const allSettings = {
  BUGSNAG_API_KEY: 'bugsnag-key',
  BUILD_NUMBER: '1207',
  EXPO_PUBLIC_APPLE_APP_ID: '1207',
  EXPO_PUBLIC_APPS_FLYER_DEV_KEY: 'key',
  EXPO_PUBLIC_BASE_API_URL: 'https://fenu.test',
  EXPO_PUBLIC_BRANDED_LINK_DOMAIN: domains[0],
  EXPO_PUBLIC_CUSTOMER_IO_API_KEY: 'key',
  EXPO_PUBLIC_CUSTOMER_IO_SITE_ID: 'site',
  EXPO_PUBLIC_DISABLE_UPDATES: 'false',
  EXPO_PUBLIC_DWOLLA_URL: 'https://dwolla.test',
  EXPO_PUBLIC_EMAIL_LINK_DOMAINS: domains.slice(1).join(),
  EXPO_PUBLIC_ENV: 'production',
  EXPO_PUBLIC_HELP_CENTRE_URL: 'https://help.fenu.test',
  EXPO_PUBLIC_SMART_LOOK_KEY: 'key',
  EXPO_PUBLIC_SOCURE_SDK_KEY: 'key',
  EXPO_PUBLIC_SURVEY_URL: 'https://forms.fenu.test/amount',
  EXPO_PUBLIC_UK_OFFBOARDING_URL: 'https://blog.fenu.test',
  EXPO_PUBLIC_WEBSITE_URL: 'https://www.fenu.test',
  GOOGLE_SERVICES_ANDROID: './google-services.json',
  GOOGLE_SERVICES_IOS: './GoogleService-Info.plist',
  INTERCOM_ANDROID_KEY: 'android-key',
  INTERCOM_APP_ID: 'id',
  INTERCOM_IOS_KEY: 'ios-key',
  UPDATES_CERTIFICATE: './certificate.pem',
  UPDATES_URL: 'https://updates.fenu.test',
};
const noSettings = Object.fromEntries(Object.keys(allSettings).map(name => [name, '']));
const kits = [
  '@bugsnag/react-native',
  '@intercom/intercom-react-native',
  '@react-native-firebase/analytics',
  '@react-native-firebase/app',
  '@react-native-firebase/messaging',
  'customerio-reactnative',
  'react-native-appsflyer',
  'react-native-smartlook-analytics',
];

const folders = [];
const prebuild = async settings => {
  const folder = mkdtempSync(join(tmpdir(), 'fenu-phones-'));
  folders.push(folder);
  for (const part of parts) symlinkSync(resolve(part), join(folder, part));
  copyFileSync('package.json', join(folder, 'package.json'));
  writeFileSync(join(folder, 'google-services.json'), '{}');
  writeFileSync(join(folder, 'GoogleService-Info.plist'), '<plist version="1.0"><dict/></plist>');
  writeFileSync(join(folder, 'certificate.pem'), 'certificate');

  const options = { cwd: folder, env: { ...quietExpo, ...settings } };
  const { code, output } = await run('npx', ['expo', 'prebuild', '--no-install'], options);
  return { folder, code, output, options };
};

async function read(settings) {
  const { folder, code, output, options } = await prebuild(settings);
  assert.equal(code, 0, output);
  const text = file => readFileSync(join(folder, file), 'utf8');
  const linked = async platform => {
    const listing = ['expo-modules-autolinking', 'react-native-config', '--json', '--platform', platform];
    const { output } = await run('node', ['-e', "require('expo/bin/autolinking')", ...listing], options);
    return Object.keys(JSON.parse(output).dependencies).filter(name => kits.includes(name));
  };
  return {
    linked: { android: await linked('android'), ios: await linked('ios') },
    hasNotificationIcon: existsSync(
      join(folder, 'android/app/src/main/res/drawable-xhdpi/notification_icon.png'),
    ),
    manifest: text('android/app/src/main/AndroidManifest.xml'),
    activity: text('android/app/src/main/java/app/fenu/MainActivity.kt'),
    gradle: text('android/app/build.gradle'),
    repositories: text('android/build.gradle'),
    entitlements: text('ios/Fenu/Fenu.entitlements'),
    info: text('ios/Fenu/Info.plist'),
    delegate: text('ios/Fenu/AppDelegate.swift'),
    podfile: text('ios/Podfile'),
    settings: text('android/settings.gradle'),
  };
}

let bare;
let full;
before(async () => {
  [bare, full] = await Promise.all([read(noSettings), read(allSettings)]);
});
after(() => {
  for (const folder of folders) rmSync(folder, { recursive: true });
});

test('a kit is in the app when its settings are there', () => {
  assert.deepEqual(bare.linked, { android: [], ios: [] });
  assert.deepEqual(full.linked, { android: kits, ios: kits });
  assert.match(full.podfile, /^\$RNFirebaseDisableSPM = true$/m);
  assert.doesNotMatch(bare.entitlements, /aps-environment/);
  assert.match(full.entitlements, /aps-environment/);
});

test('photos of identity documents are taken only with their key', () => {
  assert.match(bare.settings, /exclude = \["identity-kit"\]\s[\s\S]*useExpoModules/);
  assert.match(bare.podfile, /use_expo_modules!\(exclude: \['identity-kit'\]\)/);
  for (const project of [full.settings, full.podfile]) assert.doesNotMatch(project, /identity-kit/);
});

test('links on every domain open the app, and reach who reads them', () => {
  const [filter] = /<intent-filter android:autoVerify="true"[\s\S]*?<\/intent-filter>/.exec(full.manifest);
  for (const domain of domains) {
    assert.ok(filter.includes(`android:scheme="https" android:host="${domain}"`));
    assert.ok(full.entitlements.includes(`applinks:${domain}`));
  }
  assert.match(full.activity, /onNewIntent[^}]*setIntent\(intent\)/);
  assert.match(full.delegate, /AppsFlyerAttribution\.shared\(\)\.continue\(userActivity/);
});

test('the manifests of kits can be joined with the app’s', () => {
  for (const { manifest } of [bare, full])
    assert.match(manifest, /tools:replace="android:fullBackupContent,android:dataExtractionRules"/);
  assert.match(full.manifest, /messaging\.default_notification_color"[^>]*tools:replace="android:resource"/);
});

test('a scene makes the window and starts the scripts, after the kits', () => {
  for (const { delegate, info } of [bare, full]) {
    assert.match(info, /<key>UISceneDelegateClassName<\/key>\s*<string>EXExpoAppSceneDelegate</);
    assert.match(delegate, /class AppDelegate: ExpoAppDelegate, ExpoReactNativeFactoryProvider \{/);
    assert.match(delegate, /reactNativeFactory = factory/);
    assert.doesNotMatch(delegate, /UIWindow\(|startReactNative/);
  }
  for (const start of ['FirebaseApp.configure()', 'IntercomModule.initialize("ios-key", withAppId: "id")'])
    assert.ok(full.delegate.includes(start));
});

test('no build waits for a repository that has nothing for it', () => {
  assert.match(
    bare.repositories,
    /url 'https:\/\/www\.jitpack\.io'\s*content \{ includeGroupByRegex 'com\\\\\.github\\\\\.\.\*' \}/,
  );
  const [, folder] = /url "\$rootDir\/\.\.\/([^"]*bugsnag[^"]*)"/.exec(full.repositories);
  assert.ok(existsSync(join(folder, 'com/bugsnag/bugsnag-android')));
});

test('every setting that the scripts read is listed', () => {
  const list = readFileSync('app.config.js', 'utf8');
  const scripts = readdirSync('src', { recursive: true }).filter(name => /\.tsx?$/.test(name));
  const read = scripts.flatMap(
    name => readFileSync(join('src', name), 'utf8').match(/(?<=process\.env\.)EXPO_PUBLIC_\w+/g) ?? [],
  );
  assert.deepEqual(
    read.filter(name => !list.includes(name)),
    [],
  );
});

test('the app asks for what it needs, and says what for', () => {
  for (const { manifest } of [bare, full]) {
    const asked = [...manifest.matchAll(/<uses-permission android:name="([^"]*)"(?! tools:node="remove")/g)];
    assert.deepEqual(
      asked.map(([, name]) => name.split('.').at(-1)),
      ['CAMERA', 'INTERNET', 'RECORD_AUDIO', 'VIBRATE', 'AD_ID'],
    );
    // A kit's own manifest asks for it.
    assert.match(manifest, /permission\.READ_MEDIA_IMAGES" tools:node="remove"/);
    assert.match(manifest, /<queries>[\s\S]*android:scheme="mailto"[\s\S]*<\/queries>/);
  }
  for (const { info } of [bare, full])
    for (const use of ['Camera', 'Microphone', 'PhotoLibrary'])
      assert.ok(info.includes(`NS${use}UsageDescription`));
});

test('pushes have an icon, and uploads a number', () => {
  assert.ok(full.hasNotificationIcon);
  assert.match(full.gradle, /versionCode 1207\n/);
  assert.match(full.info, /<key>CFBundleVersion<\/key>\s*<string>1207</);
});

test('what would fail on somebody’s phone is not built', async () => {
  const faulty = [
    ['EXPO_PUBLIC_BASE_API_URL', { ...allSettings, EXPO_PUBLIC_BASE_API_URL: '' }],
    ['EXPO_PUBLIC_DISABLE_UPDATES', { ...allSettings, EXPO_PUBLIC_DISABLE_UPDATES: '' }],
    ['UPDATES_CERTIFICATE', { ...allSettings, UPDATES_CERTIFICATE: '' }],
    ['EXPO_PUBLIC_WEBSITE_URL', { ...allSettings, EXPO_PUBLIC_WEBSITE_URL: '' }],
    ['EXPO_PUBLIC_APPLE_APP_ID', { ...allSettings, EXPO_PUBLIC_APPLE_APP_ID: '' }],
    ['INTERCOM_IOS_KEY', { ...allSettings, INTERCOM_IOS_KEY: '' }],
    ['EXPO_PUBLIC_ENV', { ...allSettings, EXPO_PUBLIC_ENV: '' }],
    ['EXPO_PUBLIC_ENV', { ...allSettings, EXPO_PUBLIC_ENV: 'prod' }],
    ['EXPO_PUBLIC_PAW_GATE', { ...allSettings, EXPO_PUBLIC_PAW_GATE: 'true' }],
    [
      'EXPO_PUBLIC_PAWGATE_AUTHENTICATION_TOKEN',
      { ...allSettings, EXPO_PUBLIC_PAWGATE_AUTHENTICATION_TOKEN: 'key' },
    ],
  ];
  await Promise.all(
    faulty.map(async ([missing, settings]) => {
      const { code, output } = await prebuild(settings);
      assert.notEqual(code, 0);
      assert.match(output, new RegExp(missing));
    }),
  );
});
