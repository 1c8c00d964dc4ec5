/*
 * Reads and writes the device's clipboard through expo-clipboard, loaded at first use.
 */
import type { Clipboard } from './clipboard';

const kit = (): typeof import('expo-clipboard') => require('expo-clipboard');

export const clipboard: Clipboard = {
  write: async text => void (await kit().setStringAsync(text)),
  read: async () => kit().getStringAsync(),
};
