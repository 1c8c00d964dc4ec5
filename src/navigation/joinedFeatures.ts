import type { ComponentType } from 'react';
import type { Feature, ScreenLoader } from './feature';
import { lazyScreen } from './lazyScreen';
import type { RouteKey } from './routes';

let joined: readonly Feature[] = [];

/** Says what the app consists of, once, before it is first drawn. */
export const joinFeatures = (features: readonly Feature[]) => {
  joined = features;
};

const planned: ScreenLoader = () => import('./PlannedScreen');

/** The screen of a route; one that no feature has handed in yet is a page that says so. */
export const getScreen = (key: RouteKey): ComponentType<any> =>
  lazyScreen(joined.findLast(({ screens }) => screens?.[key])?.screens?.[key] ?? planned);
