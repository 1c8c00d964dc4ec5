import type { ComponentProps } from 'react';
import { selectHasAvailableStories, selectHasUnseenStories } from '@/features/assistant/stories/storiesSlice';
import { useAppSelector } from '@/state/hooks';
import { selectAvatarMode, selectCurrentChatTheme, selectHiddenAvatar } from '@/state/shared/selectors';
import { selectAvatarEmojis } from '../../state/selectors';
import { ChatAvatar } from './ChatAvatar';

/** The avatar as the conversation has it at the moment. */
export const ConnectedChatAvatar = (props: ComponentProps<typeof ChatAvatar>) => (
  <ChatAvatar
    avatarMode={useAppSelector(selectAvatarMode)}
    isHidden={useAppSelector(selectHiddenAvatar)}
    chatTheme={useAppSelector(selectCurrentChatTheme)}
    hasUnseenStories={useAppSelector(selectHasUnseenStories)}
    hasStoriesAvailable={useAppSelector(selectHasAvailableStories)}
    emojis={useAppSelector(selectAvatarEmojis)}
    {...props}
  />
);
