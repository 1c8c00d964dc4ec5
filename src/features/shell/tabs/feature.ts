/*
 * Registers the fallback page and the tab navigator, each behind a function that imports it on
 * demand.
 */
import type { Feature } from '@/navigation/feature';
import { withSections } from '@/navigation/joinedFeatures';

export const tabs: Feature = {
  screens: {
    Unknown: () => import('./Unknown'),
    ScreenTabNavigator: withSections(() => import('./ScreenTabNavigator'), ['NotificationWrapper']),
  },
};
