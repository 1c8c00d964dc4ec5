/*
 * Registers the tab navigator, whose module loads through a dynamic import.
 */
import type { Feature } from '@/navigation/feature';

export const tabs: Feature = {
  screens: {
    ScreenTabNavigator: () => import('./ScreenTabNavigator'),
  },
};
