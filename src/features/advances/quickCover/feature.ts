import type { Feature } from '@/navigation/feature';

/** The advance that comes by itself when the user's account runs low. */
export const quickCover: Feature = {
  screens: {
    ManageQuickCoverScreen: () => import('./ManageQuickCoverScreen'),
    ManageQuickCoverBalanceThresholdDrawer: () => import('./ManageQuickCoverBalanceThresholdDrawer'),
    QuickCoverSetupDrawer: () => import('./setup/QuickCoverSetupDrawer'),
  },
};
