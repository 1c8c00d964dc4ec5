/*
 * Holds the copy of the referral page and the three steps that lead to a reward. Amounts are
 * filled in by functions, but the currency stays a `<user_currency>` marker in what they return,
 * so whatever draws these texts has to replace it.
 */
import { ImageName } from '@/ui/pictures/generated/pictureTable';

export const referralStrings = {
  SEE_TNC: 'See T&Cs',
  SETUP_WALLET_CTA: 'Set up wallet 👉',
  SHARE_LINK_CTA: 'Share your link 🥖',
  ALMOST_THERE: 'Almost\nthere',
  // For 5 this returns `Want <user_currency>5?`, which the page shows as "Want $5?" to a user who
  // pays in dollars.
  TITLE: (own: number) => `Want <user_currency>${own}?`,
  SUB_TITLE: (own: number, invitee: number) =>
    `Refer your pals to Fenu\nYou get <user_currency>${own} and they get <user_currency>${invitee}`,
  // The line is repeated twenty times, each with its own line break, so the text also ends in one.
  BACKGROUND: (reward: number) => `get <user_currency>${reward}\n`.repeat(20),
  bubbles: (reward: number) => [
    `You’re *so* close to getting that <user_currency>${reward}`,
    'I just need you to set up a wallet so I can pay you (duh) 🙏',
  ],
};

export type ReferralSetupStep = 'wallet' | 'share' | 'reward';

export type ReferralSetupItem = {
  id: ReferralSetupStep;
  title: string;
  description: string;
  picture: ImageName;
  size: number;
};

/**
 * Steps come in the order in which they are to be done, in a new array on each call.
 */
export const referralSetupItems = (ownReward?: number): ReferralSetupItem[] => [
  {
    id: 'wallet',
    title: 'Set up a wallet',
    description: 'To unlock your referral link',
    picture: ImageName.CARD_RAINBOW,
    size: 34,
  },
  {
    id: 'share',
    title: 'Share your link',
    description: 'Invite your pals, a dog, or share on social',
    picture: ImageName.SWAP_ICON,
    size: 24,
  },
  {
    id: 'reward',
    title: 'Get rewarded',
    description: `Receive <user_currency>${ownReward} for every new referral (T&Cs apply)`,
    picture: ImageName.MONEY_BAG_ICON,
    size: 24,
  },
];
