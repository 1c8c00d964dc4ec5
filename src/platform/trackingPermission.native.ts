/*
 * Asks iOS for permission to track and translates the answer into the names the app uses. On other
 * systems it answers 'unavailable' without asking.
 */
import { Platform } from 'react-native';
import type { TrackingPermission } from './trackingPermission';

/**
 * Loaded on the first request, so systems other than iOS never load the module here.
 */
const kit = (): typeof import('expo-tracking-transparency') => require('expo-tracking-transparency');

const answers = { granted: 'authorized', denied: 'denied', undetermined: 'not-determined' };

/** Only iOS asks. The answers have the system's own names. */
export const trackingPermission: TrackingPermission = {
  async request() {
    if (Platform.OS !== 'ios') return 'unavailable';
    const { status } = await kit().requestTrackingPermissionsAsync();
    return answers[status];
  },
};
