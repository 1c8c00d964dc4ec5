/*
 * Opens the system's share sheet and tells how it ended.
 */
import { Share } from 'react-native';
import type { ShareSheet } from './shareSheet';

export const shareSheet: ShareSheet = {
  async open({ message, url }) {
    const { action, activityType } = await Share.share(url ? { message, url } : { message });
    // Android reports a dismissed sheet as shared, too.
    return { shared: action === Share.sharedAction, ...(activityType && { activityType }) };
  },
};
