/*
 * Asks for a review in the app or opens the store's page; a failure of either becomes false.
 */
import { Linking, Platform } from 'react-native';
import type { StoreReview } from './storeReview';

const kit = (): typeof import('expo-store-review') => require('expo-store-review');

export const storeReview: StoreReview = {
  async requestInApp() {
    try {
      if (!(await kit().isAvailableAsync())) return false;
      await kit().requestReview();
      // Means only that the request went through: the system does not tell whether the sheet was
      // shown.
      return true;
    } catch {
      return false;
    }
  },

  openStorePage: ({ appleAppId, googlePackageName }) =>
    Linking.openURL(
      Platform.OS === 'ios'
        ? `https://apps.apple.com/app/id${appleAppId}?action=write-review`
        : `https://play.google.com/store/apps/details?id=${googlePackageName}`,
    ).then(
      () => true,
      () => false,
    ),
};
