import type { Feature } from '@/navigation/feature';

/** What the plans offer, told to people who have none. */
export const plusUpsells: Feature = {
  screens: {},
};
