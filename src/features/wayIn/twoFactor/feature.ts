/*
 * Lists the two-factor screens by route name, each with a loader that imports its module on
 * demand.
 */
import type { Feature } from '@/navigation/feature';

export const twoFactor: Feature = {
  screens: {
    TwoFAEnterCodeScreen: () => import('./TwoFAEnterCodeScreen'),
    SecurityScreen: () => import('./SecurityScreen'),
    ResendConfirmationDrawer: () => import('./ResendConfirmationDrawer'),
  },
};
