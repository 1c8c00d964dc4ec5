import type { Feature } from '@/navigation/feature';
import { botResponseRatingsApi, chatApi } from './api/chatApi';
import { chatSlice } from './chatSlice';

export const chat: Feature = {
  slices: { chat: chatSlice },
  api: { chat: chatApi, botResponseRatings: botResponseRatingsApi },
  screens: {
    ChatScreen: () => import('./screens/ChatScreen'),
    MessageRatingDrawer: () => import('./rating/MessageRatingDrawer'),
    SkipChatFlowModal: () => import('./screens/SkipChatFlowModal'),
  },
};
