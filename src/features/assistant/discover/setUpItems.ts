/*
 * Holds the static content for two groups of set-up prompts. The plain items carry chat
 * suggestions, each with a button text and the postback and command that go with it. The plus
 * items each carry one video story, which a small builder assembles from a few strings. Ids are
 * tied to the keys of DiscoverMeta, so that an entry and its set-up flag share one name.
 */
import type { ImageSourcePropType } from 'react-native';
import { buildConfig } from '@/config/buildConfig';
import type { StoryPage } from '@/features/assistant/stories/storyRecords';
import { ImageName, Images } from '@/ui/pictures/generated/pictureTable';
import type { DiscoverItem, DiscoverMeta } from './discoverRecords';
import { discoverStrings } from './discoverStrings';

/** The backend's category of what it puts forward, and the features that are set up in the chat. */
export const DISCOVER_CATEGORY_ID = {
  FEATURED: 'featured',
  SETUP: 'setup',
  WALLET: 'wallet',
  BUDGET: 'budget',
  FENU_PLUS: 'fenuPlus',
} as const;

type SetupItem = {
  /**
   * Has to be a key of setupFeatures, so the compiler rejects an entry that has no counterpart
   * there.
   */
  id: keyof DiscoverMeta['setupFeatures'];
  /** Without it, nothing is drawn. */
  title?: string;
  /**
   * Optional like the title: the budget entry has neither, so readers must cope with undefined.
   */
  list?: DiscoverItem[];
};

export const DISCOVERY_SETUP_ITEMS: readonly SetupItem[] = [
  {
    id: DISCOVER_CATEGORY_ID.WALLET,
    title: 'Put money aside',
    list: [
      {
        id: 'setup_wallet',
        ctaText: 'Set up a Fenu Wallet',
        postback: 'FENU_WALLET',
        categoryId: 'wallet',
        command: 'Setup Wallet',
      },
    ],
  },
  { id: DISCOVER_CATEGORY_ID.BUDGET },
  {
    id: DISCOVER_CATEGORY_ID.FENU_PLUS,
    title: 'Extra features with Fenu+',
    list: [
      {
        id: 'sign_up',
        ctaText: '💸 Sign up to Fenu+',
        postback: 'FENU_PLUS_MENU',
        categoryId: 'fenu_plus',
        command: 'Sign up',
      },
      {
        id: 'tell_me_more',
        ctaText: discoverStrings.TELL_ME_MORE_ABOUT_FENU_PLUS,
        postback: 'FENU_PLUS_TUTORIAL',
        categoryId: 'fenu_plus',
        command: 'Tell me about Fenu+',
      },
      {
        id: 'rewards',
        ctaText: "🤩 What's Daily Cash?",
        postback: 'REWARDS_INITIAL_OFFERING',
        categoryId: 'fenu_plus',
        command: 'Free money',
      },
    ],
  },
];

export const DISCOVER_PLUS_CATEGORY_ID = {
  GOALS: 'goals',
  AUTOSAVE: 'autosave',
  DAILYCASH: 'dailyCash',
  CREDITSCORE: 'creditScore',
} as const;

export type PlusSetupItem = {
  id: keyof DiscoverMeta['setupPlusFeatures'];
  title: string;
  icon: ImageSourcePropType;
  /** The one that explains it. */
  stories: StoryPage[];
};

/**
 * Uses one id for both the item and its story. The last argument is three plain strings, so the
 * compiler can't tell when their order is mixed up. A video named 'autosave' becomes CONTENT_URL
 * followed by /videos/autosave.mp4.
 */
const explained = (
  id: PlusSetupItem['id'],
  title: string,
  picture: ImageName,
  [ctaText, command, video]: [ctaText: string, command: string, video: string],
): PlusSetupItem => ({
  id,
  title,
  icon: Images[picture],
  stories: [
    { id, ctaText, command, videoUrl: `${buildConfig.CONTENT_URL}/videos/${video}.mp4`, seen: false },
  ],
});

const { GOALS, AUTOSAVE, DAILYCASH, CREDITSCORE } = DISCOVER_PLUS_CATEGORY_ID;

/**
 * Built once, when the module loads. The order is set here and doesn't follow that of the ids
 * above.
 */
export const DISCOVERY_PLUS_SETUP_ITEMS: readonly PlusSetupItem[] = [
  explained(CREDITSCORE, 'Credit Score', ImageName.PRESSURE_GAUGE, [
    'Check my credit score 📈',
    'Credit score',
    'credit_score',
  ]),
  explained(AUTOSAVE, 'Autosave', ImageName.PIGGY_BANK, ['Setup autosaving 🏦', 'Autosave', 'autosave']),
  explained(DAILYCASH, 'Daily Cash', ImageName.DOLLAR_BILL, [
    'Setup Daily Cash 💸',
    'Daily cash',
    'daily_cash',
  ]),
  explained(GOALS, 'Goals', ImageName.UMBRELLA, ['Setup savings goals ⚽️', 'Goals', 'goals']),
];
