/*
 * Describes the chat to the app's navigation and store. The slice is imported right away, while
 * the apis and screens are given as functions that import their modules when called.
 */
import type { Feature } from '@/navigation/feature';
import { withSections } from '@/navigation/joinedFeatures';
import { chatSlice } from './chatSlice';

export const chat: Feature = {
  slices: { chat: chatSlice },
  api: {
    chat: () => import('./api/chatApi').then(({ chatApi }) => chatApi),
    botResponseRatings: () =>
      import('./api/chatApi').then(({ botResponseRatingsApi }) => botResponseRatingsApi),
  },
  screens: {
    ChatScreen: withSections(() => import('./screens/ChatScreen'), ['DevQuickLinks']),
    MessageRatingDrawer: () => import('./rating/MessageRatingDrawer'),
    SkipChatFlowModal: () => import('./screens/SkipChatFlowModal'),
  },
};
