/*
 * Opens a chooser of the phone's mail apps through `react-native-email-link`, loaded at the first
 * call.
 */
import type { EmailApps } from './emailApps';

const kit = (): typeof import('react-native-email-link') => require('react-native-email-link');

export const emailApps: EmailApps = {
  openChooser: async title => void (await kit().openInbox({ title })),
};
