// What the native projects need on top of the template and the kits' own plugins.
const {
  AndroidConfig,
  withAndroidManifest,
  withAppDelegate,
  withDangerousMod,
  withEntitlementsPlist,
  withGradleProperties,
  withMainActivity,
  withMainApplication,
  withPodfile,
  withPodfileProperties,
  withProjectBuildGradle,
  withSettingsGradle,
} = require('expo/config-plugins');
const checkEnvironment = require('../bundler/checkEnvironment');
const checkBackend = require('./checkBackend');

const { getMainApplicationOrThrow, addMetaDataItemToMainApplication } = AndroidConfig.Manifest;

const replace = (place, write) => built => {
  if (!place.test(built.modResults.contents)) throw new Error(`Found no ${place}`);
  built.modResults.contents = built.modResults.contents.replace(place, write);
  return built;
};
const append = (place, text) => replace(place, found => found + text);
const insertAfter = (place, lines) => append(place, `\n${lines}`);

const withGradleProperty = (key, value) => config =>
  withGradleProperties(config, built => {
    built.modResults.push({ type: 'property', key, value });
    return built;
  });

const withPodfileProperty = (key, value) => config =>
  withPodfileProperties(config, built => {
    built.modResults[key] = value;
    return built;
  });

exports.withCheckedSettings = config =>
  ['android', 'ios'].reduce(
    (checked, platform) =>
      withDangerousMod(checked, [
        platform,
        built => {
          checkEnvironment();
          checkBackend();
          return built;
        },
      ]),
    config,
  );

const SCENE = {
  UISceneConfigurationName: 'Default Configuration',
  UISceneDelegateClassName: 'EXExpoAppSceneDelegate',
};

/**
 * From iOS 27 on an app ends at once unless a scene makes its window, and starts its scripts there. This is for the
 * finished project: kits look for the lines that it takes out.
 */
exports.withScene = config => {
  config.ios.infoPlist = {
    ...config.ios.infoPlist,
    UIApplicationSceneManifest: {
      UIApplicationSupportsMultipleScenes: false,
      UISceneConfigurations: { UIWindowSceneSessionRoleApplication: [SCENE] },
    },
  };
  return [
    append(/class AppDelegate: ExpoAppDelegate/, ', ExpoReactNativeFactoryProvider'),
    replace(/^ *window = UIWindow\(.*\)\n/m, ''),
    replace(/^ *factory\.startReactNative\([^)]*\)\n/m, ''),
  ].reduce(withAppDelegate, config);
};

/** One kit asks every repository for its newest version: no build would wait for this one, which is often down. */
exports.withFewerQuestions = config =>
  withProjectBuildGradle(
    config,
    replace(
      /maven \{ url 'https:\/\/www\.jitpack\.io' \}/,
      () => `maven {
      url 'https://www.jitpack.io'
      content { includeGroupByRegex 'com\\\\.github\\\\..*' }
    }`,
    ),
  );

/** Android stores no more than 6 MB unless told otherwise: a year of money needs more. */
exports.withRoomForData = withGradleProperty('AsyncStorage_db_size_in_MB', '200');

/** react-native.config.js reads them there: what is linked has to fit what the project was made with. */
exports.withoutKits = kits => config =>
  withPodfileProperty('leftOutKits', kits.join())(withGradleProperty('leftOutKits', kits.join())(config));

/** Leaves out one of the app's own, with the kit that it needs. */
exports.withoutModule = name => config =>
  withPodfile(
    withSettingsGradle(config, insertAfter(/^plugins \{[^}]*\}/m, `expoAutolinking.exclude = ["${name}"]`)),
    append(/use_expo_modules!/, `(exclude: ['${name}'])`),
  );

exports.withStaticFrameworks = withPodfileProperty('ios.useFrameworks', 'static');

/** Of all rules for the phone's backup, those of the secure store hold: they keep secrets out of it. */
exports.withOwnBackupRules = config =>
  withAndroidManifest(config, built => {
    const application = getMainApplicationOrThrow(built.modResults);
    application.$['tools:replace'] = 'android:fullBackupContent,android:dataExtractionRules';
    return built;
  });

/** They take pictures that users share. */
const takers = ['com.instagram.android', 'com.facebook.katana', 'com.google.android.gm'];

/** Android shows an app only those others that it asks for. Web pages lead to them, and the way to one's e-mail. */
exports.withOtherApps = config =>
  withAndroidManifest(config, built => {
    const action = [{ $: { 'android:name': 'android.intent.action.VIEW' } }];
    const intent = ['mailto', 'tel'].map(scheme => ({ action, data: [{ $: { 'android:scheme': scheme } }] }));
    const { manifest } = built.modResults;
    const others = takers.map(name => ({ $: { 'android:name': name } }));
    manifest.queries = [...(manifest.queries ?? []), { intent, package: others }];
    return built;
  });

/** Who reads links asks for the activity's intent, which stays the first one unless it is set anew. */
exports.withLinksWhileOpen = config =>
  withMainActivity(
    config,
    insertAfter(
      /class MainActivity : ReactActivity\(\) \{/,
      `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
    ),
  );

/** An Apple account that is free signs no app that asks for pushes. */
exports.withoutPushes = config =>
  withEntitlementsPlist(config, built => {
    delete built.modResults['aps-environment'];
    return built;
  });

/** The crash reporter starts with the process, before any script, and takes its key from there. */
exports.withCrashReports = apiKey => config => {
  config.ios.infoPlist = { ...config.ios.infoPlist, bugsnag: { apiKey } };

  const withKey = withAndroidManifest(config, built => {
    const application = getMainApplicationOrThrow(built.modResults);
    addMetaDataItemToMainApplication(application, 'com.bugsnag.android.API_KEY', apiKey);
    return built;
  });
  // Its library comes with the kit.
  const withLibrary = withProjectBuildGradle(
    withKey,
    insertAfter(
      /allprojects \{\s*repositories \{/,
      `    maven {
      url "$rootDir/../node_modules/@bugsnag/react-native/android"
      content { includeGroup 'com.bugsnag' }
    }`,
    ),
  );
  const withStart = withMainApplication(
    withLibrary,
    insertAfter(/super\.onCreate\(\)/, '    com.bugsnag.android.Bugsnag.start(this)'),
  );
  // By its name: the kit offers Swift nothing to import.
  return withAppDelegate(
    withStart,
    insertAfter(
      /didFinishLaunchingWithOptions[^{]*\{/,
      '    (NSClassFromString("Bugsnag") as? NSObject.Type)?.perform(NSSelectorFromString("start"))',
    ),
  );
};
