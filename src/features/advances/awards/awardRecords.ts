/** What can be earned. A later backend may know more of them. */
export const BadgeId = {
  BILLS: 'bills',
  BUDGET: 'budget',
  EQUIFAX: 'equifax',
  INCOME: 'income',
  NOTIFICATIONS: 'notifications',
  WALLET: 'wallet',
  ROAST: 'roast',
  SPENDING: 'spending_pattern',
  REDUCE_SPEND: 'reduce_spend',
  BALANCE_REVIEW: 'balance_review',
  TALK_TO_FENU: 'talk_to_fenu',
  WALLET_FUND: 'wallet_fund',
  BALANCE_STREAK: 'balance_streak',
  GROCERIES_SPEND: 'groceries_spend',
} as const;
export type BadgeId = (typeof BadgeId)[keyof typeof BadgeId];

export const BadgeType = { DEFAULT: 'default', CHALLENGE: 'challenge' } as const;

export const ChallengeDifficultyLevel = { EASY: 'easy', MEDIUM: 'medium', HARD: 'hard' } as const;
export type ChallengeDifficultyLevel =
  (typeof ChallengeDifficultyLevel)[keyof typeof ChallengeDifficultyLevel];

/** Why the awards are asked for. */
export const AwardsIntent = {
  BADGE_INTERACTION: 'badge-interaction',
  APP_INITIALIZE: 'app-initialize',
} as const;
export type AwardsIntent = (typeof AwardsIntent)[keyof typeof AwardsIntent];

export type AwardBadgeRecord = {
  /** A `BadgeId`, once in each group. */
  badgeId: string;
  /** A `BadgeType`. */
  type: string;
  name: string;
  achieved: boolean;
  /** What a press tells the assistant. Without it, a press opens the path. */
  postback?: string;
  path?: string;
  challenge?: {
    progress?: { current: number; total: number };
    /** A `ChallengeDifficultyLevel`. */
    difficultyLevel?: string;
  };
  params?: { endTime?: string; targetTransactionCount?: number; transactionCount?: number };
};

/** Badges and challenges that together earn something. */
export type AwardsGroupRecord = { achieved: boolean; badges: AwardBadgeRecord[] };

export type AwardGroups = {
  /** They unlock an advance. */
  salaryAdvance: AwardsGroupRecord;
  financialHealth: AwardsGroupRecord;
  /** They unlock a higher one. */
  salaryAdvanceLevelUp: AwardsGroupRecord;
  /** For spending with the credit-builder card. */
  cbcSpendBetter: AwardsGroupRecord;
};
