import type { StorageWithReadAhead } from './storage';

/** For secrets: the keychain on iOS, encrypted preferences on Android. It survives a reinstall on iOS. */
export declare const secureStorage: StorageWithReadAhead;
