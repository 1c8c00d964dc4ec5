import type { ChatMessageRecord, MessageReaction } from '../chatMessage';

/** `awaitFurtherEmojis`: more may follow soon. */
export type AvatarEmoji = { emoji: string; awaitFurtherEmojis: boolean };

/** How the input looks and what it adds to what is typed. */
export type MessageInputTemplate = {
  /** Fixed text in front of the field, and of the message. */
  prefix: string | null;
  /** The empty field's hint, and the message when nothing is typed. */
  placeholder: string | null;
  keyboardType?: 'default' | 'numeric' | 'decimal-pad' | 'number-pad';
  autoCapitalize?: 'none' | 'sentences' | 'words' | 'characters';
  autoComplete?: string;
  textContentType?: string;
};

export type ChatState = {
  /** Newest first, each uuid once. */
  messages: ChatMessageRecord[];
  /** What the assistant has yet to say, in that order. A message is either here or among `messages`. */
  messagesQueuedForAnimation: ChatMessageRecord[];
  avatarEmojis: AvatarEmoji[];
  isFenuTyping: boolean;
  messageInputTemplate: MessageInputTemplate;
  fetchingHistory: boolean;
  /** The oldest message is the first that was ever said. */
  isHistoryWhole: boolean;
  chatScrollEnabled: boolean;
  chatInputContents: string;
  messageReactions: Record<string, MessageReaction>;
  hasAnsweredOnboardingGoals: boolean;
  onboardingGoalsAnswer?: string;
};

declare module '@/state/rootState' {
  interface RootState {
    chat: ChatState;
  }
}

export const initialState: ChatState = {
  messages: [],
  messagesQueuedForAnimation: [],
  avatarEmojis: [],
  isFenuTyping: false,
  messageInputTemplate: { prefix: null, placeholder: null },
  fetchingHistory: false,
  isHistoryWhole: false,
  chatScrollEnabled: true,
  chatInputContents: '',
  messageReactions: {},
  hasAnsweredOnboardingGoals: false,
};
