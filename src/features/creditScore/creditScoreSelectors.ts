import type { RootState } from '@/state/rootState';

/** Nobody's score is known as long as the app fetches none. */
export const selectHasCreditScore = (_: RootState): boolean => false;
