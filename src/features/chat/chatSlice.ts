/*
 * Bundles the chat's reducer, initial state and persistence settings, and imports its sagas only
 * when lateSagas is called, so that they aren't loaded along with the reducer.
 */
import type { SliceModule } from '@/navigation/feature';
import { storedWithList } from '@/state/storedList';
import { type ChatState, initialState } from './state/chatState';
import { reducer } from './state/reducer';

export const chatSlice = {
  reducer,
  lateSagas: () => import('./chatWorkers').then(({ rootSaga }) => rootSaga),
  initialState,
  persist: storedWithList<ChatState>('messages', [
    'isHistoryWhole',
    'messageReactions',
    'hasAnsweredOnboardingGoals',
    'onboardingGoalsAnswer',
  ]),
} satisfies SliceModule<ChatState>;
