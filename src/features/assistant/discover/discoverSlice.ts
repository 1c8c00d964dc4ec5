import type { MessageInputTemplate } from '@/features/assistant/chat/state/chatState';
import type { SliceModule } from '@/navigation/feature';
import { action, asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { DiscoverCategory, DiscoverMeta, DiscoverPageData } from './discoverRecords';

type DiscoverState = { discoverCategories: readonly DiscoverCategory[]; discoverMeta: DiscoverMeta };

declare module '@/state/rootState' {
  interface RootState {
    discover: DiscoverState;
  }
}

/** For the log: where on the page it was pressed. */
type Source = { source?: 'quick_command' };

/** Says something to the assistant in the user's name, from anywhere in the app. */
export const sendMessageAndSwitchTab = action<{ text: string; postback?: string | null } & Source>()(
  'SEND_MESSAGE_AND_SWITCH_TAB',
);

/** Leaves the end of a sentence to the user. */
export const setTemplateAndSwitchTab = action<MessageInputTemplate & Source>()('SET_TEMPLATE_AND_SWITCH_TAB');

/** Asks first, then leaves nothing of the user on the device. */
export const logoutAndSwitchTab = action()('LOGOUT_AND_SWITCH_TAB');

export const getDiscoverPageData = asyncAction<undefined, DiscoverPageData>()(
  'GET_DISCOVER_PAGE_DATA_REQUEST',
  'GET_DISCOVER_PAGE_DATA_SUCCESS',
  'GET_DISCOVER_PAGE_DATA_FAILURE',
);

const initialState: DiscoverState = {
  discoverCategories: [],
  discoverMeta: {
    profileCompletion: 0,
    setupFeatures: { wallet: false, budget: false, bills: false, fenuPlus: false },
    setupPlusFeatures: { creditScore: false, goals: false, autosave: false, dailyCash: false },
  },
};

const reducer = createReducer(initialState, on => {
  on.addCase(getDiscoverPageData.success, (_, { payload: { categories, meta } }) => ({
    discoverCategories: categories,
    discoverMeta: meta,
  }));
});

export const discoverSlice = { reducer, initialState } satisfies SliceModule<DiscoverState>;
