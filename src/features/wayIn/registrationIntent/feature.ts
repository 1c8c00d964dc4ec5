/*
 * Maps two screen names to functions that import their modules, so each one loads only when its
 * loader is called.
 */
import type { Feature } from '@/navigation/feature';

export const registrationIntent: Feature = {
  screens: {
    RegistrationIntentScreen: () => import('./RegistrationIntentScreen'),
    NotificationsPromptScreen: () => import('./NotificationsPromptScreen'),
  },
};
