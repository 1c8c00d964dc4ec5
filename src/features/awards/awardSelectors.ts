import type { RootState } from '@/state/rootState';

/** Whether the user has badges to look at. None as long as the app fetches none. */
export const selectCanSeeWallOfFame = (_: RootState): boolean => false;
