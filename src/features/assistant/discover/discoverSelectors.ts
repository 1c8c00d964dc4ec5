import type { RootState } from '@/state/rootState';
import { createDeepEqualSelector } from '@/state/selectors';
import { DISCOVER_CATEGORY_ID, DISCOVERY_PLUS_SETUP_ITEMS, DISCOVERY_SETUP_ITEMS } from './setUpItems';

export const selectSetupFeatures = (state: RootState) => state.discover.discoverMeta.setupFeatures;
export const selectPlusSetupFeatures = (state: RootState) => state.discover.discoverMeta.setupPlusFeatures;
export const selectRawDiscoverCategories = (state: RootState) => state.discover.discoverCategories;

/** What the user has still to set up. What the backend says nothing of is not set up. */
export const selectUnsetupDiscoverCategories = createDeepEqualSelector([selectSetupFeatures], features =>
  DISCOVERY_SETUP_ITEMS.filter(({ id }) => !features[id]),
);

export const selectFeaturedItems = createDeepEqualSelector(
  [selectRawDiscoverCategories],
  categories => categories.find(({ id }) => id === DISCOVER_CATEGORY_ID.FEATURED)?.list ?? [],
);

/** What the plan brings, set up or not. What the backend says nothing of isn't for this user. */
export const selectSetupFeaturesArray = createDeepEqualSelector([selectPlusSetupFeatures], features =>
  DISCOVERY_PLUS_SETUP_ITEMS.flatMap(item => {
    const isActive = features[item.id];
    return typeof isActive === 'boolean' ? [{ ...item, isActive }] : [];
  }),
);
