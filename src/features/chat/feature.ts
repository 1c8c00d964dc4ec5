/*
 * Describes the chat to the app. The slice is there from the start, while the API and the screens
 * are functions around import(), so their modules load when first asked for.
 */
import type { Feature } from '@/navigation/feature';
import { chatSlice } from './chatSlice';

export const chat: Feature = {
  slices: { chat: chatSlice },
  api: {
    chat: () => import('./api/chatApi').then(({ chatApi }) => chatApi),
    botResponseRatings: () =>
      import('./api/chatApi').then(({ botResponseRatingsApi }) => botResponseRatingsApi),
  },
  screens: {
    ChatScreen: () => import('./screens/ChatScreen'),
    MessageRatingDrawer: () => import('./rating/MessageRatingDrawer'),
    SkipChatFlowModal: () => import('./screens/SkipChatFlowModal'),
  },
};
