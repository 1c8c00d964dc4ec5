/*
 * Registers the stories feature: its slice, and its workers, API and player screen, each imported
 * only when its loader is called.
 */
import type { Feature } from '@/navigation/feature';
import { storiesSlice } from './storiesSlice';

export const stories: Feature = {
  slices: {
    fenuStories: {
      ...storiesSlice,
      lateSagas: () => import('./storiesWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: { fenuStories: () => import('./storiesApi').then(({ fenuStoriesApi }) => fenuStoriesApi) },
  screens: { FenuStoriesModal: () => import('./player/FenuStoriesModal') },
};
