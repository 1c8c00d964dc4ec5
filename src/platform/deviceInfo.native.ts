/*
 * Collects facts about the phone and the app from Expo's kits. Plain values are read once, when
 * the module loads; the unique id is looked up when first asked for and then kept in memory.
 */
import * as Application from 'expo-application';
import Constants from 'expo-constants';
import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import type { DeviceInfo } from './deviceInfo';
import { randomness } from './randomness.native';

const UNIQUE_ID = 'fenu_unique_id';

/** iOS tells an id of its own only later, and another one after a reinstall: the keychain keeps one of ours. */
function findAppleId() {
  // Readable while the phone is locked, once it has been unlocked after a restart, and not carried
  // over to another device by a backup.
  const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };
  const id = SecureStore.getItem(UNIQUE_ID, options) ?? randomness.uuid();
  SecureStore.setItem(UNIQUE_ID, id, options);
  return id;
}

let uniqueId: string | undefined;

export const deviceInfo: DeviceInfo = {
  os: Platform.OS === 'android' ? 'android' : 'ios',
  osVersion: Platform.Version,
  get uniqueId() {
    // The getter puts off the keychain until someone needs the id, and asks it once per run.
    uniqueId ??= Platform.OS === 'ios' ? findAppleId() : Application.getAndroidId();
    return uniqueId;
  },
  deviceId: Device.modelId ?? Device.designName ?? 'unknown',
  appName: Application.applicationName ?? 'Fenu',
  buildNumber: Application.nativeBuildVersion ?? '',
  model: Device.modelName ?? 'unknown',
  brand: Device.brand ?? 'unknown',
  isEmulator: async () => !Device.isDevice,
  userAgent: async () => (await Constants.getWebViewUserAgentAsync()) ?? 'unknown',
  // A locale may have no currency; the empty list makes flatMap leave it out.
  currencyCodes: () => getLocales().flatMap(({ currencyCode }) => currencyCode ?? []),
};
