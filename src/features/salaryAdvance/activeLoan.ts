import type { RootState } from '@/state/rootState';

/** Whether the user owes an advance. Nobody does as long as the app lends nothing. */
export const selectHasActiveLoan = (_: RootState): boolean => false;
