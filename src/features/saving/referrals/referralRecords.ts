/** How a reward is paid. */
export const RewardTemplateCategory = { WALLET_PAYOUT: 'wallet_payout' } as const;

export const ReferralsParty = { REFERRER: 'referrer', INVITED_USER: 'invited_user' } as const;
export type ReferralsParty = (typeof ReferralsParty)[keyof typeof ReferralsParty];

type Reward = {
  id: string;
  /** In the user's currency. */
  amount: number;
  /** A `RewardTemplateCategory`; a later backend may know more of them. */
  category: string;
  /** Who gets it. */
  party: ReferralsParty;
};

/** What an invitation will bring. */
export type RewardTemplate = Reward & { key: string };

/** What one has brought. */
export type InvitationReward = Reward & {
  /** It has been paid. */
  used?: boolean | null;
};

export type Allocation = {
  ownRewards: RewardTemplate[];
  inviteeRewards: RewardTemplate[];
  shareText: string;
  shareLink: string;
};
