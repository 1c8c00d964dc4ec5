import type { RootState } from '@/state/rootState';

/** The user's past advances. Empty for somebody who never had one. */
export const selectSalaryAdvanceHistory = (state: RootState): readonly unknown[] =>
  (state.salaryAdvance as { history?: unknown[] }).history ?? [];
