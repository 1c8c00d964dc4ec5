export const CreditScoreFactorEffect = { HURTING: 'HURTING', HELPING: 'HELPING', NONE: 'NONE' } as const;
export type CreditScoreFactorEffect = (typeof CreditScoreFactorEffect)[keyof typeof CreditScoreFactorEffect];

export const CreditScoreRange = {
  POOR: 'Poor',
  FAIR: 'Fair',
  GOOD: 'Good',
  VERY_GOOD: 'Very good',
  EXCELLENT: 'Excellent',
} as const;
export type CreditScoreRange = (typeof CreditScoreRange)[keyof typeof CreditScoreRange];

/** What somebody who has not set the score up is offered beside it. */
export const UserUpsell = {
  FREE: 'free',
  BUILDER: 'builder',
  SETUP_CARD: 'setup_card',
  NONE: 'none',
} as const;
export type UserUpsell = (typeof UserUpsell)[keyof typeof UserUpsell];
