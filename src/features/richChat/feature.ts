import type { Feature } from '@/navigation/feature';
import { INTERACTIVE_MESSAGE_TYPES } from './messageClasses';

export const richChat: Feature = {
  screens: {
    RichChatModal: () => import('./hosts/RichChatModal'),
  },
  messages: {
    [INTERACTIVE_MESSAGE_TYPES.RICH_CHAT]: () => import('./hosts/RichChatMessage'),
  },
};
