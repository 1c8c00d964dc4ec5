/** What can be earned for: shopping at a place, doing something in the app, or following a link. */
export const OfferCategory = {
  MERCHANT_OFFER: 'MERCHANT_OFFER',
  FENU_OFFER: 'FENU_OFFER',
  BUTTON_OFFER: 'BUTTON_OFFER',
} as const;
export type OfferCategory = (typeof OfferCategory)[keyof typeof OfferCategory];

/** The kinds of challenges, by the backend's names. */
export const FENU_ACTIVITY_CATEGORIES = {
  SET_BUDGET: 'budget',
  ADDED_BILLS: 'add_bills',
  ADDED_SECOND_LOGIN: 'add_second_login',
  USED_FULL_WEEK: 'using_full_week',
  USED_FULL_MONTH: 'using_full_month',
} as const;
export type FenuActivityCategory = (typeof FENU_ACTIVITY_CATEGORIES)[keyof typeof FENU_ACTIVITY_CATEGORIES];

export const RewardActivityCategory = { DEPOSIT: 'DEPOSIT', WITHDRAW: 'WITHDRAW' } as const;
export type RewardActivityCategory = (typeof RewardActivityCategory)[keyof typeof RewardActivityCategory];

export const RewardActivityStatus = { SETTLED: 'Settled', FAILED: 'Failed', PENDING: 'Pending' } as const;
export type RewardActivityStatus = (typeof RewardActivityStatus)[keyof typeof RewardActivityStatus];

export type RewardOfferRecord = {
  /** Of the claim: another one after each. */
  id: string;
  offerId: string;
  points?: number | null;
  category: OfferCategory;
  fenuCategory?: FenuActivityCategory;
  isClaimed?: boolean | null;
  description?: string | null;
  merchantName?: string | null;
  merchantLogo?: string | null;
  createdAt?: string | null;
  buttonUrl?: string | null;
  bannerImage?: string | null;
  cashbackPercentage?: number | null;
  amountFormatted?: string | null;
  /** While it is being claimed, or taken back. Never stored. */
  isLoading?: boolean;
};

/** What points can be had for. */
export type RedeemableRewardRecord = {
  id: string;
  name: string;
  brand?: string | null;
  imageUrl?: string | null;
  points?: number | null;
  amount?: number | null;
  amountFormatted?: string | null;
  isLoading?: boolean;
};

/** The reward behind a payment into the wallet. Wallets that were stored long ago hold less of it. */
export type RewardTransactionRecord = {
  id: string;
  category?: RewardActivityCategory;
  amountFormatted?: string | null;
  originalTransactionAmountFormatted?: string | null;
  points?: number | null;
  date?: string | null;
  status?: RewardActivityStatus;
  claimedOffer?: Partial<RewardOfferRecord>;
  claimedReward?: Pick<RedeemableRewardRecord, 'name'> & Partial<RedeemableRewardRecord>;
};

/** On how many days in a row the user has said something. */
export type RewardStreaks = { userWeekInteractionCount?: number; userMonthInteractionCount?: number };
