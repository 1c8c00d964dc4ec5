/*
 * Registers insights with the app: the slice is there from the start, while sagas, API, messages
 * and payloads sit behind functions that import their modules when called.
 */
import type { Feature } from '@/navigation/feature';
import { insightsSlice } from './insightsSlice';

export const insights: Feature = {
  slices: {
    insights: {
      ...insightsSlice,
      lateSagas: () => import('./insightsWorkers').then(({ rootSaga }) => rootSaga),
    },
  },
  api: { insights: () => import('./insightsApi').then(({ insightsApi }) => insightsApi) },
  messages: { tile_preview_carousel: () => import('./tiles/TilePreviewCarousel') },
  payloads: () => import('./insightsPayloads').then(({ insightsPayloads }) => insightsPayloads),
};
