/*
 * Maps the code entry, security and resend routes to modules loaded through dynamic imports.
 */
import type { Feature } from '@/navigation/feature';

export const twoFactor: Feature = {
  screens: {
    TwoFAEnterCodeScreen: () => import('./EnterCodeScreen'),
    SecurityScreen: () => import('./SecurityScreen'),
    ResendConfirmationDrawer: () => import('./ResendConfirmationDrawer'),
  },
};
