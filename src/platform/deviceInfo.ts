export type DeviceInfo = {
  os: 'ios' | 'android';
  /** "17.0.1" on iOS, the API level on Android. */
  osVersion: string | number;
  /** Stays the same for this app on this device. */
  uniqueId: string;
  /** The device kit's identifier of the kind of device. */
  deviceId: string;
  appName: string;
  buildNumber: string;
  model: string;
  brand: string;
  isEmulator(): Promise<boolean>;
  userAgent(): Promise<string>;
  /** Currency codes of the device's locales, the preferred one first. */
  currencyCodes(): string[];
};

export declare const deviceInfo: DeviceInfo;
