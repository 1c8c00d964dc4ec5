import type { Feature } from '@/navigation/feature';

/** The checklist that leads to the paid plan, and its steps. */
export const plusOnboarding: Feature = {
  screens: {},
};
