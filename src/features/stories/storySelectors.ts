import type { RootState } from '@/state/rootState';

type Story = { seen?: boolean };

/** What the assistant has to tell in pictures. Nothing as long as the app fetches none. */
export const selectFenuStories = (state: RootState): readonly Story[] =>
  (state as { fenuStories?: { stories?: Story[] } }).fenuStories?.stories ?? none;
const none: Story[] = [];

export const selectHasAvailableStories = (state: RootState) => selectFenuStories(state).length > 0;
export const selectHasUnseenStories = (state: RootState) =>
  selectFenuStories(state).some(({ seen }) => !seen);
