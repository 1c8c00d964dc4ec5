/*
 * Describes the conversation's part of the store: its reducer, its background work, and the fields
 * that outlive a restart, with the messages kept as a long list ordered by their creation time.
 */
import type { SliceModule } from '@/navigation/feature';
import { AnimationDurations } from '@/ui/tokens/durations';
import { type ChatState, initialState } from './state/chatState';
import { reducer } from './state/reducer';

export const chatSlice = {
  reducer,
  // Imported on call, so loading the slice does not load the workers.
  lateSagas: () => import('./chatWorkers').then(({ rootSaga }) => rootSaga),
  initialState,
  persist: {
    whitelist: [
      'messages',
      'isHistoryWhole',
      'messageReactions',
      'hasAnsweredOnboardingGoals',
      'onboardingGoalsAnswer',
    ],
    longList: { field: 'messages', timeOf: ({ createdAt }) => createdAt },
    // A message shows, and has come in, before the long conversation is written.
    throttle: AnimationDurations.standard,
  },
} satisfies SliceModule<ChatState>;
