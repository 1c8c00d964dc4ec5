import type { MessageInputTemplate } from '@/features/assistant/chat/state/chatState';

/** Something to say to the assistant, with a label. */
export type QuickReply = {
  ctaText: string;
  /** The words that are said. */
  command: string;
  postback?: string | null;
  /** Leaves the end of the sentence to the user, in place of saying anything. */
  template?: MessageInputTemplate | null;
};

export type DiscoverItem = QuickReply & {
  id: string;
  categoryId: string;
  title?: string | null;
  description?: string | null;
  imageUrl?: string | null;
  isNew?: boolean | null;
};

export type DiscoverCategory = { id: string; title: string; list: DiscoverItem[] };

/** Whether the user has set a feature up. What the backend doesn't say is absent. */
type SetUp<Feature extends string> = { [Name in Feature]?: boolean };

export type DiscoverMeta = {
  profileCompletion: number;
  setupFeatures: SetUp<'wallet' | 'budget' | 'bills' | 'fenuPlus'>;
  setupPlusFeatures: SetUp<'creditScore' | 'goals' | 'autosave' | 'dailyCash'>;
};

export type DiscoverPageData = { categories: DiscoverCategory[]; meta: DiscoverMeta };
