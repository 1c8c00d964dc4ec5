import type { Feature } from '@/navigation/feature';

/** The story of the budget that has ended last. */
export const roundup: Feature = {
  screens: { BudgetRoundupScreen: () => import('./BudgetRoundupScreen') },
};
