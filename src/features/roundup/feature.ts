import type { Feature } from '@/navigation/feature';

/** The story of the pay period that has just ended. */
export const roundup: Feature = {
  screens: {},
};
