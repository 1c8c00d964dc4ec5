/*
 * Registers the login drawer as a screen that is imported on demand.
 */
import type { Feature } from '@/navigation/feature';

export const loginHelp: Feature = {
  screens: {
    LoginDrawer: () => import('./LoginDrawer'),
  },
};
