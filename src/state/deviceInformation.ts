/*
 * Reads facts about the device and the build for the rest of the app. Single getters pass on what
 * the platform layer knows, while the two versions depend on the system. `getPlatformInfo` gathers
 * these facts in one object, without the visitor's currency.
 */
import { buildConfig } from '@/config/buildConfig';
import { currencySymbol } from '@/config/currencySymbol';
import { deviceInfo } from '@/platform/deviceInfo';

export const platformUtils = {
  isIOS: () => deviceInfo.os === 'ios',
  isAndroid: () => deviceInfo.os === 'android',
};

/**
 * Whatever isn't iOS gets the Android version.
 */
export const getVersionNumber = () =>
  platformUtils.isIOS() ? buildConfig.IOS_VERSION : buildConfig.ANDROID_VERSION;

/** iOS says "17.0.1" and gives 17; Android says its API level. */
export const getOsVersion = () =>
  typeof deviceInfo.osVersion === 'string' ? Number.parseFloat(deviceInfo.osVersion) : deviceInfo.osVersion;

export const getUniqueId = () => deviceInfo.uniqueId;
export const getDeviceId = () => deviceInfo.deviceId;
export const getDeviceOs = () => deviceInfo.os;
export const getAppName = () => deviceInfo.appName;
export const getBuildNumber = () => deviceInfo.buildNumber;
export const getDeviceModel = () => deviceInfo.model;
export const getDeviceBrand = () => deviceInfo.brand;
/**
 * The answer is a promise. Without `await` it would count as true on a real phone as well.
 */
export const isDeviceEmulator = () => deviceInfo.isEmulator();
export const getUserAgent = () => deviceInfo.userAgent();

/** For texts that a visitor sees. */
export const getLoggedOutUserCurrencyCode = () => deviceInfo.currencyCodes()[0];
/**
 * A device that names no currency gives an undefined code, and the symbol is then $.
 */
export const getLoggedOutUserCurrencySymbol = () => currencySymbol(getLoggedOutUserCurrencyCode());

/**
 * One failed read of the two that are awaited fails the whole.
 */
export const getPlatformInfo = async () => ({
  uniqueId: getUniqueId(),
  appName: getAppName(),
  versionNumber: getVersionNumber(),
  buildNumber: getBuildNumber(),
  osVersion: getOsVersion(),
  deviceId: getDeviceId(),
  deviceModel: getDeviceModel(),
  deviceBrand: getDeviceBrand(),
  deviceOS: getDeviceOs(),
  deviceIsEmulator: await isDeviceEmulator(),
  userAgent: await getUserAgent(),
});
/**
 * Follows the object above: a fact added there also becomes part of the payload of
 * `setDevicePlatform`.
 */
export type DevicePlatformInfo = Awaited<ReturnType<typeof getPlatformInfo>>;
