import type { Feature } from '@/navigation/feature';

/** A guess at how strong one's finances are, and the truth. */
export const financialStrength: Feature = {
  screens: {},
};
