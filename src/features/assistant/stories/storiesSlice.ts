/*
 * Keeps the assistant's stories and the ids of pages that the user has gone past. A successful
 * fetch replaces the list and marks it by those ids, and setStoryAsSeen changes both together, so
 * that flags and ids agree. Only the ids are persisted; the list has to be fetched anew after a
 * start.
 */
import type { SliceModule } from '@/navigation/feature';
import { action, asyncAction } from '@/state/actions';
import { createReducer } from '@/state/reducer';
import type { RootState } from '@/state/rootState';
import type { FenuStoryRecord, StoryPage } from './storyRecords';

type FenuStoriesState = {
  stories: readonly FenuStoryRecord[];
  /** Of all that was gone past, also of the pages that other features have told. */
  seenStoryIds: readonly string[];
};

declare module '@/state/rootState' {
  interface RootState {
    fenuStories: FenuStoriesState;
  }
}

export const getFenuStories = asyncAction<undefined, FenuStoryRecord[]>()(
  'GET_FENU_STORIES_REQUEST',
  'GET_FENU_STORIES_SUCCESS',
  'GET_FENU_STORIES_FAILURE',
);
export const setStoryAsSeen = action<Pick<StoryPage, 'id'>>()('SET_STORY_AS_SEEN');

const initialState: FenuStoriesState = { stories: [], seenStoryIds: [] };

const reducer = createReducer(initialState, on => {
  // The payload's own flag is overwritten: with '1' among the seen ids, stories '1' and '2' come
  // out as seen and unseen.
  on.addCase(getFenuStories.success, (state, { payload }) => ({
    ...state,
    stories: payload.map(story => ({ ...story, seen: state.seenStoryIds.includes(story.id) })),
  }));
  // An id is added once, and also when no story in the list has it, as with another feature's
  // page.
  on.addCase(setStoryAsSeen, (state, { payload: { id } }) => ({
    stories: state.stories.map(story => (story.id === id ? { ...story, seen: true } : story)),
    seenStoryIds: state.seenStoryIds.includes(id) ? state.seenStoryIds : [...state.seenStoryIds, id],
  }));
});

export const storiesSlice = {
  reducer,
  initialState,
  persist: { whitelist: ['seenStoryIds'] },
} satisfies SliceModule<FenuStoriesState>;

/** What the assistant has to tell in pictures. */
export const selectFenuStories = (state: RootState) => state.fenuStories.stories;
export const selectHasAvailableStories = (state: RootState) => selectFenuStories(state).length > 0;
export const selectHasUnseenStories = (state: RootState) =>
  selectFenuStories(state).some(({ seen }) => !seen);
