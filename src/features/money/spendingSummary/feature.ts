import type { Feature } from '@/navigation/feature';

/** Spending, month by month. */
export const spendingSummary: Feature = {
  screens: { SpendingSummaryModal: () => import('./SpendingSummaryModal') },
};
