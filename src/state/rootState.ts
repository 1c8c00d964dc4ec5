import type { SharedState } from './shared/sharedState';

/**
 * The store's state. Each feature adds its slices where it defines them:
 * `declare module '@/state/rootState' { interface RootState { goals: GoalsState } }`
 */
export interface RootState {
  shared: SharedState;
}
